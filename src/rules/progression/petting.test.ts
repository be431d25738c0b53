/*
 * Checks two views of the player's pets: the cards that introduce new ones and the list that can
 * include those not yet found. Both start from a fresh game with the story out of the way, and
 * unlocked and seen pets are set directly as lists of ids.
 */
import { beforeEach, expect, test } from "vitest";
import type { ItemId } from "../../content/items/types";
import { petHelio, petJane, petOtto, petWillow, teachingBestFriends } from "../../content/progression/ids";
import { memoryDevice } from "../../device/memoryDevice";
import { perkLevelCount, setPerkLevel } from "../../player/levels/perks";
import { closeCard } from "../../state/pages/pages";
import { selectPage } from "../../state/pages/selectPage";
import { setSeenPetIds, setUnlockedPetIds } from "../../state/values";
import { leaveStoryBehind } from "../../testing/testGame";
import { openGame } from "../engine";
import { dueCards } from "../pages/dueCards";
import { listedPets, markPetSeen } from "./petting";

beforeEach(async () => {
  await openGame(memoryDevice());
  leaveStoryBehind();
});

const newPets = () => dueCards().flatMap((card) => (card.name === "NewPetNotice" ? [card.subject] : []));

test("each new pet is introduced until it has been greeted, one after the other", () => {
  const unknownPet = -99 as ItemId;
  setSeenPetIds([petWillow]);
  setUnlockedPetIds([unknownPet, petWillow, petOtto, petHelio]);
  // The unknown id is passed over and petWillow has been seen, so petOtto is the first one due.
  expect(newPets()).toEqual([petOtto]);
  closeCard("NewPetNotice");
  expect(newPets()).toEqual([]);
  // Closing the card only puts it off: the pet is still unseen, and choosing a page makes its card
  // due again.
  selectPage("equipment");
  expect(newPets()).toEqual([petOtto]);
  markPetSeen(petOtto);
  expect(newPets()).toEqual([petHelio]);
});

test("pets still out there are listed as soon as they can be found", () => {
  setUnlockedPetIds([petOtto, petWillow]);
  // The list follows the order of `allPets`, not the order in which the pets were unlocked.
  expect(listedPets(false).map(({ id }) => id)).toEqual([petWillow, petOtto]);
  // Carpentry, Enchanting and Community are still closed, and three pets look for a best friend.
  expect(listedPets(true)).toHaveLength(8);
  setPerkLevel(teachingBestFriends, perkLevelCount(teachingBestFriends));
  // The 8 were 2 owned pets and 6 that can be found; the completed teaching adds the 6 others.
  expect(listedPets(true)).toHaveLength(14);
  expect(listedPets(true).map(({ id }) => id)).toContain(petJane);
});
