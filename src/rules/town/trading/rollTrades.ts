/*
 * Decides what a partner brings to town and at what price. For ordinary partners the usual goods,
 * a possible special good and the knowledge item are joined, freed of duplicates, in some cases
 * kept or filtered, and then priced. The broker takes a separate path with ready offers that are
 * scaled as a whole. Dugouts in a partner's spots raise amounts and the chance of special goods,
 * and the player's skills decide which goods appear. Goods kept for the session and the list of
 * seen items outlast a single roll.
 */
import { itemForId } from "../../../catalogue/itemLookup";
import { ringItems } from "../../../content/items/gearSets";
import {
  amber,
  ancientCoin,
  basaltAxe,
  basaltBar,
  bookOfMastery,
  elderwoodBasket,
  handSaw,
  klyniteAxe,
  klyniteBar,
  masteryPotion,
  menteeDario,
  oil,
  pieCrust,
  rareShell,
} from "../../../content/items/ids";
import { gemItems, spiceItems, writItems } from "../../../content/items/itemSets";
import type { ItemId } from "../../../content/items/types";
import {
  alchemySkill,
  carpentrySkill,
  craftingSkill,
  gatheringSkill,
  legacyRotaryPress,
  smithingSkill,
} from "../../../content/progression/ids";
import { allSkills } from "../../../content/progression/skills";
import type { SkillId } from "../../../content/progression/types";
import {
  tradePartnerBothad,
  tradePartnerBraiqCrax,
  tradePartnerDeviaran,
  tradePartnerInrigas,
  tradePartnerLerico,
  tradePartnerMapuKitan,
  tradePartnerQwintif,
  tradePartnerShadowBroker,
  tradePartnerWaroon,
} from "../../../content/town/ids";
import { dugoutSpotBonuses, partnerDugouts } from "../../../content/town/trading/dugoutSpots";
import {
  basaltArmour,
  basaltWeapons,
  basketsBySize,
  brokerOffers,
  forgedArmour,
  forgedWeapons,
  goodsForCombatLevels,
  klyniteArmour,
  klyniteWeapons,
  potionDraws,
  toolsOfMetals,
} from "../../../content/town/trading/rolledGoods";
import type { DugoutSpotBonus, TradeOffer, TradingPartner } from "../../../content/town/trading/types";
import { pickRandomSetMember, pickSeveral } from "../../../device/chance";
import { device } from "../../../device/device";
import { ownBagsHoldItem } from "../../../player/bags/bagContents";
import { resourceUnlockLevel } from "../../../player/knowledge/requiredLevels";
import { getCombatLevel } from "../../../player/levels/combatLevel";
import { effectiveSkillLevel } from "../../../player/levels/effectiveSkillLevel";
import { highestLevel, learnedSkillLevel } from "../../../player/levels/levels";
import { hasAllStars } from "../../../player/levels/menteeStars";
import { perkLevel } from "../../../player/levels/perks";
import { isSkillUnlocked } from "../../../player/levels/skills";
import { sessionOfGame } from "../../../state/sessionValues";
import {
  getBookOfMasteryWritIds,
  getEquippedItemId,
  getSeenItemIds,
  setSeenItemIds,
} from "../../../state/values";
import { listedOfferAmount, tradePriceInCoins } from "./tradePrices";

function dugoutBonus(partner: TradingPartner, bonus: keyof DugoutSpotBonus) {
  const spots = partnerDugouts[partner.id] ?? [];
  // The position of the spot picks the row of bonuses and the slot tells which dugout lies there.
  // An empty spot, or a dugout without that bonus, adds 0; bonuses of 0.1 and 0.2 would add up to
  // about 0.3.
  return spots.reduce((sum, slot, index) => {
    const dugout = getEquippedItemId(slot);
    return sum + ((dugout !== undefined && dugoutSpotBonuses[index]?.[dugout]?.[bonus]) || 0);
  }, 0);
}

/** How likely the partner has one of its special goods this time. */
export function dugoutRareGoodsChance(partner: TradingPartner) {
  return dugoutBonus(partner, "rareGoodsChance");
}

/** The share by which the partner brings more of each good. */
export function dugoutBonusGoodsFactor(partner: TradingPartner) {
  return dugoutBonus(partner, "moreGoods");
}

/** How many of a good one offer holds. */
export function tradeOfferAmount(partner: TradingPartner, good: ItemId) {
  const listed = listedOfferAmount(partner, good);
  // A good without a listed amount comes singly, whatever the bonus. A listed 10 with a bonus of
  // 0.25 gives 12.5, rounded to 13.
  return listed === undefined ? 1 : Math.round(listed * (1 + dugoutBonusGoodsFactor(partner)));
}

