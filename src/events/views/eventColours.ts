import { darkenColor } from "../../text/colours";
import { legibleColour } from "../../ui/legibleColour";
import { creekToCoastEvent } from "../data/ids";
import { seasonalEventForId } from "../seasonalEvents";
import type { SeasonalEventId } from "../types";

/** The shades of an event's colour, from light to dark; white can be read on each but the first. */
export function eventColours(event: SeasonalEventId) {
  const { colour } = seasonalEventForId(event);
  const shade = (amount: number) => legibleColour(darkenColor(colour, amount));
  // The yellow of summer turns to mud sooner than the others.
  const isSummer = event === creekToCoastEvent;
  return {
    colour,
    accent: shade(isSummer ? 75 : 100),
    dark: shade(isSummer ? 125 : 175),
    panel: shade(isSummer ? 150 : 200),
    guide: shade(isSummer ? 200 : 175),
    // Small red digits stand on these.
    guideCard: shade(isSummer ? 175 : 100),
    guidePanel: shade(isSummer ? 200 : 150),
  };
}

/** The coins of the event's tosses, by their upper side. */
export function coinPicture(event: SeasonalEventId, isHeads: boolean) {
  const season = event === creekToCoastEvent ? "summer" : "mountain";
  return `${season}_coin_${isHeads ? "heads" : "tails"}.png`;
}
