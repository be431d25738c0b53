import { beforeEach, describe, expect, test } from "vitest";
import { itemForId } from "../../catalogue/itemLookup";
import { shieldSlot, spiceSlot } from "../../content/inventory/ids";
import {
  basaltOre,
  bluegill,
  cedarLogs,
  chinook,
  coho,
  cookedBluegill,
  copperBar,
  copperOre,
  hasteTea,
  hazelnut,
  hemlockLogs,
  hemlockTownHall,
  hugeBag,
  ironLantern,
  ironOre,
  mapleLogs,
  menteeDario,
  normalCore,
  normalShell,
  oil,
  oolichan,
  potionOfChoice,
  powpowTea,
  rareShell,
  redFirWeir,
  royalLantern,
  seaweed,
  strongCore,
  teaTime,
} from "../../content/items/ids";
import type { ItemAmount, ItemId, TownBuilding } from "../../content/items/types";
import {
  communitySkill,
  fishingSkill,
  gatheringSkill,
  legacyBuildingCodes,
  smithingSkill,
  woodcuttingSkill,
} from "../../content/progression/ids";
import { allSkills } from "../../content/progression/skills";
import { oilRecipe, pineKnotOilRecipe } from "../../content/recipes/alchemy";
import { hemlockTownHallRecipe, teaTimeRecipe } from "../../content/recipes/community";
import { cookedBluegillRecipe } from "../../content/recipes/cooking";
import { copperBarRecipe, ironBarRecipe } from "../../content/recipes/smithing";
import type { RecipeDefinition } from "../../content/recipes/types";
import {
  alchemyAnnexStation,
  cooksCampStation,
  enchantEnclaveStation,
  forestForgeStation,
  hemlockSpot,
  klipCreekSpot,
  pechughBayGatheringSpot,
  tenasPondSpot,
  townCenterStation,
  townWeirSpot,
} from "../../content/skills/ids";
import type { Station } from "../../content/skills/types";
import { hourMillis, minuteMillis } from "../../device/clock";
import { type MemoryDevice, memoryDevice } from "../../device/memoryDevice";
import {
  actionEvent,
  activeSpot,
  type GatheringPlace,
  setActiveSpot,
  spotForId,
} from "../../player/activity/activeSpot";
import { offeringRecipe } from "../../player/activity/offerings";
import { runningRecipe, setChosenRecipe } from "../../player/activity/runningRecipe";
import { stationForId } from "../../player/activity/stations";
import { addItemStackToInventory, countItemInInventory, removeStackFromBags } from "../../player/bags/bags";
import { applyPotionDose } from "../../player/effects/effects";
import { pictureOfItem } from "../../player/knowledge/itemPictures";
import { xpForFractionalLevel } from "../../player/levels/levels";
import { setPerkLevel } from "../../player/levels/perks";
import { nextEventOf } from "../../state/eventQueue";
import { setSimulatedClock } from "../../state/gameClock";
import { startPlaying, stopPlaying } from "../../state/gameLoop";
import { type MessageNotice, takeNotices } from "../../state/notices";
import { everythingWritten } from "../../state/store";
import {
  getHowManyLeftToMakeX,
  setEquippedItemId,
  setEventLastCompletedMillis,
  setHowManyLeftToMakeX,
  setInfrastructureProgress,
  setPotionOfChoiceResourceId,
  setRetakesPotion,
  setSelectedSmithingLogId,
  setSkillLegacyPoints,
  setStoredTides,
} from "../../state/values";
import {
  completeBuilding,
  fillInventory,
  putBag,
  reachLevel,
  stayAway,
  takeMessages,
} from "../../testing/testGame";
import { closeOfflineReport } from "../away/offlineProgress";
import { openGame } from "../engine";
import { saveMenteeWorkOrder } from "../town/mentoring/workOrders";
import { actionDuration } from "./actionDuration";
import { activityPhase } from "./activity";
import { playCommunityRecipe, weirRecipe } from "./communityRecipes";
import { todayWeirUses } from "./dailyQuotas";
import { burningLog } from "./fires";
import { toggleSkillAction, toggleStationAction } from "./startWork";

let phone: MemoryDevice;

beforeEach(async () => {
  phone = memoryDevice();
  await openGame(phone);
  startPlaying();
});

const forge = stationForId(forestForgeStation);
const camp = stationForId(cooksCampStation);
const enclave = stationForId(enchantEnclaveStation);

