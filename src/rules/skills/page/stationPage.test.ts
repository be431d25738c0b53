/*
 * Each test starts on a freshly opened game in a device held in memory, gives the player levels,
 * perks, quests or items, and then asks the page functions what they show, offer or refuse. The
 * stations are constants, while the game's state and the phone are replaced before each test.
 * Several tests check the same question before and after one change, so the order of their lines
 * carries the meaning. The last two open the game a second time on the same phone, to see what a
 * restart keeps.
 */
import { beforeEach, expect, test } from "vitest";
import { findRecipeByOutput, recipeProduct } from "../../../catalogue/recipeLookup";
import {
  bullTrout,
  copperAdze,
  copperAdzeHead,
  goldBar,
  grunion,
  hemlockLogs,
  ironBar,
  klyniteBar,
  lunarRing,
  majorDefencePotion,
  menteeMateo,
  normalCore,
  oakPotionBox,
  oolichan,
  redFirDugout,
  seaweed,
  silverBar,
  weakCore,
} from "../../../content/items/ids";
import type { ItemId } from "../../../content/items/types";
import {
  alchemySkill,
  carpentrySkill,
  enchantingSkill,
  fishingSkill,
  gatheringSkill,
  legacyGoldRush,
  legacySteamboats,
  petEmma,
  smithingSkill,
} from "../../../content/progression/ids";
import { dugoutRecipes } from "../../../content/recipes/carpentry";
import { cookedOolichanRecipe } from "../../../content/recipes/cooking";
import type { RecipeDefinition } from "../../../content/recipes/types";
import {
  alchemyAnnexStation,
  buildingBlockStation,
  craftCornerStation,
  enchantEnclaveStation,
  forestForgeStation,
} from "../../../content/skills/ids";
import { questWorkingWood } from "../../../content/town/quests/ids";
import { type MemoryDevice, memoryDevice } from "../../../device/memoryDevice";
import { chosenRecipe, runningRecipe, setChosenRecipe } from "../../../player/activity/runningRecipe";
import { stationForId } from "../../../player/activity/stations";
import { addItemStackToInventory, countItemInInventory } from "../../../player/bags/bags";
import { isRecipeAvailable } from "../../../player/knowledge/recipeAvailability";
import { setTutorialStep } from "../../../player/knowledge/tutorialStep";
import { xpForFractionalLevel } from "../../../player/levels/levels";
import { setPerkLevel } from "../../../player/levels/perks";
import { unlockPet } from "../../../player/levels/pets";
import { selectPage } from "../../../state/pages/selectPage";
import { everythingWritten } from "../../../state/store";
import { getNumToOffer, setCompletedQuestIds, setMenteeXp, setNumToOffer } from "../../../state/values";
import { reachLevel } from "../../../testing/testGame";
import { openGame } from "../../engine";
import { changeNumToOffer, chooseOffering, offeringsToChoose } from "./chooseOffering";
import { chooseRecipe, isRecipeLocked, nextStationUnlock, recipesToChoose } from "./recipeChooser";
import { cycleCategory, shownCategory, stationCategories } from "./shownRecipes";
import { isChosenRecipeRunning, pressStationStart } from "./stationPage";
import { recipesToOrder } from "./workOrderMenu";

const forge = stationForId(forestForgeStation);
const corner = stationForId(craftCornerStation);
const block = stationForId(buildingBlockStation);
const annex = stationForId(alchemyAnnexStation);
const enclave = stationForId(enchantEnclaveStation);
/**
 * Kept outside the setup because the restart tests must hand this very device to openGame again; a
 * new one would hold no saved game.
 */
let phone: MemoryDevice;

beforeEach(async () => {
  // The string names no time zone, so it is read as local time and the game starts at ten in the
  // morning wherever the tests run.
  phone = memoryDevice({ at: Date.parse("2026-03-02T10:00:00") });
  await openGame(phone);
  // Once the lesson is over, pressStationStart no longer lets the lesson's bag ignore the player's
  // level.
  setTutorialStep("completed");
});

/**
 * The cast hides the case of no match, so pass only items that some recipe makes.
 */
