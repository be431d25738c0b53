/*
 * Announces what one action has brought, as a row of timed messages with a sound each. showGains
 * walks the gains in order, takes text and picture from gainMessage and the sound from gainSound,
 * and gives both the same delay. gainSound tells stations from gathering places first, because a
 * station sounds after the item made there and a gathering place mostly after its skill. What has
 * no sound of its own falls back to the quiet hit.
 */
import { itemForId } from "../../catalogue/itemLookup";
import { isRareFind } from "../../catalogue/rareFinds";
import { hasFirstOutput } from "../../catalogue/recipeLookup";
import { craftingRecipes } from "../../catalogue/recipeSets";
import {
  soundAlchemy,
  soundBags,
  soundCarpentry,
  soundCooking,
  soundGathering,
  soundHit,
  soundJewelry,
  soundMining,
  soundSmithingA,
  soundSmithingB,
  soundSplashA,
  soundSplashB,
  soundToken,
  soundTools,
  soundTwoHammers,
  soundWoodChop,
} from "../../content/audio/soundEffects";
import { cedarDugout, redFirDugout } from "../../content/items/ids";
import {
  barItems,
  boardItems,
  combatTokenItems,
  enchantmentItems,
  rawFishItems,
  townBuildings,
} from "../../content/items/itemSets";
import type { ItemAmount, ItemId } from "../../content/items/types";
import {
  communitySkill,
  fishingSkill,
  gatheringSkill,
  miningSkill,
  woodcuttingSkill,
} from "../../content/progression/ids";
import type { CraftType } from "../../content/recipes/types";
import {
  alchemyAnnexStation,
  buildingBlockStation,
  cooksCampStation,
  craftCornerStation,
  enchantEnclaveStation,
  forestForgeStation,
} from "../../content/skills/ids";
import type { Station } from "../../content/skills/types";
import { type AnySpot, isGatheringPlace, isStation } from "../../player/activity/activeSpot";
import { chosenRecipe } from "../../player/activity/runningRecipe";
import { getItemImageFileWithAlt } from "../../player/knowledge/itemPictures";
import { petForId } from "../../player/levels/pets";
import { skillForId } from "../../player/levels/skills";
import { noticeInterval, playSoundEffect, showMessage } from "../../state/notices";
import { tones } from "../../text/colours";
import { formatDecimals, signedNumber } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { xpOfItem } from "./lessons";
import { craftCategoryOfRecipe } from "./recipeCategories";

type SoundAndVolume = readonly [name: string, volume: number];

const textColour = "#dddddd";

/**
 * The Record type asks for an entry per CraftType, so a new craft type doesn't compile until it
 * has a sound here.
 */
const craftingSounds: Readonly<Record<CraftType, SoundAndVolume>> = {
  jewelry: [soundJewelry, 1],
  tools: [soundTools, 1],
  containers: [soundBags, 0.5],
};

function craftingSound(station: Station, item: ItemId) {
  // The recipe that makes the item decides, whatever the station has chosen by now. The chosen
  // recipe steps in when no crafting recipe has the item as its first output.
  const recipe = craftingRecipes().find(hasFirstOutput(item)) ?? chosenRecipe(station);
  return craftingSounds[craftCategoryOfRecipe(recipe)];
}

const quietHit: SoundAndVolume = [soundHit, 0.2];
const carpentrySounds: readonly ItemId[] = [...boardItems, redFirDugout, cedarDugout];

function stationSound(station: Station, item: ItemId): SoundAndVolume {
  switch (station.id) {
    case craftCornerStation:
      return craftingSound(station, item);
    case cooksCampStation:
      return [soundCooking, 3];
    case alchemyAnnexStation:
      return [soundAlchemy, 1];
    case forestForgeStation:
      return [barItems.includes(item) ? soundSmithingA : soundSmithingB, 0.5];
    case buildingBlockStation:
      return [carpentrySounds.includes(item) ? soundCarpentry : soundTwoHammers, 0.75];
    case enchantEnclaveStation:
      return combatTokenItems.includes(item) || enchantmentItems.includes(item)
        ? [soundToken, 0.75]
        : quietHit;
    default:
      // Stations without a case of their own land here, so a town building made at one of them
      // still sounds like building.
      return townBuildings.includes(item) ? [soundTwoHammers, 0.75] : quietHit;
  }
}

/** How a gain sounds at the place that it comes from. */
export function gainSound(spot: AnySpot, item: ItemId): SoundAndVolume {
  if (isStation(spot)) return stationSound(spot, item);
  // Must come before the skill checks: a spot that is neither a station nor a gathering place ends
  // here.
  if (!isGatheringPlace(spot)) return quietHit;
  if (spot.skill === woodcuttingSkill) return [soundWoodChop, 0.75];
  if (spot.skill === miningSkill) return [soundMining, 0.5];
  if (spot.skill === fishingSkill) return [rawFishItems.includes(item) ? soundSplashA : soundSplashB, 0.5];
  return spot.skill === gatheringSkill ? [soundGathering, 0.5] : quietHit;
}

function gainMessage(spot: AnySpot, [itemId, count]: ItemAmount) {
  const item = itemForId(itemId);
  // A town building made at a station shows its XP instead of a count: 2 units of 50 XP each are
  // announced as 100. An item that teaches nothing counts as 0 XP.
  if (item?.kind === "townBuilding" && isStation(spot)) {
    const xp = count * xpOfItem(itemId);
    return {
      text: translateText("+{} xp", formatDecimals(xp)),
      image: skillForId(communitySkill)?.iconFile,
      scale: 0.75,
    };
  }
  const image = item ? getItemImageFileWithAlt(item) : petForId(itemId)?.imageFile;
  // An id without an item definition is looked up as a pet above and is marked as a find, just
  // like a rare item.
  const success = !item || isRareFind(itemId, spot.id) ? ("find" as const) : undefined;
  return { text: signedNumber(count), image, scale: 0.5, success };
}

export interface GainOptions {
  /** The action saved its ingredients or made more than the recipe says. */
  readonly isLucky: boolean;
  /** There is more than the recipe lists. */
  readonly hasExtras: boolean;
}

/** Shows the gains of one action, a second apart, and returns when the last one is shown. */
export function showGains(spot: AnySpot, gains: readonly ItemAmount[], { isLucky, hasExtras }: GainOptions) {
  for (const [index, gain] of gains.entries()) {
    const afterMillis = index * noticeInterval;
    // Luck colours the whole row. Extras leave the first gain plain, since that is the recipe's
    // own output: of three gains with extras, the second and third turn green.
    const isGreen = isLucky || (index > 0 && hasExtras);
    const { text, ...options } = gainMessage(spot, gain);
    const colour = isGreen ? tones.good : textColour;
    showMessage(text, { ...options, colour, afterMillis, isGain: true });
    playSoundEffect(...gainSound(spot, gain[0]), { afterMillis });
  }
  // Three gains appear after 0, 1 and 2 intervals, so the result is 2 intervals. Without the lower
  // bound, an empty list would give a negative time.
  return Math.max(0, gains.length - 1) * noticeInterval;
}
