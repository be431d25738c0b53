import { isEdible } from "../../catalogue/itemKinds";
import { itemForId } from "../../catalogue/itemLookup";
import type { ItemId } from "../../content/items/types";
import { allInventoryStacks, bagsHoldItem } from "../../player/bags/bags";
import { foodHealAmount } from "../../player/knowledge/itemValues";
import { showMessage } from "../../state/notices";
import { closeCard, openCard } from "../../state/pages/pages";
import { getCurrentPlayerHealth, getEquippedFood, setEquippedFood } from "../../state/values";
import { translateText } from "../../text/translate";
import { sortedBy } from "./bagOrder";

/** All food with a stack in the bags, the least nourishing first. */
export function foodCandidates(): readonly ItemId[] {
  const food = allInventoryStacks().filter(([item]) => isEdible(itemForId(item)));
  return sortedBy(food, ([item]) => foodHealAmount(item)).map(([item]) => item);
}

/**
 * The food that the player has at hand. One that has run out stays the chosen one, since the next food is
 * taken in its place, but it doesn't show.
 */
export function foodAtHand() {
  const food = getEquippedFood();
  return food !== undefined && bagsHoldItem(food, false) ? food : undefined;
}

/** Whether the player has gotten up from a defeat, or is close to one, and has nothing to eat at hand. */
export function isFoodMissed() {
  return getCurrentPlayerHealth() === 1 && foodAtHand() === undefined;
}

/** Takes the only food, or puts it away; lets the player choose among several. */
export function pressFoodSlot() {
  const [food, ...others] = foodCandidates();
  if (food === undefined) showMessage(translateText("no food"));
  else if (others.length > 0) openCard("FoodChooser");
  else setEquippedFood(foodAtHand() === undefined ? food : undefined);
}

/** On the combat page the only food is taken and never put away. */
export function openFoodChoice() {
  const [food, ...others] = foodCandidates();
  if (food === undefined) showMessage(translateText("no food"));
  else if (others.length > 0) openCard("FoodChooser");
  else setEquippedFood(food);
}

/** The food that is taken already is put away. */
export function chooseFood(food: ItemId) {
  setEquippedFood(food === foodAtHand() ? undefined : food);
  closeCard("FoodChooser");
}
