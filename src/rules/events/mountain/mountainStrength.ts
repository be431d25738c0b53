import { gearRegionTotals } from "../../../player/fight/effectiveEnemyStats";
import {
  getMountainEnergy,
  getMountainHealth,
  getNumSnowCoins,
  getStoredPeakIndex,
  setMountainEnergy,
  setMountainHealth,
  setNumSnowCoins,
} from "../../../state/values";

const most = 100;
const highestPeak = 999_999;

function within(value: number, highest: number) {
  return Math.min(highest, Math.max(0, value));
}

export function addMountainHealth(amount: number) {
  setMountainHealth(within(getMountainHealth() + amount, most));
}

export function addMountainEnergy(amount: number) {
  setMountainEnergy(within(getMountainEnergy() + amount, most));
}

export function addSnowCoins(amount: number) {
  setNumSnowCoins(getNumSnowCoins() + amount);
}

/** How many peaks the team has climbed in this run. */
export function mountainPeakIndex() {
  return within(getStoredPeakIndex(), highestPeak);
}

/** The health that every move costs; warm clothes lower it. */
export function coldDamagePerMove() {
  return within(mountainPeakIndex() + 5 - Math.trunc(gearRegionTotals().mountain / 2), highestPeak);
}
