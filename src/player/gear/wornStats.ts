import { addCombatStats, fullStats } from "../../catalogue/combatStats";
import { type CombatGear, isCombatGear } from "../../catalogue/itemKinds";
import { bodySlot } from "../../content/inventory/ids";
import { gloamDuster } from "../../content/items/ids";
import type { CombatStats } from "../../content/items/types";
import { whileConditionsHold } from "../../state/conditions";
import { slotHoldsItem, wornPieces } from "./equipmentSlots";
import { adjustedGearStats } from "./gearBonuses";

/** What is worn and counts in combat, in the order of the slots. */
export const wornCombatGear = whileConditionsHold(() =>
  wornPieces()
    .map(({ item }) => item)
    .filter(isCombatGear),
);

function isDoubledByDuster({ equipmentType }: CombatGear) {
  return equipmentType === "legs" || equipmentType === "boots";
}

/** All that worn gear adds in combat. With the Gloam Duster legs and boots count twice. */
export const wornCombatStats = whileConditionsHold((): CombatStats => {
  const dusterWorn = slotHoldsItem(bodySlot, gloamDuster);
  const counted = wornCombatGear().flatMap((piece) =>
    dusterWorn && isDoubledByDuster(piece) ? [piece, piece] : [piece],
  );
  return counted.map(adjustedGearStats).reduce(addCombatStats, fullStats({}));
});
