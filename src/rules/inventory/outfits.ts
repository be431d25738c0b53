import { equipmentTypeOf, isSkillGear } from "../../catalogue/itemKinds";
import { itemForId } from "../../catalogue/itemLookup";
import { getItemDisplayName } from "../../catalogue/itemNames";
import { combatEquipmentSlots } from "../../content/inventory/equipmentSlots";
import type { ItemDefinition, ItemId } from "../../content/items/types";
import { teachingSwiftStylist } from "../../content/progression/ids";
import type { SkillId } from "../../content/progression/types";
import { bagHolding } from "../../player/bags/bagContents";
import { bagAcceptsItem, bagsHoldItem } from "../../player/bags/bags";
import { toggleEquipItem } from "../../player/gear/equipment";
import { isItemEquipped } from "../../player/gear/equipmentSlots";
import { getUpgradeCurrentValue } from "../../player/levels/perks";
import { darkSkillColour, nonCombatSkillForId, skillForId } from "../../player/levels/skills";
import { showMessage } from "../../state/notices";
import { closeCard } from "../../state/pages/pages";
import { parseWholeNumber } from "../../state/valueFields";
import {
  getCurrentOutfitId,
  getEquippedItemId,
  getPlaceholderResourceIds,
  getStoredOutfitItems,
  setCurrentOutfitId,
  setStoredOutfitItems,
} from "../../state/values";
import { darkenColor } from "../../text/colours";
import { translateText } from "../../text/translate";

const mostOutfits = 12;

/** How many outfits the player can keep. */
export function outfitCount() {
  return Math.round(getUpgradeCurrentValue(teachingSwiftStylist));
}

/** Outfits count from 0, but the player and the saved game call the first one 1. */
function isOutfit(outfit: number) {
  return outfit >= 0 && outfit < mostOutfits;
}

/** The outfit put on last, or the last one that the player has where teachings have been reset since. */
export function currentOutfit() {
  return Math.max(0, Math.min(getCurrentOutfitId(), outfitCount() - 1));
}

/** Keeps what the player wears for fights as the current outfit. */
export function saveOutfit() {
  const outfit = currentOutfit();
  const worn = combatEquipmentSlots.map(({ id }) => getEquippedItemId(id)).filter((id) => id !== undefined);
  setStoredOutfitItems(outfit + 1, [...new Set(worn)].map(String));
  showMessage(translateText("outfit saved: {}", outfit + 1));
}

/** The pieces of an outfit, enchanted ones included, in the order in which they were saved. */
export function loadOutfitItems(outfit: number): readonly ItemDefinition[] {
  if (!isOutfit(outfit)) return [];
  const pieces = (getStoredOutfitItems(outfit + 1) ?? [])
    .map((text) => itemForId(parseWholeNumber(text) as ItemId | undefined))
    .filter((item) => item !== undefined)
    .filter((item) => equipmentTypeOf(item) !== undefined);
  return [...new Set(pieces)];
}

/** The outfits to choose from: the saved ones, with the empty ones on request or while there is no other. */
export function outfitsToShow(showsEmpty: boolean): readonly number[] {
  const all = [...Array(outfitCount()).keys()];
  const saved = all.filter((outfit) => loadOutfitItems(outfit).length > 0);
  return showsEmpty || saved.length === 0 ? all : saved;
}

/** Whether some outfits are saved and some aren't, so that the empty ones can be hidden. */
export function canHideEmptyOutfits() {
  const saved = [...Array(outfitCount()).keys()].filter((outfit) => loadOutfitItems(outfit).length > 0);
  return saved.length > 0 && saved.length < outfitCount();
}

/** Whether what the piece replaces, if anything, has to find a new place in the bags. */
function needsRoomInBags(piece: ItemDefinition) {
  const slot = combatEquipmentSlots.find(({ equipmentType }) => equipmentType === equipmentTypeOf(piece));
  const replaced = itemForId(slot && getEquippedItemId(slot.id));
  return replaced !== undefined && !bagHolding(replaced.id);
}

/** Whether the piece leaves a place that the others can take: a box for rings has none for them. */
function leavesRoomInBags({ id }: ItemDefinition, others: readonly ItemDefinition[]) {
  const bag = bagHolding(id);
  const isLast = bag?.stacks.get(id) === 1 && !getPlaceholderResourceIds().includes(id);
  return isLast && others.every((other) => bagAcceptsItem(bag, other.id));
}

/** Puts on what the player has of an outfit and names what is missing. Other slots keep what they have. */
export function wearOutfit(outfit: number) {
  const pieces = loadOutfitItems(outfit);
  const held = pieces.filter(({ id }) => bagsHoldItem(id, false));
  const missing = pieces.filter((piece) => !held.includes(piece) && !isItemEquipped(piece.id));
  // Full bags get room by what only leaves them, so that goes first; what takes a place and leaves none goes last.
  const turnOf = (piece: ItemDefinition) =>
    needsRoomInBags(piece) ? 1 + Number(!leavesRoomInBags(piece, held)) : 0;
  const inTurn = held.toSorted((one, other) => turnOf(one) - turnOf(other));
  for (const { id } of inTurn) toggleEquipItem(id, { force: true });
  if (missing.length > 0) {
    const names = missing.map((piece) => `- ${getItemDisplayName(piece)}`);
    showMessage([translateText("Missing Pieces:"), ...names].join("\n"));
  }
  setCurrentOutfitId(outfit);
  closeCard("OutfitsPanel");
}

/** The skill that the pieces serve most; none when two are served alike. */
function dominantSkill(pieces: readonly ItemDefinition[]) {
  const totals = new Map<SkillId, number>();
  for (const piece of pieces.filter(isSkillGear)) {
    for (const skill of piece.skills) {
      totals.set(skill, (totals.get(skill) ?? 0) + piece.bonus + piece.secondBonus);
    }
  }
  // Sums of fractions differ in their last digits.
  const ranked = [...totals]
    .map(([skill, total]) => ({ skill, rank: Math.trunc(total * 1000) }))
    .sort((one, other) => other.rank - one.rank);
  const [first, second] = ranked;
  return first?.rank === second?.rank ? undefined : first?.skill;
}

/** The ground of an outfit's card tells what it is good for. */
export function outfitColour(pieces: readonly ItemDefinition[]) {
  const skill = dominantSkill(pieces);
  const craft = nonCombatSkillForId(skill);
  const combatSkill = skillForId(skill);
  if (craft) return `${darkSkillColour(craft)}99`;
  return combatSkill ? `${darkenColor(combatSkill.colour, 120)}99` : "#181818";
}
