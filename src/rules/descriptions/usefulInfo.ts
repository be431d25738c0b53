import { isEdible } from "../../catalogue/itemKinds";
import { nameOfItem } from "../../catalogue/itemNames";
import { massiveLog } from "../../content/items/ids";
import type {
  BedItem,
  DugoutItem,
  EnchantmentDefinition,
  TownBuilding,
  UnfinishedItem,
} from "../../content/items/types";
import { fishingSkill, healthSkill, miningSkill, woodcuttingSkill } from "../../content/progression/ids";
import { infrastructureDock, infrastructureRoads } from "../../content/town/ids";
import { pictureOfItem } from "../../player/knowledge/itemPictures";
import { foodHealAmount } from "../../player/knowledge/itemValues";
import { effectiveSkillLevel } from "../../player/levels/effectiveSkillLevel";
import { skillDisplayName } from "../../player/levels/skills";
import { fractionAsPercentText, percentText } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { chip, type InfoPart, type InfoRule, skillIcon } from "./infoParts";
import { changedStats, combatStatSkills, wholeHours } from "./infoValues";

export const bedInfo: InfoRule = (item) => (item.kind === "bed" ? aboutBed(item) : undefined);

function aboutBed({ sleepDuration, rewardContainer }: BedItem): InfoPart {
  const hours = wholeHours(sleepDuration);
  return {
    chips: [chip(translateText("{}h", hours), "stopwatch.png"), chip("+1", pictureOfItem(rewardContainer))],
    spoken: [translateText("Offline time required for reward: {} hours", hours)],
  };
}

/** What a tier of the roads or the dock does for those who gather. */
export const townBuildingInfo: InfoRule = (item) => {
  if (item.kind !== "townBuilding") return undefined;
  if (item.infrastructure === infrastructureRoads) return aboutRoads(item);
  return item.infrastructure === infrastructureDock ? aboutDock(item) : undefined;
};

function aboutRoads({ primaryValue }: TownBuilding): InfoPart {
  const speed = fractionAsPercentText(primaryValue);
  const [woodcutting, mining] = [woodcuttingSkill, miningSkill].map(skillDisplayName);
  return {
    chips: [
      chip("", skillIcon(woodcuttingSkill)),
      chip("", skillIcon(miningSkill), { isJoined: true }),
      chip(percentText(speed), "quicker_icon.png", { isJoined: true }),
    ],
    spoken: [translateText("+{}% faster for all {} and {}", speed, woodcutting ?? "", mining ?? "")],
  };
}

function aboutDock({ primaryValue, secondaryValue }: TownBuilding): InfoPart {
  const speed = fractionAsPercentText(primaryValue);
  const chance = fractionAsPercentText(secondaryValue);
  const fishing = skillDisplayName(fishingSkill);
  return {
    chips: [
      chip("", skillIcon(fishingSkill)),
      chip(percentText(speed), "quicker_icon.png", { isJoined: true }),
      chip(`+${percentText(chance)}`, pictureOfItem(massiveLog)),
    ],
    spoken: [
      translateText("+{}% {} Speed", speed, fishing),
      translateText("+{}% {} Chance", chance, nameOfItem(massiveLog)),
    ],
    told: [translateText("+ {} Speed", fishing), translateText("+ {} Chance", nameOfItem(massiveLog))],
  };
}

export const capacityInfo: InfoRule = (item) => {
  if (item.kind !== "bag" && item.kind !== "box") return undefined;
  return {
    chips: [chip(`/ ${item.slots}`, "capacity_icon.png", { tone: "neutral" })],
    spoken: [translateText("Capacity: {}", item.slots)],
  };
};

/** The levels that it takes to finish something broken. */
export const requirementInfo: InfoRule = (item) =>
  item.kind === "unfinished" ? aboutRequirements(item) : undefined;

function aboutRequirements({ requiredSkillLevels = [] }: UnfinishedItem): InfoPart {
  return {
    chips: requiredSkillLevels.map(([skill, level]) =>
      chip(level, skillIcon(skill), effectiveSkillLevel(skill) < level ? { tone: "bad" } : {}),
    ),
    spoken: requiredSkillLevels.map(([skill, level]) =>
      translateText("Level {} {}", level, skillDisplayName(skill)),
    ),
  };
}

export const dugoutInfo: InfoRule = (item) => (item.kind === "dugout" ? aboutDugout(item) : undefined);

function aboutDugout({ partnerCount, tripCooldown }: DugoutItem): InfoPart {
  const hours = wholeHours(tripCooldown);
  return {
    chips: [
      chip(partnerCount, "people_icon.png", { tone: "neutral" }),
      chip(translateText("{}h", hours), "stopwatch.png", { tone: "neutral" }),
    ],
    spoken: [
      translateText("Number of Trading Partner Choices: {}", partnerCount),
      translateText("Trading Partner Cooldown: {} hours", hours),
    ],
  };
}

export const enchantmentInfo: InfoRule = (item) =>
  item.kind === "enchantment" && item.stats ? aboutEnchantment(item) : undefined;

function aboutEnchantment(enchantment: EnchantmentDefinition): InfoPart {
  const { stats, addsStats } = enchantment;
  return {
    chips: combatStatSkills.map(([stat, skill]) => {
      const amount = stats?.[stat] ?? 0;
      const value = amount === 0 ? 0 : `${addsStats ? "+" : "→ "}${amount}`;
      return chip(value, skillIcon(skill), amount < 0 ? { tone: "bad" } : {});
    }),
    spoken: changedStats(enchantment).map(({ skill, amount }) =>
      addsStats
        ? translateText("Add {} to {}", amount, skillDisplayName(skill))
        : translateText("Set {} to {}", skillDisplayName(skill), amount),
    ),
  };
}

export const healingInfo: InfoRule = (item) => {
  if (!isEdible(item)) return undefined;
  const healing = foodHealAmount(item.id);
  return {
    chips: [chip(healing, skillIcon(healthSkill))],
    spoken: [translateText("Heals for {}", healing)],
  };
};
