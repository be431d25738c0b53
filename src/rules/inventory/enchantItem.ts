/*
 * Spends an enchantment from the bags on one piece of gear, worn or carried. Opening the chooser
 * clears the remembered candidate, toggleEnchantCandidate marks one, and confirmEnchant sends it
 * down the worn or the held path before closing. The candidate is only an item id and a worn flag,
 * with no slot or bag, so both paths look the piece up again on confirming. A failure comes back
 * as an untranslated text key, and undefined means success.
 */
import { applyEnchantment, getEnchantmentOfItem } from "../../catalogue/enchantedGear";
import { equipmentTypeOf } from "../../catalogue/itemKinds";
import { itemForId } from "../../catalogue/itemLookup";
import { getItemDisplayName } from "../../catalogue/itemNames";
import { allEquipmentSlots } from "../../content/inventory/equipmentSlots";
import type { EnchantmentDefinition, ItemDefinition, ItemId } from "../../content/items/types";
import {
  addOneItemToInventory,
  allInventoryStacks,
  bagsHoldItem,
  hasInventoryRoomFor,
  removeOneFromBags,
} from "../../player/bags/bags";
import { noteSpeedChange } from "../../player/effects/effects";
import { wornPieces } from "../../player/gear/equipmentSlots";
import { lowerHealthToMaximum } from "../../player/gear/playerHealth";
import { showItems } from "../../player/knowledge/itemAmounts";
import { announce, showMessage } from "../../state/notices";
import { closeCard, openCard } from "../../state/pages/pages";
import { sessionUntilEcho } from "../../state/sessionValues";
import { getEquippedItemId, setEquippedItemId } from "../../state/values";
import { translateText } from "../../text/translate";
import { actOnSheetItem } from "./inventoryPage";

/** A piece that can be enchanted. The same item may be worn and lie in the bags too. */
export interface EnchantCandidate {
  readonly itemId: ItemId;
  readonly isWorn: boolean;
}

const screen = "EnchantItemScreen";

export const [getEnchantCandidate, setEnchantCandidate] = sessionUntilEcho<EnchantCandidate | undefined>(
  undefined,
);

export function openEnchantChooser(enchantment: ItemId) {
  // Confirming doesn't test again whether the piece suits the enchantment, so a candidate left
  // from another enchantment must not survive into this chooser.
  setEnchantCandidate(undefined);
  openCard(screen, enchantment);
}

export function closeEnchantChooser() {
  setEnchantCandidate(undefined);
  closeCard(screen);
}

/** What the enchantment can be put on. A piece that has it already would only use it up. */
export function enchantCandidates(enchantment: EnchantmentDefinition): readonly EnchantCandidate[] {
  // The enchantment is compared by reference, so the caller has to pass the catalogue's own
  // definition and not a copy. A piece with a different enchantment still suits.
  const suits = (item: ItemDefinition | undefined) =>
    equipmentTypeOf(item) === enchantment.appliesTo && getEnchantmentOfItem(item) !== enchantment;
  // The set folds one item worn in two slots into a single entry; a copy in the bags still gets
  // its own.
  const worn = new Set(wornPieces().flatMap(({ item }) => (suits(item) ? [item.id] : [])));
  // A bookmarked stack can stay in the bags with a count of 0, and such a stack offers nothing to
  // enchant.
  const held = allInventoryStacks().filter(([itemId, count]) => count > 0 && suits(itemForId(itemId)));
  return [
    ...[...worn].map((itemId) => ({ itemId, isWorn: true })),
    ...held.map(([itemId]) => ({ itemId, isWorn: false })),
  ];
}

export function isEnchantCandidateChosen({ itemId, isWorn }: EnchantCandidate) {
  // Compares both fields, since enchantCandidates builds new objects on each call and a comparison
  // by reference would fail after a redraw.
  const chosen = getEnchantCandidate();
  return chosen?.itemId === itemId && chosen.isWorn === isWorn;
}

export function toggleEnchantCandidate(candidate: EnchantCandidate) {
  // Has to be read before the candidate is set below, or the answer would be about the new choice.
  const isTakenBack = isEnchantCandidateChosen(candidate);
  const item = itemForId(candidate.itemId);
  setEnchantCandidate(isTakenBack ? undefined : candidate);
  announce(
    isTakenBack || !item
      ? translateText("no item selected")
      : translateText("{} selected", getItemDisplayName(item)),
  );
}

function enchantWorn(enchantment: EnchantmentDefinition, item: ItemDefinition) {
  // With the same item in two slots, the first in the order of allEquipmentSlots gets the
  // enchantment. Nothing has been used up yet if no slot matches.
  const slot = allEquipmentSlots.find(({ id }) => getEquippedItemId(id) === item.id);
  if (!slot) return "item not equipped";
  removeOneFromBags(enchantment.id);
  setEquippedItemId(slot.id, applyEnchantment(enchantment, item).id);
  // Both calls follow the change of the slot, so that whatever they read of the worn gear is the
  // enchanted piece.
  lowerHealthToMaximum();
  noteSpeedChange();
  return undefined;
}

function enchantHeld(enchantment: EnchantmentDefinition, item: ItemDefinition) {
  if (!bagsHoldItem(item.id, false)) return "item not in inventory";
  const result = applyEnchantment(enchantment, item);
  // The last check before the first removal, so a refusal leaves the bags as they were. Room is
  // asked for while the piece and the enchantment still lie there.
  if (!hasInventoryRoomFor(result.id)) return "inventory is full";
  removeOneFromBags(item.id);
  removeOneFromBags(enchantment.id);
  addOneItemToInventory(result.id);
  return undefined;
}

/** Puts the enchantment on the chosen piece, and uses it up; tells why when that can't be. */
function enchantChosenItem(enchantment: EnchantmentDefinition) {
  const chosen = getEnchantCandidate();
  const item = itemForId(chosen?.itemId);
  // Comes first, so a player without the enchantment is told that even when no piece is chosen.
  if (!bagsHoldItem(enchantment.id, false)) return "no enchants in inventory";
  if (!chosen || !item) return "no item selected";
  const hindrance = chosen.isWorn ? enchantWorn(enchantment, item) : enchantHeld(enchantment, item);
  if (hindrance) return hindrance;
  // Reached only on success; the delay of 1000 milliseconds puts the gain after the loss.
  showItems(-1, enchantment.id);
  showItems(1, item.id, { afterMillis: 1000 });
  return undefined;
}

/** The answer "OK" of the chooser, which closes it whatever came of it. */
export function confirmEnchant(enchantment: EnchantmentDefinition) {
  actOnSheetItem(() => {
    const hindrance = enchantChosenItem(enchantment);
    if (hindrance) showMessage(translateText(hindrance));
  });
  // Has to follow the attempt, because closing clears the candidate that enchantChosenItem reads.
  closeEnchantChooser();
}
