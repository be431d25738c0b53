import { itemForId } from "../../../catalogue/itemLookup";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import type { ItemId } from "../../../content/items/types";
import { type Bag, bagHolding, bagInSlot, bagsInUse } from "../../../player/bags/bagContents";
import { bagAcceptsItem, isBagFull } from "../../../player/bags/bags";
import { showMessage } from "../../../state/notices";
import { getAssistiveMode } from "../../../state/values";
import { translateText } from "../../../text/translate";
import { bagsOnPage, canActOnSheetItem, stepBackItemSheet, viewedBag } from "../inventoryPage";
import { moveStackToBag } from "../moveStackToBag";
import type { ActionButton, ActionProvider } from "./actionButton";

/** What the player calls a bag: bags and boxes count from 1 each, those at home go on from there. */
export function numberedBag(bag: Bag) {
  const number = bag.kind.kind === "box" ? bag.slotId - 3 : bag.slotId + 1;
  return translateText(bag.kind.kind === "box" ? "box {}" : "bag {}", Math.max(number, 1));
}

/** What a bag is and how full, for those who can't see it. */
export function describeBag({ kind, stacks }: Bag) {
  const first = itemForId([...stacks.keys()][0]);
  return translateText(
    "\n{}\nFirst Item: {}\nSpace Used: {}/{}",
    getItemDisplayName(kind),
    first ? getItemDisplayName(first) : translateText("empty¦first item"),
    String(stacks.size),
    String(kind.slots),
  );
}

/** Of these bags, the ones that an item may be moved to, be they full or not. */
export function bagsThatCanTake(itemId: ItemId, excluded: Bag | undefined, bags: readonly Bag[]) {
  return bags.filter((bag) => bag !== excluded && bag.kind.slots > 0 && bagAcceptsItem(bag, itemId));
}

/** The box made for the item; those for one kind of thing go before the others. */
function boxFor(itemId: ItemId) {
  const boxes = bagsInUse().filter(
    (bag) => bag.kind.kind === "box" && !isBagFull(bag) && bagAcceptsItem(bag, itemId),
  );
  const choosy = ({ kind }: Bag) =>
    kind.kind === "box" && (kind.acceptsItem === "rings" || kind.acceptsItem === "helms");
  return boxes.findLast(choosy) ?? boxes[0];
}

function moveTo(slotId: number, itemId: ItemId, doneText: (target: Bag) => string) {
  const target = bagInSlot(slotId);
  if (target && moveStackToBag(itemId, bagHolding(itemId), target)) showMessage(doneText(target));
  stepBackItemSheet();
}

export const moveToBoxAction: ActionProvider = (itemId) => {
  if (!canActOnSheetItem(itemId) || viewedBag()?.kind.kind === "box") return [];
  const box = boxFor(itemId);
  if (!box) return [];
  return [
    {
      id: "moveToBox",
      label: translateText("Move to box"),
      sign: "box",
      run: () => moveTo(box.slotId, itemId, () => translateText("moved to box")),
    },
  ];
};

/** For those who can't drag, the same by buttons. */
export const moveToBagActions: ActionProvider = (itemId) => {
  if (!getAssistiveMode()) return [];
  return bagsThatCanTake(itemId, bagHolding(itemId), bagsOnPage()).map(
    (bag): ActionButton => ({
      id: `moveToBag${bag.slotId}`,
      label: translateText("Move to {}", `${numberedBag(bag)}, ${describeBag(bag)}`),
      image: bag.kind.imageFile,
      run: () => moveTo(bag.slotId, itemId, (target) => translateText("moved to {}", numberedBag(target))),
    }),
  );
};
