/*
 * Builds random but valid-looking mid-game states by writing straight into the game's shared
 * state; neither function returns anything. The random choices made here draw on the chance
 * function the caller passes in, so the order of the draws is part of the result: adding or moving
 * one changes the game that a given sequence produces. arrangeGame lays down progress, gear, stock
 * and clocks, and may start an echo run. startSomething then puts the player to work in that
 * state, and asks whether the echo is open before choosing a place.
 */
import { equipmentTypeOf } from "../catalogue/itemKinds";
import { itemForId } from "../catalogue/itemLookup";
import { enchantedItemId } from "../catalogue/itemMatches";
import { allItems } from "../catalogue/items";
import { expeditionsEchoLocation } from "../content/combat/ids";
import { allEquipmentSlots } from "../content/inventory/equipmentSlots";
import { helmSlot } from "../content/inventory/ids";
import { allEffectConsumables } from "../content/items/gearSets";
import { enchantHelmSpiceLover, frontierFastlane, hugeBag, klyniteHelm, oil } from "../content/items/ids";
import { combatTokenItems, foodItems, logItemsSet } from "../content/items/itemSets";
import type { BagItem } from "../content/items/types";
import { attackSkill, communitySkill, defenceSkill, strengthSkill } from "../content/progression/ids";
import { allLegacies } from "../content/progression/legacies";
import { allPets } from "../content/progression/pets";
import { allSkills } from "../content/progression/skills";
import { allTeachingsList } from "../content/progression/teachings";
import type { RecipeDefinition } from "../content/recipes/types";
import { allMentees } from "../content/town/mentoring/mentees";
import { allInfrastructureProjects } from "../content/town/projects";
import { type Chance, pickRandomSetMember, randomBelow } from "../device/chance";
import { dayMillis, hourMillis } from "../device/clock";
import {
  allSpots,
  isCombatLocation,
  isGatheringPlace,
  isStation,
  setActiveSpot,
} from "../player/activity/activeSpot";
import { isExpeditionsEchoOpen } from "../player/activity/echoPreparation";
import { setChosenRecipe, setRunningRecipe } from "../player/activity/runningRecipe";
import { stationRecipes } from "../player/activity/stations";
import { setBagInSlot } from "../player/bags/bagContents";
import { addItemStackToInventory } from "../player/bags/bags";
import { applyPotionDose } from "../player/effects/effects";
import { maxPlayerHealth } from "../player/gear/playerHealth";
import { xpForFractionalLevel } from "../player/levels/levels";
import { perkLevelCount, setPerkLevel } from "../player/levels/perks";
import { healPlayer } from "../rules/combat/health";
import { loadCombat } from "../rules/combat/loadCombat";
import { startExpeditionsEcho } from "../rules/echo/echoRun";
import { lightSelectedFireLog } from "../rules/skills/fires";
import { gameMillis } from "../state/eventQueue";
import {
  setCollectGrunionsWhenAvailable,
  setEquippedFood,
  setEquippedItemId,
  setGameStartMillis,
  setInfrastructureProgress,
  setLastPlayButtonPressedSkillId,
  setMenteeXp,
  setRetakesPotion,
  setSelectedCombatType,
  setSkillXp,
  setStoredTides,
  setUnlockedPetIds,
} from "../state/values";

/* How random games begin, for tests that ask whether a rule holds whatever the player has and does. */

/** Fastlane shortens only what the player is there to see. */
export const consumables = allEffectConsumables.filter((item) => item !== frontierFastlane);
/**
 * Stocked in every arranged game, unlike the consumables, of which a game gets only a random
 * share.
 */
export const plenty = [...foodItems, ...logItemsSet, oil];

