import { bagsOnPage, isShowingBoxes } from "../../../rules/inventory/inventoryPage";

/** The bags, or the boxes, that have a tab now. */
export function tabsShown() {
  const showsBoxes = isShowingBoxes();
  return bagsOnPage().filter(({ kind }) => (kind.kind === "box") === showsBoxes);
}
