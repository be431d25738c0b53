import { combatLocationById } from "../../catalogue/enemies";
import { itemForId } from "../../catalogue/itemLookup";
import {
  aurumArrangementLocation,
  banditCampLocation,
  expeditionsEndLocation,
  forestLocation,
  highCouncilLocation,
  orcHideoutLocation,
} from "../../content/combat/ids";
import { combatLocations } from "../../content/combat/locations";
import type { CombatLocation } from "../../content/combat/types";
import {
  baguette,
  blackPearl,
  captainsPendant,
  goldenLetter,
  hiddenAgenda,
  orcDirective,
  pearl,
  virginiasDress,
} from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import { gatheringSkill } from "../../content/progression/ids";
import type { SkillId } from "../../content/progression/types";
import { gatheringPages } from "../../content/skills/gatheringPages";
import { pechughBayGatheringSpot, townOrchardSpot, townWeirSpot } from "../../content/skills/ids";
import { allStations } from "../../content/skills/stations";
import { setChosenRecipe } from "../../player/activity/runningRecipe";
import { stationRecipes } from "../../player/activity/stations";
import { isRecipeAvailable } from "../../player/knowledge/recipeAvailability";
import { recipeUnlockLevel } from "../../player/knowledge/recipeUnlockLevel";
import { resourceUnlockLevel } from "../../player/knowledge/requiredLevels";
import { isTutorialUnderWay } from "../../player/knowledge/tutorialStep";
import { effectiveSkillLevel } from "../../player/levels/effectiveSkillLevel";
import { isSkillUnlocked, nonCombatSkillForId, skillForId } from "../../player/levels/skills";
import { showMessage } from "../../state/notices";
import { selectPage } from "../../state/pages/selectPage";
import { translateText } from "../../text/translate";
import { enemiesDropping } from "../combat/enemyDrops";
import { goToCombatLocation, isCombatLocationFound, meetsCombatLevel } from "../combat/goToCombatLocation";
import { selectSpot } from "../skills/page/shownSpots";
import { currentSpotResources } from "../skills/spotResources";
import { isMapleLibraryBuilt, isOakLibraryBuilt, isRedFirWeirBuilt } from "../town/townBuildings";

/** Goes there, or tells what is missing and returns false. */
type Way = () => boolean;

/** What opens the places that the town has to build or tell about first. */
const placesToOpen: ReadonlyMap<number, () => boolean> = new Map([
  [townWeirSpot, isRedFirWeirBuilt],
  [townOrchardSpot, isMapleLibraryBuilt],
  [pechughBayGatheringSpot, isOakLibraryBuilt],
]);

/** Where items are got that drop only for a quest. */
const questItemPlaces: ReadonlyMap<number, number> = new Map([
  [baguette, forestLocation],
  [orcDirective, orcHideoutLocation],
  [virginiasDress, banditCampLocation],
  [goldenLetter, aurumArrangementLocation],
  [hiddenAgenda, highCouncilLocation],
  [captainsPendant, expeditionsEndLocation],
]);

/** Shows a skill's page, if the player's level is high enough for what it is about. */
function openSkillPage(skill: SkillId, level: number, prepare: () => void) {
  const page = nonCombatSkillForId(skill)?.page;
  if (!page) return false;
  if (effectiveSkillLevel(skill) < level) {
    showMessage(translateText("unlocked at level {}", level), { image: skillForId(skill)?.iconFile });
    return false;
  }
  selectPage(page);
  // A page opens with the place where the player works; here another one was asked for.
  prepare();
  return true;
}

function wayToSpot(item: ItemId): Way | undefined {
  const isPearl = item === pearl || item === blackPearl;
  const skill = isPearl ? gatheringSkill : itemForId(item)?.skill;
  const page = gatheringPages.find((one) => one.skill === skill);
  const spot = page?.spots.find((one) =>
    isPearl ? one.id === pechughBayGatheringSpot : currentSpotResources(one).includes(item),
  );
  if (!page || !spot || placesToOpen.get(spot.id)?.() === false) return undefined;
  return () => openSkillPage(page.skill, resourceUnlockLevel(item), () => selectSpot(page, spot));
}

function wayToStation(item: ItemId): Way | undefined {
  const skill = itemForId(item)?.skill;
  const station = allStations.find((one) => one.skill === skill);
  const recipe =
    station && stationRecipes(station).find(({ outputs }) => outputs.some(([id]) => id === item));
  if (!recipe || !isSkillUnlocked(station.skill) || !isRecipeAvailable(recipe)) return undefined;
  return () =>
    openSkillPage(station.skill, recipeUnlockLevel(recipe), () => setChosenRecipe(station, recipe));
}

/** The place with the most enemies that drop the item, among those that the player can go to. */
function bestPlaceForDrop(item: ItemId): CombatLocation | undefined {
  const places = combatLocations.filter((location) => enemiesDropping(location, item).length > 0);
  const first = places[0];
  if (!first || !meetsCombatLevel(first)) return undefined;
  return places
    .filter((location) => meetsCombatLevel(location) && isCombatLocationFound(location))
    .sort((one, other) => enemiesDropping(other, item).length - enemiesDropping(one, item).length)[0];
}

function wayToFight(item: ItemId): Way | undefined {
  const isMade = itemForId(item)?.skill !== undefined;
  const place =
    (isMade ? undefined : bestPlaceForDrop(item)) ?? combatLocationById(questItemPlaces.get(item));
  return place && meetsCombatLevel(place) ? () => goToCombatLocation(place) : undefined;
}

function wayToItem(item: ItemId) {
  return wayToSpot(item) ?? wayToStation(item) ?? wayToFight(item);
}

/** Whether the player can be taken to where the item is gathered, made or fought for. */
export function hasItemSource(item: ItemId) {
  return !isTutorialUnderWay() && wayToItem(item) !== undefined;
}

/** Takes the player there; tells what is missing and returns false when a level is too low. */
export function goToItemSource(item: ItemId) {
  return wayToItem(item)?.() ?? false;
}
