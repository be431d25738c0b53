import { beforeEach, expect, test } from "vitest";
import { itemForId } from "../../catalogue/itemLookup";
import { memoryDevice } from "../../device/memoryDevice";
import { setPerkLevel } from "../../player/levels/perks";
import { openGame } from "../../rules/engine";
import { getMentoringItems, menteeForItem } from "../../rules/town/mentoring/mentees";
import { isTradingUnlocked, listedOfferAmount, tradePriceInCoins, traderPriceFactor } from "../../rules/town/trading/tradePrices";
import { allEquipmentSlots } from "../inventory/equipmentSlots";
import { metalArmourItems, weaponItems } from "../items/gearSets";
import {
  basaltLegs,
  batWing,
  beastSaber,
  bookOfMastery,
  copperDagger,
  copperLegs,
  ironLegs,
  klyniteLegs,
  oil,
  oolichan,
  writOfAttack,
} from "../items/ids";
import { foodItems, forageItems, rawFishItems, shellfishItems, townBuildings } from "../items/itemSets";
import type { ItemId } from "../items/types";
import { cookingSkill, fishingSkill, legacyGoldRush, legacyRotaryPress, legacySteamboats, teachingFriendlyFace } from "../progression/ids";
import type { SkillId } from "../progression/types";
import { tradePartnerBraiqCrax, tradePartnerQwintif, tradePartnerShadowBroker, tradePartnerWaroon } from "./ids";
import { allMentees } from "./mentoring/mentees";
import { allInfrastructureProjects } from "./projects";
import { partnerDugouts } from "./trading/dugoutSpots";
import { allTradePartners } from "./trading/partners";
import type { TradingPartner } from "./trading/types";

beforeEach(() => openGame(memoryDevice()));

const partner = (id: number) => allTradePartners.find((one) => one.id === id) as TradingPartner;

test("each project has its tiers, and each partner three dugout spots of its own", () => {
  const tiers = allInfrastructureProjects.map(({ id }) =>
    townBuildings.map(itemForId).flatMap((item) => {
      return item?.kind === "townBuilding" && item.infrastructure === id ? [item.infrastructureLevel] : [];
    }),
  );
  const [townHall, roads, school, dock, inn, library, weir, bank] = tiers;
  expect([townHall, roads, school, dock]).toEqual([
    [10, 20],
    [25, 45, 65],
    [40, 55],
    [40, 55],
  ]);
  expect([inn, library, weir, bank]).toEqual([
    [50, 60],
    [50, 60],
    [40, 60],
    [50, 70],
  ]);
  const spots = allTradePartners.flatMap(({ id }) => partnerDugouts[id] ?? []);
  expect(new Set(spots).size).toBe(27);
  const dugoutSlots = allEquipmentSlots.filter((slot) => slot.equipmentType === "dugout").map(({ id }) => id);
  expect(spots.filter((spot) => !dugoutSlots.includes(spot))).toEqual([]);
});

test("partners offer more of what is made of lesser bars, and Waroon deals in all armour for legs and body", () => {
  const legsAndBodies = metalArmourItems.filter((id) => {
    const item = itemForId(id);
    return item && "equipmentType" in item && ["legs", "body"].includes(item.equipmentType);
  });
  expect(partner(tradePartnerWaroon).priceFactors[0]?.[0]).toEqual(legsAndBodies);
  const amounts = [copperLegs, ironLegs, basaltLegs, klyniteLegs, oil, batWing];
  expect(amounts.map((good) => listedOfferAmount(partner(tradePartnerWaroon), good))).toEqual([4, 3, 2, 1, 400, undefined]);
  const weapons = weaponItems.map((good) => listedOfferAmount(partner(tradePartnerBraiqCrax), good));
  expect([weapons[weaponItems.indexOf(copperDagger)], weapons[weaponItems.indexOf(beastSaber)]]).toEqual([5, 1]);
  expect(listedOfferAmount(partner(tradePartnerQwintif), oil)).toBe(200);
});

test("knowledge costs 10 shells with the Rotary Press, and a friendly face makes it cheaper", () => {
  setPerkLevel(legacyRotaryPress, 1);
  const waroon = partner(tradePartnerWaroon);
  const amount = listedOfferAmount(waroon, waroon.knowledgeItem) ?? 0;
  const prices = [0, 1, 3].map((level) => {
    setPerkLevel(teachingFriendlyFace, level);
    return tradePriceInCoins(waroon, waroon.knowledgeItem, amount);
  });
  expect([amount, ...prices]).toEqual([20, 200, 180, 140]);
  expect(tradePriceInCoins(waroon, batWing, 1)).toBe(1);
  expect(traderPriceFactor(waroon, batWing, false)).toBe(1);
  const broker = partner(tradePartnerShadowBroker);
  const fullPrice = [writOfAttack, bookOfMastery].map((good) => traderPriceFactor(broker, good, true));
  expect([...fullPrice, listedOfferAmount(broker, broker.knowledgeItem)]).toEqual([1, 1, 1]);
});

test("trading opens at 60 levels in all, or with Steamboats", () => {
  expect(isTradingUnlocked()).toBe(false);
  setPerkLevel(legacySteamboats, 1);
  expect(isTradingUnlocked()).toBe(true);
});

test("mentees learn what their skill makes", () => {
  const taught = allMentees.map((mentee) => getMentoringItems(mentee));
  expect(
    taught.map((items) => items.length),
    "how many things each mentee learns: a new log, ore or dish counts",
  ).toEqual([6, 7, 17, 18, 12, 10, 24, 15, 12, 12]);
  const [, , pilar, william, , , leon] = taught;
  const ofSkill = (items: readonly ItemId[], skill: SkillId) => items.filter((item) => itemForId(item)?.skill === skill);
  expect(pilar).toEqual(ofSkill(rawFishItems, fishingSkill).filter((fish) => fish !== oolichan));
  expect(forageItems.filter((item) => william?.includes(item))).toEqual(william);
  expect(shellfishItems.map(menteeForItem)).toEqual([undefined, undefined, undefined]);
  expect(ofSkill(foodItems, cookingSkill).filter((food) => leon?.includes(food))).toEqual(leon);
  setPerkLevel(legacyGoldRush, 1);
  expect(allMentees.map((mentee) => getMentoringItems(mentee).length)[5]).toBe(12);
});
