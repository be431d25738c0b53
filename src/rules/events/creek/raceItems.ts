/*
 * Lets the team take items and make upgrades during a race, and applies what they do. Both ways
 * end in addRaceItem, which stores the id and then runs its entry in itemEffects, if there is one;
 * other items count wherever code looks into chosenRaceItems. What is on offer follows from the
 * state of the race, so taking an item also settles the trading post that offered it.
 */
import {
  noRiverEvent,
  raceBasket,
  raceComradery,
  raceHourglass,
  racePie,
  raceTinyIdol,
  raceTorch,
  raceTreasureMap,
  raceTreasureNotes,
  shortcutEvent,
  tradingPostEvent,
  treasureChestEvent,
} from "../../../content/events/creek/ids";
import { allRiverItems, riverUpgrades } from "../../../content/events/creek/raceItems";
import type { RiverUpgrade } from "../../../content/events/creek/types";
import { rareShell } from "../../../content/items/ids";
import { pickSeveral } from "../../../device/chance";
import { device } from "../../../device/device";
import { countItemInInventory, removeStackFromBags } from "../../../player/bags/bags";
import { showItems } from "../../../player/knowledge/itemAmounts";
import { showMessage } from "../../../state/notices";
import {
  getRiverRaceStartingItemIds,
  setHasRiverRaceTorchToken,
  setRiverRaceTraderItemIds,
} from "../../../state/values";
import { translateText } from "../../../text/translate";
import { isRaceUnderWay, offeredItemCount, setPendingMove, settleHighScore } from "./creekRace";
import { addCreekToCoastDugoutHearts, raceRow, takeOffHours } from "./raceProgress";
import {
  chosenRaceItems,
  pendingSpace,
  type RiverSpace,
  riverSpaces,
  saveRiverSpaces,
  tradingPostGoods,
} from "./riverBoard";

const comraderyShells = 50;

/** Puts an event on some of the spaces ahead that have none. */
function addEventsAhead(event: number, count: number) {
  // The next row to enter is raceRow itself, so that row gets nothing and new events start one row
  // further on.
  const isFree = (space: RiverSpace) => space.row > raceRow() && space.event === noRiverEvent;
  const chosen = new Set(pickSeveral(count, riverSpaces().filter(isFree), device.chance));
  // The set compares objects, not positions. This works because riverSpaces hands out the same
  // decoded spaces until the stored text changes.
  saveRiverSpaces(riverSpaces().map((space) => (chosen.has(space) ? { ...space, event } : space)));
}

/** The items that the player can choose from now: to begin with, or at a trading post. */
export function offeredRaceItems(): readonly number[] {
  if (!isRaceUnderWay()) return [];
  if (chosenRaceItems().length > 0) {
    return pendingSpace()?.event === tradingPostEvent ? tradingPostGoods() : [];
  }
  const starting = getRiverRaceStartingItemIds();
  const known = allRiverItems.filter(({ id }) => starting.includes(id));
  return (known.length > 0 ? known : allRiverItems.slice(0, offeredItemCount)).map(({ id }) => id);
}

/** What an item does at once; the others work for as long as the race lasts. */
const itemEffects: Readonly<Record<number, () => void>> = {
  [raceBasket]: () => addCreekToCoastDugoutHearts(1),
  [raceHourglass]: () => takeOffHours(2),
  [raceTreasureNotes]: () => addEventsAhead(treasureChestEvent, 3),
  [raceTinyIdol]: () => addEventsAhead(shortcutEvent, 1),
  [raceTorch]: () => setHasRiverRaceTorchToken(true),
  [racePie]: () => addEventsAhead(tradingPostEvent, 3),
  [raceTreasureMap]: () => addEventsAhead(treasureChestEvent, 5),
  [raceComradery]: () => takeOffHours(10),
};

function addRaceItem(item: number) {
  // An item that is already carried keeps its place and is not listed twice, but its effect runs
  // again: a second raceBasket adds another heart, up to mostHearts.
  setRiverRaceTraderItemIds([...new Set([...chosenRaceItems(), item])]);
  itemEffects[item]?.();
}

export function takeRiverItem(item: number) {
  if (!offeredRaceItems().includes(item)) return;
  // The offer has to be tested before this, because clearing the pending move takes the trading
  // post's goods off offer.
  setPendingMove(undefined);
  addRaceItem(item);
  settleHighScore();
}

export function isUpgradeMade({ id }: RiverUpgrade) {
  return chosenRaceItems().includes(id);
}

export function isUpgradeReady({ ingredients }: RiverUpgrade) {
  // Making an upgrade leaves its ingredients with the team, so this stays true afterwards and
  // makeRiverUpgrade asks isUpgradeMade as well.
  const chosen = chosenRaceItems();
  return ingredients.every((item) => chosen.includes(item));
}

export function anyUpgradeReady() {
  return riverUpgrades.some(isUpgradeReady);
}

/** Makes one of the upgrades of three items that the team carries. */
export function makeRiverUpgrade(id: number) {
  const upgrade = riverUpgrades.find((one) => one.id === id);
  if (!upgrade || !isRaceUnderWay() || !isUpgradeReady(upgrade) || isUpgradeMade(upgrade)) return;
  if (id === raceComradery) {
    // Shells are paid last, after the checks above have turned away an upgrade that is unknown,
    // not ready or already made.
    const isPaid =
      countItemInInventory(rareShell) >= comraderyShells && removeStackFromBags([rareShell, comraderyShells]);
    if (!isPaid) return showMessage(translateText("insufficient funds"));
    showItems(-comraderyShells, rareShell, { colour: "#ff6666" });
  }
  addRaceItem(id);
}
