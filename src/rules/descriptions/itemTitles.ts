import { getItemDisplayName } from "../../catalogue/itemNames";
import type { ItemDefinition } from "../../content/items/types";
import type { Pet } from "../../content/progression/types";
import { translateText } from "../../text/translate";

export interface ItemTitles {
  readonly name: string;
  /** What kind of thing it is: "Enchant Helm", "Recipe", "Cat". */
  readonly above?: string;
  /** Which part or state of it: "Top Half". */
  readonly below?: string;
}

/** The name of an item as its card shows it: some names have two parts. */
export function itemTitles(item: ItemDefinition | Pet): ItemTitles {
  const displayName = getItemDisplayName(item);
  if ("species" in item) return { above: translateText(item.species), name: displayName };
  const [first = "", second] = displayName.split(" - ");
  if (second === undefined) return { name: displayName };
  switch (item.kind) {
    case "enchantment":
      return { above: first, name: second };
    case "recipePage":
      return { above: second, name: first };
    case "combatToken":
    case "unfinished":
      return { name: first, below: second };
  }
  return { name: displayName };
}