/** Masters everything, and starts a recipe with what it takes for so many times. */
function work(station: Station, recipe: RecipeDefinition, times: number) {
  reachLevel(99, ...allSkills.map(({ id }) => id));
  for (const [item, count] of recipe.inputs) addItemStackToInventory([item, count * times]);
  setChosenRecipe(station, recipe);
  toggleStationAction(station);
}

test.each<[what: string, spot: number, prepare: () => void, millis: number]>([
  ["an action as it is written", hemlockSpot, () => {}, 4000],
  ["the average of what the player can catch", tenasPondSpot, () => reachLevel(3, fishingSkill), 6500],
  ["a try where nothing can be caught yet", klipCreekSpot, () => {}, 3000],
  ["two teas, each on what the other leaves", hemlockSpot, drinkTeas, 4000 * 0.9 * 0.5],
  ["never less than half a second", hemlockSpot, () => setSkillLegacyPoints(woodcuttingSkill, 10), 500],
])("%s takes its time", (_, spot, prepare, millis) => {
  prepare();
  expect(actionDuration(spotForId(spot) as GatheringPlace)).toBe(millis);
});

function drinkTeas() {
  for (const tea of [powpowTea, hasteTea]) applyPotionDose(tea, phone.time.now());
}

test("the forge says what is missing, one thing after the other, and lights its fire by itself", () => {
  setChosenRecipe(forge, ironBarRecipe);
  const press = () => {
    toggleStationAction(forge);
    return takeMessages();
  };
  expect(press()).toEqual(["unlocked at level 15"]);
  reachLevel(15, smithingSkill);
  expect(press()).toEqual(["not enough resources"]);
  addItemStackToInventory([ironOre, 5]);
  expect(press()).toEqual(["active fire required"]);
  addItemStackToInventory([hemlockLogs, 1]);
  expect(press()).toEqual([]);
  expect([activeSpot(), burningLog(forge), countItemInInventory(hemlockLogs)]).toEqual([
    forge,
    hemlockLogs,
    0,
  ]);
  press();
  expect(activeSpot()).toBeUndefined();
});

test.each<[when: string, pass: (millis: number) => void]>([
  ["while the player watches", (millis) => phone.time.advance(millis)],
  ["while the player is away", (millis) => stayAway(phone, millis)],
])("a fire burns log after log, and the work ends after it, %s", (_, pass) => {
  setSelectedSmithingLogId(cedarLogs);
  addItemStackToInventory([cedarLogs, 4]);
  work(forge, copperBarRecipe, 1000);
  pass(10 * 60_000);
  expect([activeSpot(), burningLog(forge), countItemInInventory(cedarLogs)]).toEqual([
    undefined,
    undefined,
    0,
  ]);
  // Four logs of a minute each, and the bar that was on the anvil when the last one went out.
  const seconds = actionDuration(forge) / 1000;
  expect(countItemInInventory(copperBar)).toBe(Math.ceil(240 / seconds));
  // Whoever was away hears of it when the report closes.
  closeOfflineReport();
  expect(takeMessages().filter(isAboutWant)).toEqual(["out of Cedar Logs"]);
});

const weir = spotForId(townWeirSpot) as GatheringPlace;

/** What work can use up, besides the day's uses of the weir. */
const supplyItems = [copperOre, bluegill, hazelnut, basaltOre, hemlockLogs, oil];

function press(station: Station, recipe: RecipeDefinition) {
  setChosenRecipe(station, recipe);
  toggleStationAction(station);
}

