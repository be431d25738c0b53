import { getOpenCards } from "../../../state/pages/pages";
import { sessionOfGame } from "../../../state/sessionValues";

/** The panels of starting over, one after the other; the stacks are asked for only with the legacy Inheritance. */
export type StartOverStep = "overview" | "specialize" | "legacies" | "stacks" | "choices" | "last chance";

export const [getStartOverStep, setStartOverStep] = sessionOfGame<StartOverStep>("overview");

/** Whether the player is preparing the next run, so that its points can be spent already. */
export function isStartingOver() {
  return getOpenCards().some(({ name }) => name === "PlayAgainScreen");
}
