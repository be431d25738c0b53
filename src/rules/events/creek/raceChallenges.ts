/*
 * Works out which rewards a creek race has earned and hands them over: the Paddle and the colours
 * of the river outfit. The list of challenges is rebuilt from stored values on each call, so
 * nothing has to be kept in step. Both claim functions pass through canClaim before they change
 * anything, and a claim changes the very value that isDone reads, which stops a second one.
 */
import { itemForId } from "../../../catalogue/itemLookup";
import { nameOfItem } from "../../../catalogue/itemNames";
import { paddle, riverShirt } from "../../../content/items/ids";
import type { ItemId } from "../../../content/items/types";
import { waitsForEcho } from "../../../player/activity/echoPreparation";
import { addOneItemToInventory, inventoryFullText } from "../../../player/bags/bags";
import { playerOwnsItem } from "../../../player/bags/ownership";
import { showItems } from "../../../player/knowledge/itemAmounts";
import { variantPicture } from "../../../player/knowledge/itemPictures";
import { showMessage } from "../../../state/notices";
import { openItemCard } from "../../../state/pages/openItemCard";
import {
  getCreekToCoastDuration,
  getCreekToCoastHighScore,
  getHasUnlockedRiverOutfitGreen,
  getHasUnlockedRiverOutfitOrange,
  getHasUnlockedRiverOutfitPink,
  getRiverRaceNoWaterSoFar,
  getRiverRaceOnlyWaterSoFar,
  setHasUnlockedRiverOutfitGreen,
  setHasUnlockedRiverOutfitOrange,
  setHasUnlockedRiverOutfitPink,
} from "../../../state/values";
import { translateText } from "../../../text/translate";
import { isRaceFinished } from "./creekRace";

export type OutfitColour = "pink" | "orange" | "green";

/** What a fast race earns besides coins. */
export interface RaceChallenge {
  /** The Paddle's has none. */
  readonly colour?: OutfitColour;
  /** At most so many hours. */
  readonly hours: number;
  readonly isMet: boolean;
  readonly isDone: boolean;
}

const paddleHours = 40;
const pinkHours = 25;

/** In this race or any before. */
export function bestRaceHours() {
  // The hours of a race that is still being run count here too, so a low total early on can look
  // like a record. That is why canClaim also asks for isRaceFinished.
  return Math.min(getCreekToCoastDuration(), getCreekToCoastHighScore());
}

/** Whoever has yet to win the first sees no others. */
export function raceChallenges(): readonly RaceChallenge[] {
  const best = bestRaceHours();
  // The water flags belong to this race, so orange and green need its own hours as well: an older
  // record of 38 does not help a race of 45 hours. Pink and the Paddle go by the best of all
  // races.
  const isFast = getCreekToCoastDuration() <= paddleHours;
  const first = { hours: paddleHours, isMet: best <= paddleHours, isDone: playerOwnsItem(paddle) };
  if (!first.isMet) return [first];
  return [
    first,
    {
      colour: "orange",
      hours: paddleHours,
      isMet: isFast && getRiverRaceOnlyWaterSoFar(),
      isDone: getHasUnlockedRiverOutfitOrange(),
    },
    {
      colour: "green",
      hours: paddleHours,
      isMet: isFast && getRiverRaceNoWaterSoFar(),
      isDone: getHasUnlockedRiverOutfitGreen(),
    },
    { colour: "pink", hours: pinkHours, isMet: best <= pinkHours, isDone: getHasUnlockedRiverOutfitPink() },
  ];
}

/** What a challenge asks for, in the player's language. */
export function challengeText({ colour }: RaceChallenge) {
  // The sentences are translated whole, with the hours written into them, so a change to
  // paddleHours or pinkHours has to be made here too.
  switch (colour) {
    case "orange":
      return translateText(
        "Finish in 40 hours or under using only water spaces to unlock the Orange option for the River Outfit",
      );
    case "green":
      return translateText(
        "Finish in 40 hours or under without using any water spaces to unlock the Green option for the River Outfit",
      );
    case "pink":
      return translateText("Finish in 25 hours or under to unlock the Pink option for the River Outfit");
    default:
      return translateText("Finish in 40 hours or under to unlock {}", nameOfItem(paddle));
  }
}

export function isClaimable({ isMet, isDone }: RaceChallenge) {
  return isMet && !isDone;
}

/** The picture of a piece of the river outfit in a colour, whatever the player wears. */
export function outfitPicture(piece: ItemId, colour: OutfitColour) {
  return variantPicture(itemForId(piece)?.imageFile ?? "", colour);
}

const unlocked: Readonly<Record<OutfitColour, readonly [unlock: () => void, text: string]>> = {
  pink: [() => setHasUnlockedRiverOutfitPink(true), "pink option unlocked"],
  orange: [() => setHasUnlockedRiverOutfitOrange(true), "orange option unlocked"],
  green: [() => setHasUnlockedRiverOutfitGreen(true), "green option unlocked"],
};

function canClaim(colour?: OutfitColour) {
  // Without a colour this finds the Paddle, the one entry that has none. While the Paddle's time
  // is unmet the colours are not in the list, and the answer for them is false.
  const challenge = raceChallenges().find((one) => one.colour === colour);
  return isRaceFinished() && challenge !== undefined && isClaimable(challenge);
}

export function claimOutfitColour(colour: OutfitColour) {
  if (!canClaim(colour) || waitsForEcho()) return;
  const [unlock, text] = unlocked[colour];
  unlock();
  showMessage(translateText(text), { image: outfitPicture(riverShirt, colour) });
}

/** Gives the Paddle to whoever has earned it; the others read about it. */
export function claimChallengeItem() {
  if (!canClaim()) return openItemCard(paddle);
  if (waitsForEcho()) return;
  // With full bags nothing is handed over. As isDone follows ownership, the Paddle stays claimable
  // once there is room.
  if (!addOneItemToInventory(paddle)) return showMessage(inventoryFullText());
  showItems(1, paddle);
}
