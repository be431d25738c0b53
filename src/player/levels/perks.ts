import { expeditionsEchoPerks } from "../../content/progression/echoPerks";
import { allLegacies } from "../../content/progression/legacies";
import { allTeachingsList } from "../../content/progression/teachings";
import type { Perk } from "../../content/progression/types";
import { getNumPerkPoints, getStoredPerkLevel, setStoredPerkLevel } from "../../state/values";

const oneLevelWorthOne = [1];

let perksById: Map<number, Perk> | undefined;

export function perkForId(id: number): Perk | undefined {
  perksById ??= new Map(
    [...allTeachingsList, ...expeditionsEchoPerks, ...allLegacies].map((perk) => [perk.id, perk]),
  );
  return perksById.get(id);
}

function valuesOf(id: number) {
  const perk = perkForId(id);
  return perk ? (perk.valueByLevel ?? oneLevelWorthOne) : [];
}

export function perkLevelCount(id: number) {
  return valuesOf(id).length;
}

/** The level that the player has bought. A stored level that the perk doesn't have counts as none. */
export function perkLevel(id: number) {
  const level = getStoredPerkLevel(id);
  return level <= perkLevelCount(id) ? level : 0;
}

/** Ignores a level that the perk doesn't have. Whether it may be bought is up to the caller. */
export function setPerkLevel(id: number, level: number) {
  if (Number.isInteger(level) && level >= 0 && level <= perkLevelCount(id)) setStoredPerkLevel(id, level);
}

export function isPerkComplete(id: number) {
  return perkLevel(id) === perkLevelCount(id);
}

export function getUpgradeCurrentValue(id: number) {
  return valuesOf(id)[perkLevel(id) - 1] ?? perkForId(id)?.defaultValue ?? 0;
}

/** The value that one more level would give, or nothing at the last. */
export function perkNextLevelValue(id: number): number | undefined {
  return valuesOf(id)[perkLevel(id)];
}

export function arePrerequisitesComplete(id: number) {
  return perkForId(id)?.prerequisites?.every(isPerkComplete) ?? true;
}

function levelsOf(perks: readonly Perk[]) {
  return perks.reduce((sum, { id }) => sum + perkLevel(id), 0);
}

/** Explorer's Marks spent on teachings: one for each level. */
export function spentExplorersMarks() {
  return levelsOf(allTeachingsList);
}

export function spentLegacyPoints() {
  return levelsOf(allLegacies);
}

/** A level of an echo perk ties a point up for as long as the perk holds it. */
export function unspentPerkPoints() {
  return getNumPerkPoints() - levelsOf(expeditionsEchoPerks);
}