/**
 * The price is asked for the final amount, bonus included, so amount and price must be worked out
 * in this order.
 */
export function buildTradeOffer(partner: TradingPartner, good: ItemId): TradeOffer {
  const amount = tradeOfferAmount(partner, good);
  return { goods: [good, amount], cost: [rareShell, tradePriceInCoins(partner, good, amount)] };
}

/** One of the partner's special goods, if it has any this time. Players who could see one are told so later. */
export function rollRareDropAndMarkSeen(partner: TradingPartner): readonly ItemId[] {
  const isRare = device.chance() < dugoutRareGoodsChance(partner);
  const goods = isRare ? [pickRandomSetMember(partner.specialGoods, device.chance)] : [];
  // The set keeps an item that turns up again from being listed twice.
  setSeenItemIds([...new Set([...getSeenItemIds(), ...goods])]);
  return goods;
}

/** With the Rotary Press every partner sells its knowledge. */
export function upgradeBonusDrops({ knowledgeItem }: TradingPartner): readonly ItemId[] {
  return perkLevel(legacyRotaryPress) > 0 ? [knowledgeItem] : [];
}

function byWorth(items: readonly ItemId[]) {
  // An item that cannot be found counts as worth 0 and comes first. Sorting makes a new list, so
  // the one passed in stays as it was.
  const worth = (id: ItemId) => itemForId(id)?.worth ?? 0;
  return items.toSorted((one, other) => worth(one) - worth(other));
}

/** Whether the skill lacks at most so many levels for the good. */
function isNear(good: ItemId, skill: SkillId, levels: number) {
  // For a good of level 50 and 7 levels of leeway, skill 43 is enough and 42 is not.
  return effectiveSkillLevel(skill) >= resourceUnlockLevel(good) - levels;
}

/**
 * The bar of a metal decides for its whole group, so single pieces are not checked against the
 * player's level.
 */
function forgedGoods(always: readonly ItemId[], basalt: readonly ItemId[], klynite: readonly ItemId[]) {
  return [
    ...always,
    ...(isNear(basaltBar, smithingSkill, 7) ? basalt : []),
    ...(isNear(klyniteBar, smithingSkill, 7) ? klynite : []),
  ];
}

function rollTools() {
  const crafting = effectiveSkillLevel(craftingSkill);
  // The first basket in the list that the player cannot make yet is offered. Once all can be made,
  // the elderwood one remains.
  const basket = basketsBySize.find((one) => resourceUnlockLevel(one) > crafting) ?? elderwoodBasket;
  const hasCarpentry = isSkillUnlocked(carpentrySkill);
  // Just the basalt and klynite rows depend on the crafting level; the other metals are on offer
  // from the start.
  const metals = toolsOfMetals.filter(
    ([axe]) => (axe !== basaltAxe && axe !== klyniteAxe) || isNear(axe, craftingSkill, 10),
  );
  // One tool is drawn for each metal, and the adze is among the choices only once carpentry is
  // unlocked.
  const tools = metals.map(([axe, spear, pickaxe, adze]) =>
    pickRandomSetMember(hasCarpentry ? [axe, spear, pickaxe, adze] : [axe, spear, pickaxe], device.chance),
  );
  return [basket, ...tools, ...(hasCarpentry && device.chance() < 0.5 ? [handSaw] : [])];
}

function rollPotions() {
  // Potions are drawn first and filtered afterwards, without replacement, so a low alchemy level
  // means fewer of them. The mastery potion is added after the filter and does not depend on it.
  const potions = potionDraws.flatMap(([count, group]) => pickSeveral(count, group, device.chance));
  return [...potions.filter((potion) => isNear(potion, alchemySkill, 10)), masteryPotion];
}

function rollJewelry() {
  const gems = gemItems.filter((gem) => gem !== amber || hasAllStars(menteeDario));
  // The limit itself is excluded: with crafting at 20, rings up to level 59 can come.
  const rings = ringItems.filter(
    (ring) => resourceUnlockLevel(ring) < effectiveSkillLevel(craftingSkill) + 40,
  );
  // Gems stand before rings, and both groups rise in worth separately.
  return [...byWorth(pickSeveral(3, gems, device.chance)), ...byWorth(pickSeveral(4, rings, device.chance))];
}

/** What Lerico and Qwintif have once brought, they bring each time until the game is started again. */
const [getKeptGoods, setKeptGoods] = sessionOfGame<ReadonlyMap<number, readonly ItemId[]>>(new Map());

