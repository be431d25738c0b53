import { tomeOfDarkness } from "../../items/data/ids";
import { retakesPotion, toggleRetakePotion } from "../../items/retakePotion";
import type { ItemId } from "../../items/types";
import { skillDisplayName } from "../../player/levels/skills";
import { healthSkill } from "../../progression/data/ids";
import { isEdible, isEffectConsumable } from "../../records/itemKinds";
import { itemForId } from "../../records/itemLookup";
import { showAmount } from "../../state/notices";
import { translateText } from "../../text/translate";
import { canActOnSheetItem, closeItemSheet, isBeginnerView } from "../inventoryPage";
import { eatFoodQuickAction, useConsumableQuickAction } from "../quickActions";
import type { ActionButton, ActionProvider } from "../types";

function eatFoodFromSheet(food: ItemId) {
  const restored = eatFoodQuickAction(food);
  if (restored !== 0) showAmount(restored, "hp_icon_small.png", { name: skillDisplayName(healthSkill) });
}

function consumePotionFromSheet(potion: ItemId) {
  if (useConsumableQuickAction(potion)) closeItemSheet();
}

export const foodActions: ActionProvider = (itemId) => {
  if (!isEdible(itemForId(itemId)) || !canActOnSheetItem(itemId)) return [];
  const run = () => eatFoodFromSheet(itemId);
  return [{ id: "eat", label: translateText("Eat food"), sign: "eat", run }];
};

export const potionActions: ActionProvider = (itemId) => {
  const item = itemForId(itemId);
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
  const offersRetake = !isBeginnerView() && (retakes || itemId !== tomeOfDarkness);
  return offersRetake ? [consume, retake] : [consume];
};
