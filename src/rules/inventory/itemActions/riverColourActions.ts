/*
 * Lets the player switch the colour of a river outfit piece, with one button per unlocked colour
 * and the worn one shown grey. It asks nothing about the bags, so the buttons don't depend on
 * holding the piece.
 */
import { itemForId } from "../../../catalogue/itemLookup";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import { riverColours, variantPicture } from "../../../player/knowledge/itemPictures";
import { translateText } from "../../../text/translate";
import {
  isRiverColorWorn,
  isRiverOutfitPiece,
  setRiverOutfitColor,
  unlockedRiverColours,
} from "../riverOutfit";
import type { ActionProvider } from "./actionButton";

const labels = ["Wear blue {}", "Wear pink {}", "Wear orange {}", "Wear green {}"];

export const riverColourActions: ActionProvider = (itemId) => {
  const item = itemForId(itemId);
  if (!item || !isRiverOutfitPiece(itemId)) return [];
  return unlockedRiverColours().map((colour) => {
    // Colour 0 has no variant and keeps the item's own picture with the blue label; colour 1 takes
    // the first variant and the pink label.
    const variant = riverColours[colour - 1];
    return {
      id: `riverColour${colour}`,
      label: translateText(labels[colour] ?? "", getItemDisplayName(item)),
      image: variant ? variantPicture(item.imageFile, variant) : item.imageFile,
      disabled: isRiverColorWorn(itemId, colour),
      run: () => setRiverOutfitColor(itemId, colour),
    };
  });
};
