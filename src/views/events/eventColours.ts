import type { EventShades, SeasonalEventId } from "../../content/events/types";
import { seasonalEventForId } from "../../rules/events/seasonalEvents";
import { darkenColor } from "../../text/colours";
import { legibleColour } from "../../ui/legibleColour";

const usualShades: EventShades = {
  accent: 100,
  dark: 175,
  panel: 200,
  guide: 175,
  guideCard: 100,
  guidePanel: 150,
};

/** The shades of an event's colour, from light to dark; white can be read on each but the first. */
export function eventColours(event: SeasonalEventId) {
  const { colour, shades = usualShades } = seasonalEventForId(event);
  const shade = (amount: number) => legibleColour(darkenColor(colour, amount));
  return {
    colour,
    accent: shade(shades.accent),
    dark: shade(shades.dark),
    panel: shade(shades.panel),
    guide: shade(shades.guide),
    guideCard: shade(shades.guideCard),
    guidePanel: shade(shades.guidePanel),
  };
}

/** The coins of the event's tosses, by their upper side. */
export function coinPicture(event: SeasonalEventId, isHeads: boolean) {
  const { title, tossedCoins } = seasonalEventForId(event);
  if (!tossedCoins) throw new Error(`The record of ${title} names no coins to toss.`);
  return `${tossedCoins.picture}_coin_${isHeads ? "heads" : "tails"}.png`;
}
