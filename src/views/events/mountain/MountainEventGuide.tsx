/*
 * Shows the guide card for the event of the triangle where the team stands, with the choices that
 * mountainChoices gives for it; eventHere reads all of it from the live game.
 */
import {
  mountainBoard,
  mountainChoices,
  mountainEventKind,
  mountainEventTitle,
} from "../../../rules/events/mountain/mountainChoices";
import { currentTriangle, triangleResult } from "../../../rules/events/mountain/mountainExpedition";
import { triangleOf } from "../../../rules/events/mountain/triangles";
import { closeCard } from "../../../state/pages/pages";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import { EventGuide } from "../EventGuide";
import styles from "./MountainHelpOverlay.module.css";

function eventHere() {
  const key = currentTriangle();
  // Without a current triangle there is nothing to look up, and the component returns null, as it
  // does for an event without a known kind.
  if (key === undefined) return undefined;
  const { event, played } = triangleOf(key);
  // The played choice is handed on only when the triangle has a result.
  return {
    kind: mountainEventKind(event.kind),
    choices: mountainChoices(event),
    known: triangleResult(key) && played?.choice,
  };
}

/** Explains the event where the team stands. */
export function MountainEventGuide() {
  const here = useGame(eventHere);
  if (!here?.kind) return null;
  return (
    <EventGuide
      board={mountainBoard}
      title={mountainEventTitle(here.kind.id)}
      picture={<Picture name={here.kind.picture} className={styles.picture} />}
      choices={here.choices}
      known={here.known}
      onClose={() => closeCard("MountainEventGuide")}
    />
  );
}
