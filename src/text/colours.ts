/** What a colour says. Style sheets have each tone under the same name: `var(--good)`. */
export const tones = {
  /** Gained, enough, done, chosen, or waiting to be taken. */
  good: "#33ff33",
  /** Between good and bad. */
  fair: "#ffeb3b",
  /** Lost, missing or too little. So light that text in it can be read on any tile. */
  bad: "#ff9292",
  /** As bad, for a glow, an edge or a bar. */
  alarm: "#ff5566",
  /** Something that the player hasn't seen. */
  news: "#ff41e7",
  /** The next step, or a hint. */
  hint: "#ffff00",
} as const;

/** Colours are "#rrggbb" everywhere. */
function channels(colour: string) {
  const value = Number.parseInt(colour.slice(1, 7), 16);
  return [value >> 16, (value >> 8) & 255, value & 255];
}

export function lightenColor(colour: string, amount: number) {
  const hex = channels(colour).map((channel) =>
    Math.min(255, Math.max(0, channel + amount))
      .toString(16)
      .padStart(2, "0"),
  );
  return `#${hex.join("")}`;
}

export function darkenColor(colour: string, amount: number) {
  return lightenColor(colour, -amount);
}

function luminance(colour: string) {
  const [red = 0, green = 0, blue = 0] = channels(colour);
  return 0.299 * red + 0.587 * green + 0.114 * blue;
}

/** A shade for text or a border that stands out against the colour. */
export function contrastingShade(colour: string) {
  const lighter = lightenColor(colour, 125);
  const darker = darkenColor(colour, 125);
  const gain = luminance(lighter) - luminance(colour);
  return gain > luminance(colour) - luminance(darker) ? lighter : darker;
}

/** Shows at a glance whether a count is told plainly, in "k", in "M" or in more. */
export function countMagnitudeColour(count: number) {
  if (count < 10_000) return "#dddddd";
  if (count < 1_000_000) return "#33ff33";
  if (count < 1_000_000_000) return "#ff44ff";
  return "#ffd700";
}
