/*
 * Gives a few particular items their own buttons: the paddle, the tidekeeper, the vanguard's valor
 * item and the pearls that fit into the tidekeeper. Each provider first matches the item and
 * answers with an empty list for others, so they can all be asked about the same stack.
 */
import { itemForId } from "../../../catalogue/itemLookup";
import { baseItemId } from "../../../catalogue/itemMatches";
import { dugoutSlot } from "../../../content/inventory/ids";
import { blackPearl, paddle, pearl, tidekeeper, vanguardsValorItem } from "../../../content/items/ids";
import { bagsHoldItem } from "../../../player/bags/bags";
import { openCard } from "../../../state/pages/pages";
import { translateText } from "../../../text/translate";
import { canActOnSheetItem, stepBackItemSheet } from "../inventoryPage";
import { equipmentSlotImage, usePaddle, useTidekeeper, useVanguardsValor } from "../powerItems";
import { addPearlText, fitPearl, pearlSocketFor } from "../tidekeeperPearls";
import type { ActionButton, ActionProvider } from "./actionButton";

/**
 * The id is fixed, which stays unique because an item gets at most one such button.
 */
function useButton(run: () => void): ActionButton {
  return { id: "usePower", label: translateText("Use item"), sign: "use", run };
}

export const paddleActions: ActionProvider = (itemId) => {
  // Compares the base id, so variants of the paddle count too; the other providers here need the
  // exact id.
  if (baseItemId(itemId) !== paddle || !canActOnSheetItem(itemId)) return [];
  const image = equipmentSlotImage(dugoutSlot);
  return [{ id: "usePaddle", label: translateText("Use paddle"), image, run: usePaddle }];
};

export const powerItemActions: ActionProvider = (itemId) => {
  if (!canActOnSheetItem(itemId)) return [];
  if (itemId === tidekeeper) return [useButton(useTidekeeper)];
  if (itemId !== vanguardsValorItem) return [];
  const share: ActionButton = {
    id: "share",
    label: translateText("share this item with a friend"),
    sign: "share",
    run: () => {
      openCard("GiftSharePage");
      stepBackItemSheet();
    },
  };
  return [useButton(useVanguardsValor), share];
};

/**
 * A pearl gets its button only when the tidekeeper is held and has a socket for that pearl.
 */
export const pearlActions: ActionProvider = (itemId) => {
  const isPearl = itemId === pearl || itemId === blackPearl;
  if (!isPearl || !canActOnSheetItem(itemId) || !bagsHoldItem(tidekeeper) || !pearlSocketFor(itemId))
    return [];
  // Shows the item that receives the pearl, not the pearl itself.
  const image = itemForId(tidekeeper)?.imageFile;
  return [{ id: "addPearl", label: addPearlText(), image, run: () => fitPearl(itemId) }];
};
