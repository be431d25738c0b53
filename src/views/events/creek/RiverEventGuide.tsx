/*
 * Shows the guide card for the event of the pending river space: eventHere gathers the kind, its
 * choices and the known choice in one getter, and the component hands them to EventGuide.
 */
import { playedRiverChoice, riverResult } from "../../../rules/events/creek/raceChoice";
import { isWhiteWater, pendingSpace } from "../../../rules/events/creek/riverBoard";
import { riverChoiceBoard, riverEventKind, riverEventTitle } from "../../../rules/events/creek/riverChoices";
import { closeCard } from "../../../state/pages/pages";
import { VectorImage } from "../../../ui/pictures/VectorImage";
import { useGame } from "../../../ui/useGame";
import { EventGuide } from "../EventGuide";

function eventHere() {
  // With no pending space the lookup runs with -1; when no kind is found, the empty value is
  // returned and the card draws nothing.
  const kind = riverEventKind(pendingSpace()?.event ?? -1);
  // The played choice is passed on only once there is a result.
  return kind && { ...kind, known: riverResult() && playedRiverChoice()?.choice };
}

/** Explains the event that the team has met. */
export function RiverEventGuide() {
  const here = useGame(eventHere);
  if (!here) return null;
  const { id, image, choices, known } = here;
  const colour = isWhiteWater(id) ? "#40c4ff" : "#fff176";
  return (
    <EventGuide
      board={riverChoiceBoard}
      title={riverEventTitle(id)}
      picture={
        image && (
          <span style={{ color: colour }}>
            <VectorImage name={image} size="calc(7 * var(--h))" />
          </span>
        )
      }
      choices={choices}
      known={known}
      onClose={() => closeCard("RiverEventGuide")}
    />
  );
}
