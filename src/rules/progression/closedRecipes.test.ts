/*
 * Gives back the teachings while a recipe that depends on one is being made, and checks that the
 * work ends and yields nothing later. The game loop must run for this, since the last check lets
 * game time pass.
 */
import { expect, test } from "vitest";
import { jadeAxe, rareShell } from "../../content/items/ids";
import { craftingSkill, teachingTopSecretTools } from "../../content/progression/ids";
import { jadeAxeRecipe } from "../../content/recipes/crafting";
import { craftCornerStation } from "../../content/skills/ids";
import { memoryDevice } from "../../device/memoryDevice";
import { activeSpot } from "../../player/activity/activeSpot";
import { chosenRecipe, setChosenRecipe } from "../../player/activity/runningRecipe";
import { defaultRecipe, stationForId } from "../../player/activity/stations";
import { addItemStackToInventory, countItemInInventory } from "../../player/bags/bags";
import { perkLevelCount, setPerkLevel } from "../../player/levels/perks";
import { startPlaying, stopPlaying } from "../../state/gameLoop";
import { reachLevel, takeMessages } from "../../testing/testGame";
import { openGame } from "../engine";
import { toggleStationAction } from "../skills/startWork";
import { resetTeachings } from "./teachings";

test("no Jade tool is made once the teaching for it is given back", async () => {
  const phone = memoryDevice();
  await openGame(phone);
  startPlaying();
  const corner = stationForId(craftCornerStation);
  // Level and perk are both raised so that the recipe may be chosen in the first place.
  reachLevel(99, craftingSkill);
  setPerkLevel(teachingTopSecretTools, perkLevelCount(teachingTopSecretTools));
  // Enough for three pieces, so a lack of material can't be what ends the work.
  for (const [item, count] of jadeAxeRecipe.inputs) addItemStackToInventory([item, count * 3]);
  addItemStackToInventory([rareShell, 1]);
  setChosenRecipe(corner, jadeAxeRecipe);
  toggleStationAction(corner);
  // Empties the messages so far, so that the later check sees only those that follow.
  takeMessages();

  expect(resetTeachings()).toBe(true);
  // The station falls back to its default recipe, and no activity is left.
  expect([activeSpot(), chosenRecipe(corner)]).toEqual([undefined, defaultRecipe(corner)]);
  expect(takeMessages()).toEqual(["-1", "prerequisites not met"]);
  // A minute in which a piece still in progress would have a chance to be finished.
  phone.time.advance(60_000);
  expect(countItemInInventory(jadeAxe)).toBe(0);
  stopPlaying();
});
