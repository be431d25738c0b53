/*
 * Opens an overlay that spells out each choice of an event, pairing the same drawings the choice
 * cards use with full sentences. EventGuide computes the details of all choices and sets the
 * event's colours as CSS variables on the wrapper. GuideChoiceCard then splits one choice into
 * panels, and GuidePanel puts a drawing next to its text. Nothing can be chosen here: the backdrop
 * and the OK button both just call onClose.
 */
import type { CSSProperties, ReactNode } from "react";
import type { EventChoice, SeasonalEventId } from "../../content/events/types";
import {
  alwaysText,
  type ChoiceBoard,
  type ChoiceDetails,
  chanceWord,
  choiceDetails,
  coinRowText,
  failText,
  passText,
  raiseBarText,
  tallyText,
} from "../../rules/events/eventChoices";
import { translateText } from "../../text/translate";
import { IconTextButton } from "../../ui/buttons/IconTextButton";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { Picture } from "../../ui/pictures/Picture";
import { useGame } from "../../ui/useGame";
import { ChanceMeter } from "./ChanceMeter";
import { AlwaysRow, OutcomeSummary, RaiseBarRow, TallyRow, TokenBonusRow } from "./ChoiceRows";
import styles from "./EventGuide.module.css";
import { eventColours } from "./eventColours";

interface EventGuideProps {
  readonly board: ChoiceBoard;
  /** In the player's language. */
  readonly title: string;
  readonly picture?: ReactNode;
  readonly choices: readonly EventChoice[];
  /** Which choice has been played, once its result is known. */
  readonly known?: number;
  readonly onClose: () => void;
}

/** Explains every choice of an event in words. */
export function EventGuide({ board, title, picture, choices, known, onClose }: EventGuideProps) {
  // Only the choice at the known index is detailed as decided. While known is undefined no index
  // matches it, so all are described as still open.
  const all = useGame(() => choices.map((choice, index) => choiceDetails(board, choice, index === known)));
  const { guide, guideCard, guidePanel } = eventColours(board.event);
  // The cast is needed because the CSSProperties type has no room for custom property names.
  const shades = { "--guide": guide, "--card": guideCard, "--inner": guidePanel } as CSSProperties;
  return (
    <HelpOverlayFrame label={title} onBackdropTap={onClose} passTapsThrough>
      <div className={styles.guide} style={shades}>
        <div className={styles.head}>
          {picture}
          <h2>{title}</h2>
        </div>
        {all.map((details) => (
          <GuideChoiceCard key={details.label} event={board.event} details={details} />
        ))}
      </div>
      <IconTextButton className={styles.ok} text={translateText("  OK  ")} fontSize={20} onTap={onClose} />
    </HelpOverlayFrame>
  );
}

/**
 * Carries the event's id beside the details because the coin pictures depend on the event, not on
 * the choice.
 */
interface GuideChoiceCardProps {
  readonly event: SeasonalEventId;
  readonly details: ChoiceDetails;
}

function GuideChoiceCard({ event, details }: GuideChoiceCardProps) {
  // Panels follow a fixed order: outcome, coin bonuses, certain changes, raised bar, then the
  // tally. The outcome panel is tested here as well as inside OutcomeSummary, since otherwise the
  // summary would vanish but its panel would stay, with no words in it. The tally's second line
  // joins one word per chance, so two chances read as "(first / second)" and a single one has no
  // slash.
  const { label, picture, pass, fail, always, afterwards, coinRows, raise, chances } = details;
  return (
    <section className={styles.choice}>
      <h3>
        {picture && <Picture name={picture} className={styles.choicePicture} />}
        {label}
      </h3>
      {pass.length + fail.length > 0 && (
        <GuidePanel text={[...pass.map(passText), ...fail.map(failText)].join("\n")}>
          <OutcomeSummary pass={pass} fail={fail} />
        </GuidePanel>
      )}
      {coinRows.map((row) => (
        <GuidePanel key={row.unitName} text={coinRowText(row)}>
          <TokenBonusRow row={row} />
        </GuidePanel>
      ))}
      {[...always, ...afterwards].map((change) => (
        <GuidePanel key={change.name} text={alwaysText(change)}>
          <AlwaysRow change={change} />
        </GuidePanel>
      ))}
      {raise && (
        <GuidePanel text={raiseBarText(raise)}>
          <RaiseBarRow event={event} raise={raise} />
        </GuidePanel>
      )}
      <GuidePanel text={`${tallyText(details)}\n(${chances.map(chanceWord).join(" / ")})`}>
        <span className={styles.tally}>
          <ChanceMeter chances={chances} />
          <TallyRow event={event} details={details} />
        </span>
      </GuidePanel>
    </section>
  );
}

interface GuidePanelProps {
  /** What the drawing means, in the player's language. */
  readonly text: string;
  readonly children: ReactNode;
}

/** A drawing in the event's colour with its words beside it. */
export function GuidePanel({ text, children }: GuidePanelProps) {
  return (
    <div className={styles.panel}>
      {/* The words say the same. */}
      <span aria-hidden>{children}</span>
      <p>{text}</p>
    </div>
  );
}
