import { nameOfItem } from "../../catalogue/itemNames";
import type { ItemId } from "../../content/items/types";
import { translateText } from "../../text/translate";

interface AmountInRecipe {
  readonly item: ItemId;
  readonly isReagent: boolean;
  /** Counts from 1; not said where there is only one. */
  readonly position?: number;
  readonly showingInventory: boolean;
  /** As it is written. */
  readonly count: string;
}

/** What a screen reader says of one of a recipe's items. */
export function amountText({ item: id, isReagent, position, showingInventory, count }: AmountInRecipe) {
  const role = [translateText(isReagent ? "Reagent" : "Product"), position].filter(Boolean).join(" ");
  const sentence = isReagent ? "Recipe requires:" : "Recipe makes:";
  return `${role}. ${nameOfItem(id)}. ${translateText(showingInventory ? "You have:" : sentence)} ${count}`;
}
