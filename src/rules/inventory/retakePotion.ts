import { itemForId } from "../../catalogue/itemLookup";
import type { ItemId } from "../../content/items/types";
import { showMessage } from "../../state/notices";
import { getRetakesPotion, setRetakesPotion } from "../../state/values";
import { translateText } from "../../text/translate";

/** Whether the player wants the potion taken again when it ends. */
export function retakesPotion(potion: ItemId) {
  const name = itemForId(potion)?.name;
  return name !== undefined && getRetakesPotion(name);
}

export function toggleRetakePotion(potion: ItemId) {
  const name = itemForId(potion)?.name;
  if (name === undefined) return;
  const retakes = !getRetakesPotion(name);
  setRetakesPotion(name, retakes);
  showMessage(translateText(retakes ? "Retake Potion: ON" : "Retake Potion: OFF"));
}
