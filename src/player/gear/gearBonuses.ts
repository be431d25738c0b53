/*
 * Works out what a single piece of gear gives, in combat stats or in action time saved. For
 * combat, the piece's own stats are the start and each bonus from teachings and pets is added on
 * top. For action time, a piece either takes its own bonus with additions by type, or borrows that
 * of the best lantern within reach, which then runs through the same calculation. Only the set of
 * smithed items is kept between calls; perks, pets and levels are read afresh.
 */
import { addCombatStats, fullStats } from "../../catalogue/combatStats";
import type { AnySkillGear, CombatGear } from "../../catalogue/itemKinds";
import { itemForId } from "../../catalogue/itemLookup";
import { baseItemId, isLanternItem, itemMatches } from "../../catalogue/itemMatches";
import { smithingRecipes } from "../../catalogue/recipeSets";
import { lanternItems, metalArmourItems } from "../../content/items/gearSets";
import { eternalCandle } from "../../content/items/ids";
import type {
  CombatStats,
  ItemDefinition,
  ItemId,
  StatsRecord,
  StatsSkillGearItem,
} from "../../content/items/types";
import {
  petJane,
  petJasper,
  petMary,
  petRufus,
  smithingSkill,
  teachingDeftDaggering,
  teachingHeadStart,
} from "../../content/progression/ids";
import { effectiveSkillLevel } from "../levels/effectiveSkillLevel";
import { getUpgradeCurrentValue } from "../levels/perks";
import { isPetUnlocked } from "../levels/pets";

/**
 * Filled at the first question and then kept. A recipe without outputs puts `undefined` in the
 * set, which no item matches.
 */
let smithedItems: ReadonlySet<number | undefined> | undefined;

function isSmithed(item: ItemId) {
  smithedItems ??= new Set(smithingRecipes().map(({ outputs }) => outputs[0]?.[0]));
  // An enchanted piece is looked up by its base item, since the set holds what the recipes yield.
  return smithedItems.has(baseItemId(item));
}

/** What teachings and pets add to a piece at this moment. */
function ownedBonuses({ id, name, equipmentType }: CombatGear): StatsRecord[] {
  const bonuses: StatsRecord[] = [];
  // The item's name decides here, so renaming a dagger can cost it the bonus. Fractions are
  // dropped: 2.7 adds 2.
  if (name.includes("Dagger"))
    bonuses.push({ attack: Math.trunc(getUpgradeCurrentValue(teachingDeftDaggering)) });
  if (equipmentType === "weapon" && isPetUnlocked(petJane)) bonuses.push({ attack: 5 });
  // Lanterns and the Eternal Candle can share the shield's equipment type, but get no defence from
  // Jasper.
  const isShield = equipmentType === "shield" && !isLanternItem(id) && !itemMatches(eternalCandle, id);
  if (isShield && isPetUnlocked(petJasper)) bonuses.push({ defence: 5 });
  // Both must hold: being listed as metal armour isn't enough if no smithing recipe has the piece
  // as its first output.
  const isMetalArmour = metalArmourItems.includes(baseItemId(id)) && isSmithed(id);
  if (isMetalArmour && isPetUnlocked(petRufus)) bonuses.push({ attack: 1, strength: 1 });
  return bonuses;
}

/** What a worn piece adds in combat. */
export function adjustedGearStats(piece: CombatGear): CombatStats {
  return ownedBonuses(piece).reduce<CombatStats>(
    (stats, bonus) => addCombatStats(stats, fullStats(bonus)),
    piece.stats,
  );
}

/** The share of action time that the piece saves, before rules of its own. */
export function getGearSkillBonus({ bonus, equipmentType }: AnySkillGear) {
  if (equipmentType === "helm") return bonus + getUpgradeCurrentValue(teachingHeadStart);
  if (equipmentType === "spice" && isPetUnlocked(petMary)) return bonus + 0.02;
  return bonus;
}

function isStatsSkillGear(item: ItemDefinition | undefined): item is StatsSkillGearItem {
  return item?.kind === "statsSkillGear";
}

/** The Royal Lantern is as good as the best lantern that the player could forge. */
export function royalLanternBonus(): number {
  // With lanterns of levels 10, 40 and 70 and an effective level of 50, the one of level 40 is
  // taken. The highest level wins, not the highest bonus; with none in reach the result is 0.1.
  const level = effectiveSkillLevel(smithingSkill);
  const lanterns = lanternItems
    .filter(isSmithed)
    .map(itemForId)
    .filter(isStatsSkillGear)
    .filter((lantern) => lantern.level <= level)
    .sort((one, other) => other.level - one.level);
  return lanterns[0] ? getEffectiveGearBonus(lanterns[0]) : 0.1;
}

/** The share of action time that the piece saves. */
export function getEffectiveGearBonus(piece: AnySkillGear): number {
  // The lantern chosen by `royalLanternBonus` comes back through here, so it must not carry
  // `bestLantern` itself, or the two would call each other without end.
  const isRoyalLantern = isStatsSkillGear(piece) && piece.bonusOverride === "bestLantern";
  return isRoyalLantern ? royalLanternBonus() : getGearSkillBonus(piece);
}
