/*
 * Gathers the buttons of an item's sheet from a fixed list of providers and carries out a press on
 * one. An empty answer adds nothing when the lists are flattened, so just the buttons that apply
 * remain, in provider order. A press carries an id instead of a function, and the list is built
 * anew to find it, so the outcome rests on the state at that moment.
 */
import type { ItemId } from "../../content/items/types";
import { actOnSheetItem, type ChosenStack } from "./inventoryPage";
import type { ActionButton, ActionProvider } from "./itemActions/actionButton";
import { bagActions } from "./itemActions/bagActions";
import { foodActions, potionActions } from "./itemActions/consumableActions";
import { containerActions } from "./itemActions/containerActions";
import { enchantActions } from "./itemActions/enchantActions";
import { gearActions } from "./itemActions/gearActions";
import { moveToBagActions, moveToBoxAction } from "./itemActions/moveActions";
import { paddleActions, pearlActions, powerItemActions } from "./itemActions/powerItemActions";
import { documentActions, letterActions, mapActions, recipePageActions } from "./itemActions/readingActions";
import { riverColourActions } from "./itemActions/riverColourActions";
import {
  holdingBagActions,
  knowledgeActions,
  repairActions,
  sourceActions,
  tokenActions,
  wavesongKeyActions,
  workOrderActions,
} from "./itemActions/specialActions";
import { bookActions, writActions } from "./itemActions/writActions";

/** Whatever can be done with items, in the order in which the sheet shows it. */
const providers: readonly ActionProvider[] = [
  gearActions,
  foodActions,
  potionActions,
  writActions,
  bagActions,
  recipePageActions,
  containerActions,
  documentActions,
  letterActions,
  enchantActions,
  paddleActions,
  riverColourActions,
  mapActions,
  powerItemActions,
  workOrderActions,
  wavesongKeyActions,
  holdingBagActions,
  repairActions,
  knowledgeActions,
  tokenActions,
  moveToBoxAction,
  sourceActions,
  pearlActions,
  bookActions,
  moveToBagActions,
];

export function buildItemSheetActions(itemId: ItemId, slotId: number): readonly ActionButton[] {
  return providers.flatMap((actionsFor) => actionsFor(itemId, slotId));
}

/** What a tap or a long press on a button does, if the button is still there: the item may be gone by now. */
export function runItemSheetAction({ itemId, slotId }: ChosenStack, id: string, isLongPress = false) {
  // The search stops at the first match, so two buttons of one item must not share an id.
  const action = buildItemSheetActions(itemId, slotId).find((one) => one.id === id);
  // A vanished button gives undefined, and a long press without a handler does nothing; it doesn't
  // fall back to the tap.
  actOnSheetItem(() => (isLongPress ? action?.onLongPress?.() : action?.run()));
}
