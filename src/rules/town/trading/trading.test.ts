/*
 * Plays trading from a partner's offers to the bags after a sale, on a simulated device. A typical
 * trade test stores offers with meet, picks a row with select, changes the amount by taps or a
 * held button and confirms, so each step works on the selection left by the one before. Other
 * tests roll offers or move the clock. The game state is shared, so a new game is opened before
 * each test.
 */
import { beforeEach, expect, test } from "vitest";
import { dugoutSlot } from "../../../content/inventory/ids";
import {
  ancientCoin,
  bluegill,
  cedarDugout,
  desertCore,
  floodbringer,
  mackerel,
  massiveLog,
  normalShell,
  rareShell,
  redFirDugout,
  royalCloth,
  royalCrown,
  seaweed,
  sunfish,
  tomeOfFire,
} from "../../../content/items/ids";
import type { ItemId } from "../../../content/items/types";
import { teachingFriendlyFace } from "../../../content/progression/ids";
import { allSkills } from "../../../content/progression/skills";
import {
  tradePartnerBraiqCrax,
  tradePartnerLerico,
  tradePartnerMapuKitan,
  tradePartnerQwintif,
  tradePartnerShadowBroker,
} from "../../../content/town/ids";
import { partnerDugouts } from "../../../content/town/trading/dugoutSpots";
import { allTradePartners } from "../../../content/town/trading/partners";
import type { TradeOffer, TradingPartner } from "../../../content/town/trading/types";
import { hourMillis } from "../../../device/clock";
import { type MemoryDevice, memoryDevice } from "../../../device/memoryDevice";
import { getSlotWithOpenChooser } from "../../../player/activity/openChooser";
import {
  addItemStackToInventory,
  countItemInInventory,
  removeStackFromBags,
} from "../../../player/bags/bags";
import { setPerkLevel } from "../../../player/levels/perks";
import { startPlaying, stopPlaying } from "../../../state/gameLoop";
import { takeNotices } from "../../../state/notices";
import { selectPage } from "../../../state/pages/selectPage";
import {
  getCurrentTradePartnerId,
  getEquippedItemId,
  getPartnerStartMillis,
  getSeenItemIds,
  getSeenTradePartnerIds,
  getStoredEchoItemsSold,
  setCurrentTradePartnerId,
  setEquippedItemId,
  setPartnerStartMillis,
  setPrefersToBuyAll,
  setStoredPartnerTrades,
} from "../../../state/values";
import { reachLevel, stayAway, takeMessages } from "../../../testing/testGame";
import { openGame } from "../../engine";
import { confirmTrade } from "./confirmTrade";
import {
  choosePartnerFromChoices,
  dismissPartnerChoices,
  onUseDugoutLongPress,
  onUseDugoutTap,
  partnerChoices,
  usualGoodsOf,
} from "./dugoutTrips";
import { rollTrades } from "./rollTrades";
import { currentTradingPartner, partnerTrades, persistPartnerTrades } from "./tradeOffers";
import {
  canStepTrade,
  changeTradeAmount,
  holdTradeAmount,
  selectedTrade,
  selectTrade,
  startTradeMode,
} from "./tradeSelection";
import { repriced } from "./trades";
import { listedTrades } from "./tradingPage";
import { callTradingPartner, rotateTradingPartner } from "./tradingPartnerRotation";

let phone: MemoryDevice;

beforeEach(async () => {
  phone = memoryDevice({ at: Date.UTC(2026, 5, 1, 12), seed: 7 });
  await openGame(phone);
  // Drops what opening the game has said, so that a test sees only its own messages.
  takeMessages();
});

const partnerOf = (id: number) => allTradePartners.find((partner) => partner.id === id) as TradingPartner;

/** The partner has just come, with these offers alone. */
function meet(partner: number, ...offers: readonly TradeOffer[]) {
  setCurrentTradePartnerId(partner);
  // Starting the visit now gives the partner its full eight hours, so none is due to leave until a
  // test moves the clock.
  setPartnerStartMillis(phone.time.now());
  persistPartnerTrades(offers);
}

