import { descriptionRows } from "../../content/items/descriptions";
import type { ItemDefinition } from "../../content/items/types";
import { translateText } from "../../text/translate";
import { infoValue, meetsInfoCondition } from "./infoValues";
import { passesItemTest } from "./passesItemTest";

/** What an item does beyond its numbers, a paragraph for each thing; nothing for most resources. */
export function composeItemDescription(item: ItemDefinition) {
  return descriptionRows
    .filter((row) => passesItemTest(item, row) && (!row.when || meetsInfoCondition(row.when, item)))
    .map(({ text, values = [] }) => translateText(text, ...values.map((value) => infoValue(value, item))))
    .join("\n\n");
}
