import { getExpeditionsEchoEnemyIndex } from "../../state/values";
import { enemiesInAWave } from "../fight/enemyChoice";
import { remainingEchoPrepMillis } from "./echoPreparation";

/** The colour of the status bar, by the least time left for it. */
const bandColours: readonly (readonly [moreThanMillis: number, colour: string])[] = [
  [240_000, "#4caf50"],
  [180_000, "#00bcd4"],
  [120_000, "#ffeb3b"],
  [60_000, "#ff9800"],
  [0, "#f44336"],
];
const colourOfFights = "#7c4dff";

export function echoBandColour(remainingMillis: number) {
  return bandColours.find(([limit]) => remainingMillis > limit)?.[1] ?? colourOfFights;
}

/** Minutes and seconds, cut off. */
export function echoCountdownText(remainingMillis: number) {
  const seconds = Math.floor(remainingMillis / 1000);
  return [Math.floor(seconds / 60), seconds % 60].map((part) => String(part).padStart(2, "0")).join(":");
}

/** Each enemy comes four times; together they are a wave. */
export function echoWave(index: number): readonly [wave: number, enemy: number] {
  return [Math.floor(index / enemiesInAWave) + 1, (index % enemiesInAWave) + 1];
}

/** The wave shows once there are only fights left, or one has been won. */
export function isEchoWaveShown() {
  return (remainingEchoPrepMillis() ?? 0) < 1 || getExpeditionsEchoEnemyIndex() > 0;
}
