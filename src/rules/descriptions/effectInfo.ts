/*
 * Turns consumables into chips and spoken lines about their effects, and tells the wearer of the
 * mask which potions it helps. effectInfo first settles which consumable is meant; levelBoosts,
 * the table rows and duration then each give a part, and join lays the parts end to end, so the
 * chips keep that order. maskInfo is a separate rule that asks isMaskDoubledPotion for its
 * verdict. Both rules give undefined where they have nothing to say.
 */
import { type EffectConsumable, isEffectConsumable } from "../../catalogue/itemKinds";
import { itemForId } from "../../catalogue/itemLookup";
import { helmSlot } from "../../content/inventory/ids";
import { consumableChipRows } from "../../content/items/chips";
import { allEffectConsumables, specialConsumables } from "../../content/items/gearSets";
import {
  alchemistsMask,
  basicWeaponPoison,
  bottledFire,
  groundingSalve,
  headhunterPotion,
  reflectingPotion,
  seekersPotion,
  weaponPoison,
} from "../../content/items/ids";
import type { ItemDefinition, ItemId } from "../../content/items/types";
import { teachingAfterglow } from "../../content/progression/ids";
import { effectiveEffectDuration } from "../../player/effects/effects";
import { slotHoldsItem } from "../../player/gear/equipmentSlots";
import { isPerkComplete } from "../../player/levels/perks";
import { skillDisplayName } from "../../player/levels/skills";
import { translateText } from "../../text/translate";
import { chip, type InfoPart, type InfoRule, partsOfRows, skillIcon } from "./infoParts";

function levelBoosts({ effect }: EffectConsumable): InfoPart {
  return {
    chips: effect.skillLevelBoosts.map(([skill, amount]) => chip(`+${amount}`, skillIcon(skill))),
    spoken: effect.skillLevelBoosts.map(([skill, amount]) => `+${amount} ${skillDisplayName(skill)}`),
  };
}

function duration({ id }: EffectConsumable): InfoPart {
  // Both divisions cut off instead of rounding: 20,000 ms has no whole minute and shows as 20s,
  // 300,000 ms shows as 5m, and 90,000 ms shows as 1m with the half minute dropped.
  const seconds = Math.trunc(effectiveEffectDuration(id) / 1000);
  const minutes = Math.trunc(seconds / 60);
  const [value, spoken] =
    minutes > 0
      ? [translateText("{}m", minutes), translateText("Duration: {} minutes", minutes)]
      : [translateText("{}s", seconds), translateText("Duration: {} seconds", seconds)];
  return { chips: [chip(value, "stopwatch.png", { tone: "neutral" })], spoken: [spoken] };
}

function join(parts: readonly InfoPart[]): InfoPart {
  return {
    chips: parts.flatMap(({ chips = [] }) => chips),
    spoken: parts.flatMap(({ spoken = [] }) => spoken),
  };
}

/** What an effect does and for how long; of an event, what its afterglow will do. */
export const effectInfo: InfoRule = (item) => {
  const isEvent = item.kind === "communityEvent" && isPerkComplete(teachingAfterglow);
  // An event is swapped for its afterglow item only once the teaching is complete. Before that the
  // event itself goes on to the next check, which turns away whatever has no effect.
  const consumable: ItemDefinition | undefined = isEvent ? itemForId(item.afterglowItem) : item;
  if (!isEffectConsumable(consumable)) return undefined;
  return join([
    ...(isEvent ? [{ chips: [chip("", item.iconImage)] }] : []),
    levelBoosts(consumable),
    ...partsOfRows(consumableChipRows, consumable),
    duration(consumable),
  ]);
};

const furtherDoubledPotions = [
  headhunterPotion,
  groundingSalve,
  bottledFire,
  seekersPotion,
  reflectingPotion,
  basicWeaponPoison,
  weaponPoison,
];

/** Whether the Alchemist's Mask doubles what the potion does. */
export function isMaskDoubledPotion(consumable: ItemId) {
  // An id outside the list of effect consumables leaves the item undefined, so only
  // furtherDoubledPotions can still make the answer true.
  const item = allEffectConsumables.includes(consumable) ? itemForId(consumable) : undefined;
  const raisesSkills = isEffectConsumable(item) && item.effect.skillLevelBoosts.length > 0;
  return raisesSkills || furtherDoubledPotions.includes(consumable);
}

/** Tells whoever wears the Alchemist's Mask whether it helps with this potion. */
export const maskInfo: InfoRule = (item) => {
  if (!isEffectConsumable(item) || specialConsumables.includes(item.id)) return undefined;
  const mask = itemForId(alchemistsMask);
  if (!mask || !slotHoldsItem(helmSlot, alchemistsMask)) return undefined;
  const sign = isMaskDoubledPotion(item.id) ? "tick" : "cross";
  // The second chip has neither value nor picture: its sign is all it shows, joined to the mask.
  return { chips: [chip("", mask.imageFile), chip("", "", { sign, isJoined: true })] };
};
