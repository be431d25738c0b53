import { type AnySkillGear, isSkillGear } from "../../catalogue/itemKinds";
import { itemForId } from "../../catalogue/itemLookup";
import { isLanternItem } from "../../catalogue/itemMatches";
import { allEquipmentSlots } from "../../content/inventory/equipmentSlots";
import type { EquipmentSlot } from "../../content/inventory/types";
import { handSaw, lunarRing, oil, shellseekersRing, sturdyHandSaw } from "../../content/items/ids";
import { boardItems } from "../../content/items/itemSets";
import type { ItemId } from "../../content/items/types";
import { fishingSkill, gatheringSkill, miningSkill, woodcuttingSkill } from "../../content/progression/ids";
import type { SkillId } from "../../content/progression/types";
import type { RecipeDefinition } from "../../content/recipes/types";
import { pechughBayGatheringSpot } from "../../content/skills/ids";
import type { SkillSpot } from "../../content/skills/types";
import { infrastructureDock, infrastructureRoads } from "../../content/town/ids";
import { bagsHoldItem } from "../../player/bags/bags";
import { isItemEquipped } from "../../player/gear/equipmentSlots";
import { getEffectiveGearBonus } from "../../player/gear/gearBonuses";
import { getEquippedItemId } from "../../state/values";
import { moonPhaseBonus } from "../tides/moonPhase";
import { activeInfrastructureTier } from "../town/infrastructure";

const saws: readonly ItemId[] = [handSaw, sturdyHandSaw];
const gatheringSkills: readonly SkillId[] = [woodcuttingSkill, miningSkill, fishingSkill, gatheringSkill];

function makesBoards(recipe: RecipeDefinition | undefined) {
  return recipe?.outputs.some(([item]) => boardItems.includes(item)) ?? false;
}

/** Whether what is worn here serves the skill at this moment. */
function serves(piece: AnySkillGear, slot: EquipmentSlot, skill: SkillId, recipe?: RecipeDefinition) {
  if (slot.skill !== skill && !piece.skills.includes(skill)) return false;
  if (isLanternItem(piece.id)) return bagsHoldItem(oil);
  return !saws.includes(piece.id) || makesBoards(recipe);
}

/** The share of an action's time that the piece in the slot saves now; 0 where it is of no use. */
export function slotTimeBonus(slot: EquipmentSlot, skill: SkillId, recipe?: RecipeDefinition) {
  const piece = itemForId(getEquippedItemId(slot.id));
  return isSkillGear(piece) && serves(piece, slot, skill, recipe) ? getEffectiveGearBonus(piece) : 0;
}

/** What the town's roads save woodcutters and miners, and its dock anglers. */
function townBonus(skill: SkillId) {
  if (skill === woodcuttingSkill || skill === miningSkill) {
    return activeInfrastructureTier(infrastructureRoads)?.primaryValue ?? 0;
  }
  return skill === fishingSkill ? (activeInfrastructureTier(infrastructureDock)?.primaryValue ?? 0) : 0;
}

/** The share of an action's time that gear, the moon and the town save; each works on what the others leave. */
export function actionTimeReduction(skill: SkillId, spot: SkillSpot, recipe?: RecipeDefinition) {
  const moonHelps = gatheringSkills.includes(skill) && isItemEquipped(lunarRing);
  const ringHelps = spot.id === pechughBayGatheringSpot && isItemEquipped(shellseekersRing);
  return [
    ...allEquipmentSlots.map((slot) => slotTimeBonus(slot, skill, recipe)),
    moonHelps ? moonPhaseBonus() : 0,
    ringHelps ? 0.05 : 0,
    townBonus(skill),
  ].reduce((reduction, bonus) => reduction + (1 - reduction) * bonus, 0);
}
