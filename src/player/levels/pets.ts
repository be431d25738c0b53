import type { ItemId } from "../../content/items/types";
import { petJane, petThomas } from "../../content/progression/ids";
import { allPets } from "../../content/progression/pets";
import type { Pet } from "../../content/progression/types";
import { whileConditionsHold } from "../../state/conditions";
import {
  getHasFoundJane,
  getHasFoundThomas,
  getSkillXp,
  getUnlockedPetIds,
  setUnlockedPetIds,
} from "../../state/values";
import { rareFindMultiplier } from "../gear/rareFindMultiplier";
import { highestLevel, xpForFractionalLevel } from "./levels";

const usualPetValue = 3.5e-7;
const mostXpFactor = 100;

/**
 * The best chance of any pet at an action of scale 1: a higher roll finds none, whichever pets are still to be found.
 */
export const highestPetChance = whileConditionsHold(
  () =>
    Math.max(...allPets.map(({ petValue = usualPetValue }) => petValue)) *
    mostXpFactor *
    rareFindMultiplier(),
);

export function petForId(id: ItemId): Pet | undefined {
  return allPets.find((pet) => pet.id === id);
}

export function isPetUnlocked(id: ItemId) {
  return getUnlockedPetIds().includes(id);
}

/** A pet once found stays, in later runs too. */
export function unlockPet(id: ItemId) {
  if (!isPetUnlocked(id)) setUnlockedPetIds([...getUnlockedPetIds(), id]);
}

/**
 * Whether a roll from 0 up to 1 finds the pet. `scale` tells how much the action was worth; XP beyond the
 * last level helps too, up to a hundredfold.
 */
export function isPetFound(id: ItemId, roll: number, scale: number) {
  const pet = petForId(id);
  if (!pet || isPetUnlocked(id)) return false;
  const xp = pet.skill === undefined ? 0 : getSkillXp(pet.skill);
  const xpFactor = Math.min(mostXpFactor, Math.max(1, xp / xpForFractionalLevel(highestLevel)));
  return (pet.petValue ?? usualPetValue) * (scale * xpFactor * rareFindMultiplier()) > roll;
}

/** Early games noted the first two pets each under a key of its own. */
export function loadPets() {
  if (getHasFoundJane()) unlockPet(petJane);
  if (getHasFoundThomas()) unlockPet(petThomas);
}
