/*
 * Gathers what the combat page shows of the worn weapon and gun, and answers presses on them. One
 * shared flag, read through getWeaponInFront, says which slot is in front; it steers the picture,
 * the name and the choice that a press opens. The hit counter and the enchantment badge come from
 * the weapon slot even while the gun is in front.
 */
import { getEnchantmentOfItem } from "../../catalogue/enchantedGear";
import { itemForId } from "../../catalogue/itemLookup";
import { baseItemId } from "../../catalogue/itemMatches";
import { nameOfItem } from "../../catalogue/itemNames";
import type { EnemyId } from "../../content/combat/types";
import { gunSlot, weaponSlot } from "../../content/inventory/ids";
import type { EquipmentSlot } from "../../content/inventory/types";
import { flamebringer, floodbringer } from "../../content/items/ids";
import { currentEnemy } from "../../player/fight/currentEnemy";
import { slotForId, slotHoldsItem, slotPlaceholderImage } from "../../player/gear/equipmentSlots";
import { itemLevelGlow } from "../../player/knowledge/itemLevelColours";
import { getItemImageFile } from "../../player/knowledge/itemPictures";
import { showMessage } from "../../state/notices";
import {
  getEquippedItemId,
  getFloodbringerHitCount,
  getGunsUnlocked,
  getWeaponInFront,
  setWeaponInFront,
} from "../../state/values";
import { isRegionWeaponTarget, isSlayerTarget } from "../combat/playerInFight";
import { selectedCombatLocation } from "../combat/selectedLocation";
import { openGearChoice } from "./gearChoice";

/** These strike a great blow with every tenth hit. */
const countingWeapons = [
  { weapon: flamebringer, colour: "#ff7300" },
  { weapon: floodbringer, colour: "#34f961" },
] as const;

/**
 * Expects weaponSlot or gunSlot, which the cast below relies on. An empty slot gives its
 * placeholder picture and no edge.
 */
function weaponIn(slot: number) {
  const worn = itemForId(getEquippedItemId(slot));
  return {
    picture: worn ? getItemImageFile(worn) : slotPlaceholderImage(slotForId(slot) as EquipmentSlot),
    edge: worn && itemLevelGlow(worn.id),
  };
}

/** What the enemies of the chosen place have to fear of the worn weapon. */
function isMadeFor(isTarget: (enemy: EnemyId) => boolean) {
  const location = selectedCombatLocation();
  const present = currentEnemy(location.id);
  // The present enemy is asked about besides the location's list, so one match in either is
  // enough.
  return (present !== undefined && isTarget(present)) || location.enemies.some(([enemy]) => isTarget(enemy));
}

function hitCounter() {
  const counting = countingWeapons.find(({ weapon }) => slotHoldsItem(weaponSlot, weapon));
  // Both weapons share one count, shown as its last digit: 23 hits give 3, and 30 give 0. Without
  // either weapon there is no counter.
  return counting && { colour: counting.colour, hits: getFloodbringerHitCount() % 10 };
}

/** All that the combat page shows of the player's weapon. */
export function shownWeapon() {
  const isWeaponInFront = getWeaponInFront();
  const front = getEquippedItemId(isWeaponInFront ? weaponSlot : gunSlot);
  // Read apart from the front item, so that the badge stays when the gun is in front.
  const weapon = itemForId(getEquippedItemId(weaponSlot));
  // The back is left out until guns are unlocked; after that it is the slot not in front, even an
  // empty one.
  return {
    ...weaponIn(isWeaponInFront ? weaponSlot : gunSlot),
    // The enchantment has its own badge.
    name: front === undefined ? undefined : nameOfItem(isWeaponInFront ? baseItemId(front) : front),
    isRainbow: isMadeFor(isRegionWeaponTarget),
    isGlowing: isMadeFor(isSlayerTarget),
    counter: hitCounter(),
    enchantment: weapon && getEnchantmentOfItem(weapon)?.imageFile,
    back: getGunsUnlocked() ? weaponIn(isWeaponInFront ? gunSlot : weaponSlot) : undefined,
  };
}

/**
 * A gun that is already worn only answers with a message, so its choice is reached by holding
 * instead. With a single owned piece, openGearChoice puts it on or takes it off without a chooser.
 */
export function pressFrontWeapon() {
  if (getWeaponInFront()) openGearChoice("weapon");
  else if (getEquippedItemId(gunSlot) === undefined) openGearChoice("gun");
  else showMessage("POW");
}

/**
 * Does nothing with the weapon in front, where a plain press opens the choice already.
 */
export function holdFrontWeapon() {
  if (!getWeaponInFront()) openGearChoice("gun");
}

export function swapFrontWeapon() {
  setWeaponInFront(!getWeaponInFront());
}