/**
 * The price of 1 is only a filler, since the list prices offers anew: 30 mackerel stored at 1
 * shell are listed at 2.
 */
const forShells = (good: ItemId, count: number): TradeOffer => ({
  goods: [good, count],
  cost: [rareShell, 1],
});

/**
 * Looks at both sides because the item is the goods when buying and the cost when selling. Without
 * a matching row an earlier selection stays.
 */
function select(item: ItemId) {
  const row = listedTrades().find(({ goods, cost }) => goods[0] === item || cost[0] === item);
  if (row) selectTrade(row);
}

/** What is handed over, and what the player gets for it. */
function amounts() {
  const shown = selectedTrade()?.shown;
  return shown && [shown.cost[1], shown.goods[1]];
}

/**
 * Taps build on one another, and a refused one shows up as a repeated pair.
 */
function tap(...steps: readonly Parameters<typeof changeTradeAmount>[0][]) {
  return steps.map((step) => {
    changeTradeAmount(step);
    return amounts();
  });
}

test("cheap goods are counted by what is paid for them, dear ones by the piece", () => {
  addItemStackToInventory([rareShell, 5]);
  meet(tradePartnerMapuKitan, forShells(mackerel, 30), forShells(massiveLog, 3));
  select(mackerel);
  // One shell buys 16 after rounding down. Two would buy more than 30, so the step is cut to the
  // stock of 30; a third is refused, without a message, because the stock is the limit and not the
  // money.
  expect(amounts()).toEqual([1, 16]);
  expect(tap("more", "more", "fewest", "most")).toEqual([
    [2, 30],
    [2, 30],
    [1, 16],
    [2, 30],
  ]);
  expect(takeMessages()).toEqual([]);
  select(massiveLog);
  expect(amounts()).toEqual([6, 1]);
  // Nobody pays 12 shells with 5.
  expect(tap("more", "most")).toEqual([
    [6, 1],
    [6, 1],
  ]);
  expect(takeMessages()).toEqual(["insufficient funds", "insufficient funds"]);
  addItemStackToInventory([rareShell, 9]);
  // With 14 shells, "most" asks for all three logs, at least 17 shells, and is refused whole
  // instead of falling back to two; "more" then reaches two for 12.
  expect(tap("most", "more")).toEqual([
    [6, 1],
    [12, 2],
  ]);
  setPrefersToBuyAll(true);
  select(massiveLog);
  expect(amounts()).toEqual([12, 2]);
});

test("what is sold can be bought back, dearer; the whole stack goes with all of it", () => {
  addItemStackToInventory([desertCore, 12]);
  addItemStackToInventory([mackerel, 24]);
  meet(tradePartnerQwintif);
  startTradeMode(false);
  select(mackerel);
  expect([amounts(), takeMessages()]).toEqual([undefined, ["not enough resources: 25+"]]);
  select(desertCore);
  // Selling counts by shells received, and the cores for them are rounded up: one shell takes 3,
  // two take 5, four take 10. Twelve cores don't reach a fifth shell, so 2 stay behind.
  expect(amounts()).toEqual([3, 1]);
  expect(tap("more", "most")).toEqual([
    [5, 2],
    [10, 4],
  ]);
  confirmTrade();
  // The second tap of a double tap.
  confirmTrade();
  // Only one sale went through, as the 2 cores left can't pay the same 10 again.
  expect([countItemInInventory(desertCore), countItemInInventory(rareShell)]).toEqual([2, 4]);
  expect(partnerTrades()).toEqual([{ goods: [desertCore, 10], cost: [rareShell, 6] }]);
  addItemStackToInventory([desertCore, 3]);
  setPrefersToBuyAll(true);
  select(desertCore);
  expect(amounts()).toEqual([5, 2]);
  confirmTrade();
  // The second sale joins the existing offer, 10 + 5 = 15, instead of opening another row, and the
  // price follows the new total.
  expect(partnerTrades()).toEqual([{ goods: [desertCore, 15], cost: [rareShell, 9] }]);
  expect(getStoredEchoItemsSold()).toEqual([]);
  expect(takeNotices()).toMatchObject([
    { text: "+4", spoken: "plus 4 Rare Shell" },
    { text: "+2", spoken: "plus 2 Rare Shell" },
  ]);
});

