import { helmSlot } from "../../content/inventory/ids";
import { verdantOutfitItems } from "../../content/items/gearSets";
import { alchemistsMask, luckyHat, seekersPotion } from "../../content/items/ids";
import { whileConditionsHold } from "../../state/conditions";
import { isEffectRunning } from "../effects/runningEffects";
import { isItemEquipped, slotHoldsItem } from "./equipmentSlots";

function seekersFactor() {
  if (!isEffectRunning(seekersPotion)) return 1;
  return slotHoldsItem(helmSlot, alchemistsMask) ? 6 : 3;
}

/** How much likelier pets and rare finds are than usual. */
export const rareFindMultiplier = whileConditionsHold(() => {
  const pieces = verdantOutfitItems.filter((piece) => isItemEquipped(piece)).length;
  return (1 + 0.2 * pieces) * seekersFactor();
});

/** The Lucky Hat finds twice as many coins. */
export function luckyHatFactor() {
  return isItemEquipped(luckyHat) ? 2 : 1;
}