describe.each<[what: string, products: readonly ItemId[], begin: () => void, freePlaces: number]>([
  ["bars", [copperBar], () => press(forge, copperBarRecipe), 0],
  ["meals", [cookedBluegill], () => press(camp, cookedBluegillRecipe), 0],
  [
    "the better of two cores",
    [normalCore, strongCore],
    () => press(enclave, offeringRecipe(basaltOre, 1)),
    1,
  ],
  ["the weir's fish, but for seaweed", [oolichan, coho, chinook], () => toggleSkillAction(weir), 0],
])("while the bags have no room for %s", (_, products, begin, freePlaces) => {
  const supplies = () => [...supplyItems.map(countItemInInventory), todayWeirUses()];

  beforeEach(() => {
    completeBuilding(redFirWeir);
    reachLevel(99, ...allSkills.map(({ id }) => id));
    for (const item of [...supplyItems, seaweed]) addItemStackToInventory([item, 100]);
    setEquippedItemId(spiceSlot, hazelnut);
    setEquippedItemId(shieldSlot, ironLantern);
  });

  test("the start button says so and changes nothing", () => {
    const hemlock = spotForId(hemlockSpot) as GatheringPlace;
    toggleSkillAction(hemlock);
    fillInventory(freePlaces, products);
    const before = supplies();
    begin();
    expect([takeMessages(), activeSpot(), supplies()]).toEqual([["inventory is full"], hemlock, before]);
  });

  test.each<[who: string, pass: (millis: number) => void, goesOn: boolean]>([
    ["ends for who is there", (millis) => phone.time.advance(millis), false],
    ["goes on for who is away", (millis) => stayAway(phone, millis), true],
  ])("the work %s, and uses nothing up", (__, pass, goesOn) => {
    begin();
    setHowManyLeftToMakeX(50);
    const place = activeSpot();
    fillInventory(freePlaces, products);
    const before = supplies();
    takeMessages();
    pass(8 * hourMillis);
    closeOfflineReport();
    expect(takeMessages()).toContain("inventory is full");
    expect([activeSpot(), getHowManyLeftToMakeX(), supplies()]).toEqual(
      goesOn ? [place, 50, before] : [undefined, -1, before],
    );
  });
});

test.each<[who: string, pass: (millis: number) => void]>([
  ["who is there", (millis) => phone.time.advance(millis)],
  ["who is away", (millis) => stayAway(phone, millis)],
])(
  "full bags with room for one of the fish let %s go on, and only what is caught costs something",
  (_, pass) => {
    completeBuilding(redFirWeir);
    reachLevel(99, fishingSkill, communitySkill);
    setEquippedItemId(shieldSlot, ironLantern);
    for (const item of [chinook, oil]) addItemStackToInventory([item, 1000]);
    fillInventory(0, [oolichan, coho, seaweed]);
    toggleSkillAction(weir);
    pass(10 * minuteMillis);
    const caught = countItemInInventory(chinook) - 1000;
    expect(caught).toBeGreaterThan(5);
    expect([activeSpot(), todayWeirUses(), 1000 - countItemInInventory(oil)]).toEqual([weir, caught, caught]);
    // Then no other fish comes.
    applyPotionDose(potionOfChoice, phone.time.now());
    setPotionOfChoiceResourceId(coho);
    pass(minuteMillis);
    expect(countItemInInventory(chinook)).toBe(1000 + caught);
    closeOfflineReport();
    expect(takeMessages()).toContain("inventory is full");
  },
);

test("each kind of catch that finds no room is shown once, and one of them heard; work that ends for it says only that", () => {
  completeBuilding(redFirWeir);
  reachLevel(99, fishingSkill, communitySkill);
  const losses = () =>
    takeNotices().flatMap((notice) =>
      notice.kind === "message" && notice.text === "inventory is full" ? [notice] : [],
    );
  const lost = [oolichan, coho, seaweed];
  const expectEachOnce = (told: readonly MessageNotice[]) => {
    expect(told.map(({ image }) => image).toSorted()).toEqual(lost.map(pictureOfItem).toSorted());
    expect(told.map(({ spoken }) => spoken)).toEqual(["inventory is full", "", ""]);
  };
  const begin = () => {
    for (const item of [chinook, normalShell, rareShell]) addItemStackToInventory([item, 1]);
    fillInventory(0, lost);
    toggleSkillAction(weir);
    takeNotices();
  };
  begin();
  const live = Array.from({ length: 30 }, () => {
    phone.time.advance(minuteMillis / 2);
    return losses();
  }).flat();
  expectEachOnce(live);
  // The same work, so nothing new.
  stayAway(phone, 15 * minuteMillis);
  closeOfflineReport();
  expect(losses()).toEqual([]);

  toggleSkillAction(weir);
  begin();
  stayAway(phone, 15 * minuteMillis);
  expect(losses()).toEqual([]);
  closeOfflineReport();
  expectEachOnce(losses());

  removeStackFromBags([chinook, Number.MAX_SAFE_INTEGER]);
  fillInventory(0, [...lost, chinook]);
  phone.time.advance(minuteMillis);
  expect([losses().map(({ image }) => image), activeSpot()]).toEqual([[undefined], undefined]);
});

