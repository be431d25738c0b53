/*
 * Lays out the choices of an event as tappable cards and locks them as the event moves on.
 * ChoiceCards works out the details of every choice from the board through useGame, then passes
 * each card its own details, its result and a callback bound to its index. ChoiceCard only draws
 * what it is given, using the row components and the chance meter, so the state of play comes
 * wholly from the props.
 */
import type { EventChoice, SeasonalEventId } from "../../content/events/types";
import {
  type ChoiceBoard,
  type ChoiceDetails,
  choiceDetails,
  choiceSpokenText,
} from "../../rules/events/eventChoices";
import { fittingSize } from "../../ui/fittingSize";
import { LockableImage } from "../../ui/pictures/LockableImage";
import { Picture } from "../../ui/pictures/Picture";
import { useGame } from "../../ui/useGame";
import { ChanceMeter } from "./ChanceMeter";
import styles from "./ChoiceCards.module.css";
import { AlwaysRow, OutcomeSummary, RaiseBarRow, TallyRow, TokenBonusRow } from "./ChoiceRows";

interface ChoiceCardsProps {
  readonly board: ChoiceBoard;
  readonly choices: readonly EventChoice[];
  /** Which one has been played, counted from 0: from then on none can be. */
  readonly played?: number;
  /** How it went, once the verdict has fallen. */
  readonly result?: "passed" | "failed";
  readonly onChoose: (index: number) => void;
}

/** The ways to deal with an event, side by side as high as their place. */
export function ChoiceCards({ board, choices, played, result, onChoose }: ChoiceCardsProps) {
  // The last argument is true just for the played choice, and just once its result is in. With
  // played 1 and result "passed", index 1 gets true and the rest false; while the coins are still
  // falling every choice gets false.
  const all = useGame(() =>
    choices.map((choice, index) => choiceDetails(board, choice, index === played && result !== undefined)),
  );
  // Two locks take turns. Before a choice is played, the inner one covers single cards that have a
  // refusal; afterwards the outer one covers the whole row. Both compare with undefined because 0
  // is a valid played index. The label serves as key, so labels must differ within one event.
  return (
    <LockableImage locked={played !== undefined} ignoreTaps>
      <div className={styles.cards}>
        {all.map((details, index) => (
          <LockableImage key={details.label} locked={played === undefined && details.refusal !== undefined}>
            <ChoiceCard
              event={board.event}
              details={details}
              result={index === played ? result : undefined}
              onChoose={() => onChoose(index)}
            />
          </LockableImage>
        ))}
      </div>
    </LockableImage>
  );
}

interface ChoiceCardProps extends Pick<ChoiceCardsProps, "result"> {
  readonly event: SeasonalEventId;
  readonly details: ChoiceDetails;
  readonly onChoose: () => void;
}

function ChoiceCard({ event, details, result, onChoose }: ChoiceCardProps) {
  // Changes that always come and those that come afterwards are drawn as one list keyed by name,
  // so a name must not occur in both.
  const { label, picture, coinRows, always, afterwards, raise, chances } = details;
  return (
    <button
      type="button"
      className={styles.card}
      data-result={result}
      aria-label={choiceSpokenText(details)}
      onClick={onChoose}
    >
      <span className={styles.name} style={{ fontSize: fittingSize(12, 27, label) }}>
        {label}
      </span>
      {picture && <Picture name={picture} className={styles.picture} />}
      <OutcomeSummary {...details} />
      <span className={styles.rows}>
        {coinRows.map((row) => (
          <TokenBonusRow key={row.unitName} row={row} />
        ))}
        {[...always, ...afterwards].map((change) => (
          <AlwaysRow key={change.name} change={change} />
        ))}
        {raise && <RaiseBarRow event={event} raise={raise} />}
      </span>
      <span className={styles.chance}>
        <ChanceMeter chances={chances} />
        <TallyRow event={event} details={details} />
      </span>
    </button>
  );
}
