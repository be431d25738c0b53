/*
 * Supplies the values that item texts put into their gaps and the conditions that decide whether a
 * text applies. infoValue takes a plain number, a word looked up in the words table, or a pair of
 * kind and id; meetsInfoCondition looks its answer up in the conditions table. Nothing is cached:
 * the entries are functions, so bags, perks, cooldowns, the moon and the hour are read anew at
 * each call. The helpers for hours, minutes, skill names and changed stats are exported too, so
 * that other rules word things the same way.
 */
import { getEnchantmentOfItem } from "../../catalogue/enchantedGear";
import { isEffectConsumable, isSkillGear } from "../../catalogue/itemKinds";
import { itemMatches } from "../../catalogue/itemMatches";
import { getItemDisplayName, materialName, nameOfItem } from "../../catalogue/itemNames";
import { arborbiterLogs } from "../../content/combat/specialWeapons";
import { ceremonialSword, enchantWeaponProspectorsPerception, oil } from "../../content/items/ids";
import type { InfoCondition, InfoValue, InfoWord } from "../../content/items/infoTable";
import type {
  CombatStats,
  EnchantmentDefinition,
  ItemDefinition,
  ItemId,
  ItemKind,
} from "../../content/items/types";
import {
  attackSkill,
  defenceSkill,
  healthSkill,
  legacyArithmometer,
  strengthSkill,
  teachingAfterglow,
} from "../../content/progression/ids";
import type { SkillId } from "../../content/progression/types";
import { hourMillis, minuteMillis } from "../../device/clock";
import { countItemInInventory } from "../../player/bags/bags";
import { cooldownText } from "../../player/effects/cooldowns";
import { effectiveEffectDuration } from "../../player/effects/effects";
import { tidekeeperPearlBonus } from "../../player/effects/tidekeeper";
import { getEffectiveGearBonus } from "../../player/gear/gearBonuses";
import { getRecipeOutputs } from "../../player/knowledge/recipeAmounts";
import { resourceUnlockLevel } from "../../player/knowledge/requiredLevels";
import { isNightHours } from "../../player/levels/nightHours";
import { isPerkComplete, perkLevel } from "../../player/levels/perks";
import { skillDisplayName } from "../../player/levels/skills";
import { getBookOfMasteryWritIds } from "../../state/values";
import { formatDurationShort } from "../../text/formatDurations";
import {
  formatAbbreviatedCount,
  formatNumberForLocale,
  fractionAsPercentText,
  percentText,
} from "../../text/formatNumbers";
import { withinSentence } from "../../text/names";
import { formattingLocale, translateText } from "../../text/translate";
import { recipeOfPage } from "../recipes/recipePages";
import { currentMoonPhase, moonPhaseBonus } from "../tides/moonPhase";
import { moonPhaseDisplayName } from "../tides/moonPhaseNames";

type Told = string | number;

/**
 * Wraps a teller that needs the fields of one kind, so that the table can call it with whatever
 * item comes. Items of another kind get an empty text. The cast holds because the kind has just
 * been compared.
 */
function ofKind<Kind extends ItemKind>(
  kind: Kind,
  tell: (item: Extract<ItemDefinition, { readonly kind: Kind }>) => Told,
) {
  return (item: ItemDefinition) =>
    item.kind === kind ? tell(item as Extract<ItemDefinition, { readonly kind: Kind }>) : "";
}

export function wholeHours(millis: number) {
  // Cuts off the part of an hour: 8 hours and 59 minutes count as 8.
  return Math.trunc(millis / hourMillis);
}

export function wholeEffectMinutes(consumable: ItemId) {
  return Math.trunc(effectiveEffectDuration(consumable) / minuteMillis);
}

/** The names of several skills in one sentence. */
export function joinedSkillNames(skills: readonly SkillId[], word: "and" | "or") {
  const pattern = word === "and" ? "{} and {}" : "{} or {}";
  const names = skills.map(skillDisplayName);
  // Folds from the left, so three names go through the pattern twice: "A and B" is built first,
  // then "A and B and C". The length check is needed because reduce without a starting value
  // throws on an empty list.
  return names.length > 0 ? names.reduce((before, name) => translateText(pattern, before, name)) : "";
}

export const combatStatSkills: readonly (readonly [stat: keyof CombatStats, skill: SkillId])[] = [
  ["attack", attackSkill],
  ["strength", strengthSkill],
  ["defence", defenceSkill],
  ["health", healthSkill],
];

/** The combat stats that an enchantment changes, each with its skill. */
export function changedStats({ stats }: EnchantmentDefinition) {
  // A missing stats object or stat counts as 0 and drops out. The result follows the order of
  // combatStatSkills, so the first entry, which the words table uses, is attack if attack changes
  // at all.
  return combatStatSkills
    .map(([stat, skill]) => ({ skill, amount: stats?.[stat] ?? 0 }))
    .filter(({ amount }) => amount !== 0);
}

/** Columns are kept apart by a tab, since names are of other lengths in other languages. */
function logBonusDamageTable() {
  // Each row brings its own line break in front, so the table starts on a new line after the text
  // before it; the break added at the end sets off the text that follows.
  const lines = arborbiterLogs.map(
    ([log, bonus]) => `\n${materialName(log)}\t${percentText(fractionAsPercentText(bonus))}`,
  );
  return `${lines.join("")}\n`;
}

function bestLogName() {
  // Takes the first log in table order of which the bags hold at least one, however many there are
  // of the others. Reordering arborbiterLogs would change the answer.
  const best = arborbiterLogs.find(([log]) => countItemInInventory(log) > 0);
  return best ? materialName(best[0]) : translateText("None¦logs");
}

