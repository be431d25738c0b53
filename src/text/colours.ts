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
