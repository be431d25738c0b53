import { enemyImageKey } from "../src/catalogue/enemies";
import { pictureStem } from "../src/catalogue/pictureStem";
import { allEnemies } from "../src/content/combat/enemies";
import { combatLocations } from "../src/content/combat/locations";
import { flowerKinds } from "../src/content/events/bloom/flowers";
import { allRiverItems, riverUpgrades } from "../src/content/events/creek/raceItems";
import { riverTerrains } from "../src/content/events/creek/riverTerrains";
import { mountainEvents } from "../src/content/events/mountain/mountainEvents";
import { allSeasonalEvents } from "../src/content/events/seasonalEvents";
import { allEquipmentSlots } from "../src/content/inventory/equipmentSlots";
import { consumableChipRows, laterChipRows, specialChipRows } from "../src/content/items/chips";
import { allPets } from "../src/content/progression/pets";
import { allRegions } from "../src/content/progression/regions";
import { allSkills } from "../src/content/progression/skills";
import { recipeCategories } from "../src/content/recipes/categories";
import { sceneTools } from "../src/content/skills/scenesAtWork";
import { fishingSpots, gatheringSpots, miningSpots, woodcuttingSpots } from "../src/content/skills/spots";
import { allStations } from "../src/content/skills/stations";
import { allInfrastructureProjects } from "../src/content/town/projects";
import { allQuests } from "../src/content/town/quests/quests";
import { allTradePartners } from "../src/content/town/trading/partners";
import { slotPlaceholderImage } from "../src/player/gear/equipmentSlots";
import { itemPictureNames } from "../src/player/knowledge/itemPictures";
import { locationPicture } from "../src/rules/combat/locationPictures";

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