test("whoever comes back when the work is over hears what found no room, too", () => {
  completeBuilding(redFirWeir);
  reachLevel(99, fishingSkill, communitySkill);
  for (const item of [chinook, normalShell, rareShell]) addItemStackToInventory([item, 1]);
  fillInventory(0, [oolichan, coho, seaweed]);
  toggleSkillAction(weir);
  takeMessages();
  stayAway(phone, 8 * hourMillis);
  closeOfflineReport();
  expect([activeSpot(), takeMessages()]).toEqual([
    undefined,
    [...Array(3).fill("inventory is full"), "daily quota has been met"],
  ]);
});

describe.each<[who: string, pass: (millis: number) => void]>([
  ["who is there", (millis) => phone.time.advance(millis)],
  ["who is away", (millis) => stayAway(phone, millis)],
])("%s", (_, pass) => {
  const passAndRead = (millis: number) => {
    takeMessages();
    pass(millis);
    closeOfflineReport();
    return takeMessages().filter(isAboutWant);
  };

  test.each([ironLantern, royalLantern])(
    "hears once that lantern %i has burnt the last oil, and of what ends the work after it",
    (lantern) => {
      setEquippedItemId(shieldSlot, lantern);
      addItemStackToInventory([hemlockLogs, 1000]);
      addItemStackToInventory([oil, 5]);
      work(forge, copperBarRecipe, 30);
      expect(passAndRead(hourMillis).toSorted()).toEqual(["out of Copper Ore", "out of Oil"]);
    },
  );

  test("hears nothing of the oil that is brewed and burnt by each action", () => {
    setEquippedItemId(shieldSlot, ironLantern);
    work(stationForId(alchemyAnnexStation), oilRecipe, 50);
    expect(passAndRead(minuteMillis)).not.toContain("out of Oil");
    expect(countItemInInventory(oil)).toBe(0);
  });
});

describe("whoever comes back hears nothing", () => {
  test("of oil that a mentee has brought since it ran out, though the work has ended for want of something else", () => {
    setEquippedItemId(shieldSlot, ironLantern);
    addItemStackToInventory([hemlockLogs, 1000]);
    addItemStackToInventory([oil, 5]);
    saveMenteeWorkOrder(menteeDario, oil, 9000, 1);
    work(forge, copperBarRecipe, 30);
    takeMessages();
    stayAway(phone, hourMillis);
    closeOfflineReport();
    expect(takeMessages().filter(isAboutWant)).toEqual(["out of Copper Ore"]);
    expect(countItemInInventory(oil)).toBeGreaterThan(0);
  });

  test.each([
    ["felled", () => setActiveSpot(spotForId(hemlockSpot)), hemlockLogs],
    ["made", () => work(stationForId(alchemyAnnexStation), oilRecipe, 3000), oil],
  ])("of bags in which what is %s has found room again", (_, begin, product) => {
    begin();
    addItemStackToInventory([hasteTea, 1]);
    fillInventory(0, [product]);
    applyPotionDose(hasteTea, phone.time.now());
    setRetakesPotion("Haste Tea", true);
    takeMessages();
    stayAway(phone, 2 * hourMillis);
    closeOfflineReport();
    expect(countItemInInventory(product)).toBeGreaterThan(100);
    const told = takeNotices();
    // What comes along may have found none.
    for (const image of [undefined, pictureOfItem(product)]) {
      const full = { kind: "message", text: "inventory is full", image };
      expect(told).not.toContainEqual(expect.objectContaining(full));
    }
  });
});

test("an action keeps the length with which it began, and so does its bar", () => {
  toggleSkillAction(spotForId(hemlockSpot) as GatheringPlace);
  phone.time.advance(3000);
  drinkTeas();
  expect([activityPhase()?.duration, countItemInInventory(hemlockLogs)]).toEqual([4000, 0]);
  phone.time.advance(1000);
  expect([activityPhase()?.duration, countItemInInventory(hemlockLogs)]).toEqual([1800, 1]);
});

