/*
 * Plays random but repeatable games of trading and compares bags and offers before and after each
 * confirmation. Each game fills a bag, then for 150 turns calls partners, selects and alters a
 * trade, sometimes disturbs bags or partner, and confirms. A small model of the offers, written
 * apart from the trading code, says what a completed trade should leave behind; a refused one must
 * change nothing.
 */
import { expect, test } from "vitest";
import { allItems } from "../../../catalogue/items";
import { bagSlots } from "../../../content/inventory/bagSlots";
import { ancientCoin, hugeBag, rareShell } from "../../../content/items/ids";
import type { ItemAmount, ItemId } from "../../../content/items/types";
import { legacyRotaryPress, teachingFriendlyFace } from "../../../content/progression/ids";
import { allSkills } from "../../../content/progression/skills";
import { tradePartnerShadowBroker } from "../../../content/town/ids";
import { allTradePartners } from "../../../content/town/trading/partners";
import { pickRandomSetMember, randomBelow, seededChance } from "../../../device/chance";
import { memoryDevice } from "../../../device/memoryDevice";
import {
  addItemStackToInventory,
  allInventoryStacks,
  countItemInInventory,
  removeStackFromBags,
} from "../../../player/bags/bags";
import { resourceWorth } from "../../../player/knowledge/resourceWorth";
import { setPerkLevel } from "../../../player/levels/perks";
import { setPrefersToBuyAll } from "../../../state/values";
import { putBag, reachLevel, takeMessages } from "../../../testing/testGame";
import { openGame } from "../../engine";
import { confirmTrade } from "./confirmTrade";
import { partnerTrades } from "./tradeOffers";
import {
  changeTradeAmount,
  holdTradeAmount,
  selectedTrade,
  selectTrade,
  startTradeMode,
} from "./tradeSelection";
import { listedTrades } from "./tradingPage";
import { callTradingPartner } from "./tradingPartnerRotation";

/**
 * Both can be set in the environment: SEED=7 with GAMES=1 replays just game 7, whose number a
 * failure reports.
 */
const { SEED = 1, GAMES = 12 } = process.env;
const seeds = Array.from({ length: Number(GAMES) }, (_, index) => Number(SEED) + index);
const steps = ["fewest", "less", "more", "most"] as const;

function inBags() {
  return new Map(allInventoryStacks().filter(([, count]) => count > 0));
}

/**
 * Prices are left out because a sale can reprice an offer; the model follows good, coin and stock.
 */
function onOffer() {
  return partnerTrades().map(({ goods, cost }) => [goods[0], cost[0], goods[1]] as const);
}

type Offers = ReturnType<typeof onOffer>;

/** A purchase makes all offers of the good smaller; what is sold joins what the partner has for the same coin. */
function offersAfter(offers: Offers, [good, count]: ItemAmount, buying: boolean): Offers {
  // A purchase reduces the good under whatever coin it is offered, and an offer that reaches 0
  // disappears.
  if (buying) {
    return offers
      .map(([item, coin, stock]) => [item, coin, item === good ? stock - count : stock] as const)
      .filter(([, , stock]) => stock > 0);
  }
  // Sales are paid in one kind of coin, so an offer of the good for the other coin is no match.
  const isSame = ([item, coin]: Offers[number]) => item === good && coin === rareShell;
  if (!offers.some(isSame)) return [...offers, [good, rareShell, count]];
  return offers.map((offer) => (isSame(offer) ? [good, rareShell, offer[2] + count] : offer));
}

function changes(before: ReadonlyMap<ItemId, number>, after: ReadonlyMap<ItemId, number>) {
  // Items from both sides are needed: one that was used up is missing afterwards and counts as 0,
  // so 3 before gives -3.
  const items = new Set([...before.keys(), ...after.keys()]);
  return [...items]
    .map((item) => [item, (after.get(item) ?? 0) - (before.get(item) ?? 0)] as const)
    .filter(([, change]) => change !== 0);
}

const worthOf = (stacks: ReadonlyMap<ItemId, number>) =>
  [...stacks].reduce((sum, [item, count]) => sum + resourceWorth(item) * count, 0);

