import { beforeEach, expect, test } from "vitest";
import { combatLocationById } from "../../catalogue/enemies";
import { expeditionsEchoLocation, forestLocation } from "../../content/combat/ids";
import { firstTomeSlot, helmSlot, secondTomeSlot, spiceSlot, syrupSlot } from "../../content/inventory/ids";
import {
  anvilsCompanion,
  attackPotion,
  basaltOre,
  bluegill,
  bookOfMastery,
  copperBar,
  floodbringer,
  goldBar,
  hazelnut,
  largeBag,
  mapleSyrup,
  pearl,
  rareShell,
  tomeOfFire,
  tomeOfIce,
  truffle,
  writOfAttack,
  writOfMining,
} from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import {
  attackSkill,
  defenceSkill,
  miningSkill,
  teachingTopSecretTools,
} from "../../content/progression/ids";
import { jadeAxeRecipe } from "../../content/recipes/crafting";
import { cooksCampStation, craftCornerStation, enchantEnclaveStation } from "../../content/skills/ids";
import { tradePartnerShadowBroker } from "../../content/town/ids";
import { allTradePartners } from "../../content/town/trading/partners";
import type { TradingPartner } from "../../content/town/trading/types";
import { type MemoryDevice, memoryDevice } from "../../device/memoryDevice";
import { isStation, setActiveSpot, spotForId } from "../../player/activity/activeSpot";
import { chosenRecipe, setChosenRecipe } from "../../player/activity/runningRecipe";
import { defaultRecipe, stationForId } from "../../player/activity/stations";
import { addItemStackToInventory, allInventoryStacks, countItemInInventory } from "../../player/bags/bags";
import { applyPotionDose } from "../../player/effects/effects";
import { toggleEquipItem } from "../../player/gear/equipment";
import { perkLevelCount, setPerkLevel } from "../../player/levels/perks";
import * as values from "../../state/values";
import { putBag, reachLevel, reopen, takeMessages } from "../../testing/testGame";
import { chooseCombatLocation, selectedCombatLocation } from "../combat/selectedLocation";
import { openGame } from "../engine";
import { countBagsInFirstSlots } from "../inventory/bagTabs";
import { removeWritFromBook, toggleWritInBook } from "../inventory/bookOfMastery";
import { getMultiselectedItems, isDeleteConfirming, openItemSheet } from "../inventory/inventoryPage";
import { deleteSelectedItems, deleteStack } from "../inventory/sheetStack";
import { longPressStack } from "../inventory/stackTaps";
import { tapPearlSocket } from "../inventory/tidekeeperPearls";
import { resetTeachings } from "../progression/teachings";
import { finishAction } from "../skills/finishAction";
import { changeNumToOffer, chooseOffering } from "../skills/page/chooseOffering";
import { acquireDiscoveryItem } from "../town/mentoring/discoveries";
import { confirmTrade } from "../town/trading/confirmTrade";
import { rollTrades } from "../town/trading/rollTrades";
import { selectedTrade, selectTrade, startTradeMode } from "../town/trading/tradeSelection";
import { closeEchoRun, startExpeditionsEcho } from "./echoRun";

let phone: MemoryDevice;

beforeEach(async () => {
  phone = memoryDevice();
  await openGame(phone);
});

const supplySlots = [firstTomeSlot, secondTomeSlot, spiceSlot, syrupSlot];
const supplies = () => supplySlots.map(values.getEquippedItemId);

function cookMeal() {
  const camp = spotForId(cooksCampStation);
  addItemStackToInventory([bluegill, 1]);
  setActiveSpot(camp);
  if (isStation(camp)) expect(finishAction(camp)).toHaveLength(1);
}

test.each([
  { held: 999, left: 998, isWorn: true },
  { held: 0, left: 0, isWorn: false },
])("a run uses up one of $held spices and syrups more, and no place", ({ held, left, isWorn }) => {
  for (const item of [hazelnut, mapleSyrup]) {
    addItemStackToInventory([item, held + 1]);
    toggleEquipItem(item);
  }
  addItemStackToInventory([tomeOfIce, 3]);
  toggleEquipItem(tomeOfIce);
  const before = supplies();
  startExpeditionsEcho();
  expect(supplies()).toEqual(before);
  cookMeal();
  applyPotionDose(attackPotion, phone.time.now());
  // The place is free now for what the run has found.
  for (const find of [truffle, tomeOfFire]) {
    addItemStackToInventory([find, 2]);
    toggleEquipItem(find);
  }
  expect(supplies()).toEqual([tomeOfIce, tomeOfFire, truffle, undefined]);
  toggleEquipItem(tomeOfIce);
  closeEchoRun();
  expect(supplies()).toEqual(isWorn ? before : [tomeOfIce, undefined, undefined, undefined]);
  expect([hazelnut, mapleSyrup, tomeOfIce, truffle].map(countItemInInventory)).toEqual([left, left, 3, 0]);
});

test("the last spice, changed for another one in a run, comes back", () => {
  addItemStackToInventory([hazelnut, 1]);
  toggleEquipItem(hazelnut);
  startExpeditionsEcho();
  addItemStackToInventory([truffle, 1]);
  toggleEquipItem(truffle);
  closeEchoRun();
  expect([values.getEquippedItemId(spiceSlot), countItemInInventory(hazelnut)]).toEqual([hazelnut, 0]);
});

