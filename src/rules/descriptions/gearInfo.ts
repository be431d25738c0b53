/*
 * Tells what worn gear and guns give, as chips with matching spoken lines. Each rule first checks
 * that the item is of its kind and gives undefined if not. Numbers for combat gear come from
 * adjustedGearStats, which protectionInfo and combatStatsInfo both read, so the two agree about a
 * piece. skillGearInfo takes its skills, speed and XP from skillBonuses, as fractions, and turns
 * them into whole percents. gunInfo reads the gun's own stats directly.
 */
import { isCombatGear, isSkillGear } from "../../catalogue/itemKinds";
import { itemMatches } from "../../catalogue/itemMatches";
import { lunarRing } from "../../content/items/ids";
import type { InfoChip } from "../../content/items/infoTable";
import type { CombatStats, ItemDefinition } from "../../content/items/types";
import {
  attackSkill,
  fishingSkill,
  gatheringSkill,
  miningSkill,
  woodcuttingSkill,
} from "../../content/progression/ids";
import { allRegions } from "../../content/progression/regions";
import { nonCombatSkills } from "../../content/progression/skills";
import { adjustedGearStats, getEffectiveGearBonus } from "../../player/gear/gearBonuses";
import {
  formatDecimals,
  formatOneDecimal,
  fractionAsPercentText,
  percentText,
} from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { moonPhaseBonus } from "../tides/moonPhase";
import { chip, type InfoRule, skillIcon } from "./infoParts";
import { combatStatSkills, joinedSkillNames } from "./infoValues";

/**
 * The order matters: protectionInfo pairs each row with the region at the same index in
 * allRegions. Moving a row here without moving the region there would put the wrong picture beside
 * the value.
 */
const protections: readonly (readonly [stat: keyof CombatStats, spoken: string])[] = [
  ["desert", "+{} Desert Type"],
  ["ocean", "+{} Ocean Type"],
  ["mountain", "+{} Mountain Type"],
  ["forest", "+{} Forest Type"],
];

/** What a piece protects from in each region. */
export const protectionInfo: InfoRule = (item) => {
  if (!isCombatGear(item)) return undefined;
  const stats = adjustedGearStats(item);
  // Pictures are looked up before the zeros are filtered out, while the index is still that of the
  // region. A piece with only an ocean value is thus still given the second region's picture.
  const given = protections
    .map(([stat, spoken], index) => ({
      value: stats[stat],
      spoken,
      image: allRegions[index]?.iconImage ?? "",
    }))
    .filter(({ value }) => value !== 0);
  return {
    chips: given.map(({ value, image }) => chip(value, image)),
    spoken: given.map(({ value, spoken }) => translateText(spoken, value)),
  };
};

const moonlitSkills = [attackSkill, woodcuttingSkill, miningSkill, fishingSkill, gatheringSkill];

/** Which skills a piece makes faster and richer, and by how much. */
export function skillBonuses(item: ItemDefinition) {
  // The ring is settled ahead of the gear test because its speed is read from the moon at each
  // call, not from its own stats. It gives no XP.
  if (itemMatches(item.id, lunarRing)) return { skills: moonlitSkills, speed: moonPhaseBonus(), xp: 0 };
  if (!isSkillGear(item)) return undefined;
  return { skills: item.skills, speed: getEffectiveGearBonus(item), xp: item.secondBonus };
}

/** A sentence about several skills, or the shorter one for gear that serves whatever skill its slot has. */
function aboutSkills(sentence: string, shorter: string, amount: string | number, names: string) {
  // Names are empty when the gear lists no skills, since joinedSkillNames gives an empty text for
  // an empty list; the shorter sentence then has just one gap to fill.
  return names ? translateText(sentence, amount, names) : translateText(shorter, amount);
}

