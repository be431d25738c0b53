import { equipmentTypeOf } from "../../../catalogue/itemKinds";
import { itemForId } from "../../../catalogue/itemLookup";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import { carpentrySkill } from "../../../content/progression/ids";
import type { SkillId } from "../../../content/progression/types";
import { allStations } from "../../../content/skills/stations";
import type { ToolSlot } from "../../../content/skills/types";
import { toggleSlotChooser } from "../../../player/activity/openChooser";
import { chosenRecipe } from "../../../player/activity/runningRecipe";
import { countItemInInventory } from "../../../player/bags/bags";
import { slotForId, slotPlaceholderImage } from "../../../player/gear/equipmentSlots";
import { onEquipmentSlotTap } from "../../../player/gear/onEquipmentSlotTap";
import { getItemImageFile } from "../../../player/knowledge/itemPictures";
import { effectiveSkillLevel } from "../../../player/levels/effectiveSkillLevel";
import { showMessage } from "../../../state/notices";
import { getEquippedItemId } from "../../../state/values";
import { fractionAsPercentText, percentText } from "../../../text/formatNumbers";
import { translateText } from "../../../text/translate";
import { slotTimeBonus } from "../actionTimeReduction";

/** Beginners learn to work with their hands; whoever comes to Carpentry is none. */
export const firstToolLevel = 3;

export function areToolsUnlocked(skill: SkillId) {
  return skill === carpentrySkill || effectiveSkillLevel(skill) >= firstToolLevel;
}

function wornTool({ slot }: ToolSlot) {
  return itemForId(getEquippedItemId(slot));
}

export function toolPicture(tool: ToolSlot) {
  const worn = wornTool(tool);
  const slot = slotForId(tool.slot);
  if (worn) return getItemImageFile(worn);
  return slot ? slotPlaceholderImage(slot) : "";
}

export function toolCaption(skill: SkillId, tool: ToolSlot) {
  const worn = wornTool(tool);
  if (worn) return getItemDisplayName(worn);
  return translateText(areToolsUnlocked(skill) ? tool.noneWorn : "Level 3");
}

/** How much faster the worn tool makes what the skill's page shows. */
function toolBonus(skill: SkillId, tool: ToolSlot) {
  const slot = slotForId(tool.slot);
  const station = allStations.find((one) => one.skill === skill);
  return slot ? slotTimeBonus(slot, skill, station && chosenRecipe(station)) : 0;
}

/** Nothing where the tool is of no use, such as a saw without a board to cut. */
export function toolBonusText(skill: SkillId, tool: ToolSlot) {
  const bonus = toolBonus(skill, tool);
  return bonus > 0 ? percentText(fractionAsPercentText(bonus)) : undefined;
}

/** For how many actions a spice lasts: the worn one, and those in the bags that follow it. */
export function toolUsesLeft(tool: ToolSlot) {
  const worn = wornTool(tool);
  return equipmentTypeOf(worn) === "spice" && worn ? countItemInInventory(worn.id) + 1 : undefined;
}

/** What a screen reader says of the slot. */
export function toolSpokenText(skill: SkillId, tool: ToolSlot) {
  if (!areToolsUnlocked(skill)) return translateText("Unlocked at level 3");
  const worn = wornTool(tool);
  const bonus = fractionAsPercentText(toolBonus(skill, tool));
  return worn
    ? translateText(tool.change) + translateText(tool.worn, getItemDisplayName(worn), bonus)
    : translateText(tool.change);
}

export function pressToolSlot(skill: SkillId, { slot, noneHeld }: ToolSlot) {
  if (!areToolsUnlocked(skill)) showMessage(translateText("unlocked at level 3"));
  else onEquipmentSlotTap(slot, { noneHeld, choose: () => toggleSlotChooser(slot) });
}
