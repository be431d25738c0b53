import { isCombatGear } from "../../catalogue/itemKinds";
import { laterChipRows, specialChipRows } from "../../content/items/chips";
import type { InfoChip } from "../../content/items/infoTable";
import type { ItemDefinition } from "../../content/items/types";
import { translateText } from "../../text/translate";
import { composeItemDescription } from "./composeItemDescription";
import { effectInfo, maskInfo } from "./effectInfo";
import { combatStatsInfo, gunInfo, protectionInfo, skillGearInfo } from "./gearInfo";
import { type InfoOptions, type InfoPart, type InfoRule, partsOfRows } from "./infoParts";
import { requiredLevelInfo, sourceInfo } from "./sourceInfo";
import {
  bedInfo,
  capacityInfo,
  dugoutInfo,
  enchantmentInfo,
  healingInfo,
  requirementInfo,
  townBuildingInfo,
} from "./usefulInfo";

/** All that the card of an item tells. */
export interface ItemInfo {
  readonly description: string;
  readonly chips: readonly InfoChip[];
  /** What the chips show, in words. */
  readonly spokenSummary: string;
  /** What a tap on the chips tells. */
  readonly foundText: string;
  /** Whether there is more to know than these chips. */
  readonly hasDetails: boolean;
}

/** In the order in which the chips stand. */
const rulesBeforeStats: readonly InfoRule[] = [protectionInfo, bedInfo, skillGearInfo, townBuildingInfo];
const rulesAfterStats: readonly InfoRule[] = [
  effectInfo,
  capacityInfo,
  requirementInfo,
  gunInfo,
  dugoutInfo,
  enchantmentInfo,
  healingInfo,
];
const lastRules: readonly InfoRule[] = [sourceInfo, maskInfo, requiredLevelInfo];

function partsOf(item: ItemDefinition, options: InfoOptions) {
  const ask = (rules: readonly InfoRule[]) =>
    rules.map((rule) => rule(item, options)).filter((part) => part !== undefined);
  const stats = ask([combatStatsInfo]);
  const before = [...partsOfRows(specialChipRows, item), ...ask(rulesBeforeStats)];
  const after = [...ask(rulesAfterStats), ...partsOfRows(laterChipRows, item), ...ask(lastRules)];
  return { stats, others: [...before, ...after], all: [...before, ...stats, ...after] };
}

function foundTextOf(parts: readonly InfoPart[]) {
  const places = parts.flatMap((part) => part.places ?? []).map((place) => ` - ${place}`);
  const heading = places.length > 0 ? [translateText("Can be found:")] : [];
  return [...heading, ...places, ...parts.flatMap(({ told = [] }) => told)].join("\n");
}

export function itemInfo(item: ItemDefinition, options: InfoOptions = {}): ItemInfo {
  const { stats, others, all } = partsOf(item, options);
  const showsStatsOnly = options.statsOnly === true && isCombatGear(item);
  const description = composeItemDescription(item);
  return {
    description,
    chips: (showsStatsOnly ? stats : all)
      .flatMap(({ chips = [] }) => chips)
      .filter(({ value }) => value !== "0" || options.showZeroValues),
    spokenSummary: all.flatMap(({ spoken = [] }) => spoken.filter((line) => line)).join("\n"),
    foundText: foundTextOf(all),
    hasDetails: description !== "" || (showsStatsOnly && others.some(({ chips = [] }) => chips.length > 0)),
  };
}
