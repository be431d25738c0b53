import { equipmentTypeOf } from "../../catalogue/itemKinds";
import { itemForId } from "../../catalogue/itemLookup";
import { allEquipmentSlots, combatEquipmentSlots } from "../../content/inventory/equipmentSlots";
import type { ItemId } from "../../content/items/types";
import { showMessage } from "../../state/notices";
import { getEquippedItemId, setEquippedItemId } from "../../state/values";
import { translateText } from "../../text/translate";
import { isExpeditionsEchoOpen } from "../activity/echoPreparation";
import { keepUnknownItem } from "../bags/bagContents";
import { addOneItemToInventory, bagsHoldItem, inventoryFullText, removeOneFromBags } from "../bags/bags";
import { noteSpeedChange, scheduleEffectEnds } from "../effects/effects";
import { wornPieces } from "./equipmentSlots";
import { lowerHealthToMaximum } from "./playerHealth";

function slotFor(itemId: ItemId) {
  const type = equipmentTypeOf(itemForId(itemId));
  const candidates = allEquipmentSlots.filter(({ equipmentType }) => equipmentType === type);
  const wornIn = (wanted: ItemId | undefined) =>
    candidates.find(({ id }) => getEquippedItemId(id) === wanted);
  return (wornIn(itemId) ?? wornIn(undefined) ?? candidates[0])?.id;
}

interface EquipOptions {
  /** Where to put the item; without it, where it is worn, else where there is room. */
  readonly slot?: number;
  /** Keeps a worn item on instead of taking it off. */
  readonly force?: boolean;
}

const usedUpTypes: readonly unknown[] = ["tome", "spice", "syrup"];

/**
 * While a run of the echo is open, the bags belong to it, and the next run empties them: tools, furniture and
 * dugouts from before would be lost in there. Combat gear was put aside when the run began.
 */
function isKeptFromEcho(slot: number) {
  const type = equipmentTypeOf(itemForId(getEquippedItemId(slot)));
  return (
    type !== undefined &&
    isExpeditionsEchoOpen() &&
    !usedUpTypes.includes(type) &&
    !combatEquipmentSlots.some(({ id }) => id === slot)
  );
}

/** Puts an item from the bags on, in place of another one, or takes it off. */
export function toggleEquipItem(
  itemId: ItemId,
  { slot = slotFor(itemId), force = false }: EquipOptions = {},
) {
  if (slot === undefined) return;
  if (isKeptFromEcho(slot)) {
    showMessage(translateText("expedition in progress"));
    return;
  }
  const worn = getEquippedItemId(slot);
  if (worn !== itemId && !bagsHoldItem(itemId, false)) {
    // The last one was used up while the player was choosing.
    showMessage(translateText("not enough resources"));
    return;
  }
  const isTome = equipmentTypeOf(itemForId(itemId)) === "tome";
  if (isTome ? isTomeInOtherSlot(itemId, slot) : worn !== undefined && !takeIntoBags(worn)) {
    showMessage(inventoryFullText());
    return;
  }
  const isPutOn = worn !== itemId || force;
  setEquippedItemId(slot, isPutOn ? itemId : undefined);
  // A tome stays in the bags while it is in use.
  if (isPutOn && !isTome) removeOneFromBags(itemId);
  lowerHealthToMaximum();
  // Some clothes make tomes last longer.
  scheduleEffectEnds();
  noteSpeedChange();
}

function takeIntoBags(worn: ItemId) {
  if (itemForId(worn)) return addOneItemToInventory(worn);
  keepUnknownItem(worn);
  return true;
}

function isTomeInOtherSlot(itemId: ItemId, slot: number) {
  return wornPieces().some((piece) => piece.item.id === itemId && piece.slot.id !== slot);
}
