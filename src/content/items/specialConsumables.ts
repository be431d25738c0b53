// biome-ignore-all format: a record is one line of a table.
import {
  alchemySkill, attackSkill, carpentrySkill, communitySkill, cookingSkill, craftingSkill, defenceSkill, enchantingSkill, fishingSkill,
  gatheringSkill, healthSkill, miningSkill, smithingSkill, strengthSkill, woodcuttingSkill,
} from "../progression/ids";
import {
  afterglowForestFling, afterglowHarvestFestival, afterglowSeasideSoiree, afterglowSupper, afterglowTastingMenu, afterglowTeaTime,
  frontierFastlane, masteryPotion, miniMasteryPotion, spiceCadet, vanguardsValorPotion,
} from "./ids";
import type { ItemTable } from "./itemTable";
import type { EffectConsumableItem } from "./types";

/** What is given, not brewed. */
export const specialConsumableTable: ItemTable<EffectConsumableItem, "effect" | "usableNow"> = {
  shared: { kind: "effectConsumable", effect: { fixedDuration: true }, usableNow: "never" },
  rows: [
    { id: miniMasteryPotion, name: "Mini Mastery Potion", worth: 2000, level: 70,
      effect: { duration: 600_000, fixedDuration: false }, usableNow: "anyActivity" },
    { id: masteryPotion, name: "Mastery Potion", worth: 12_500, level: 80,
      effect: { duration: 3_600_000, fixedDuration: false }, usableNow: "anyActivity" },
    { id: frontierFastlane, name: "Frontier Fastlane", imageFile: "tidekeeper.png", worth: 500, level: 82, effect: { duration: 1_800_000 } },
    { id: vanguardsValorPotion, name: "Vanguard's Valor", worth: 500, level: 60, effect: { duration: 3_600_000, everySkillBoost: 1 } },
    { id: spiceCadet, name: "Spice Cadet", imageFile: "spicy_icon.png", worth: 1, level: 82,
      effect: { duration: 60_000, skillLevelBoosts: [[attackSkill, 5]] }, usableNow: "combat" },
    { id: afterglowTeaTime, name: "Afterglow - Tea Time", imageFile: "tea_time.png", worth: 1, level: 22,
      effect: { duration: 600_000, skillLevelBoosts: [[woodcuttingSkill, 1], [miningSkill, 1]] } },
    { id: afterglowSupper, name: "Afterglow - Supper", imageFile: "supper.png", worth: 1, level: 35,
      effect: { duration: 1_800_000, skillLevelBoosts: [[cookingSkill, 1], [fishingSkill, 1]] } },
    { id: afterglowTastingMenu, name: "Afterglow - Tasting Menu", imageFile: "tasting_menu.png", worth: 1, level: 48,
      effect: { duration: 3_600_000, skillLevelBoosts: [[craftingSkill, 2], [carpentrySkill, 2], [smithingSkill, 2]] } },
    { id: afterglowForestFling, name: "Afterglow - Forest Fling", imageFile: "forest_fling.png", worth: 1, level: 60,
      effect: { duration: 7_200_000, skillLevelBoosts: [[enchantingSkill, 2], [gatheringSkill, 2], [communitySkill, 2], [alchemySkill, 2]] } },
    { id: afterglowSeasideSoiree, name: "Afterglow - Seaside Soiree", imageFile: "seaside_soiree.png", worth: 1, level: 72,
      effect: { duration: 14_400_000, skillLevelBoosts: [[attackSkill, 5], [strengthSkill, 5], [defenceSkill, 5], [healthSkill, 5]] } },
    { id: afterglowHarvestFestival, name: "Afterglow - Harvest Festival", imageFile: "harvest_festival.png", worth: 1, level: 80,
      effect: { duration: 28_800_000, everySkillBoost: 3 } },
  ],
};
