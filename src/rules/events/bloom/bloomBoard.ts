import {
  bloomFlowerKinds,
  flowerKinds,
  grassChestKind,
  poppyKind,
} from "../../../content/events/bloom/flowers";
import { bloomTeamLeif } from "../../../content/events/bloom/ids";
import type { FlowerKind } from "../../../content/events/bloom/types";
import { bloomFestivalEvent } from "../../../content/events/ids";
import { type Chance, pickRandomSetMember, randomBelow } from "../../../device/chance";
import { device } from "../../../device/device";
import { parseWholeNumber } from "../../../state/valueFields";
import { getNumPoppiesPicked, getStoredBloomBoxes, setStoredBloomBoxes } from "../../../state/values";
import { isTeamMemberSelected } from "../seasonalEvents";

/** A flower in a box of the board. */
export interface BloomFlower {
  readonly kind: number;
  /** Below 1 it is in bloom. */
  readonly daysToBloom: number;
  /** Once in bloom, the days that are left; after the last one it is gone. */
  readonly daysInBloom: number;
  readonly stars: number;
}

export const boxesInARow = 4;
const emptyBox = "null";

/** From the lower left to the upper right. */
export const bloomBoxes: readonly number[] = Array.from({ length: boxesInARow ** 2 }, (_, box) => box);

export function isInFirstRow(box: number) {
  return box < boxesInARow;
}

/** The boxes that share a side with this one. */
export function neighbouringBoxes(box: number) {
  const column = box % boxesInARow;
  return [
    ...(column > 0 ? [box - 1] : []),
    ...(column < boxesInARow - 1 ? [box + 1] : []),
    box - boxesInARow,
    box + boxesInARow,
  ].filter((one) => bloomBoxes.includes(one));
}

/** What a kind is; saves can name one that there never was. */
export function flowerKind(id: number): FlowerKind {
  return flowerKinds[id] ?? (flowerKinds[poppyKind] as FlowerKind);
}

export function isBlooming({ daysToBloom }: BloomFlower) {
  return daysToBloom < 1;
}

/** The next day takes it away. */
export function isWilting(flower: BloomFlower) {
  return isBlooming(flower) && flower.daysInBloom < 1;
}

function newFlower(
  { id, fewestStars, mostStars, daysToBloom, daysInBloom }: FlowerKind,
  chance: Chance,
): BloomFlower {
  const stars = fewestStars + randomBelow(mostStars - fewestStars + 1, chance);
  return { kind: id, daysToBloom, daysInBloom, stars };
}

/** What grows in a free box; once in a hundred times it is a chest. */
function randomBloomFlower(chance: Chance) {
  const isRare = randomBelow(100, chance) < 1;
  return newFlower(
    isRare ? flowerKind(grassChestKind) : pickRandomSetMember(bloomFlowerKinds, chance),
    chance,
  );
}

/** What a flower is worth by itself; with Leif in the team, each poppy more than the last. */
export function starValue({ kind, stars }: BloomFlower) {
  const isPraised = kind === poppyKind && isTeamMemberSelected(bloomFestivalEvent, bloomTeamLeif);
  return isPraised ? stars + 2 * getNumPoppiesPicked() : stars;
}

let known: { texts: readonly string[]; flowers: readonly (BloomFlower | undefined)[] } | undefined;

function parseFlower(text = emptyBox): BloomFlower | undefined {
  if (text === emptyBox) return undefined;
  const [kind = 0, daysToBloom = 0, daysInBloom = 0, stars = 0] = text
    .split(",")
    .map((part) => parseWholeNumber(part) ?? 0);
  return { kind: flowerKind(kind).id, daysToBloom, daysInBloom, stars };
}

/** The flowers of all boxes, read once for each change. */
export function bloomFlowers(): readonly (BloomFlower | undefined)[] {
  const texts = getStoredBloomBoxes();
  if (known?.texts !== texts) known = { texts, flowers: bloomBoxes.map((box) => parseFlower(texts[box])) };
  return known.flowers;
}

export function saveBloomBoxes(flowers: readonly (BloomFlower | undefined)[]) {
  setStoredBloomBoxes(
    flowers.map((flower) =>
      flower ? [flower.kind, flower.daysToBloom, flower.daysInBloom, flower.stars].join() : emptyBox,
    ),
  );
}

function flowerOfNewBoard(chance: Chance): BloomFlower | undefined {
  if (randomBelow(100, chance) < 20) return undefined;
  const flower = newFlower(pickRandomSetMember(bloomFlowerKinds, chance), chance);
  return randomBelow(2, chance) === 0
    ? { ...flower, daysToBloom: -1, daysInBloom: randomBelow(flower.daysInBloom + 1, chance) }
    : { ...flower, daysToBloom: randomBelow(flower.daysToBloom + 1, chance) };
}

export function rerollBloomBoard(chance = device.chance) {
  saveBloomBoxes(bloomBoxes.map(() => flowerOfNewBoard(chance)));
}

/** One day in a box. */
export function nextDay(flower: BloomFlower | undefined, chance: Chance): BloomFlower | undefined {
  if (!flower) return randomBloomFlower(chance);
  const daysToBloom = flower.daysToBloom - 1;
  const daysInBloom = flower.daysInBloom - (daysToBloom < 0 ? 1 : 0);
  return daysInBloom < 0 ? undefined : { ...flower, daysToBloom, daysInBloom };
}
