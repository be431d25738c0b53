/*
 * Builds the buttons that open loot containers, singly or several at once, and one that lists what
 * may drop. Opening itself is left to openContainers; the code here settles which counts are on
 * offer and whether a drop list is worth showing.
 */
import { itemForId } from "../../../catalogue/itemLookup";
import { hiddenCache, ornateLockbox, sealedLetter, sunkenChest } from "../../../content/items/ids";
import { shellfishItems } from "../../../content/items/itemSets";
import type { ItemId } from "../../../content/items/types";
import { countItemInInventory } from "../../../player/bags/bags";
import { openCard } from "../../../state/pages/pages";
import { translateText } from "../../../text/translate";
import { possibleDrops } from "../dropTable";
import { canActOnSheetItem, stepBackItemSheet } from "../inventoryPage";
import { openContainers } from "../openContainers";
import type { ActionButton, ActionProvider } from "./actionButton";

/** These hold one thing each. */
const containersWithoutDropTable: readonly ItemId[] = [sealedLetter, ornateLockbox];

function showPossibleDrops(container: ItemId) {
  // Steps back first, so that the card is opened after the sheet or loot summary has been put
  // away.
  stepBackItemSheet();
  openCard("DropTableView", container);
}

function openingButtons(container: ItemId): readonly ActionButton[] {
  const held = countItemInInventory(container);
  if (shellfishItems.includes(container)) {
    // Counts again at the tap, so shells gained or lost since the sheet was drawn are taken into
    // account.
    const run = () => openContainers(container, countItemInInventory(container));
    return [{ id: "openAllShells", label: translateText("Open all shells"), sign: "open", run }];
  }
  const opensTen = container === sunkenChest || container === hiddenCache;
  // One is always offered; the larger counts need that many held, and ten is for two kinds of
  // chest. With 7 held the counts are 1 and 5; with 12 sunken chests they are 1, 5 and 10.
  return [1, 5, 10]
    .filter((count) => count === 1 || (held >= count && (count < 10 || opensTen)))
    .map((count) => ({
      id: `openChest${count}`,
      label: translateText("Open chest"),
      sign: "open",
      badge: String(count),
      run: () => openContainers(container, count),
    }));
}

export const containerActions: ActionProvider = (itemId) => {
  const item = itemForId(itemId);
  if (item?.kind !== "lootContainer" || !canActOnSheetItem(itemId)) return [];
  if (possibleDrops(itemId).length === 0 || containersWithoutDropTable.includes(itemId))
    return openingButtons(itemId);
  const drops: ActionButton = {
    id: "showPossibleDrops",
    label: translateText("Show possible drops"),
    sign: "search",
    run: () => showPossibleDrops(itemId),
  };
  return [...openingButtons(itemId), drops];
};
