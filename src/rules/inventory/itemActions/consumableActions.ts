/*
 * Builds the sheet buttons for eating food and drinking potions, and passes the taps on to the
 * quick actions. Potions also get a toggle for retaking, whose sign and selected state are read
 * anew each time the buttons are built.
 */
import { isEdible, isEffectConsumable } from "../../../catalogue/itemKinds";
import { itemForId } from "../../../catalogue/itemLookup";
import { tomeOfDarkness } from "../../../content/items/ids";
import type { ItemId } from "../../../content/items/types";
import { healthSkill } from "../../../content/progression/ids";
import { skillDisplayName } from "../../../player/levels/skills";
import { showAmount } from "../../../state/notices";
import { translateText } from "../../../text/translate";
import { canActOnSheetItem, closeItemSheet, isBeginnerView } from "../inventoryPage";
import { eatFoodQuickAction, useConsumableQuickAction } from "../quickActions";
import { retakesPotion, toggleRetakePotion } from "../retakePotion";
import type { ActionButton, ActionProvider } from "./actionButton";

function eatFoodFromSheet(food: ItemId) {
  const restored = eatFoodQuickAction(food);
  // When nothing was restored, no amount is shown.
  if (restored !== 0) showAmount(restored, "hp_icon_small.png", { name: skillDisplayName(healthSkill) });
}

function consumePotionFromSheet(potion: ItemId) {
  // The sheet closes only if the quick action reports success, so a refused potion stays open on
  // screen.
  if (useConsumableQuickAction(potion)) closeItemSheet();
}

export const foodActions: ActionProvider = (itemId) => {
  if (!isEdible(itemForId(itemId)) || !canActOnSheetItem(itemId)) return [];
  const run = () => eatFoodFromSheet(itemId);
  return [{ id: "eat", label: translateText("Eat food"), sign: "eat", run }];
};

export const potionActions: ActionProvider = (itemId) => {
  const item = itemForId(itemId);
  // Writs pass the effect check too, so they have to be ruled out by kind.
  if (!isEffectConsumable(item) || item.kind === "writ" || !canActOnSheetItem(itemId)) return [];
  const retakes = retakesPotion(itemId);
  const consume: ActionButton = {
    id: "consume",
    label: translateText("Consume potion"),
    sign: "drink",
    run: () => consumePotionFromSheet(itemId),
  };
  const retake: ActionButton = {
    id: "retake",
    label: translateText("Toggle potion retake setting"),
    sign: retakes ? "repeat" : "noRepeat",
    selected: retakes,
    run: () => toggleRetakePotion(itemId),
  };
  // The tome gets the toggle only while retaking is on, so it can be switched off here but not on.
  // At total level 29 with no restart, no item gets it.
  const offersRetake = !isBeginnerView() && (retakes || itemId !== tomeOfDarkness);
  return offersRetake ? [consume, retake] : [consume];
};