const made = (recipe: ItemId) => findRecipeByOutput(recipe) as RecipeDefinition;
const products = (recipes: readonly RecipeDefinition[]) => recipes.map(recipeProduct);

test("the forge goes through all metals within reach and the next one, then begins anew", () => {
  reachLevel(20, smithingSkill);
  expect(stationCategories(forge).map(({ caption }) => caption)).toEqual(["Copper", "Iron", "Level 30"]);
  const walked = [0, 1, 2].map(() => cycleCategory(forge)?.id);
  // The last entry is read after all three taps, so it is the category on show once the walk has
  // gone past silver. Silver is the one captioned "Level 30", which means that a tap also reaches
  // a metal that is still locked.
  expect(walked).toEqual([ironBar, silverBar, shownCategory(forge)?.id]);
  expect(products(recipesToChoose(forge))).toContain(recipeProduct(chosenRecipe(forge)));

  // Gold is known early to those who have rushed for it.
  setPerkLevel(legacyGoldRush, 1);
  reachLevel(5, smithingSkill);
  expect(stationCategories(forge).map(({ id }) => id)).toContain(goldBar);
  reachLevel(99, smithingSkill);
  expect(stationCategories(forge).at(-1)?.id).toBe(klyniteBar);
});

test("a page shows the kind of the recipe that was chosen last, wherever that was", () => {
  expect(shownCategory(corner)?.id).toBe("tools");
  cycleCategory(corner);
  expect(shownCategory(corner)?.id).toBe("containers");
  // No category button is pressed here: the page moves from containers to jewelry only because the
  // chosen recipe is a ring.
  setChosenRecipe(corner, made(lunarRing));
  expect(shownCategory(corner)?.id).toBe("jewelry");
});

test("what belongs to Carpentry waits for it, and dugouts for whoever can use them", () => {
  // With Smithing at 99, a missing level in that skill can't be what keeps the adze head off the
  // list.
  reachLevel(99, smithingSkill);
  expect(products(recipesToChoose(forge))).not.toContain(copperAdzeHead);
  expect(products(recipesToChoose(corner))).not.toContain(copperAdze);
  // The recipe is compared by identity, so the list must hold the very object from dugoutRecipes,
  // not an equal copy.
  expect(recipesToChoose(block)).not.toContain(dugoutRecipes[0]);
  setCompletedQuestIds([questWorkingWood]);
  setPerkLevel(legacySteamboats, 1);
  reachLevel(99, carpentrySkill);
  expect(products(recipesToChoose(forge))).toContain(copperAdzeHead);
  expect(recipesToChoose(block)).toContain(dugoutRecipes[0]);
});

test("a locked recipe stays where it is; the page tells which one comes next", () => {
  reachLevel(3, smithingSkill);
  // Read before the attempt, as the refusal is proved by the choice being the same afterwards.
  const before = chosenRecipe(forge);
  const next = nextStationUnlock(forge);
  chooseRecipe(forge, made(next?.item as ItemId));
  // At level 3 the next unlock is at 4. Checking both values together shows that the recipe tried
  // was really one level out of reach, and that it didn't replace the old choice.
  expect([next?.level, chosenRecipe(forge)]).toEqual([4, before]);
});

test("grunions are fish, but whoever orders them needs Gathering", () => {
  // The order is looked up before any level is raised, so it has to be listed while it is still
  // locked.
  const order = recipesToOrder(fishingSkill).find((recipe) => recipeProduct(recipe) === grunion);
  // Even the highest Fishing level here leaves the order locked; only the Gathering level below
  // opens it.
  reachLevel(99, fishingSkill);
  expect(isRecipeLocked(fishingSkill, order as RecipeDefinition)).toBe(true);
  reachLevel(40, gatheringSkill);
  expect(isRecipeLocked(fishingSkill, order as RecipeDefinition)).toBe(false);
});

