import { pickRandomSetMember } from "../device/pickRandomSetMember";
import { effectiveSecondsPerAction } from "../items/itemValues";
import type { ItemAmount } from "../items/types";
import {
  alchemySkill,
  carpentrySkill,
  cookingSkill,
  craftingSkill,
  enchantingSkill,
  fishingSkill,
  gatheringSkill,
  miningSkill,
  petBella,
  petEmma,
  petHelio,
  petJay,
  petLuna,
  petMary,
  petNewton,
  petOtto,
  petRufus,
  petWillow,
  petWoody,
  smithingSkill,
  teachingBestFriends,
  woodcuttingSkill,
} from "../progression/data/ids";
import { allPets } from "../progression/data/pets";
import { isPerkComplete } from "../progression/perks";
import { isPetFound, isPetUnlocked, unlockPet } from "../progression/pets";
import { engineChance } from "../state/engineChance";
import { type GatheringPlace, isCommunityPlaySelected, isGatheringPlace } from "./activeSpot";
import { townPlaces } from "./data/stations";
import { resourceUnlockLevel } from "./requiredLevels";
import type { Station } from "./types";

const petOfSkill: { readonly [skill: number]: number } = {
  [woodcuttingSkill]: petWillow,
  [miningSkill]: petLuna,
  [fishingSkill]: petOtto,
  [gatheringSkill]: petBella,
  [craftingSkill]: petJay,
  [smithingSkill]: petRufus,
  [alchemySkill]: petNewton,
  [cookingSkill]: petMary,
  [carpentrySkill]: petWoody,
  [enchantingSkill]: petEmma,
};

/** With the teaching, any of the pets that belong to no skill can come along. */
function findFriend(roll: number, scale: number) {
  const friends = allPets.filter(({ id, skill }) => skill === undefined && !isPetUnlocked(id));
  if (friends.length === 0 || !isPerkComplete(teachingBestFriends)) return undefined;
  const { id } = pickRandomSetMember(friends, engineChance);
  return isPetFound(id, roll, scale) ? id : undefined;
}

/** Looks for a pet after an action, and unlocks the one that is found. */
export function rollForPet(
  spot: GatheringPlace | Station,
  [first]: readonly ItemAmount[],
): number | undefined {
  const scale = first ? (resourceUnlockLevel(first[0]) * (effectiveSecondsPerAction(first[0]) ?? 0)) / 9 : 0;
  const roll = engineChance();
  const servesTown = townPlaces.includes(spot.id) || isCommunityPlaySelected();
  const pet =
    [petOfSkill[spot.skill], servesTown ? petHelio : undefined].find(
      (candidate) => candidate !== undefined && isPetFound(candidate, roll, scale),
    ) ?? (isGatheringPlace(spot) ? findFriend(roll, scale) : undefined);
  if (pet !== undefined) unlockPet(pet);
  return pet;
}
