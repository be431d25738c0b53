import type { ItemAmount, ItemId } from "../../content/items/types";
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
} from "../../content/progression/ids";
import { allPets } from "../../content/progression/pets";
import type { SkillId } from "../../content/progression/types";
import { townPlaces } from "../../content/skills/stations";
import type { Station } from "../../content/skills/types";
import { pickRandomSetMember } from "../../device/chance";
import {
  type GatheringPlace,
  isCommunityPlaySelected,
  isGatheringPlace,
} from "../../player/activity/activeSpot";
import { effectiveSecondsPerAction } from "../../player/knowledge/itemValues";
import { resourceUnlockLevel } from "../../player/knowledge/requiredLevels";
import { isPerkComplete } from "../../player/levels/perks";
import { highestPetChance, isPetFound, isPetUnlocked, unlockPet } from "../../player/levels/pets";
import { whileConditionsHoldFor } from "../../state/conditions";
import { engineChance } from "../../state/engineChance";

const petOfSkill: { readonly [skill: SkillId]: ItemId } = {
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

/** How much an action is worth to a pet that watches, by what it brings first. */
const scaleOf = whileConditionsHoldFor(
  (item: ItemId) => (resourceUnlockLevel(item) * (effectiveSecondsPerAction(item) ?? 0)) / 9,
);

/** The pets that can come to the place, in the order in which they are looked for. */
const petsNear = whileConditionsHoldFor((spot: GatheringPlace | Station) => {
  const servesTown = townPlaces.includes(spot.id) || isCommunityPlaySelected();
  return [petOfSkill[spot.skill], servesTown ? petHelio : undefined].filter(
    (pet) => pet !== undefined && !isPetUnlocked(pet),
  );
});

/** With the teaching, any of the pets that belong to no skill can come along. */
const friendsNear = whileConditionsHoldFor((spot: GatheringPlace | Station) =>
  isGatheringPlace(spot) && isPerkComplete(teachingBestFriends)
    ? allPets.filter(({ id, skill }) => skill === undefined && !isPetUnlocked(id)).map(({ id }) => id)
    : [],
);

/** Looks for a pet after an action, and unlocks the one that is found. */
export function rollForPet(
  spot: GatheringPlace | Station,
  [first]: readonly ItemAmount[],
): ItemId | undefined {
  const scale = first ? scaleOf(first[0]) : 0;
  const roll = engineChance();
  const friends = friendsNear(spot);
  const friend = friends.length > 0 ? pickRandomSetMember(friends, engineChance) : undefined;
  // Nearly always the roll is far too high for any pet.
  return roll > scale * highestPetChance() ? undefined : findPet([...petsNear(spot), friend], roll, scale);
}

function findPet(pets: readonly (ItemId | undefined)[], roll: number, scale: number) {
  const found = pets.find((pet) => pet !== undefined && isPetFound(pet, roll, scale));
  if (found !== undefined) unlockPet(found);
  return found;
}