function keepGoods(partner: TradingPartner, more: readonly ItemId[]) {
  // The first visit of a session starts from the partner's pool, later ones from what was kept, so
  // the list can only grow.
  const known = getKeptGoods().get(partner.id) ?? partner.goodsPool ?? [];
  const goods = [...new Set([...known, ...more])];
  // The kept map is replaced by a copy with the new entry instead of being changed in place.
  setKeptGoods(new Map(getKeptGoods()).set(partner.id, goods));
  return goods;
}

function goodForCombatLevel() {
  // The last entry whose level has been reached wins, which relies on the table rising by level.
  // Below the first entry it falls back to a pie crust, and the duplicate this makes for Qwintif
  // is removed in rollTrades.
  return goodsForCombatLevels.findLast(([level]) => getCombatLevel() >= level)?.[1] ?? pieCrust;
}

/**
 * The entries are functions so that goods are drawn, and skills read, anew whenever a partner
 * comes.
 */
const usualGoods: { readonly [partner: number]: () => readonly ItemId[] } = {
  [tradePartnerBraiqCrax]: () => forgedGoods(forgedWeapons, basaltWeapons, klyniteWeapons),
  [tradePartnerWaroon]: () => [...forgedGoods(forgedArmour, basaltArmour, klyniteArmour), oil],
  [tradePartnerBothad]: rollTools,
  [tradePartnerInrigas]: rollPotions,
  [tradePartnerMapuKitan]: () => [...spiceItems, pieCrust],
  [tradePartnerDeviaran]: rollJewelry,
  // Nothing needs rolling here, as keepGoods supplies the partner's pool.
  [tradePartnerLerico]: () => [],
  [tradePartnerQwintif]: () => [pieCrust, goodForCombatLevel(), ancientCoin],
};

/** The offers with which a partner comes to town. */
export function rollTrades(partner: TradingPartner): readonly TradeOffer[] {
  // The broker has to branch off first: its goods cost ancient coins, while buildTradeOffer asks
  // for rare shells.
  if (partner.id === tradePartnerShadowBroker) return rollBrokerTrades(partner);
  const usual = usualGoods[partner.id]?.() ?? [];
  const rolled = [...usual, ...rollRareDropAndMarkSeen(partner), ...upgradeBonusDrops(partner)];
  let goods: readonly ItemId[] = [...new Set(rolled)];
  if (partner.goodsPool) goods = keepGoods(partner, goods);
  if (partner.id === tradePartnerMapuKitan) {
    // With gathering at 30, goods up to level 74 stay. The filter runs over the joined list, so
    // special goods and knowledge must pass it too.
    goods = goods.filter((good) => resourceUnlockLevel(good) < effectiveSkillLevel(gatheringSkill) + 45);
  }
  return goods.map((good) => buildTradeOffer(partner, good));
}

/** More goods for more coins. What comes one by one is only ever doubled. */
function scaled({ goods: [good, count], cost: [coin, price] }: TradeOffer, bonus: number): TradeOffer {
  const factor = count === 1 && bonus >= 0.5 ? 2 : 1 + bonus;
  // 50 goods for 5 coins with a bonus of 0.25 become 63 for 6, as both sides are rounded on their
  // own. A single good with a bonus of 0.5 becomes 2 for twice the price.
  return { goods: [good, Math.round(count * factor)], cost: [coin, Math.round(price * factor)] };
}

function rollBrokerTrades(partner: TradingPartner): readonly TradeOffer[] {
  const offer = (price: number, good: ItemId, count: number): TradeOffer => ({
    cost: [ancientCoin, price],
    goods: [good, count],
  });
  // The dugout bonus applies to these offers alone. The book and the writs are added later, so
  // they stay single at a fixed price.
  const offers = [
    ...brokerOffers,
    ...rollRareDropAndMarkSeen(partner).map((good) => offer(5, good, 50)),
    ...upgradeBonusDrops(partner).map((good) => offer(20, good, 20)),
  ].map((one) => scaled(one, dugoutBonusGoodsFactor(partner)));
  const isMaster = (skill: SkillId) => learnedSkillLevel(skill) >= highestLevel;
  // One skill at the highest level is enough for the book, and a player who already holds one is
  // not offered another.
  const needsBook = allSkills.some(({ id }) => isMaster(id)) && !ownBagsHoldItem(bookOfMastery);
  // A writ needs its own skill at the highest level. It is left out while the player holds it, and
  // also once its id is among the book's writs.
  const writs = writItems.filter((writ) => {
    const item = itemForId(writ);
    return (
      item?.kind === "writ" &&
      isMaster(item.skill) &&
      !ownBagsHoldItem(writ) &&
      !getBookOfMasteryWritIds().includes(writ)
    );
  });
  return [
    ...offers,
    ...(needsBook ? [bookOfMastery] : []).map((good) => offer(5, good, 1)),
    ...writs.map((writ) => offer(10, writ, 1)),
  ];
}