test("the next goal is one that the menu will offer, and that can't be made yet", () => {
  setCompletedQuestIds([questWorkingWood]);
  reachLevel(29, carpentrySkill);
  expect(nextStationUnlock(block)?.item).toBe(oakPotionBox);
  // The Carpentry level stays at 29. The perk alone makes dugouts something to aim for, and the
  // goal changes from the box to the dugout.
  setPerkLevel(legacySteamboats, 1);
  expect(nextStationUnlock(block)?.item).toBe(redFirDugout);
  // Pine knots have given oil since level 15; another way to it is no goal.
  reachLevel(63, alchemySkill);
  expect(nextStationUnlock(annex)?.item).toBe(majorDefencePotion);
});

test("a page teaches without a word what the player has met", () => {
  // This first visit comes before the fish is in the bags, so the recipe must still be unknown
  // after it.
  selectPage("cooking");
  expect(isRecipeAvailable(cookedOolichanRecipe)).toBe(false);
  addItemStackToInventory([oolichan, 1]);
  setMenteeXp(menteeMateo, xpForFractionalLevel(50));
  // Learning happens on the way to a page. Going to crafting and back opens the cooking page anew,
  // now with the fish in the bags.
  selectPage("crafting");
  selectPage("cooking");
  expect([isRecipeAvailable(cookedOolichanRecipe), isRecipeAvailable(made(lunarRing))]).toEqual([true, true]);
});

test("an offering goes on with a new amount, keeps within 1 to 10, and is the same after a restart", async () => {
  addItemStackToInventory([seaweed, 500]);
  addItemStackToInventory([hemlockLogs, 5]);
  addItemStackToInventory([weakCore, 5]);
  // The weak cores are in the bags too, yet they are not offered.
  expect(offeringsToChoose().map(([item]) => item)).toEqual([seaweed, hemlockLogs]);
  chooseOffering(seaweed);
  pressStationStart(enclave);
  changeNumToOffer(1);
  // The number went from 1 to 2 while the offering ran, and the running recipe follows without
  // another press of the start button.
  expect(runningRecipe(enclave)?.inputs).toEqual([[seaweed, 2]]);
  // 2 and 10 would make 12, which is cut to 10; taking 10 away again would leave 0, which is
  // raised to 1.
  changeNumToOffer(10);
  expect(getNumToOffer()).toBe(10);
  changeNumToOffer(-10);
  expect(getNumToOffer()).toBe(1);
  setNumToOffer(3);

  // The restart reads what the device holds, so every write has to be finished first.
  await everythingWritten();
  await openGame(phone);
  expect(isChosenRecipeRunning(enclave)).toBe(true);
  expect(shownCategory(enclave)?.id).toBe("offering");
  // Counted after the restart, so that the comparison covers only the press that stops the work,
  // which must cost no seaweed.
  const held = countItemInInventory(seaweed);
  pressStationStart(enclave);
  expect([runningRecipe(enclave), countItemInInventory(seaweed)]).toEqual([undefined, held]);
  reachLevel(30, enchantingSkill);
  expect(offeringsToChoose().map(([item]) => item)).not.toContain(weakCore);
});

test("a running offering keeps its own number through a restart, and gives what Emma makes of it", async () => {
  addItemStackToInventory([bullTrout, 500]);
  setNumToOffer(3);
  chooseOffering(bullTrout);
  pressStationStart(enclave);
  // Another item is chosen while the trout is running, so the new number, 3 and 4 making 7,
  // belongs to the logs and must leave the running offering alone.
  chooseOffering(hemlockLogs);
  changeNumToOffer(4);
  await everythingWritten();
  await openGame(phone);
  expect(runningRecipe(enclave)).toEqual({ inputs: [[bullTrout, 3]], outputs: [[weakCore, 9]] });
  // The restart brings back the 3 of the running offering, not the 7 set for the logs.
  expect(getNumToOffer()).toBe(3);

  unlockPet(petEmma);
  const outputs = [
    [weakCore, 3],
    [normalCore, 3],
  ];
  // Three trout gave 9 weak cores before; with the pet they give 3 weak and 3 normal ones. The
  // running recipe shows this at once, without being started again.
  expect([runningRecipe(enclave)?.outputs, chosenRecipe(enclave).outputs]).toEqual([outputs, outputs]);
});
