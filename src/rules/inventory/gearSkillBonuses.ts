/*
 * Adds up the skill bonuses of the worn combat gear and gathers skills with the same total into
 * one group. The sums per skill must be complete before grouping, since several pieces may help
 * one skill.
 */
import { itemForId } from "../../catalogue/itemLookup";
import { isLanternItem } from "../../catalogue/itemMatches";
import { combatEquipmentSlots } from "../../content/inventory/equipmentSlots";
import { oil } from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import { nonCombatSkills } from "../../content/progression/skills";
import type { SkillId } from "../../content/progression/types";
import { bagsHoldItem } from "../../player/bags/bags";
import { getEquippedItemId } from "../../state/values";
import { skillBonuses } from "../descriptions/gearInfo";

/** Skills that the worn gear makes equally faster. */
interface GearSkillBonus {
  readonly percent: number;
  readonly skills: readonly SkillId[];
  /**
   * True only if this one group has every non-combat skill. If all get 5 percent and one of them
   * gets 7, there are two groups and neither is for all.
   */
  readonly isForAll: boolean;
}

function bonusesOfPiece(itemId: ItemId | undefined) {
  const item = itemForId(itemId);
  // A lantern gives its bonus only while the bags hold oil.
  const lacksOil = item !== undefined && isLanternItem(item.id) && !bagsHoldItem(oil);
  return item && !lacksOil ? skillBonuses(item) : undefined;
}

/** What the gear worn for fights does for the skills, the smallest bonus first. */
export function gearSkillBonuses(): readonly GearSkillBonus[] {
  const bonuses = new Map<SkillId, number>();
  for (const { id } of combatEquipmentSlots) {
    const piece = bonusesOfPiece(getEquippedItemId(id));
    for (const skill of piece?.skills ?? []) {
      // Bonuses are fractions here: pieces with 0.05 and 0.02 for one skill make 0.07, shown as 7
      // percent.
      bonuses.set(skill, (bonuses.get(skill) ?? 0) + (piece?.speed ?? 0));
    }
  }
  const groups = new Map<number, SkillId[]>();
  for (const [skill, bonus] of bonuses) {
    // A little more than a hundred, so that 0.07 doesn't end up as 6 percent.
    const percent = Math.trunc(bonus * 100.001);
    // Fractions of a percent are cut off, so a total of 0.005 becomes 0 and its skill isn't
    // listed.
    if (percent !== 0) groups.set(percent, [...(groups.get(percent) ?? []), skill]);
  }
  return [...groups]
    .sort(([one], [other]) => one - other)
    .map(([percent, skills]) => ({
      percent,
      skills,
      isForAll: nonCombatSkills.every(({ id }) => skills.includes(id)),
    }));
}
