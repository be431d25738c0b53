import { dayMillis } from "../../device/clock";
import { simulationAwareNowMillis } from "../../state/gameClock";

export type MoonPhase =
  | "newMoon"
  | "waxingCrescent"
  | "firstQuarter"
  | "waxingGibbous"
  | "fullMoon"
  | "waningGibbous"
  | "lastQuarter"
  | "waningCrescent";

const daysFromNewMoonToNewMoon = 29.53059;

/** Where in its cycle each phase ends, as a fraction; the last of the cycle is new moon again. */
const phaseEnds: readonly (readonly [end: number, phase: MoonPhase])[] = [
  [0.03, "newMoon"],
  [0.22, "waxingCrescent"],
  [0.28, "firstQuarter"],
  [0.47, "waxingGibbous"],
  [0.53, "fullMoon"],
  [0.72, "waningGibbous"],
  [0.78, "lastQuarter"],
];

const bonusOfPhase: Readonly<Record<MoonPhase, number>> = {
  newMoon: 0,
  waxingCrescent: 0.01,
  firstQuarter: 0.02,
  waxingGibbous: 0.04,
  fullMoon: 0.1,
  waningGibbous: 0.04,
  lastQuarter: 0.02,
  waningCrescent: 0.01,
};

export function moonPhaseOn(millis: number): MoonPhase {
  const aNewMoon = new Date(2000, 0, 6).getTime();
  const cycles = Math.trunc((millis - aNewMoon) / dayMillis) / daysFromNewMoonToNewMoon;
  const fraction = cycles - Math.floor(cycles);
  if (fraction > 0.97) return "newMoon";
  return phaseEnds.find(([end]) => fraction < end)?.[1] ?? "waningCrescent";
}

export function currentMoonPhase() {
  return moonPhaseOn(simulationAwareNowMillis());
}

/** By how much the Lunar Ring speeds its wearer up, as a fraction. */
export function moonPhaseBonus(phase = currentMoonPhase()) {
  return bonusOfPhase[phase];
}
