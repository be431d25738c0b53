import { maxPlayerHealth } from "../../player/gear/playerHealth";
import { getCurrentPlayerHealth, setCurrentPlayerHealth } from "../../state/values";

/** Never above the maximum, which also takes away what gear gave before it was taken off. */
export function healPlayer(amount: number) {
  setCurrentPlayerHealth(Math.min(getCurrentPlayerHealth() + amount, maxPlayerHealth()));
}
