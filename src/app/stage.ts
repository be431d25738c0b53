import { session } from "../state/sessionValues";
import { getHasAgreedToTerms } from "../state/values";

/**
 * How far the game has come on its way to being played in this window. Whoever is "new" here reads what comes first
 * while the game itself is still on its way; "lost" asks which copy of it to go on with.
 */
export type Stage = "loading" | "new" | "lost" | "playing" | "elsewhere" | "unreadable";

export const [getStage, setStage] = session<Stage>("loading");

/** What the player reads of it while they wait. */
export const [getStartStatus, setStartStatus] = session("loading");

/** Whether a new player still sees what comes before the game, and nothing else. */
export function isBeforeGame() {
  return getStage() === "new" || (getStage() === "playing" && !getHasAgreedToTerms());
}