/** Which skills a piece serves, and how much faster and richer they get. */
export const skillGearInfo: InfoRule = (item) => {
  const bonuses = skillBonuses(item);
  if (!bonuses) return undefined;
  const { skills } = bonuses;
  // True only if no non-combat skill is missing. One icon and one phrase then stand for the whole
  // list, and a combat skill that is also in it goes unnamed.
  const isForAll = nonCombatSkills.every(({ id }) => skills.includes(id));
  const names = isForAll ? translateText("all non-combat skills") : joinedSkillNames(skills, "and");
  const chips: InfoChip[] = isForAll
    ? [chip("", "skills_pixel_icon.png", { label: translateText("Non-Combat Skills") })]
    : skills.map((skill, index) => chip("", skillIcon(skill), { isJoined: index > 0 }));
  const spoken: string[] = [];
  // Rounded before the comparisons with zero below, so a bonus of 0.004 becomes 0 and gets neither
  // chip nor line, while 0.15 becomes 15.
  const speed = Math.round(bonuses.speed * 100);
  const xp = Math.round(bonuses.xp * 100);
  if (speed !== 0) {
    // Joined to the skill icons before it, so that they read as one group, such as cooking with
    // 15%. The XP chips below stand apart.
    chips.push(chip(percentText(speed), "quicker_icon.png", { isJoined: true }));
    spoken.push(aboutSkills("{} faster for {}", "{} faster", percentText(speed), names));
  }
  if (xp > 0) {
    chips.push(chip(percentText(xp), "xp_icon.png"));
    spoken.push(aboutSkills("{}% more XP for {}", "{}% more XP", xp, names));
  }
  // A bonus of -0.75 arrives here as -75. The chip keeps the minus sign, but the sentence turns it
  // into 75 because "less" already says it.
  if (xp < 0) {
    chips.push(chip(percentText(xp), "xp_icon_down.png", { tone: "bad" }));
    spoken.push(aboutSkills("{}% less XP for {}", "{}% less XP", -xp, names));
  }
  return { chips, spoken };
};

const spokenStats: readonly (readonly [stat: keyof CombatStats, spoken: string])[] = [
  ["attack", "{} attack"],
  ["strength", "{} strength"],
  ["defence", "{} defense"],
  ["health", "{} hitpoints"],
  ["desert", "{} desert"],
  ["ocean", "{} ocean"],
  ["mountain", "{} mountain"],
  ["forest", "{} forest"],
];

function combatStatsSummaryText(stats: CombatStats) {
  return spokenStats
    .filter(([stat]) => stats[stat] !== 0)
    .map(([stat, spoken]) => translateText(spoken, stats[stat]))
    .join(", ");
}

function toneOf(value: number) {
  // An empty object adds no tone when spread into a chip, so zero and above keep the default look
  // and -10 is marked bad.
  return value < 0 ? ({ tone: "bad" } as const) : {};
}

/** What a worn piece adds in a fight: with what pets and teachings make of it, as the fight counts it. */
export const combatStatsInfo: InfoRule = (item) => {
  if (!isCombatGear(item)) return undefined;
  const stats = adjustedGearStats(item);
  // Zeros are kept here, so a stat has the same column number on whatever piece is shown. The
  // spoken summary leaves zeros out, and also covers the four region stats.
  const chips = combatStatSkills.map(([stat, skill], column) =>
    chip(stats[stat], skillIcon(skill), { column, ...toneOf(stats[stat]) }),
  );
  const spoken = [combatStatsSummaryText(stats)];
  if (item.speedSeconds) {
    const seconds = formatDecimals(item.speedSeconds, 1);
    chips.push(chip(translateText("{}s", seconds), "stopwatch.png", { tone: "neutral" }));
    spoken.push(translateText("Weapon Speed: {} seconds", seconds));
  }
  return { chips, spoken };
};

export const gunInfo: InfoRule = (item) => {
  if (item.kind !== "gun") return undefined;
  const { maxDamage, reloadMillis, accuracy } = item.gunStats;
  // Chips and speech use different units: a reload of 3000 shows as 3 seconds on the chip but is
  // spoken in milliseconds, and accuracy is a percentage on the chip but a fraction with one
  // decimal in speech.
  return {
    chips: [
      chip(maxDamage, "damage_icon.png", { column: 0 }),
      chip(formatOneDecimal(reloadMillis / 1000), "stopwatch.png", { column: 1 }),
      chip(percentText(fractionAsPercentText(accuracy)), "reticle.png", { column: 2 }),
    ],
    spoken: [
      translateText(
        "Gun Stats: {} max damage, {} reload millis, {} accuracy",
        maxDamage,
        reloadMillis,
        formatDecimals(accuracy, 1),
      ),
    ],
  };
};
