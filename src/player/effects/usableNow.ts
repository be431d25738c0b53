/*
 * Decides whether a consumable's rule fits what the player is doing right now. isUsableNow looks
 * the rule up in a table of functions, and nearly all of them hand stations or lists of spots to
 * isAt, which compares them with the active spot. No result is kept here, so an answer holds only
 * until the activity changes. The pet search is the one rule that also asks which pets are
 * unlocked.
 */
import { reflectedRealmLocation } from "../../content/combat/ids";
import { combatLocations } from "../../content/combat/locations";
import type { ItemId, UsableRule } from "../../content/items/types";
import {
  petEmma,
  petHelio,
  petJay,
  petMary,
  petNewton,
  petRufus,
  petWoody,
} from "../../content/progression/ids";
import {
  alchemyAnnexStation,
  buildingBlockStation,
  cooksCampStation,
  craftCornerStation,
  enchantEnclaveStation,
  forestForgeStation,
} from "../../content/skills/ids";
import { fishingSpots, gatheringSpots, miningSpots, woodcuttingSpots } from "../../content/skills/spots";
import { townPlaces } from "../../content/skills/stations";
import type { Spot } from "../../content/skills/types";
import { getActiveSpotId } from "../../state/values";
import { isCommunityPlaySelected } from "../activity/activeSpot";
import { isPetUnlocked } from "../levels/pets";

/**
 * A place is either a station's number or a list of spots, matched by their ids; one match among
 * the arguments is enough.
 */
function isAt(...places: readonly (number | readonly Spot[])[]) {
  const active = getActiveSpotId();
  return places.some((place) =>
    typeof place === "number" ? place === active : place.some(({ id }) => id === active),
  );
}

export function isAnyActivity() {
  return getActiveSpotId() !== undefined;
}

export function isInCombatLocation() {
  return isAt(combatLocations);
}

export function isNonCombatActivity() {
  // The first check matters when nothing runs: isInCombatLocation is false then too, and an idle
  // player would count as busy outside combat.
  return isAnyActivity() && !isInCombatLocation();
}

const stationPets: readonly (readonly [station: number, pet: ItemId])[] = [
  [craftCornerStation, petJay],
  [forestForgeStation, petRufus],
  [cooksCampStation, petMary],
  [alchemyAnnexStation, petNewton],
  [buildingBlockStation, petWoody],
  [enchantEnclaveStation, petEmma],
];

/** Whether a pet that the player doesn't have yet can turn up at the running activity. */
function canFindPet() {
  if (isAt(woodcuttingSpots, miningSpots, fishingSpots, gatheringSpots)) return true;
  // A station whose own pet is already unlocked doesn't end the search with false; it goes on to
  // the check for petHelio below.
  if (stationPets.some(([station, pet]) => isAt(station) && !isPetUnlocked(pet))) return true;
  return (isAt(...townPlaces) || isCommunityPlaySelected()) && !isPetUnlocked(petHelio);
}

/**
 * The values are functions so that the active spot is read at each call, not once when the module
 * loads. The Record type makes a new UsableRule without an entry here a type error.
 */
const rules: Record<UsableRule, () => boolean> = {
  never: () => false,
  anyActivity: isAnyActivity,
  nonCombatActivity: isNonCombatActivity,
  combat: isInCombatLocation,
  reflectedRealm: () => isAt(reflectedRealmLocation),
  woodcuttingSpot: () => isAt(woodcuttingSpots),
  miningSpot: () => isAt(miningSpots),
  miningSpotOrCombat: () => isAt(miningSpots, combatLocations),
  fishingSpot: () => isAt(fishingSpots),
  gatheringSpot: () => isAt(gatheringSpots),
  fishingOrGatheringSpot: () => isAt(fishingSpots, gatheringSpots),
  craftCorner: () => isAt(craftCornerStation),
  forestForge: () => isAt(forestForgeStation),
  cooksCamp: () => isAt(cooksCampStation),
  alchemyAnnex: () => isAt(alchemyAnnexStation),
  buildingBlock: () => isAt(buildingBlockStation),
  enchantEnclave: () => isAt(enchantEnclaveStation),
  petSearch: canFindPet,
};

/** Whether a consumable with this rule is taken again by itself at the running activity. */
export function isUsableNow(rule: UsableRule) {
  return rules[rule]();
}
