/*
 * Deals a new board for the creek race, row by row from the start to the sea. After the start row
 * and up to the coast, the water of a row grows out of the water of the row before, so rows have
 * to be dealt in order. The land then takes its terrain, hours and events from the row and from
 * how far it lies from that water, and the hired team shifts some of them. The result is one flat
 * list in row and column order, which riverSpaceAt counts on.
 */
import {
  foragingEvent,
  noRiverEvent,
  oceanEvent,
  rapidsEvent,
  riverCaveEvent,
  shortcutEvent,
  tallTreeEvent,
  teamMemberCatarina,
  teamMemberJoseph,
  teamMemberMapuKitan,
  teamMemberQwintif,
  teamMemberRiverPilar,
  teamMemberWaroon,
  terrainDirt,
  terrainNone,
  terrainOcean,
  terrainRock,
  terrainSand,
  terrainSnow,
  terrainTrees,
  terrainWater,
  tradingPostEvent,
  treasureChestEvent,
  waterfallEvent,
  wildlifeEvent,
} from "../../../content/events/creek/ids";
import { pickRandomSetMember, randomBelow } from "../../../device/chance";
import { device } from "../../../device/device";
import { flipCoin } from "../coinToss";
import { coastRow, isInRiverTeam, riverColumnCount, riverRowCount } from "./raceProgress";
import type { RiverSpace } from "./riverBoard";

const columns: readonly number[] = Array.from({ length: riverColumnCount }, (_, column) => column);

/** How many columns the river takes from a row on. */
const riverWidths = [
  [29, 7],
  [28, 6],
  [26, 5],
  [22, 4],
  [16, 3],
  [5, 2],
] as const;

export function riverWidth(row: number) {
  // The first match wins, so riverWidths has to run from the highest row down: row 23 fails 29, 28
  // and 26, meets 22 and gets 4 columns. Rows 0 to 4 match nothing and get 1.
  return riverWidths.find(([from]) => row >= from)?.[1] ?? 1;
}

/** The land from a row on; where there are two, each is as likely. */
const lands: readonly (readonly [from: number, ...terrains: number[]])[] = [
  [23, terrainSand],
  [21, terrainDirt, terrainSand],
  [7, terrainDirt],
  [4, terrainRock, terrainDirt],
  [3, terrainRock],
  [2, terrainSnow, terrainRock],
  [0, terrainSnow],
];

function landTerrain(row: number) {
  const [, ...terrains] = lands.find(([from]) => row >= from) ?? [0, terrainSnow];
  return pickRandomSetMember(terrains, device.chance);
}

function landHours(terrain: number) {
  if (terrain === terrainSnow || terrain === terrainSand) return 4;
  return (terrain === terrainTrees ? 5 : 4) + randomBelow(2, device.chance);
}

const distanceTo = (water: readonly number[], column: number) =>
  Math.min(...water.map((other) => Math.abs(column - other)));

/** Each column of the river touches one of the row before, so that a dugout can follow it to the sea. */
function waterColumns(row: number, before: readonly number[]) {
  const water: number[] = [];
  // The loop needs enough columns to choose from. Water in n columns reaches at least n + 1, and
  // riverWidths grows by one column at a time, so the next row fits. A table that jumped from 1 to
  // 3 could run out at the board's edge, where column 0 reaches only 0 and 1.
  while (water.length < riverWidth(row)) {
    const fitting = columns.filter((column) => !water.includes(column) && distanceTo(before, column) <= 1);
    water.push(pickRandomSetMember(fitting, device.chance));
  }
  return water;
}

/** Now and then a whole arm of the river falls. */
function waterfallLine(water: readonly number[]): readonly number[] {
  if (device.chance() >= 0.15) return [];
  const start = pickRandomSetMember(water, device.chance);
  const line = [start];
  // Spreads to both sides until the water breaks off. With water in 3, 4 and 7 and a start at 4,
  // the line is 4 and 3, while 7 stays out of it.
  for (let column = start + 1; water.includes(column); column += 1) line.push(column);
  for (let column = start - 1; water.includes(column); column -= 1) line.push(column);
  return line;
}

function waterSpace(isFalling: boolean): Pick<RiverSpace, "terrain" | "baseHours" | "event"> {
  const slower = isInRiverTeam(teamMemberMapuKitan) ? 2 : 0;
  if (isFalling) return { terrain: terrainWater, baseHours: 1 + slower, event: waterfallEvent };
  if (flipCoin(device.chance)) return { terrain: terrainWater, baseHours: 1 + slower, event: rapidsEvent };
  return { terrain: terrainWater, baseHours: calmWaterHours(), event: noRiverEvent };
}

