import { combatLocationById, enemiesOfLocation, lowestEnemyWeight } from "../../catalogue/enemies";
import { itemForId } from "../../catalogue/itemLookup";
import { findRecipeByOutput } from "../../catalogue/recipeLookup";
import {
  conjuredCombatLocation,
  deepForestLocation,
  deepWaterLocation,
  expeditionsEchoLocation,
  reflectedRealmLocation,
  sasquatchEnemy,
} from "../../content/combat/ids";
import { combatLocations } from "../../content/combat/locations";
import type { CombatLocation, EnemyId } from "../../content/combat/types";
import { headhunterPotion, roseTintedGlasses } from "../../content/items/ids";
import { combatTokenItems } from "../../content/items/itemSets";
import { enchantingSkill } from "../../content/progression/ids";
import { questTheSeasSecret } from "../../content/town/quests/ids";
import { activeCombatSpot } from "../../player/activity/activeSpot";
import { countItemInInventory } from "../../player/bags/bags";
import { isEffectRunning } from "../../player/effects/runningEffects";
import { effectiveEnemyStats } from "../../player/fight/effectiveEnemyStats";
import { isItemEquipped } from "../../player/gear/equipmentSlots";
import { getItemImageFile } from "../../player/knowledge/itemPictures";
import { isQuestCompleted } from "../../player/knowledge/questProgress";
import { isRecipeAvailable } from "../../player/knowledge/recipeAvailability";
import { resourceUnlockLevel } from "../../player/knowledge/requiredLevels";
import { combatStatsLevel, getCombatLevel } from "../../player/levels/combatLevel";
import { effectiveSkillLevel } from "../../player/levels/effectiveSkillLevel";
import { openCard } from "../../state/pages/pages";
import { sessionOfGame } from "../../state/sessionValues";
import {
  getHasSeenASpecialCombatSpot,
  getHasSeenDeepWater,
  getHasUnlockedExpeditionsEcho,
  setHasSeenDeepWater,
} from "../../state/values";
import { tones } from "../../text/colours";
import { conjureTokenForEnemy, timberDummies } from "./conjureTokens";
import { isCombatLocationFound, meetsCombatLevel } from "./goToCombatLocation";
import { isDeepWaterNew } from "./isDeepWaterNew";
import { isCombatLocationAvailable } from "./locationAvailability";
import { isEnemyKnown } from "./mapActions";
import { selectedCombatLocation } from "./selectedLocation";

/** So many places that are still locked show what is to come. */
const lockedPlacesShown = 3;

/** What has to be opened by something else than the player's level, in the order of its panel. */
const gatedPlaces: ReadonlyMap<number, () => boolean> = new Map([
  [conjuredCombatLocation, () => true],
  [reflectedRealmLocation, () => getHasSeenASpecialCombatSpot() || isReflectedRealmOpen()],
  [deepWaterLocation, isDeepWaterUnlocked],
  [expeditionsEchoLocation, getHasUnlockedExpeditionsEcho],
]);

function isReflectedRealmOpen() {
  const realm = combatLocationById(reflectedRealmLocation);
  return realm !== undefined && isCombatLocationAvailable(realm);
}

function isDeepWaterUnlocked() {
  return isQuestCompleted(questTheSeasSecret);
}

/** Whether the player can make combat tokens, or still has one from a time of higher levels. */
function hasToDoWithTokens() {
  const level = Math.min(...combatTokenItems.map(resourceUnlockLevel));
  return (
    effectiveSkillLevel(enchantingSkill) >= level ||
    combatTokenItems.some((token) => countItemInInventory(token) > 0)
  );
}

export interface PlaceOnMap {
  readonly location: CombatLocation;
  readonly isUnlocked: boolean;
}

/** The places that levels open, up to the third that is still locked. */
export function normalLocationTiles(): readonly PlaceOnMap[] {
  const places = combatLocations
    .filter((location) => !gatedPlaces.has(location.id) && isCombatLocationFound(location))
    .map((location) => ({ location, isUnlocked: meetsCombatLevel(location) }));
  const lastShown = places.filter(({ isUnlocked }) => !isUnlocked)[lockedPlacesShown - 1];
  return lastShown ? places.slice(0, places.indexOf(lastShown) + 1) : places;
}

export function gatedCombatSpots(): readonly CombatLocation[] {
  return [...gatedPlaces]
    .filter(([, isListed]) => isListed())
    .map(([id]) => combatLocationById(id))
    .filter((location) => location !== undefined);
}

