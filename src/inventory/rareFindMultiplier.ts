import { verdantBoots, verdantGloves, verdantHat, verdantPants, verdantShirt } from "../items/data/ids";
import { isItemEquipped } from "./equipmentSlots";

const verdantOutfit = [verdantHat, verdantShirt, verdantPants, verdantBoots, verdantGloves];

/** How much likelier pets and rare finds are than usual. */
export function rareFindMultiplier() {
  return 1 + 0.2 * verdantOutfit.filter((piece) => isItemEquipped(piece)).length;
}