test("a trade ends with its partner, and refuses what work has used up meanwhile", () => {
  addItemStackToInventory([desertCore, 10]);
  meet(tradePartnerQwintif, forShells(desertCore, 5));
  startTradeMode(false);
  select(desertCore);
  setPrefersToBuyAll(true);
  // The preference is read when a selection is made, so the row must be selected again for it to
  // count.
  select(desertCore);
  removeStackFromBags([desertCore, 3]);
  confirmTrade();
  // Seven cores can't cover 10, so the sale is refused whole and the selection keeps its amounts.
  expect([takeMessages(), amounts(), countItemInInventory(rareShell)]).toEqual([
    ["not enough resources"],
    [10, 4],
    0,
  ]);
  // Even the same partner, one millisecond later, counts as a new visit and ends the selection.
  // Confirming without one does nothing and says nothing.
  callTradingPartner(partnerOf(tradePartnerQwintif), phone.time.now() + 1);
  expect(selectedTrade()).toBeUndefined();
  confirmTrade();
  expect([takeMessages(), countItemInInventory(desertCore)]).toEqual([[], 7]);
});

test("some things are taken only once in a game", async () => {
  startTradeMode(false);
  for (const sold of [true, false]) {
    addItemStackToInventory([floodbringer, 1]);
    select(floodbringer);
    confirmTrade();
    expect(countItemInInventory(floodbringer)).toBe(sold ? 0 : 1);
  }
  expect(takeMessages().at(-1)).toBe("this item has already been sold");
  expect(selectedTrade()).toBeDefined();
});

test("a button that is held takes ever larger steps, and none beyond what can be traded", () => {
  addItemStackToInventory([rareShell, 50_000]);
  meet(tradePartnerMapuKitan, forShells(mackerel, 600_000));
  select(mackerel);
  // Plays the 20 turns that end with the given one. Turns below 1 are skipped, so after(5) plays
  // turns 1 to 5, which are too early to change anything.
  const after = (turns: number) => {
    for (let turn = turns - 19; turn <= turns; turn += 1) if (turn > 0) holdTradeAmount(1, turn);
    return amounts()?.[0];
  };
  // Shells are counted here, so steps are shares of the 50,000 held. Turns 6 to 20 add 1 each, 1 +
  // 15 = 16; the following twenties add 10, 50, 100 and 500 a turn, as in 16 + 20 * 10 = 216.
  expect([after(5), after(20), after(40), after(60), after(80), after(100)]).toEqual([
    1, 16, 216, 1216, 3216, 13_216,
  ]);
  // At 16 or more a shell the stock costs at most 37,500. Another 99 steps of 500 lead past that,
  // so holding ends at the listed trade.
  for (let turn = 101; turn < 200; turn += 1) holdTradeAmount(1, turn);
  const selection = selectedTrade();
  expect(amounts()?.[1]).toBeLessThanOrEqual(600_000);
  expect(selection && canStepTrade(selection, -1)).toBe(true);
});