function calmWaterHours() {
  return (isInRiverTeam(teamMemberRiverPilar) ? 1 : 2) + (isInRiverTeam(teamMemberMapuKitan) ? 2 : 0);
}

function drawLandEvent(terrain: number, isAtWater: boolean) {
  const draw = device.chance();
  const isSoft = terrain === terrainDirt || terrain === terrainTrees;
  // One draw serves all the tests, so a band that the terrain rules out falls through to the later
  // ones. A draw of 0.12 means foraging on dirt; on rock it becomes a river cave beside the water
  // and a treasure chest elsewhere.
  if (draw < 0.05) return tradingPostEvent;
  if (draw < 0.1 && terrain !== terrainSnow) return wildlifeEvent;
  if (draw < 0.15 && (isSoft || terrain === terrainSand)) return foragingEvent;
  if (draw < 0.17 && terrain === terrainTrees) return shortcutEvent;
  if (draw < 0.2 && isSoft) return tallTreeEvent;
  if (draw < 0.21 && isAtWater) return riverCaveEvent;
  return draw < (isInRiverTeam(teamMemberJoseph) ? 0.27 : 0.24) ? treasureChestEvent : noRiverEvent;
}

function landEvent(row: number, terrain: number, isAtWater: boolean) {
  const drawn = drawLandEvent(terrain, isAtWater);
  if (row === 1 && isAtWater && isInRiverTeam(teamMemberWaroon)) return wildlifeEvent;
  if (row <= 1) return noRiverEvent;
  return row === 9 && isInRiverTeam(teamMemberCatarina) ? tallTreeEvent : drawn;
}

function landSpace(row: number, column: number, water: readonly number[], before: readonly number[]) {
  const distance = distanceTo(water, column);
  const isAtWater = distance === 1;
  const ground = landTerrain(row);
  const isWooded = ground === terrainDirt && distance > 2 && !before.includes(column);
  const terrain = isWooded ? terrainTrees : ground;
  // Trees stand too far from the water for the first of these hours, so both add up only on other
  // ground: dirt drawn at 4 hours beside the water costs 2 with teamMemberMapuKitan.
  const faster = (isAtWater ? 1 : 0) + (isInRiverTeam(teamMemberMapuKitan) ? 1 : 0);
  return { terrain, baseHours: landHours(terrain) - faster, event: landEvent(row, terrain, isAtWater) };
}

function startRow(row: number): readonly RiverSpace[] {
  const water = pickRandomSetMember([4, 5, 6], device.chance);
  const snowHours = isInRiverTeam(teamMemberMapuKitan) ? 2 : 3;
  return columns.map((column) => {
    const place = { row, column, event: noRiverEvent };
    if (column === water) return { ...place, terrain: terrainWater, baseHours: calmWaterHours() };
    // These are the columns that isValidRiverMove allows for a first step in row 0.
    const isBank = column >= 4 && column <= 6;
    return isBank
      ? { ...place, terrain: terrainSnow, baseHours: snowHours }
      : { ...place, terrain: terrainNone, baseHours: 10 };
  });
}

function dealRow(row: number, before: readonly number[]): readonly RiverSpace[] {
  // Ocean rows hold no terrainWater, so the rows after the first of them get an empty list as
  // before. Returning here keeps that list from waterColumns, where the distance to no water is
  // Infinity and no column would fit.
  if (row >= coastRow) {
    return columns.map((column) => ({
      row,
      column,
      terrain: terrainOcean,
      baseHours: 0,
      event: oceanEvent,
    }));
  }
  const water = waterColumns(row, before);
  const falling = waterfallLine(water);
  return columns.map((column) => ({
    row,
    column,
    ...(water.includes(column)
      ? waterSpace(row === 25 || falling.includes(column))
      : landSpace(row, column, water, before)),
  }));
}

/** A new river for the hired team; a row before the start keeps what it held. */
export function generateRiverEvents(old: readonly RiverSpace[]): readonly RiverSpace[] {
  // With teamMemberQwintif row 0 is copied from the old board and the start row is dealt as row 1,
  // so the loop begins at row 2.
  const start = isInRiverTeam(teamMemberQwintif) ? 1 : 0;
  const spaces = [...old.slice(0, start * riverColumnCount), ...startRow(start)];
  for (let row = start + 1; row < riverRowCount; row += 1) {
    const before = spaces.slice(-riverColumnCount).filter(({ terrain }) => terrain === terrainWater);
    spaces.push(
      ...dealRow(
        row,
        before.map(({ column }) => column),
      ),
    );
  }
  return spaces;
}
