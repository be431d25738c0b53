import { berriesEvent, blizzardEvent, fallingIceEvent, goodWeatherEvent, mountainCaveEvent, rockslideEvent, shelterEvent } from "./ids";

/** What the triangles of a board are dealt from; each entry is as likely as the others. */
export const harshPool = [fallingIceEvent, blizzardEvent, rockslideEvent, goodWeatherEvent];
export const mixedPool = [...harshPool, mountainCaveEvent, shelterEvent, berriesEvent];
export const highPool = [
  fallingIceEvent,
  blizzardEvent,
  rockslideEvent,
  ...[mountainCaveEvent, mountainCaveEvent],
  ...[shelterEvent, shelterEvent],
  ...[berriesEvent, berriesEvent],
];
