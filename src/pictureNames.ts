import { allEnemies } from "./combat/data/enemies";
import { combatLocations } from "./combat/data/locations";
import { locationPicture } from "./combat/locationPictures";
import { flowerKinds } from "./events/bloom/data/flowers";
import { allRiverItems, riverUpgrades } from "./events/creek/data/raceItems";
import { riverTerrains } from "./events/creek/data/riverTerrains";
import { allSeasonalEvents } from "./events/data/seasonalEvents";
import { mountainEvents } from "./events/mountain/data/mountainEvents";
import { allEquipmentSlots } from "./inventory/data/equipmentSlots";
import { consumableChipRows, laterChipRows, specialChipRows } from "./items/data/chips";
import { slotPlaceholderImage } from "./player/gear/equipmentSlots";
import { itemPictureNames } from "./player/knowledge/itemPictures";
import { allPets } from "./progression/data/pets";
import { allRegions } from "./progression/data/regions";
import { allSkills } from "./progression/data/skills";
import { recipeCategories } from "./recipes/data/categories";
import { enemyImageKey } from "./records/enemies";
import { sceneTools } from "./skills/data/scenesAtWork";
import { fishingSpots, gatheringSpots, miningSpots, woodcuttingSpots } from "./skills/data/spots";
import { allStations } from "./skills/data/stations";
import { pictureStem } from "./text/pictureStem";
import { allInfrastructureProjects } from "./town/data/projects";
import { allQuests } from "./town/quests/data/quests";
import { allTradePartners } from "./town/trading/data/partners";

const numbered = (stem: string, count: number) =>
  Array.from({ length: count }, (_, frame) => `${stem}${frame}`);

function placePictures() {
  const still = [...woodcuttingSpots, ...miningSpots, ...gatheringSpots].map(({ imageKey }) => imageKey);
  const lastOfEach = [woodcuttingSpots.at(-1), miningSpots.at(-1)].map((spot) => spot?.imageKey ?? "");
  const moving = [...lastOfEach, ...fishingSpots.map(({ imageKey }) => imageKey)];
  const stations = allStations.map(({ imageKey }) => pictureStem(imageKey));
  const fires = allStations.filter(({ hasFire }) => hasFire).map(({ imageKey }) => pictureStem(imageKey));
  return [
    ...still,
    ...moving.flatMap((key) => numbered(key, 3)),
    ...numbered("misty_mire", 2),
    ...numbered("pechugh_bay_shore", 3),
    ...stations,
    ...fires.flatMap((key) => [...numbered(key, 3), ...numbered(`${key}_fire`, 4)]),
    ...Object.values(sceneTools).flatMap(({ picture, restsWithout = picture }) => [picture, restsWithout]),
    ...combatLocations.map(locationPicture),
  ];
}

function figurePictures() {
  const pets = allPets.map(({ imageFile }) => pictureStem(imageFile).slice(0, -1));
  const teams = allSeasonalEvents.flatMap(({ teamMembers }) => teamMembers);
  return [
    ...[...allEnemies.map(enemyImageKey), ...pets].flatMap((key) => numbered(key, 3)),
    ...[...allTradePartners, ...allQuests, ...teams].map(({ faceImage }) => faceImage),
  ];
}

/** The small pictures that say what an item does and what kind a recipe is. */
function signPictures() {
  const rows = [...specialChipRows, ...consumableChipRows, ...laterChipRows];
  return [
    ...rows.flatMap(({ chips }) => chips.map(({ image }) => image)),
    ...Object.values(recipeCategories).flatMap((categories) => categories.map(({ picture }) => picture)),
  ];
}

const colours = ["black", "brown", "white"];

/** What only screens ask for by a name that they put together. */
const numberedByScreens = [
  ...colours.flatMap((colour) => numbered(`${colour}_bird_right`, 3)),
  ...numbered("book_of_darkness", 3),
  ...numbered("brazier", 6),
  ...numbered("dancing", 3),
  ...numbered("fountain", 6),
  ...numbered("shop", 5),
  ...["weak", "normal", "strong"].map((strength) => `${strength}_core_small`),
];

/** The stem of every picture that content asks for, or a screen by a name that it puts together. */
export function allPictureNames(): ReadonlySet<string> {
  const names = [
    ...itemPictureNames(),
    ...placePictures(),
    ...figurePictures(),
    ...signPictures(),
    ...allSkills.map(({ iconFile }) => iconFile),
    ...allRegions.flatMap(({ badgeImage, iconImage }) => [badgeImage, iconImage]),
    ...allEquipmentSlots.map(slotPlaceholderImage),
    ...allInfrastructureProjects.map(({ image }) => image),
    ...allQuests.flatMap(({ unlockNoticeImage }) => unlockNoticeImage ?? []),
    ...allSeasonalEvents.flatMap(({ picture, secondPicture }) => [picture, secondPicture]),
    ...mountainEvents.flatMap(({ picture, choices }) => [
      picture,
      ...choices.map((one) => one.picture ?? ""),
    ]),
    ...[...allRiverItems, ...riverUpgrades, ...riverTerrains].flatMap(({ picture }) => picture ?? []),
    ...flowerKinds.map(({ picture }) => picture),
    ...numberedByScreens,
  ];
  return new Set(names.map(pictureStem));
}