test("Friendly Face and dugouts never make the Shadow Broker's goods dearer by the piece", () => {
  const broker = partnerOf(tradePartnerShadowBroker);
  const prices = () => {
    const offers = rollTrades(broker).map((offer) => repriced(offer, { partner: broker, buying: true }));
    return new Map(offers.map(({ goods, cost }) => [goods[0], [cost[1], goods[1]] as const]));
  };
  const usual = prices();
  expect([royalCrown, royalCloth, tomeOfFire].map((good) => usual.get(good))).toEqual([
    [10, 1],
    [5, 5],
    [5, 50],
  ]);
  const [, second = 0, third = 0] = partnerDugouts[broker.id] ?? [];
  setEquippedItemId(second, redFirDugout);
  expect(prices().get(royalCrown)).toEqual([10, 1]);
  for (const spot of [second, third]) setEquippedItemId(spot, cedarDugout);
  // Two cedar dugouts double the crowns at the same 10 apiece. At no more than a tenth of a shell
  // each, 75 tomes come to over 7 shells, rounded up to 8.
  expect([royalCrown, tomeOfFire].map((good) => prices().get(good))).toEqual([
    [20, 2],
    [8, 75],
  ]);
  setPerkLevel(teachingFriendlyFace, 3);
  expect(prices().get(royalCrown)).toEqual([14, 2]);
});

const specialsOf = ({ specialGoods }: TradingPartner) => specialGoods;

test.each(allTradePartners.map((partner) => [partner.name, partner] as const))(
  "%s offers nothing twice or for nothing, and special goods only to whoever has lent dugouts",
  (_name, partner) => {
    // Checks the offers of one roll and tells whether it held a special good that isn't also in
    // the everyday pool.
    const roll = () => {
      const offers = rollTrades(partner);
      const goods = offers.map(({ goods }) => goods[0]);
      expect(new Set(goods).size).toBe(goods.length);
      expect(offers.filter(({ goods, cost }) => goods[1] < 1 || cost[1] < 1)).toEqual([]);
      return goods.some((good) => specialsOf(partner).includes(good) && !partner.goodsPool?.includes(good));
    };
    const shareOfSpecial = () => Array.from({ length: 1000 }, roll).filter(Boolean).length / 1000;
    for (const level of [1, 99]) {
      reachLevel(level, ...allSkills.map(({ id }) => id));
      // Still empty in the second round, after 1000 rolls: everyday goods aren't marked as seen.
      expect(getSeenItemIds()).toEqual([]);
      // Some potions are special goods of one partner and everyday goods of another.
      expect(shareOfSpecial()).toBe(0);
    }
    for (const spot of partnerDugouts[partner.id] ?? []) setEquippedItemId(spot, cedarDugout);
    // Over 1000 rolls a chance of 0.25 has a standard deviation of about 0.014, so a margin of
    // 0.05 allows for luck yet catches a changed rate.
    const share = shareOfSpecial();
    if (partner.goodsPool) expect(share).toBeGreaterThan(0.9);
    else expect(Math.abs(share - 0.25)).toBeLessThan(0.05);
    // Sorting both sides takes out the random order in which the goods turned up.
    expect(getSeenItemIds().toSorted()).toEqual(specialsOf(partner).toSorted());
  },
);

test("partners come three times a day, never the same twice; after an absence there is one new partner", async () => {
  startPlaying();
  phone.time.advance(1000);
  const first = getPartnerStartMillis();
  // Visits begin at multiples of eight hours, not when the game opens: at noon UTC the first one
  // dates from 08:00.
  expect([first % (8 * hourMillis), phone.time.now() - first < 8 * hourMillis]).toEqual([0, true]);
  const came = [getCurrentTradePartnerId()];
  // These quarters make 24 hours. A partner who followed itself wouldn't be added, so four entries
  // mean three real changes.
  for (let quarter = 0; quarter < 96; quarter += 1) {
    phone.time.advance(hourMillis / 4);
    if (getCurrentTradePartnerId() !== came.at(-1)) came.push(getCurrentTradePartnerId());
  }
  expect([came.length, getPartnerStartMillis() - first]).toEqual([4, 24 * hourMillis]);
  const offers = partnerTrades();
  // Twenty hours span more than two visits, yet the next start must again be a multiple of eight
  // hours.
  stayAway(phone, 20 * hourMillis);
  phone.time.advance(1000);
  expect([getPartnerStartMillis() % (8 * hourMillis), getCurrentTradePartnerId() === came.at(-1)]).toEqual([
    0,
    false,
  ]);
  expect(partnerTrades()).not.toEqual(offers);
  stopPlaying();
});

