import {
  bloomFestivalEvent,
  comingEventuallyEvent,
  creekToCoastEvent,
  mountainExpeditionEvent,
  seasonFall,
  seasonSpring,
  seasonSummer,
  seasonWinter,
} from "./ids";
import type { SeasonDefinition } from "./types";

/** In the order of the year, which goes round; together they cover every day. */
export const allSeasons: readonly SeasonDefinition[] = [
  { id: seasonSpring, title: "Spring", event: bloomFestivalEvent, firstDay: [3, 20], lastDay: [6, 20] },
  { id: seasonSummer, title: "Summer", event: creekToCoastEvent, firstDay: [6, 21], lastDay: [9, 22] },
  { id: seasonFall, title: "Fall", event: comingEventuallyEvent, firstDay: [9, 23], lastDay: [12, 20] },
  { id: seasonWinter, title: "Winter", event: mountainExpeditionEvent, firstDay: [12, 21], lastDay: [3, 19] },
];
