import { isBlessingOffered } from "../../../rules/events/creek/blessings";
import {
  clearPendingMove,
  playedRiverChoice,
  playRiverChoice,
  riverResult,
} from "../../../rules/events/creek/raceChoice";
import { offeredRaceItems } from "../../../rules/events/creek/raceItems";
import { riverMoves, tapRiverSpace } from "../../../rules/events/creek/raceMoves";
import { pendingSpace, riverSight } from "../../../rules/events/creek/riverBoard";
import { riverChoiceBoard, riverEventKind, riverEventTitle } from "../../../rules/events/creek/riverChoices";
import { translateText } from "../../../text/translate";
import { IconTextButton } from "../../../ui/buttons/IconTextButton";
import { nextStep } from "../../../ui/buttons/nextStep";
import { useGame } from "../../../ui/useGame";
import { ChoiceCards } from "../ChoiceCards";
import styles from "./RaceActions.module.css";
import { BlessingCards, ItemCards } from "./RaceCards";
import { RiverTile, tileLook } from "./RiverTile";

function whatToDo() {
  if (offeredRaceItems().length > 0) return "items";
  if (isBlessingOffered()) return "blessings";
  return pendingSpace() ? "choices" : "moves";
}

function spokenAction() {
  const texts = {
    items: () => translateText("choose an item"),
    blessings: () => translateText("Perks"),
    choices: () => riverEventTitle(pendingSpace()?.event ?? -1),
    moves: () => translateText("Creek to Coast"),
  };
  return texts[whatToDo()]();
}

/** What the player can do now: take something, go on, or deal with an event. */
export function RaceActions() {
  const action = useGame(whatToDo);
  const label = useGame(spokenAction);
  return (
    <div className={styles.actions} {...nextStep(label)}>
      {action === "items" && <ItemCards />}
      {action === "blessings" && <BlessingCards />}
      {action === "moves" && <MoveRow />}
      {action === "choices" && <EventChoices />}
    </div>
  );
}

function MoveRow() {
  const sight = useGame(riverSight);
  const moves = useGame(riverMoves);
  return (
    <div className={styles.moves}>
      {moves.map((space) => (
        <RiverTile
          key={`${space.row} ${space.column}`}
          {...tileLook(space, sight)}
          className={styles.move}
          onEnter={tapRiverSpace}
        />
      ))}
    </div>
  );
}

function EventChoices() {
  const choices = useGame(() => riverEventKind(pendingSpace()?.event ?? -1)?.choices ?? []);
  const played = useGame(playedRiverChoice)?.choice;
  const result = useGame(riverResult);
  return (
    <>
      <ChoiceCards
        board={riverChoiceBoard}
        choices={choices}
        played={played}
        result={result}
        onChoose={playRiverChoice}
      />
      {result && (
        <IconTextButton
          className={styles.ok}
          text={translateText("  OK  ")}
          textColour="#372900"
          colour="#fff176"
          fontSize={20}
          onTap={clearPendingMove}
        />
      )}
    </>
  );
}