test("a partner stays to the last moment, and the next one comes at once where none or an impossible one is noted", () => {
  const now = phone.time.now();
  setPartnerStartMillis(now);
  // Exactly eight hours still belong to the visit. The order matters, since the call that returns
  // true moves the start.
  expect([8 * hourMillis, 8 * hourMillis + 1].map((later) => rotateTradingPartner(now + later))).toEqual([
    false,
    true,
  ]);
  for (const start of [Number.MIN_SAFE_INTEGER, 0]) {
    setPartnerStartMillis(start);
    expect(rotateTradingPartner(now)).toBe(true);
    expect(now - getPartnerStartMillis()).toBeLessThanOrEqual(8 * hourMillis);
  }
});

test("a dugout calls partners, rests after the choice, and the choices wait for an answer", () => {
  onUseDugoutTap();
  onUseDugoutLongPress();
  expect(takeMessages()).toEqual(["no dugouts in inventory"]);
  for (const dugout of [redFirDugout, cedarDugout]) addItemStackToInventory([dugout, 1]);
  onUseDugoutTap();
  expect(getSlotWithOpenChooser()).toBe(dugoutSlot);
  setEquippedItemId(dugoutSlot, redFirDugout);
  // The better one goes into its place first.
  onUseDugoutTap();
  expect([getEquippedItemId(dugoutSlot), partnerChoices()]).toEqual([redFirDugout, []]);
  removeStackFromBags([cedarDugout, 1]);
  onUseDugoutTap();
  expect(new Set(partnerChoices()).size).toBe(3);
  const choices = partnerChoices();
  // Dismissing only hides the choices. Opening the page brings back the same three, so closing
  // them doesn't draw new ones.
  dismissPartnerChoices();
  expect(partnerChoices()).toEqual([]);
  selectPage("trading");
  expect(partnerChoices()).toEqual(choices);
  const chosen = choices[0] as TradingPartner;
  choosePartnerFromChoices(chosen);
  // The first choice has used the choices up, so this one changes nothing.
  choosePartnerFromChoices(choices[1] as TradingPartner);
  expect([currentTradingPartner(), getPartnerStartMillis(), partnerChoices()]).toEqual([
    chosen,
    phone.time.now(),
    [],
  ]);
  expect(getSeenTradePartnerIds()).toContain(chosen.id);
  phone.time.advance(6 * hourMillis);
  onUseDugoutTap();
  // At exactly six hours the dugout still rests, with zero time left to show; one millisecond
  // later the tap works.
  expect([partnerChoices(), takeMessages()]).toEqual([[], ["ready in 0m 00s"]]);
  phone.time.advance(1);
  for (const [spot = 0] of Object.values(partnerDugouts)) setEquippedItemId(spot, cedarDugout);
  onUseDugoutTap();
  expect(partnerChoices().length).toBe(9);
});

test("a look at a partner's goods shows the first that it lists", () => {
  expect(usualGoodsOf(partnerOf(tradePartnerLerico))).toEqual([seaweed, normalShell, bluegill, sunfish]);
  expect(usualGoodsOf(partnerOf(tradePartnerBraiqCrax)).length).toBe(4);
});

test("unreadable and impossible offers are left out", () => {
  // The fields are cost id, cost count, goods id and goods count. The rows fail for a cost below
  // 1, no goods, an unreadable id, a missing count, which is taken as 0, and an item traded for
  // itself. The last is valid although its price isn't in Rare Shells.
  setStoredPartnerTrades([
    `${rareShell}\`-5\`${mackerel}\`1`,
    `${rareShell}\`1\`${mackerel}\`0`,
    `x\`1\`${mackerel}\`1`,
    `${rareShell}\`1\`${mackerel}`,
    `${mackerel}\`1\`${mackerel}\`9`,
    `${ancientCoin}\`2\`${mackerel}\`3`,
  ]);
  expect(partnerTrades()).toEqual([{ cost: [ancientCoin, 2], goods: [mackerel, 3] }]);
});
