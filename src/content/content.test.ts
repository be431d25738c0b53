import { readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { allPictureNames } from "../../art/pictureNames";
import { isEffectConsumable } from "../catalogue/itemKinds";
import { itemForId } from "../catalogue/itemLookup";
import { allItems } from "../catalogue/items";
import { pictureStem } from "../catalogue/pictureStem";
import { memoryDevice } from "../device/memoryDevice";
import { itemInfo } from "../rules/descriptions/itemInfo";
import { openGame } from "../rules/engine";
import { allValueEntries } from "../state/valueTable";
import * as musicIds from "./audio/ids";
import { musicTracks } from "./audio/musicTracks";
import { droppedByEnemy } from "./combat/droppedByEnemy";
import { allEnemies } from "./combat/enemies";
import * as combatIds from "./combat/ids";
import { combatLocations } from "./combat/locations";
import * as bloomIds from "./events/bloom/ids";
import { bloomTeamMembers } from "./events/bloom/team";
import * as creekIds from "./events/creek/ids";
import { allRiverItems, riverBlessings, riverUpgrades } from "./events/creek/raceItems";
import { riverEvents } from "./events/creek/riverEvents";
import { riverTerrains } from "./events/creek/riverTerrains";
import { creekTeamMembers } from "./events/creek/team";
import * as eventIds from "./events/ids";
import * as mountainIds from "./events/mountain/ids";
import { mountainEvents } from "./events/mountain/mountainEvents";
import { mountainTeamMembers } from "./events/mountain/team";
import { allSeasonalEvents } from "./events/seasonalEvents";
import { allSeasons } from "./events/seasons";
import { bagSlots, echoStorageSlots } from "./inventory/bagSlots";
import { allEquipmentSlots } from "./inventory/equipmentSlots";
import * as slotIds from "./inventory/ids";
import { containerFinds, rustyTreasures, sunkenGemsWithAmber } from "./items/containerFinds";
import * as itemIds from "./items/ids";
import { royalChestRewards } from "./items/royalChest";
import type { ItemAmount, ItemDefinition, ItemId } from "./items/types";
import { expeditionsEchoPerks } from "./progression/echoPerks";
import * as progressionIds from "./progression/ids";
import { allLegacies } from "./progression/legacies";
import { allPets } from "./progression/pets";
import { allRegions } from "./progression/regions";
import { allSkills } from "./progression/skills";
import { allTeachingsList, teachingTreeRows } from "./progression/teachings";
import type { SkillId } from "./progression/types";
import type { RecipeDefinition } from "./recipes/types";
import * as placeIds from "./skills/ids";
import { fishingSpots, gatheringSpots, miningSpots, woodcuttingSpots } from "./skills/spots";
import { allStations } from "./skills/stations";
import * as townIds from "./town/ids";
import { allInfrastructureProjects } from "./town/projects";
import { questDialogues, questTasks } from "./town/quests/dialogues";
import * as questIds from "./town/quests/ids";
import { allQuests } from "./town/quests/quests";
import type { QuestCondition, QuestDefinition } from "./town/quests/types";
import { dugoutSpotBonuses, partnerDugouts } from "./town/trading/dugoutSpots";
import { allTradePartners } from "./town/trading/partners";
import { brokerOffers } from "./town/trading/rolledGoods";

interface Numbered {
  readonly id: number;
}

const places = [...combatLocations, ...woodcuttingSpots, ...miningSpots, ...fishingSpots, ...gatheringSpots];

/** All records that share one range of identifiers, and the names that stand for these. */
const families = {
  item: [allItems(), itemIds, /./],
  enemy: [allEnemies, combatIds, /Enemy$/],
  place: [[...places, ...allStations], { ...combatIds, ...placeIds }, /(Location|Spot|Station)$/],
  skill: [allSkills, progressionIds, /Skill$/],
  pet: [allPets, progressionIds, /^pet/],
  perk: [[...allTeachingsList, ...allLegacies, ...expeditionsEchoPerks], progressionIds, /^(teaching|legacy|echoPerk)/],
  region: [allRegions, progressionIds, /^region/],
  slot: [allEquipmentSlots, slotIds, /./],
  quest: [allQuests, questIds, /./],
  partner: [allTradePartners, townIds, /^tradePartner/],
  project: [allInfrastructureProjects, townIds, /^infrastructure/],
  event: [allSeasonalEvents, eventIds, /Event$/],
  season: [allSeasons, eventIds, /^season/],
  bloomTeam: [bloomTeamMembers, bloomIds, /^bloomTeam/],
  creekTeam: [creekTeamMembers, creekIds, /^teamMember/],
  raceItem: [[...allRiverItems, ...riverUpgrades], creekIds, /^race/],
  blessing: [riverBlessings, creekIds, /^blessing/],
  riverEvent: [riverEvents, creekIds, /Event$/],
  terrain: [riverTerrains, creekIds, /^terrain/],
  mountainEvent: [mountainEvents, mountainIds, /Event$/],
  mountainTeam: [mountainTeamMembers, mountainIds, /^teamMember/],
  music: [musicTracks, musicIds, /./],
} satisfies Record<string, readonly [readonly Numbered[], Readonly<Record<string, number>>, RegExp]>;
type Family = keyof typeof families;

const tables = import.meta.glob<Record<string, unknown>>(["./**/*.ts", "!./**/*.test.ts"], { eager: true });
/** The files that give each record its name and number. */
const declared = Object.entries(tables).filter(([file]) => /\/ids\.ts$/.test(file));

function sorted(ids: readonly number[]) {
  return ids.toSorted((one, other) => one - other);
}

test("each identifier belongs to one record and has one name", () => {
  const named = Object.entries(families).flatMap(([family, [records, names, pattern]]) => {
    const own = Object.entries(names).filter(([name]) => pattern.test(name));
    const withoutRecord = own.flatMap(([name, id]) => (records.some((one) => one.id === id) ? [] : name));
    expect(withoutRecord, `${family} without a record`).toEqual([]);
    const ids = records.map(({ id }) => id);
    expect(sorted(own.map(([, id]) => id)), family).toEqual(sorted(ids));
    const shared = ids.filter((id, index) => ids.indexOf(id) !== index);
    expect(shared, `${family}: identifiers of two records`).toEqual([]);
    return own.map(([name]) => name);
  });
  const unknown = declared.flatMap(([, names]) => Object.keys(names)).filter((name) => !named.includes(name));
  expect(unknown, "names of identifiers that `families` lacks").toEqual([]);
  const bags = [...bagSlots, ...echoStorageSlots].map(({ id }) => id);
  expect(new Set(bags).size).toBe(bags.length);
});

/** What players' saves hold: the keys and kinds of values, then the numbers by which they know records. */
const inSaves = readFileSync(new URL("../state/fixtures/inSaves.txt", import.meta.url), "utf8");

test("whatever a player's save holds still means the same", () => {
  const [values = "", numbers = ""] = inSaves.trim().split("\n\n");
  const known = [...values.split("\n"), ...numbers.split(/\s+/)];
  const now = [
    ...allValueEntries().map(({ key, kind, family }) => `${key}: ${kind}${family ? " of each" : ""}`),
    ...declared.flatMap(([, names]) => Object.entries(names).map(([name, number]) => `${name}=${number}`)),
  ];
  expect(
    known.filter((one) => !now.includes(one)),
    "players would lose these values, or find other things in their bags. Keys, kinds and numbers never change: a value " +
      "of another kind gets a new key and a step of `load`. Whoever only renames a record does so in `inSaves.txt` too",
  ).toEqual([]);
  expect(
    now.filter((one) => !known.includes(one)),
    "saves will hold these from now on: write them down in state/fixtures/inSaves.txt, at the end of the values or of the numbers",
  ).toEqual([]);
});

/** The fields that name other records: one, a list, or entries that begin with one, like `[goldBar, 2]`. */
// biome-ignore format: the names read as a paragraph.
const namingFields: { readonly [Named in Family]?: readonly string[] } = {
  item: [
    "afterglowItem", "chestRewards", "coinItem", "defaultProduct", "drops", "finishCost", "goodsPool", "inputs", "item", "items", "labelItem",
    "knowledgeItem", "linkedItem", "loot", "mentoringItems", "mentoringItemsOnceLearned", "namedItems", "outputs", "perkItem",
    "product", "requiredItems", "resource", "resources", "result", "rewardContainer", "rewardItems", "shopPrices", "specialGoods",
    "unlockingHouses",
  ],
  enemy: ["conjuredEnemies", "enemies", "enemy"],
  event: ["event"],
  place: ["station"],
  project: ["infrastructure", "project"],
  quest: ["quest", "unlockQuest"],
  raceItem: ["ingredients"],
  skill: ["requiredSkillLevels", "skill", "skillLevelBoosts", "skillMultipliers", "skills"],
  slot: ["slot"],
};
const familyOfField = new Map(Object.entries(namingFields).flatMap(([family, fields]) => fields.map((field) => [field, family as Family])));

interface Reference {
  readonly field: string;
  readonly family: Family;
  readonly id: unknown;
}

function firstOf(entry: unknown): unknown {
  return Array.isArray(entry) ? firstOf(entry[0]) : entry;
}

/** What a record and all within it name. */
function referencesIn(value: unknown): readonly Reference[] {
  if (typeof value !== "object" || value === null) return [];
  return Object.entries(value).flatMap(([field, inner]): readonly Reference[] => {
    const family = familyOfField.get(field);
    const isNaming = family && (typeof inner === "number" || Array.isArray(inner));
    if (!isNaming) return referencesIn(inner);
    const ids = [inner].flat().map(firstOf);
    return ids.filter((id) => id !== undefined).map((id) => ({ field, family, id }));
  });
}

const conditionFamilies: { readonly [Word in QuestCondition[0]]?: Family } = {
  itemLevel: "item",
  buildingCompleted: "item",
  menteeFullyTrained: "item",
  weaponMade: "item",
  skillLevel: "skill",
  skillUnlocked: "skill",
  questCompleted: "quest",
  defeats: "enemy",
  everyEnemyDefeated: "place",
  fishingSpotLevel: "place",
  combatLevel: "place",
};

function conditionReferences(): readonly Reference[] {
  const conditions = allQuests.flatMap(({ prerequisites = [], goal = [], visibleOnce }) => [
    ...prerequisites,
    ...goal,
    ...(visibleOnce ? [visibleOnce] : []),
  ]);
  return conditions.flatMap(([field, id]) => {
    const family = conditionFamilies[field];
    return family ? [{ field, family, id }] : [];
  });
}

/** What chests, pictures and the Shadow Broker hold, whose entries have no fields. */
function hiddenItems() {
  const finds = Object.values(containerFinds).flatMap(({ luck = [], draws = [], choices = [], oneInHundred = [] }) => [
    ...[luck, ...draws].flat().map(([, item]) => item),
    ...choices.flat().map(([item]) => item),
    ...oneInHundred,
  ]);
  const art = allItems().flatMap((item) => (item.kind === "art" && typeof item.useResult !== "string" ? item.useResult[0] : []));
  return [
    ...finds,
    ...sunkenGemsWithAmber.map(([, gem]) => gem),
    ...rustyTreasures,
    ...royalChestRewards,
    ...art,
    ...brokerOffers.map(({ goods }) => goods[0]),
  ];
}

/** Of tables that are kept by identifier, or whose entries have no fields. */
function otherReferences(): readonly Reference[] {
  const keys = (table: object) => Object.keys(table).map(Number);
  const priced = allTradePartners.flatMap(({ priceFactors, offerAmounts }) => [...priceFactors, ...offerAmounts]);
  const goods = priced.flatMap(([listed]) => listed);
  const neededTeachings = allTeachingsList.flatMap(({ prerequisites = [] }) => prerequisites);
  const lists: readonly (readonly [Family, readonly number[]])[] = [
    ["item", [...hiddenItems(), ...goods, ...keys(containerFinds), ...dugoutSpotBonuses.flatMap(keys)]],
    ["item", [...droppedByEnemy.keys()]],
    ["enemy", [...droppedByEnemy.values()]],
    ["quest", [...keys(questTasks), ...keys(questDialogues)]],
    ["partner", keys(partnerDugouts)],
    ["slot", Object.values(partnerDugouts).flat()],
    ["perk", [...teachingTreeRows.flat(), ...neededTeachings]],
  ];
  return lists.flatMap(([family, ids]) => ids.map((id) => ({ field: "", family, id })));
}

const references = [...referencesIn(tables), ...referencesIn(allItems())];

test("whatever a record names exists", () => {
  const known = new Map<string, ReadonlySet<unknown>>();
  for (const [family, [records]] of Object.entries(families)) {
    known.set(family, new Set(records.map(({ id }) => id)));
  }
  const unused = [...familyOfField.keys()].filter((field) => !references.some((one) => one.field === field));
  expect(unused).toEqual([]);
  const all = [...references, ...conditionReferences(), ...otherReferences()];
  expect(all.filter(({ family, id }) => !known.get(family)?.has(id))).toEqual([]);
});

function recipesIn(table: Record<string, unknown>) {
  const isRecipe = (record: unknown): record is RecipeDefinition =>
    typeof record === "object" && record !== null && "inputs" in record && "outputs" in record;
  return Object.values(table).flat().filter(isRecipe);
}

const allRecipes = new Set(Object.values(tables).flatMap(recipesIn));

function textsIn(value: unknown): readonly string[] {
  if (typeof value === "string") return [value];
  return typeof value === "object" && value !== null ? Object.values(value).flatMap(textsIn) : [];
}

test("the one list of pictures has all that content names", () => {
  const records = Object.entries(tables).filter(([file]) => !/\/(help|settings)\//.test(file));
  const pictures = [...records, allItems()].flatMap(textsIn).filter((text) => text.endsWith(".png"));
  expect(pictures.length).toBeGreaterThan(1000);
  const known = allPictureNames();
  expect(pictures.filter((name) => !known.has(pictureStem(name)))).toEqual([]);
});

/** The fields from which the player gets what they name. */
// biome-ignore format: the names read as a paragraph.
const givingFields = [
  "afterglowItem", "chestRewards", "coinItem", "drops", "goodsPool", "items", "knowledgeItem", "loot", "outputs", "resource",
  "resources", "result", "rewardContainer", "rewardItems", "shopPrices", "specialGoods",
];

type ItemNames = Readonly<Record<string, readonly (keyof typeof itemIds)[]>>;

/** What the rules of a room hand out without a record. */
// biome-ignore format: the names read as a paragraph.
const givenByRules: ItemNames = {
  skills: [
    "grunion", "geoduck", "kuroshiosBoots", "sunkenChest", "hiddenCache", "workOrder", "mapleSap", "moonflower",
    "weakCore", "floodbringer", "flamebringer", "macuahuitlUnfinished",
  ],
  combat: ["secretMap", "spiceCadet", "woodlandArtBear", "woodlandArtDuck", "woodlandArtSasquatch", "woodlandArtWolf"],
  inventory: ["barBreakerRecipeItem", "prospectorsPotionRecipeItem", "frontierFastlane", "vanguardsValorPotion"],
  town: ["goldShieldRecipeItem", "shoppingList", "aCowsPoem", "anOldJobPosting", "cleaver", "anvilsCompanion"],
  trading: [
    "handSaw", "bookOfMastery", "writOfAttack", "writOfStrength", "writOfDefence", "writOfHealth", "writOfWoodcutting", "writOfMining",
    "writOfFishing", "writOfGathering", "writOfCrafting", "writOfSmithing", "writOfCooking", "writOfAlchemy", "writOfCarpentry",
    "writOfEnchanting", "writOfCommunity",
  ],
  help: ["vanguardsValorItem"],
  creek: ["paddle"],
  echo: ["carePackage", "rustyLockbox"],
  bloom: ["luckyHat"],
};

/** Nothing in the game gives these, though it knows them. */
// biome-ignore format: the names read as a paragraph.
const givenNowhere: ItemNames[string] = [
  "batWing", "elkHoof", "fossilizedBone", "volcanicChain", "offensiveCandle", "enchantHelmHealthI", "flintlock", "powderRifle",
  "airRifle",
];

test("each item can be got somewhere", () => {
  const givers = references.filter(({ field }) => givingFields.includes(field));
  const given = new Set<unknown>([...givers.map(({ id }) => id), ...hiddenItems()]);
  const withoutRecord = Object.entries(itemIds).flatMap(([name, id]) => (given.has(id) ? [] : name));
  const listed = [...Object.values(givenByRules), givenNowhere].flat();
  expect(withoutRecord.sort(), "what no record gives must stand in one of the lists above").toEqual(listed.sort());
});

/** What can be made once a rule has taught or opened the recipe: it needs no page. */
// biome-ignore format: the names read as a paragraph.
const taughtByRules: ItemNames = {
  player: ["jadeAxe", "jadeSpear", "jadeAdze", "jadePickaxe", "goldDagger", "goldSword", "enchantWeaponForestForce"],
  skills: [
    "cookedShellfish", "cookedGeoduck", "cookedOolichan", "cookedGrunion", "mapleSyrup", "shellseekersRing", "lunarRing",
    "timberDummyTokenEasy", "timberDummyTokenNormal", "timberDummyTokenHard",
  ],
  combat: ["cookedTentacle"],
};

test("each recipe that has to be learned is taught somewhere", () => {
  const taught = new Set(allItems().flatMap((item) => (item.kind === "recipePage" ? item.product : [])));
  const learned = [...allRecipes].filter(({ availableByDefault = true }) => !availableByDefault);
  const products = learned.flatMap((recipe) => recipe.outputs[0]?.[0] ?? []);
  const withoutPage = Object.entries(itemIds).flatMap(([name, id]) => (products.includes(id) && !taught.has(id) ? [name] : []));
  expect(
    withoutPage.sort(),
    "a recipe with `availableByDefault: false` needs a page in content/items/recipePages.ts, or a rule that teaches it and a line above",
  ).toEqual(Object.values(taughtByRules).flat().sort());
});

test("each consumable says what it does besides how long", async () => {
  await openGame(memoryDevice());
  const silent = allItems().filter((item) => {
    const { description, chips } = itemInfo(item);
    return isEffectConsumable(item) && description === "" && chips.length < 2;
  });
  expect(
    silent.map(({ name }) => name),
    "these need a line in content/items/descriptions.ts",
  ).toEqual(["Frontier Fastlane"]);
});

type Thing = ItemDefinition | QuestDefinition;

/** A recipe or a quest. */
interface Step {
  readonly name: string;
  readonly needs: readonly (Thing | undefined)[];
  readonly brings: readonly (Thing | undefined)[];
  readonly marksNeeded?: number;
  readonly marks?: number;
}

const questWithId = (id: number) => allQuests.find((quest) => quest.id === id);
const itemsOf = (amounts: readonly ItemAmount[] = []) => amounts.map(([item]) => itemForId(item));
const nameOf = (thing: Thing | undefined) => (thing && "title" in thing ? thing.title : `${thing?.name}`);

/** The quest that teaches a skill: once it is done, all levels come in time. */
function teacherOf(skill: SkillId | undefined) {
  const quest = allSkills.find(({ id }) => id === skill)?.unlockQuest;
  return quest === undefined ? [] : [questWithId(quest)];
}

function recipeStep({ inputs, outputs, availableByDefault = true }: RecipeDefinition): Step {
  const brings = itemsOf(outputs);
  const [product] = brings;
  const pages = allItems().filter((item) => item.kind === "recipePage" && item.product === product?.id);
  // Whoever mentors somebody has them before and after.
  const used = itemsOf(inputs).filter((item) => !brings.includes(item));
  const needs = [...used, ...(availableByDefault ? [] : pages), ...teacherOf(product?.skill)];
  return { name: `making ${nameOf(product)}`, needs, brings };
}

function thingsAskedBy([word, id]: QuestCondition): readonly (Thing | undefined)[] {
  if (word === "questCompleted") return [questWithId(id)];
  if (word === "skillLevel" || word === "skillUnlocked") return teacherOf(id);
  if (word === "itemLevel") return teacherOf(itemForId(id)?.skill);
  return conditionFamilies[word] === "item" ? [itemForId(id as ItemId)] : [];
}

function questStep(quest: QuestDefinition): Step {
  const { prerequisites = [], goal = [], visibleOnce } = quest;
  const conditions = [...prerequisites, ...goal, ...(visibleOnce ? [visibleOnce] : [])];
  return {
    name: quest.title,
    needs: [...itemsOf(quest.requiredItems), ...conditions.flatMap(thingsAskedBy)],
    brings: [quest, ...itemsOf(quest.rewardItems)],
    marksNeeded: Math.max(0, ...conditions.map(([word, count]) => (word === "explorersMarks" ? count : 0))),
    marks: quest.explorersMarks,
  };
}

test("whoever begins with nothing can make everything and finish the journal", () => {
  const elsewhere = Object.entries(tables).filter(([file]) => !/^\.\/(recipes|town\/quests)\//.test(file));
  const found = referencesIn([...elsewhere, allItems()]).filter(({ field }) => givingFields.includes(field));
  const byRules = new Set<string>(Object.values(givenByRules).flat());
  const givenIds = Object.entries(itemIds).flatMap(([name, id]) => (byRules.has(name) ? [id] : []));
  const ids = [...found.map(({ id }) => id as ItemId), ...hiddenItems(), ...givenIds];
  const had = new Set<Thing | undefined>(ids.map((id) => itemForId(id)));
  let marks = 0;
  const isReady = ({ needs, marksNeeded = 0 }: Step) => marks >= marksNeeded && needs.every((thing) => had.has(thing));

  let waiting = [...allQuests.map(questStep), ...[...allRecipes].map(recipeStep)];
  for (let ready = waiting.filter(isReady); ready.length > 0; ready = waiting.filter(isReady)) {
    waiting = waiting.filter((step) => !ready.includes(step));
    for (const step of ready) {
      marks += step.marks ?? 0;
      for (const thing of step.brings) had.add(thing);
    }
  }
  const reasons = waiting.map(({ name, needs }) => {
    const missing = needs.filter((thing) => !had.has(thing)).map(nameOf);
    return `${name} waits for ${missing.join(" and ") || "more explorer's marks"}`;
  });
  expect(reasons, "no player can ever do these: they wait for one another, or for what nothing gives").toEqual([]);
});
