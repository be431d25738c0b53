import { isEffectConsumable } from "../../catalogue/itemKinds";
import { itemForId } from "../../catalogue/itemLookup";
import { baseItemId, isLanternItem } from "../../catalogue/itemMatches";
import { allItems } from "../../catalogue/items";
import { riverOutfitItems } from "../../content/items/gearSets";
import {
  eternalCandle,
  offensiveCandle,
  oil,
  riverGloves,
  riverHat,
  riverSandals,
  riverShirt,
  riverShorts,
} from "../../content/items/ids";
import type { ItemBase, ItemDefinition, ItemId } from "../../content/items/types";
import {
  getRiverGlovesColorIndex,
  getRiverHatColorIndex,
  getRiverSandalsColorIndex,
  getRiverShirtColorIndex,
  getRiverShortsColorIndex,
  getShowAltImagesForSkillPotions,
} from "../../state/values";
import { countItemInInventory } from "../bags/bags";

/** The colours of river clothes besides the blue of their own pictures. */
export const riverColours = ["pink", "orange", "green"];

export function chosenRiverColour(item: ItemId) {
  switch (item) {
    case riverHat:
      return getRiverHatColorIndex();
    case riverShirt:
      return getRiverShirtColorIndex();
    case riverShorts:
      return getRiverShortsColorIndex();
    case riverSandals:
      return getRiverSandalsColorIndex();
    case riverGloves:
      return getRiverGlovesColorIndex();
  }
  return 0;
}

export function variantPicture(imageFile: string, variant: string) {
  return imageFile.replace(".png", `_${variant}.png`);
}

/** Lanterns burn whether enchanted or not, candles only as themselves. */
function burnsOil(item: ItemBase) {
  return isLanternItem(item.id) || item.id === eternalCandle || item.id === offensiveCandle;
}

/** A potion or tome that raises skills has a second picture, for those who like to tell them apart. */
export function hasAltImage(item: ItemDefinition) {
  return (
    isEffectConsumable(item) &&
    item.effect.sourceItemId !== undefined &&
    item.effect.skillLevelBoosts.length > 0
  );
}

/** The picture to show now: river clothes have colours, and lanterns burn while there is oil. */
export function getItemImageFile(item: ItemBase) {
  const colour = riverColours[chosenRiverColour(baseItemId(item.id)) - 1];
  if (colour) return variantPicture(item.imageFile, colour);
  if (burnsOil(item) && countItemInInventory(oil) > 0) return variantPicture(item.imageFile, "lit");
  return item.imageFile;
}

/** The same by identifier; nothing for what is no item. */
export function pictureOfItem(id: ItemId | undefined) {
  const item = itemForId(id);
  return item ? getItemImageFile(item) : "";
}

/** The same for screens that show potions. */
export function getItemImageFileWithAlt(item: ItemDefinition) {
  if (getShowAltImagesForSkillPotions() && hasAltImage(item)) return variantPicture(item.imageFile, "alt");
  return getItemImageFile(item);
}

function picturesOf(item: ItemDefinition) {
  const pictures = [item.imageFile];
  if ("iconImage" in item) pictures.push(item.iconImage);
  if (burnsOil(item)) pictures.push(variantPicture(item.imageFile, "lit"));
  if (hasAltImage(item)) pictures.push(variantPicture(item.imageFile, "alt"));
  if (riverOutfitItems.includes(item.id)) {
    pictures.push(...riverColours.map((colour) => variantPicture(item.imageFile, colour)));
  }
  return pictures;
}

/** Every picture that an item can be shown with. */
export function itemPictureNames(): ReadonlySet<string> {
  return new Set(allItems().flatMap(picturesOf));
}
