import { activeCombatSpot, setActiveSpot } from "../../player/activity/activeSpot";
import { isExpeditionsEchoOpen } from "../../player/activity/echoPreparation";
import { resetEnemyHealth } from "../../player/fight/currentEnemy";
import { sessionOfGame } from "../../state/sessionValues";
import { getCurrentPlayerHealth, setCurrentPlayerHealth } from "../../state/values";
import { loseEchoRun } from "../echo/echoRun";

/** Burns beside the beaten player. */
// biome-ignore format: one frame after the other.
export const brazierPictures: readonly string[] = [
  "brazier0.png", "brazier1.png", "brazier2.png", "brazier3.png", "brazier4.png", "brazier5.png",
];

/** The player has lost a fight and hasn't been told yet. */
export const [isDefeatShown, setDefeatShown] = sessionOfGame(false);

/** Ends the fight of a player without health; true when there was none left. */
export function checkPlayerDefeat() {
  if (getCurrentPlayerHealth() > 0) return false;
  const location = activeCombatSpot();
  if (isExpeditionsEchoOpen()) loseEchoRun();
  setCurrentPlayerHealth(0);
  if (location) resetEnemyHealth(location.id);
  setDefeatShown(true);
  setActiveSpot(undefined);
  return true;
}

/** The player has read of the defeat and gets up again, unless an echo run has begun in between. */
export function closeDefeat() {
  if (!isDefeatShown()) return;
  setDefeatShown(false);
  if (getCurrentPlayerHealth() < 1) setCurrentPlayerHealth(1);
}
