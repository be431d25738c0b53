import { getItemDisplayName } from "./itemNames";
import type { ItemBase, ItemDefinition } from "./types";

export interface ItemTitles {
  readonly name: string;
  /** What kind of thing it is, in small above the name: "Enchant Helm", "Recipe". */
  readonly above?: string;
  /** Which part or state of it: "Top Half". */
  readonly below?: string;
}

/** The name of an item as its card shows it: long names have two parts. */
export function itemTitles(item: ItemBase & Partial<Pick<ItemDefinition, "kind">>): ItemTitles {
  const displayName = getItemDisplayName(item);
  const [first = "", second] = displayName.split(" - ");
  if (second === undefined) return { name: displayName };
  switch (item.kind) {
    case "enchantment":
      return { above: first, name: second };
    case "recipePage":
      return { above: second, name: first };
    case "unfinished":
      return { name: first, below: second };
  }
  return { name: displayName };
}