/** How the button looks that leads to the gated places; nothing while the player knows of none. */
export function gatedSpotsButton() {
  const isRealmOpen = isReflectedRealmOpen();
  const hasTokens = hasToDoWithTokens();
  const isOpen = isRealmOpen || hasTokens || isDeepWaterUnlocked() || getHasUnlockedExpeditionsEcho();
  if (!isOpen && !getHasSeenASpecialCombatSpot()) return undefined;
  const glows = [
    [isDeepWaterNew(), tones.news],
    [isRealmOpen, "#f748a5"],
    [hasTokens, tones.good],
  ] as const;
  return { isGrey: !isOpen, glow: glows.find(([isDue]) => isDue)?.[1] };
}

/** Whether the player sees Deep Water in the open panel for the first time. */
const [isDeepWaterFirstSeen, setDeepWaterFirstSeen] = sessionOfGame(false);

export function openGatedSpots() {
  setDeepWaterFirstSeen(isDeepWaterUnlocked() && !getHasSeenDeepWater());
  if (isDeepWaterUnlocked()) setHasSeenDeepWater(true);
  openCard("GatedCombatSpots");
}

/** Red for what is above the player, green for what is below, yellow for an equal. */
export function combatLevelColour(level: number) {
  const own = getCombatLevel();
  if (own < level - 1) return tones.bad;
  return level + 1 < own ? tones.good : tones.fair;
}

/** How strong an enemy is against the player as dressed and prepared. */
export function enemyCombatLevel(enemy: EnemyId) {
  return combatStatsLevel(effectiveEnemyStats(enemy));
}

/** The enemies that come least often; none where all are equal. */
export function rarestEnemiesOfLocation(location: CombatLocation): readonly EnemyId[] {
  const lowest = lowestEnemyWeight(location);
  const rarest = location.enemies.filter(([, weight]) => weight === lowest);
  return rarest.length < location.enemies.length ? rarest.map(([enemy]) => enemy) : [];
}

/** A dummy stands there once the player has learned how to make its token. */
export function isTimberDummyShown(enemy: EnemyId) {
  const token = timberDummies.includes(enemy) ? conjureTokenForEnemy(enemy) : undefined;
  const recipe = token === undefined ? undefined : findRecipeByOutput(token);
  return !recipe || isRecipeAvailable(recipe);
}

/** All that the map shows of an enemy. */
export interface EnemyOnMap {
  readonly enemy: EnemyId;
  readonly isKnown: boolean;
  /** The player has met it, or holds its token. */
  readonly isPictured: boolean;
  readonly isGrey: boolean;
  readonly level: number;
  readonly levelColour: string;
  readonly isRare: boolean;
  /** The Sasquatch, for a player who wears the Rose Tinted Glasses. */
  readonly isMarked: boolean;
  readonly token?: { readonly picture: string; readonly count: number };
}

function enemyOnMap(enemy: EnemyId, location: CombatLocation): EnemyOnMap {
  const isKnown = isEnemyKnown(enemy);
  const tokenItem = itemForId(conjureTokenForEnemy(enemy));
  const count = tokenItem ? countItemInInventory(tokenItem.id) : 0;
  const level = enemyCombatLevel(enemy);
  const isClosed = location.id === reflectedRealmLocation && !isCombatLocationAvailable(location);
  return {
    enemy,
    isKnown,
    isPictured: isKnown || count > 0,
    isGrey: isClosed || (tokenItem !== undefined && count < 1),
    level,
    levelColour: combatLevelColour(level),
    isRare: isEffectRunning(headhunterPotion) && rarestEnemiesOfLocation(location).includes(enemy),
    isMarked: isKnown && enemy === sasquatchEnemy && isItemEquipped(roseTintedGlasses),
    token: tokenItem && {
      picture: isKnown || count > 0 ? getItemImageFile(tokenItem) : "question_token.png",
      count,
    },
  };
}

/** All that the map shows of a place, worked out at once. */
export function placeOnMap(location: CombatLocation) {
  const levels = enemiesOfLocation(location).map(({ id }) => enemyCombatLevel(id));
  const [lowest, highest] = [Math.min(...levels), Math.max(...levels)];
  const highestColour = combatLevelColour(highest);
  const isSasquatchHidden = !isEnemyKnown(sasquatchEnemy);
  const isFoughtAt = activeCombatSpot() === location;
  const isNew = location.id === deepWaterLocation && isDeepWaterFirstSeen();
  return {
    lowest,
    highest,
    lowestColour: combatLevelColour(lowest),
    highestColour,
    isChosen: selectedCombatLocation() === location,
    glow: isFoughtAt ? `${highestColour}aa` : isNew ? tones.news : undefined,
    hasHiddenEnemy:
      location.id === deepForestLocation && isSasquatchHidden && isItemEquipped(roseTintedGlasses),
    enemies: location.enemies
      .map(([enemy]) => enemy)
      .filter((enemy) => isTimberDummyShown(enemy) && !(enemy === sasquatchEnemy && isSasquatchHidden))
      .map((enemy) => enemyOnMap(enemy, location)),
  };
}
