import { translateText } from "../../text/translate";
import { currentMoonPhase, type MoonPhase } from "./moonPhase";

interface MoonPhaseLook {
  readonly name: string;
  /** Of its tiles in the calendar: the fuller the moon, the brighter. */
  readonly colour: string;
}

/** Each name begins with the phase's symbol and a blank. */
const looks: Readonly<Record<MoonPhase, MoonPhaseLook>> = {
  newMoon: { name: "🌑 New Moon", colour: "#3d2b48" },
  waxingCrescent: { name: "🌒 Waxing Crescent", colour: "#494500" },
  firstQuarter: { name: "🌓 First Quarter", colour: "#676000" },
  waxingGibbous: { name: "🌔 Waxing Gibbous", colour: "#786e01" },
  fullMoon: { name: "🌕 Full Moon", colour: "#958b01" },
  waningGibbous: { name: "🌖 Waning Gibbous", colour: "#786e01" },
  lastQuarter: { name: "🌗 Last Quarter", colour: "#676000" },
  waningCrescent: { name: "🌘 Waning Crescent", colour: "#494500" },
};

export function moonPhaseDisplayName(phase = currentMoonPhase()) {
  return translateText(looks[phase].name);
}

export function moonPhaseSymbol(phase: MoonPhase) {
  return [...looks[phase].name][0] ?? "";
}

export function moonPhaseColour(phase: MoonPhase) {
  return looks[phase].colour;
}
