import { nameOfItem } from "../../../catalogue/itemNames";
import { isSameRecipe } from "../../../catalogue/recipeLookup";
import { enchantingCoreItems } from "../../../content/items/itemSets";
import type { ItemAmount, ItemId } from "../../../content/items/types";
import { enchantingSkill } from "../../../content/progression/ids";
import { enchantEnclaveStation } from "../../../content/skills/ids";
import {
  numToOffer,
  offeringCoreYield,
  offeringRecipe,
  offeringValue,
} from "../../../player/activity/offerings";
import { closeChoosers } from "../../../player/activity/openChooser";
import { runningRecipe, setChosenRecipe, setRunningRecipe } from "../../../player/activity/runningRecipe";
import { stationForId } from "../../../player/activity/stations";
import { allInventoryStacks } from "../../../player/bags/bags";
import { resourceUnlockLevel } from "../../../player/knowledge/requiredLevels";
import { effectiveSkillLevel } from "../../../player/levels/effectiveSkillLevel";
import { showMessage } from "../../../state/notices";
import { sessionOfGame } from "../../../state/sessionValues";
import { setNumToOffer } from "../../../state/values";
import { joinTexts, translateText } from "../../../text/translate";
import { selectedOffering } from "./shownRecipes";

const mostAtOnce = 10;

/** Whether the menu of what can be offered lies open. */
export const [getOfferingChooserOpen, setOfferingChooserOpen] = sessionOfGame(false);

export function toggleOfferingChooser() {
  setOfferingChooserOpen(!getOfferingChooserOpen());
  closeChoosers();
}

/** Makes the enclave offer the item; a running offering of it goes on with the new amount. */
function applyOfferingSelection(item: ItemId) {
  const enclave = stationForId(enchantEnclaveStation);
  const recipe = offeringRecipe(item);
  setChosenRecipe(enclave, recipe);
  if (isSameRecipe(runningRecipe(enclave), recipe)) setRunningRecipe(recipe);
}

export function chooseOffering(item: ItemId) {
  setOfferingChooserOpen(false);
  applyOfferingSelection(item);
  closeChoosers();
}

/** Offers more or fewer of the item at a time: 1 to 10. */
export function changeNumToOffer(step: number) {
  const wanted = numToOffer() + step;
  setNumToOffer(Math.min(mostAtOnce, Math.max(1, wanted)));
  if (wanted > mostAtOnce && step === 1) showMessage(translateText("max 10"));
  applyOfferingSelection(selectedOffering());
}

/** Cores ask for a level, and so does whatever yields them. */
function canOffer(item: ItemId) {
  if (enchantingCoreItems.includes(item)) return false;
  const strongest = offeringCoreYield([item, 1]).at(-1);
  return !strongest || effectiveSkillLevel(enchantingSkill) >= resourceUnlockLevel(strongest[0]);
}

/** What the bags hold to offer, the most valuable stacks first. */
export function offeringsToChoose(): readonly ItemAmount[] {
  const worth = ([item, count]: ItemAmount) => offeringValue(item) * count;
  return allInventoryStacks()
    .filter(([item, count]) => count > 0 && canOffer(item))
    .sort((one, other) => worth(other) - worth(one));
}

/** Such as "1 Weak Core, and 1 Normal Core". */
export function offeringYieldText(item: ItemId) {
  return joinTexts(offeringCoreYield([item, 1]).map(([core, count]) => `${count} ${nameOfItem(core)}`));
}