test("on the beach each action takes as long as the water says when it begins", () => {
  reachLevel(99, gatheringSkill);
  const start = phone.time.now();
  setStoredTides([-9, -3, 3, 9, 15].map((hours, index) => `${index % 2}|${start + hours * hourMillis}|1`));
  const beach = spotForId(pechughBayGatheringSpot) as GatheringPlace;
  toggleSkillAction(beach);
  const lengths = new Set<number>();
  for (let minute = 0; minute < 60; minute += 1) {
    phone.time.advance(minuteMillis);
    const { dueMillis = 0, duration = 0 } = nextEventOf(actionEvent) ?? {};
    setSimulatedClock(dueMillis - duration);
    expect(duration).toBe(actionDuration(beach));
    setSimulatedClock(undefined);
    lengths.add(duration);
  }
  expect(lengths.size).toBeGreaterThan(50);
});

const isAboutWant = (text: string) => text.startsWith("out of");

const center = stationForId(townCenterStation);

test.each<
  [
    when: string,
    station: Station,
    recipe: () => RecipeDefinition,
    held: readonly ItemAmount[],
    told: string[],
  ]
>([
  ["the ore is used up", forge, () => copperBarRecipe, [[copperOre, 3]], ["out of Copper Ore"]],
  [
    "too little is left",
    enclave,
    () => offeringRecipe(basaltOre, 10),
    [[basaltOre, 15]],
    ["not enough resources"],
  ],
  [
    "a building is done",
    center,
    () => hemlockTownHallRecipe,
    [[hemlockLogs, 1]],
    ["Hemlock Town Hall: completed"],
  ],
  ["an event was held", center, () => teaTimeRecipe, teaTimeRecipe.inputs, []],
])("when %s, who is there reads the same as who was away", (_, station, recipe, held, told) => {
  const passings = [() => phone.time.advance(3 * hourMillis), () => stayAway(phone, 3 * hourMillis)];
  for (const pass of passings) {
    reachLevel(99, ...allSkills.map(({ id }) => id));
    const hall = itemForId(hemlockTownHall) as TownBuilding;
    // One log is missing.
    setInfrastructureProgress(hall.infrastructure, xpForFractionalLevel(hall.infrastructureLevel) - 1);
    setEventLastCompletedMillis(teaTime, 0);
    putBag(0, hugeBag, [[hemlockLogs, 100], ...held]);
    press(station, recipe());
    takeMessages();
    pass();
    closeOfflineReport();
    const isGain = (text: string) => text.startsWith("+");
    expect([activeSpot(), takeMessages().filter((text) => !isGain(text))]).toEqual([undefined, told]);
  }
});

test("work that takes a higher level says which", () => {
  toggleSkillAction(spotForId(klipCreekSpot) as GatheringPlace);
  reachLevel(1, fishingSkill);
  phone.time.advance(60_000);
  toggleSkillAction(spotForId(klipCreekSpot) as GatheringPlace);
  expect(takeMessages()).toEqual(["Requires level 15", "Requires level 15"]);
  // With Building Codes the weir is there before the player can catch anything in it.
  setPerkLevel(legacyBuildingCodes, 1);
  completeBuilding(redFirWeir);
  playCommunityRecipe(weirRecipe());
  reachLevel(30, fishingSkill);
  playCommunityRecipe(weirRecipe());
  reachLevel(29, fishingSkill);
  phone.time.advance(60_000);
  expect(takeMessages()).toEqual(["requires level 30 Fishing", "requires level 30 Fishing"]);
  expect(activeSpot()).toBeUndefined();
});

test("an order ends when it is done", () => {
  addItemStackToInventory([hemlockLogs, 100]);
  work(forge, copperBarRecipe, 10);
  setHowManyLeftToMakeX(3);
  stayAway(phone, 60 * 60_000);
  expect([activeSpot(), countItemInInventory(copperBar), countItemInInventory(copperOre)]).toEqual([
    undefined,
    3,
    7,
  ]);
});

test.each<[what: string, station: number, recipe: () => RecipeDefinition]>([
  ["an offering", enchantEnclaveStation, () => offeringRecipe(mapleLogs, 1)],
  ["oil from pine knots", alchemyAnnexStation, () => pineKnotOilRecipe],
])("%s goes on after a restart, until the player ends it", async (_, id, recipe) => {
  const station = stationForId(id);
  work(station, recipe(), 50);
  phone.time.advance(1000);
  stopPlaying();
  await everythingWritten();
  await openGame(memoryDevice({ at: phone.time.now(), values: phone.storage.values }));
  expect(runningRecipe(station)).toEqual(recipe());
  startPlaying();
  toggleStationAction(station);
  expect(activeSpot()).toBeUndefined();
});
