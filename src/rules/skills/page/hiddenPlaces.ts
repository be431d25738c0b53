import { applyEnchantment, getEnchantmentOfItem } from "../../../catalogue/enchantedGear";
import { itemForId } from "../../../catalogue/itemLookup";
import { nameOfItem } from "../../../catalogue/itemNames";
import { helmSlot, weaponSlot } from "../../../content/inventory/ids";
import {
  flamebringer,
  floodbringer,
  macuahuitl,
  macuahuitlUnfinished,
  roseTintedGlasses,
} from "../../../content/items/ids";
import type { ItemId } from "../../../content/items/types";
import {
  klyniteSpot,
  ruinedCourtSpot,
  sandelieStraitSpot,
  toketieFallsSpot,
} from "../../../content/skills/ids";
import { questTheLostExpedition } from "../../../content/town/quests/ids";
import type { GatheringPlace } from "../../../player/activity/activeSpot";
import { addOneItemToInventory, inventoryFullText } from "../../../player/bags/bags";
import { playerOwnsItem } from "../../../player/bags/ownership";
import { slotHoldsItem } from "../../../player/gear/equipmentSlots";
import { showItems } from "../../../player/knowledge/itemAmounts";
import { isQuestViewed } from "../../../player/knowledge/questProgress";
import { showMessage } from "../../../state/notices";
import {
  getEquippedItemId,
  getHasFoundExpeditionsEnd,
  getHasReadIchtacasSecret,
  setEquippedItemId,
  setHasFoundExpeditionsEnd,
} from "../../../state/values";
import { translateText } from "../../../text/translate";
import { isSpotReached } from "./isSpotReached";

/** What the picture of a spot hides from those who only look. */
export interface HiddenPlace {
  readonly isThere: () => boolean;
  readonly take: () => void;
  /** What a screen reader says; without it nobody is told. */
  readonly label?: () => string;
  /** Behind a waterfall: so far from the left, in percent of the frame's height. Else all of the picture. */
  readonly left?: number;
}

function tellOfGain(item: ItemId) {
  showItems(1, item, { success: "find" });
}

function takeFind(item: ItemId) {
  if (addOneItemToInventory(item)) tellOfGain(item);
  else showMessage(inventoryFullText());
}

function canReceiveFloodbringer() {
  return !playerOwnsItem(floodbringer) && !playerOwnsItem(flamebringer);
}

export function receiveFloodbringer() {
  if (canReceiveFloodbringer()) takeFind(floodbringer);
}

function canReforge() {
  return slotHoldsItem(weaponSlot, floodbringer) && !playerOwnsItem(flamebringer);
}

/** The worn Floodbringer becomes a Flamebringer and keeps its enchantment. */
export function reforgeToFlamebringer() {
  const blade = itemForId(flamebringer);
  if (!blade || !canReforge()) return;
  const enchantment = getEnchantmentOfItem(itemForId(getEquippedItemId(weaponSlot)));
  setEquippedItemId(weaponSlot, enchantment ? applyEnchantment(enchantment, blade).id : flamebringer);
  tellOfGain(flamebringer);
}

export function isAltarRewardAvailable() {
  return getHasReadIchtacasSecret() && !playerOwnsItem(macuahuitl) && !playerOwnsItem(macuahuitlUnfinished);
}

export function claimAltarReward() {
  if (isAltarRewardAvailable()) takeFind(macuahuitlUnfinished);
}

function waterfallText(weapon: ItemId) {
  const text =
    "This button is hidden behind a waterfall, and is not visible in the app. Tap to receive a new weapon: {}";
  return translateText(text, nameOfItem(weapon));
}

const hiddenPlaces: { readonly [spot: number]: HiddenPlace } = {
  [toketieFallsSpot]: {
    isThere: canReceiveFloodbringer,
    take: receiveFloodbringer,
    label: () => waterfallText(floodbringer),
    left: 11,
  },
  [klyniteSpot]: {
    isThere: canReforge,
    take: reforgeToFlamebringer,
    label: () => waterfallText(flamebringer),
    left: 5.5,
  },
  [ruinedCourtSpot]: {
    isThere: isAltarRewardAvailable,
    take: claimAltarReward,
    label: () => translateText("It seems something is hidden in the altar"),
  },
  [sandelieStraitSpot]: {
    isThere: () => isQuestViewed(questTheLostExpedition) && !getHasFoundExpeditionsEnd(),
    take: () => setHasFoundExpeditionsEnd(true),
  },
};

/** What can be found at the spot at this moment. Waterfalls have to be reached first. */
export function hiddenPlaceAt(spot: GatheringPlace): HiddenPlace | undefined {
  const place = hiddenPlaces[spot.id];
  return place?.isThere() && (place.left === undefined || isSpotReached(spot)) ? place : undefined;
}

/** Whether the player wears the Rose Tinted Glasses, which show what lies behind waterfalls. */
export function seesThroughWaterfalls() {
  return slotHoldsItem(helmSlot, roseTintedGlasses);
}