function capitalised(text: string) {
  // Uses the rules of the player's language, as in Turkish, where a small dotted i gets a dotted
  // capital. An empty text stays empty.
  return text.charAt(0).toLocaleUpperCase(formattingLocale()) + text.slice(1);
}

const enchantmentValueOf = (item: ItemDefinition) => getEnchantmentOfItem(item, true)?.value ?? 0;

/**
 * The Record type demands an entry for each InfoWord, so a word added to the type won't compile
 * until it is given a value here.
 */
const words: Readonly<Record<InfoWord, (item: ItemDefinition) => Told>> = {
  bedHours: ofKind("bed", ({ sleepDuration }) => wholeHours(sleepDuration)),
  bestLog: bestLogName,
  boxDescription: ofKind("box", ({ description }) => capitalised(translateText(description))),
  changedAmount: ofKind("enchantment", (enchantment) => changedStats(enchantment)[0]?.amount ?? 0),
  changedSkill: ofKind("enchantment", (enchantment) => skillDisplayName(changedStats(enchantment)[0]?.skill)),
  cooldown: ({ id }) => cooldownText(id),
  dugoutHours: ofKind("dugout", ({ tripCooldown }) => wholeHours(tripCooldown)),
  dugoutPartners: ofKind("dugout", ({ partnerCount }) => partnerCount),
  effectPercent: (item) => fractionAsPercentText(isEffectConsumable(item) ? item.effect.value : 0),
  enchantmentPercent: (item) => fractionAsPercentText(enchantmentValueOf(item)),
  // For enchantments whose value is an amount and not a fraction: 4.6 would become 5 here, where
  // enchantmentPercent would treat it as a share of one.
  enchantmentWhole: (item) => Math.round(enchantmentValueOf(item)),
  eventCooldown: ofKind("communityEvent", ({ cooldownMillis }) => formatDurationShort(cooldownMillis)),
  eventSize: ofKind("communityEvent", ({ size }) => translateText(size)),
  gearPercent: (item) => fractionAsPercentText(isSkillGear(item) ? getEffectiveGearBonus(item) : 0),
  itsName: getItemDisplayName,
  itsSkill: ({ skill }) => skillDisplayName(skill),
  itsSkills: ofKind("knowledge", ({ skills }) => joinedSkillNames(skills, "or")),
  knowledgeXp: ofKind("knowledge", ({ xpPerUse }) => formatAbbreviatedCount(xpPerUse)),
  logBonuses: logBonusDamageTable,
  // Level 0 gives 100 and any level from 1 up gives 200; further levels add nothing.
  masteryPercent: () => (perkLevel(legacyArithmometer) < 1 ? 100 : 200),
  moonPercent: () => fractionAsPercentText(moonPhaseBonus()),
  moonPhase: () => moonPhaseDisplayName(currentMoonPhase()),
  // Follows the game clock, so the same item can tell 2 by day and 10 at night.
  nightPercent: () => (isNightHours() ? 10 : 2),
  oilInBags: () => formatNumberForLocale(countItemInInventory(oil)),
  pearlPercent: () => fractionAsPercentText(tidekeeperPearlBonus()),
  primaryPercent: ofKind("townBuilding", ({ primaryValue }) => fractionAsPercentText(primaryValue)),
  primaryWhole: ofKind("townBuilding", ({ primaryValue }) => Math.trunc(primaryValue)),
  // An enchanted piece's id can match both its base item and its enchantment. Only the sword
  // carrying this very enchantment passes both tests and gets 50; either one alone gets 25.
  rareDropPercent: ({ id }) =>
    itemMatches(id, ceremonialSword) && itemMatches(id, enchantWeaponProspectorsPerception) ? 50 : 25,
  syrupSeconds: ofKind("syrup", ({ extraSeconds }) => extraSeconds),
  // The amount of the recipe's first output; 0 if the page leads to no recipe or the recipe has no
  // outputs.
  taughtAmount: ({ id }) => {
    const recipe = recipeOfPage(id);
    return recipe ? (getRecipeOutputs(recipe)[0]?.[1] ?? 0) : 0;
  },
  taughtLevel: ofKind("recipePage", ({ product }) => resourceUnlockLevel(product)),
};

/** What a text about the item puts in place of a "{}". */
export function infoValue(value: InfoValue, item: ItemDefinition): Told {
  // The order narrows the type: once numbers and words are dealt with, only a pair can be left to
  // take apart.
  if (typeof value === "number") return value;
  if (typeof value === "string") return words[value](item);
  const [kind, id] = value;
  if (kind === "item") return nameOfItem(id);
  if (kind === "effectMinutes") return wholeEffectMinutes(id);
  // Both remaining kinds hold a skill id. They differ only in whether the name stands as it is or
  // is fitted to the middle of a sentence.
  const skill = skillDisplayName(id);
  return kind === "skill" ? skill : withinSentence(skill);
}

const conditions: Readonly<Record<InfoCondition, (item: ItemDefinition) => boolean>> = {
  afterglowLearned: () => isPerkComplete(teachingAfterglow),
  bookHoldsWrits: () => getBookOfMasteryWritIds().length > 0,
  bookIsEmpty: () => getBookOfMasteryWritIds().length === 0,
  // Needs stats that are present and not added on top, as with an enchantment that sets Defence to
  // 5 instead of raising it by 5.
  replacesStat: (item) => item.kind === "enchantment" && item.stats !== undefined && !item.addsStats,
};

export function meetsInfoCondition(condition: InfoCondition, item: ItemDefinition) {
  return conditions[condition](item);
}
