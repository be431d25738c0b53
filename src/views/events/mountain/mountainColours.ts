const baseColours = ["004176", "033b6a", "08508a", "0e64aa", "1175c8", "0f80dd", "118aed"];
const rednessOfEachPeak = 24;

/** The colour of each row from the foot up; the board reddens from peak to peak. */
export function mountainRowColours(peakIndex: number) {
  return baseColours.map((colour) => {
    const red = Math.min(255, Number.parseInt(colour.slice(0, 2), 16) + rednessOfEachPeak * peakIndex);
    return `#${red.toString(16).padStart(2, "0")}${colour.slice(2)}`;
  });
}

/** Of the small panels that lie over the board. */
export const panelColour = "#032e52";
