import { combatLocationById } from "../../catalogue/enemies";
import { isEdible } from "../../catalogue/itemKinds";
import { itemForId } from "../../catalogue/itemLookup";
import { conjuredCombatLocation } from "../../content/combat/ids";
import { combatEquipmentSlots } from "../../content/inventory/equipmentSlots";
import { firstTomeSlot, secondTomeSlot, spiceSlot, syrupSlot } from "../../content/inventory/ids";
import type { ItemId } from "../../content/items/types";
import { countItemInInventory, removeOneFromBags } from "../../player/bags/bags";
import { scheduleEffectEnds } from "../../player/effects/effects";
import { rollEnemyForLocation } from "../../player/fight/enemyChoice";
import { lowerHealthToMaximum, maxPlayerHealth } from "../../player/gear/playerHealth";
import { choicesAsTexts, putChoices } from "../../state/echoChoices";
import { parseWholeNumber } from "../../state/valueFields";
import {
  getCurrentPlayerHealth,
  getEquippedFood,
  getEquippedItemId,
  getExpeditionsEchoFoodStorage,
  getExpeditionsEchoGearStorage,
  getExpeditionsEchoHealthStorage,
  getSelectedConjuredCombatEnemyId,
  getStoredEchoChoices,
  getStoredEchoSupplies,
  setCurrentPlayerHealth,
  setEquippedFood,
  setEquippedItemId,
  setExpeditionsEchoFoodStorage,
  setExpeditionsEchoGearStorage,
  setExpeditionsEchoHealthStorage,
  setStoredEchoChoices,
  setStoredEchoSupplies,
} from "../../state/values";
import { leaveClosedRecipes } from "../progression/closedRecipes";
import { putOnAsGift, takeCombatGearOff } from "./echoGear";

/** What lies here goes into a run as it is, and can be used up there. */
const supplySlots = [firstTomeSlot, secondTomeSlot, spiceSlot, syrupSlot];

/** Puts aside what the player wears for fights, and remembers all else that a run can change. */
export function storePlayerState() {
  const worn = combatEquipmentSlots
    .map(({ id }) => getEquippedItemId(id))
    .filter((item) => item !== undefined);
  takeCombatGearOff();
  setExpeditionsEchoGearStorage(worn);
  setStoredEchoSupplies(supplySlots.map((slot) => String(getEquippedItemId(slot) ?? "")));
  setStoredEchoChoices(choicesAsTexts());
  setExpeditionsEchoFoodStorage(getEquippedFood());
  // The player may not have read of a defeat yet.
  setExpeditionsEchoHealthStorage(Math.max(1, getCurrentPlayerHealth()));
  setCurrentPlayerHealth(maxPlayerHealth());
}

interface Supply {
  readonly slot: number;
  readonly item: ItemId | undefined;
  /** The piece that was worn is still there: in its place, or among the things of the run. */
  readonly isLeft: boolean;
}

/** To be asked while the run's bag is in use. */
export function suppliesFromBeforeRun(): readonly Supply[] {
  return (getStoredEchoSupplies() ?? []).slice(0, supplySlots.length).map((text, index) => {
    const slot = supplySlots[index] as number;
    const item = parseWholeNumber(text) as ItemId | undefined;
    const isInBag = item !== undefined && countItemInInventory(item) > 0;
    return { slot, item, isLeft: isInBag || getEquippedItemId(slot) === item };
  });
}

/** What the run has used up comes out of the player's own bags, if they have more of it. A tome never left them. */
function hasSupply({ item, isLeft }: Supply) {
  return isLeft || itemForId(item)?.kind === "tome" || (item !== undefined && removeOneFromBags(item));
}

function putChoicesBack() {
  const called = getSelectedConjuredCombatEnemyId();
  putChoices(getStoredEchoChoices());
  // Teachings may have been reset meanwhile.
  leaveClosedRecipes();
  const location = combatLocationById(conjuredCombatLocation);
  if (location && getSelectedConjuredCombatEnemyId() !== called) rollEnemyForLocation(location);
}

/** Gives back what `storePlayerState` has put aside. Gear of the run is gone; what was worn before comes out of no bag. */
export function returnPlayerState(supplies: readonly Supply[]) {
  takeCombatGearOff();
  for (const itemId of getExpeditionsEchoGearStorage()) putOnAsGift(itemId);
  for (const supply of supplies) setEquippedItemId(supply.slot, hasSupply(supply) ? supply.item : undefined);
  putChoicesBack();
  // One that has run out stays the chosen one, too: the next food is taken in its place.
  const food = getExpeditionsEchoFoodStorage();
  setEquippedFood(isEdible(itemForId(food)) ? food : undefined);
  const health = getExpeditionsEchoHealthStorage();
  if (health !== undefined) setCurrentPlayerHealth(Math.max(1, health));
  // What made up for it may have ended meanwhile.
  lowerHealthToMaximum();
  scheduleEffectEnds();
}