test("gear that only a newer version knows outlasts runs: once each, worn or among the player's things", async () => {
  const [helm, spice, tome] = [99_990, 99_991, 99_992] as ItemId[];
  const worn = () => [helmSlot, spiceSlot, firstTomeSlot].map(values.getEquippedItemId);
  for (const [slot, item] of [
    [helmSlot, helm],
    [spiceSlot, spice],
    [firstTomeSlot, tome],
  ] as const)
    values.setEquippedItemId(slot, item);
  startExpeditionsEcho();
  addItemStackToInventory([truffle, 1]);
  toggleEquipItem(truffle);
  closeEchoRun();
  startExpeditionsEcho();
  await reopen(phone);
  closeEchoRun();
  expect([worn(), values.getStoredBagContents(0)]).toEqual([
    [undefined, undefined, tome],
    [[spice, 1].join("``"), [helm, 1].join("``")],
  ]);
});

test("whoever gives teachings back in a run makes no Jade tools after it", () => {
  const corner = stationForId(craftCornerStation);
  setPerkLevel(teachingTopSecretTools, perkLevelCount(teachingTopSecretTools));
  setChosenRecipe(corner, jadeAxeRecipe);
  startExpeditionsEcho();
  addItemStackToInventory([rareShell, 1]);
  expect(resetTeachings()).toBe(true);
  closeEchoRun();
  expect(chosenRecipe(corner)).toBe(defaultRecipe(corner));
});

test("a run that is begun from the map gives back place, style, outfit and offering", () => {
  const enclave = stationForId(enchantEnclaveStation);
  const chosen = () => [
    selectedCombatLocation().id,
    values.getSelectedCombatType(),
    values.getCurrentOutfitId(),
    values.getEquippedFood(),
    chosenRecipe(enclave).inputs,
  ];
  const choose = (place: number, style: typeof attackSkill, outfit: number, offered: ItemId) => {
    const location = combatLocationById(place);
    expect(location && chooseCombatLocation(location)).toBe(true);
    values.setSelectedCombatType(style);
    values.setCurrentOutfitId(outfit);
    chooseOffering(offered);
    changeNumToOffer(1);
  };
  reachLevel(60, attackSkill);
  choose(forestLocation, attackSkill, 2, basaltOre);
  const before = chosen();
  startExpeditionsEcho();
  expect(chosen()).toEqual(before);
  choose(expeditionsEchoLocation, defenceSkill, 0, goldBar);
  values.setEquippedFood(truffle);
  closeEchoRun();
  expect(chosen()).toEqual(before);
});

test("what was chosen or asked in a run isn't meant outside of it", () => {
  addItemStackToInventory([copperBar, 500]);
  const chosen = () => [getMultiselectedItems(), isDeleteConfirming(), selectedTrade()];
  const choose = () => {
    startTradeMode(false);
    selectTrade({ goods: [goldBar, 1], cost: [copperBar, 3] });
    longPressStack(copperBar);
    openItemSheet(copperBar);
    deleteSelectedItems();
    expect(chosen()).toEqual([[copperBar], true, expect.anything()]);
  };
  choose();
  startExpeditionsEcho();
  expect(chosen()).toEqual([undefined, false, undefined]);
  addItemStackToInventory([copperBar, 3]);
  choose();
  closeEchoRun();
  expect(chosen()).toEqual([undefined, false, undefined]);
  deleteStack();
  expect(countItemInInventory(copperBar)).toBe(500);
});

test("what partners take only once was never sold in a run", () => {
  const sell = () => {
    addItemStackToInventory([floodbringer, 1]);
    startTradeMode(false);
    selectTrade({ goods: [rareShell, 1], cost: [floodbringer, 1] });
    confirmTrade();
    return countItemInInventory(floodbringer);
  };
  startExpeditionsEcho();
  expect([sell(), sell()]).toEqual([0, 1]);
  closeEchoRun();
  expect([sell(), sell()]).toEqual([0, 1]);
});

test("what is the player's outside of a run stays there", () => {
  putBag(1, largeBag);
  reachLevel(99, attackSkill, miningSkill);
  addItemStackToInventory([bookOfMastery, 1]);
  addItemStackToInventory([writOfMining, 1]);
  values.setBookOfMasteryWritIds([writOfAttack]);
  values.setFirstTidekeeperPearlId(pearl);
  const broker = allTradePartners.find(({ id }) => id === tradePartnerShadowBroker) as TradingPartner;
  const offered = () => rollTrades(broker).map(({ goods }) => goods[0]);
  const owned = [bookOfMastery, writOfAttack, writOfMining];
  const isOffered = () => owned.filter((item) => offered().includes(item));
  expect([countBagsInFirstSlots(), isOffered()]).toEqual([2, []]);
  startExpeditionsEcho();
  expect([countBagsInFirstSlots(), isOffered()]).toEqual([1, []]);
  takeMessages();
  acquireDiscoveryItem(anvilsCompanion);
  removeWritFromBook(writOfAttack);
  tapPearlSocket(0);
  expect(takeMessages()).toEqual(Array(3).fill("expedition in progress"));
  // Nor does anything of the run get out in them.
  addItemStackToInventory([writOfMining, 1]);
  toggleWritInBook(writOfMining);
  expect(allInventoryStacks()).toEqual([[writOfMining, 1]]);
  expect([values.getBookOfMasteryWritIds(), values.getFirstTidekeeperPearlId()]).toEqual([
    [writOfAttack],
    pearl,
  ]);
});