/** Begins a game in its middle, with anything that can change what an hour brings. */
export function arrangeGame(chance: Chance) {
  const below = (count: number) => randomBelow(count, chance);
  // Needs a non-empty list: the cast hides the undefined that an empty one would give.
  const oneOf = <Member>(members: readonly Member[]) => members[below(members.length)] as Member;
  // Draws once per member, so share is an expected fraction and the result can be empty or
  // complete.
  const some = <Member>(members: readonly Member[], share: number) => members.filter(() => chance() < share);

  if (chance() < 0.15) startExpeditionsEcho();
  const bag = itemForId(hugeBag) as BagItem;
  for (const slot of [0, 1, 2, 3]) setBagInSlot(slot, bag);
  // Drawn once and shared by all skills, so whole games lean towards novice or master. At mastery
  // 0 levels run from 1 to 50; at mastery 80, draws of 30 and 75 make 106, which is capped at 99.
  const mastery = below(100);
  for (const { id } of allSkills)
    setSkillXp(id, xpForFractionalLevel(Math.min(99, 1 + below(50) + below(mastery + 1))));
  for (const { id } of allMentees) setMenteeXp(id, xpForFractionalLevel(1 + below(60)));
  for (const { id } of allInfrastructureProjects)
    setInfrastructureProgress(id, xpForFractionalLevel(1 + below(90)));
  // The added 1 makes levels run from 1 to the perk's own count, so a chosen perk is never set to
  // level 0.
  for (const { id } of some([...allTeachingsList, ...allLegacies], 0.3))
    setPerkLevel(id, 1 + below(perkLevelCount(id)));
  setUnlockedPetIds(some(allPets, 0.3).map(({ id }) => id));
  for (const slot of some(allEquipmentSlots, 0.6)) {
    // Every slot type needs at least one matching item in the catalogue, or reading the id below
    // throws.
    const fitting = allItems().filter((item) => equipmentTypeOf(item) === slot.equipmentType);
    setEquippedItemId(slot.id, oneOf(fitting).id);
  }
  // Comes after the slot loop so that it replaces whatever helm was drawn there.
  if (chance() < 0.2) setEquippedItemId(helmSlot, enchantedItemId(enchantHelmSpiceLover, klyniteHelm));
  for (const item of plenty) addItemStackToInventory([item, below(3000)]);
  for (const item of some(consumables, 0.15)) {
    // The count can be 0, and the dose below is drawn separately, so an effect may be running with
    // no stock left to retake.
    addItemStackToInventory([item, below(8)]);
    setRetakesPotion(itemForId(item)?.name ?? "", chance() < 0.7);
    if (chance() < 0.5) applyPotionDose(item, gameMillis());
  }
  setEquippedFood(oneOf(foodItems));
  setCollectGrunionsWhenAvailable(chance() < 0.5);
  // Spaces eight times 6.2 hours apart around now: index 0 is 18.6 hours ago, index 3 is now and
  // index 7 is 24.8 hours ahead.
  const waters = Array.from({ length: 8 }, (_, index) => gameMillis() + (index - 3) * 6.2 * hourMillis);
  setStoredTides(waters.map((millis, index) => `${index % 2}|${millis}|1.0`));
  // The town's day begins at any minute.
  setGameStartMillis(gameMillis() - below(20 * dayMillis));
  setSelectedCombatType(oneOf([attackSkill, strengthSkill, defenceSkill]));
  loadCombat();
  // Comes last so that the maximum is read after skills, perks and gear are set.
  healPlayer(maxPlayerHealth());
}

/** Sets the player to work or to fight anywhere, with what that takes. */
export function startSomething(chance: Chance, kinds = [isGatheringPlace, isStation, isCombatLocation]) {
  const open = isExpeditionsEchoOpen()
    ? allSpots().filter(({ id }) => id === expeditionsEchoLocation)
    : allSpots();
  // One kind is drawn first and then applied to every spot, so a kind with few spots is not
  // crowded out by one with many.
  const spots = open.filter(pickRandomSetMember(kinds, chance));
  const spot = spots[randomBelow(spots.length, chance)];
  if (!isStation(spot)) {
    for (const token of combatTokenItems) addItemStackToInventory([token, 20]);
    setActiveSpot(spot);
  } else {
    const recipes = stationRecipes(spot);
    const recipe = recipes[randomBelow(recipes.length, chance)] as RecipeDefinition;
    // Each input draws its own multiplier from 0 to 1499, so ingredients run out at different
    // times or are missing from the start. An input of 3 with a draw of 200 adds 600.
    for (const [item, count] of recipe.inputs) {
      addItemStackToInventory([item, count * randomBelow(1500, chance)]);
    }
    // The inputs, chosen recipe and any fire are in place before the station becomes active.
    setChosenRecipe(spot, recipe);
    if (spot.hasFire) lightSelectedFireLog(spot);
    setActiveSpot(spot);
    setRunningRecipe(recipe);
  }
  if (chance() < 0.4) setLastPlayButtonPressedSkillId(communitySkill);
}
