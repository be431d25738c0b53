import { rareShell } from "../../content/items/ids";
import { allTeachingsList } from "../../content/progression/teachings";
import { countItemInInventory, removeStackFromBags } from "../../player/bags/bags";
import { showItems } from "../../player/knowledge/itemAmounts";
import { setPerkLevel } from "../../player/levels/perks";
import { showMessage } from "../../state/notices";
import { getCostToResetTeachings, setCostToResetTeachings } from "../../state/values";
import { translateText } from "../../text/translate";
import { followPerkChange } from "./perkPoints";

const mostExpensiveReset = 100;

function withinPrices(cost: number) {
  return Math.min(mostExpensiveReset, Math.max(1, cost));
}

/** How many Rare Shells the next reset takes. A save can claim any number, and nobody is paid for a reset. */
export function costToResetTeachings() {
  return withinPrices(getCostToResetTeachings());
}

/** Takes all teachings back, whose marks can then be spent anew. False when the player can't pay for it. */
export function resetTeachings(): boolean {
  const cost = costToResetTeachings();
  if (countItemInInventory(rareShell) < cost) {
    showMessage(translateText("insufficient funds"));
    return false;
  }
  removeStackFromBags([rareShell, cost]);
  showItems(-cost, rareShell);
  for (const { id } of allTeachingsList) setPerkLevel(id, 0);
  setCostToResetTeachings(withinPrices(cost * 5));
  followPerkChange();
  return true;
}
