import { dreamChestI, dreamChestII, dreamChestIII } from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";

const colours = new Map([
  [dreamChestI, "#ffcff9"],
  [dreamChestII, "#ff96f2"],
  [dreamChestIII, "#ff41e7"],
]);

/** The colour that marks a waiting chest; the better the bed, the deeper. */
export function dreamChestColour(container: ItemId) {
  return colours.get(container);
}