test.each(seeds)("game %i: bags and offers change by what the panel says, or not at all", async (seed) => {
  const chance = seededChance(seed);
  // Choices must draw from the seeded chance, or a seed would no longer replay the same game.
  const any = <One>(list: readonly One[]) => pickRandomSetMember(list, chance);
  const phone = memoryDevice({ seed, at: Date.UTC(2026, 1, 1) });
  await openGame(phone);
  reachLevel(1 + randomBelow(99, chance), ...allSkills.map(({ id }) => id));
  setPerkLevel(teachingFriendlyFace, randomBelow(4, chance));
  setPerkLevel(legacyRotaryPress, randomBelow(2, chance));
  const items = allItems().filter(
    ({ worth, kind }) => worth > 0 && kind !== "townBuilding" && kind !== "communityEvent",
  );
  const [slot] = bagSlots;
  // Besides the two stacks of coins the bag gets 28, 27 or no stacks of goods, so that some trades
  // meet crowded bags.
  const room = any([0, 1, 28]);
  const purse = [rareShell, ancientCoin].map((coin) => [coin, 1 + randomBelow(3000, chance)] as const);
  const goods = Array.from(
    { length: 28 - room },
    () => [any(items).id, 1 + randomBelow(4000, chance)] as const,
  );
  if (slot) putBag(slot.id, hugeBag, [...goods, ...purse]);

  let trades = 0;
  for (let turn = 0; turn < 150; turn += 1) {
    // The clock is not advanced in this loop, so the turn is added to give each call a later time.
    if (turn % 15 === 0) callTradingPartner(any(allTradePartners), phone.time.now() + turn);
    const situation = `seed ${seed}, turn ${turn}`;
    startTradeMode(chance() < 0.5);
    setPrefersToBuyAll(chance() < 0.5);
    const rows = listedTrades();
    if (rows.length > 0) selectTrade(any(rows));
    for (let taps = randomBelow(6, chance); taps > 0; taps -= 1) changeTradeAmount(any(steps));
    for (let held = randomBelow(100, chance); held > 0; held -= 1) holdTradeAmount(any([1, -1]), held);
    // Work goes on, and partners come and go, between sight and tap.
    const stacks = [...inBags()];
    if (stacks.length > 0 && chance() < 0.2) {
      const [item, count] = any(stacks);
      // Takes between nothing and the whole stack, so the selected trade may no longer be
      // affordable.
      removeStackFromBags([item, randomBelow(count + 1, chance)]);
    }
    if (chance() < 0.05) callTradingPartner(any(allTradePartners), phone.time.now() + 1000 + turn);

    const selection = selectedTrade();
    const before = { bags: inBags(), offers: onOffer() };
    takeMessages();
    confirmTrade();
    // A completed trade clears the selection and a refused one keeps it, which tells the two
    // apart.
    const isDone = selectedTrade() === undefined && selection !== undefined;
    const after = { bags: inBags(), offers: onOffer() };
    if (!isDone || !selection) {
      expect(after, situation).toEqual(before);
      continue;
    }
    trades += 1;
    // Confirming again must do nothing, as with a double tap.
    confirmTrade();
    expect({ bags: inBags(), offers: onOffer() }, situation).toEqual(after);
    const { shown, mode } = selection;
    const [[good, count], [paid, price]] = [shown.goods, shown.cost];
    // Exactly two items may change: the good rises by its count and the payment falls by its
    // price.
    expect(new Map(changes(before.bags, after.bags)), situation).toEqual(
      new Map([
        [good, count],
        [paid, -price],
      ]),
    );
    // In a sale the traded item stands on the cost side and the coins are the goods.
    const traded = mode.buying ? shown.goods : shown.cost;
    expect(after.offers, situation).toEqual(offersAfter(before.offers, traded, mode.buying));
    // Trading with ordinary partners must not make the player richer, otherwise buying and selling
    // in turn would create wealth.
    if (mode.partner.id !== tradePartnerShadowBroker) {
      expect(worthOf(after.bags), situation).toBeLessThanOrEqual(worthOf(before.bags));
    }
    // Topping up the coins keeps purchases possible in later turns.
    if (countItemInInventory(rareShell) < 50) addItemStackToInventory([rareShell, 500]);
  }
  // If nearly all trades were refused, the checks above would prove little.
  expect(trades, `seed ${seed}`).toBeGreaterThan(5);
});
