import { baseItemId } from "../../catalogue/itemMatches";
import { riverGloves, riverHat, riverSandals, riverShirt, riverShorts } from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import { chosenRiverColour } from "../../player/knowledge/itemPictures";
import { showMessage } from "../../state/notices";
import {
  getHasUnlockedRiverOutfitGreen,
  getHasUnlockedRiverOutfitOrange,
  getHasUnlockedRiverOutfitPink,
  setRiverGlovesColorIndex,
  setRiverHatColorIndex,
  setRiverSandalsColorIndex,
  setRiverShirtColorIndex,
  setRiverShortsColorIndex,
} from "../../state/values";
import { translateText } from "../../text/translate";

const setColourOf: { readonly [piece: ItemId]: (colour: number) => void } = {
  [riverHat]: setRiverHatColorIndex,
  [riverShirt]: setRiverShirtColorIndex,
  [riverShorts]: setRiverShortsColorIndex,
  [riverSandals]: setRiverSandalsColorIndex,
  [riverGloves]: setRiverGlovesColorIndex,
};

export function isRiverOutfitPiece(itemId: ItemId) {
  return baseItemId(itemId) in setColourOf;
}

export function isRiverColorWorn(itemId: ItemId, colour: number) {
  return isRiverOutfitPiece(itemId) && chosenRiverColour(baseItemId(itemId)) === colour;
}

/** The colours that the player can choose from: nothing until there is another one than blue. */
export function unlockedRiverColours(): readonly number[] {
  const won = [
    getHasUnlockedRiverOutfitPink(),
    getHasUnlockedRiverOutfitOrange(),
    getHasUnlockedRiverOutfitGreen(),
  ].flatMap((isUnlocked, index) => (isUnlocked ? [index + 1] : []));
  return won.length > 0 ? [0, ...won] : [];
}

export function setRiverOutfitColor(itemId: ItemId, colour: number) {
  if (isRiverColorWorn(itemId, colour)) showMessage(translateText("already wearing this color"));
  else setColourOf[baseItemId(itemId)]?.(colour);
}
