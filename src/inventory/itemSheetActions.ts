import { moveToBagActions, moveToBoxAction } from "./itemActions/moveActions";
import type { ActionButton, ActionProvider } from "./types";

/** Whatever can be done with items, in the order in which the sheet shows it. */
const providers: readonly ActionProvider[] = [moveToBoxAction, moveToBagActions];

/** The buttons of an item's sheet. */
export function buildItemSheetActions(itemId: number, slotId: number): readonly ActionButton[] {
  return providers.flatMap((actionsFor) => actionsFor(itemId, slotId));
}
