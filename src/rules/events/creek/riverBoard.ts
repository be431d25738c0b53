import {
  noRiverEvent,
  raceAcorn,
  raceBalloon,
  raceWoodenKey,
  rapidsEvent,
  teamMemberLerico,
  terrainNone,
  terrainTrees,
  terrainWater,
  tradingPostEvent,
  waterfallEvent,
  wildlifeEvent,
} from "../../../content/events/creek/ids";
import { allRiverItems, riverUpgrades } from "../../../content/events/creek/raceItems";
import { riverTerrains } from "../../../content/events/creek/riverTerrains";
import type { RiverItem, RiverTerrain } from "../../../content/events/creek/types";
import { parseWholeNumber } from "../../../state/valueFields";
import {
  getCreekToCoastDugoutHearts,
  getCreekToCoastRow,
  getLastChosenColumn,
  getNumBearBlessings,
  getRiverRaceGoodsIds,
  getRiverRaceTraderItemIds,
  getRiverRaceWindowStart,
  getSelectedRiverTeamMemberIds,
  getStoredPendingMove,
  getStoredRiverSpaces,
  getStoredStorm,
  setStoredRiverSpaces,
  setStoredStorm,
} from "../../../state/values";
import { darkenColor } from "../../../text/colours";
import { translateText } from "../../../text/translate";
import {
  dugoutHearts,
  isInRiverTeam,
  middleColumn,
  raceRow,
  riverColumnCount,
  riverRowCount,
  within,
} from "./raceProgress";
import { riverEventKind, riverEventTitle } from "./riverChoices";

/** Rows and columns are counted from 0; the race begins in row 0. */
export interface RiverSpace {
  readonly row: number;
  readonly column: number;
  readonly terrain: number;
  /** What it takes to enter it, before all that changes this. */
  readonly baseHours: number;
  readonly event: number;
}

export interface RiverStorm {
  readonly column: number;
  readonly isMovingRight: boolean;
}

export function riverTerrain(id: number): RiverTerrain {
  return riverTerrains.find((terrain) => terrain.id === id) ?? (riverTerrains.at(-1) as RiverTerrain);
}

/** An item or an upgrade. */
export function raceItemForId(id: number): RiverItem | undefined {
  return [...allRiverItems, ...riverUpgrades].find((item) => item.id === id);
}

/** What the team carries in this race, upgrades included, in the order in which it came. */
export function chosenRaceItems(): readonly number[] {
  return [...new Set(getRiverRaceTraderItemIds())].filter(raceItemForId);
}

function readSpace(text: string | undefined, index: number): RiverSpace {
  const row = Math.trunc(index / riverColumnCount);
  const column = index % riverColumnCount;
  const [terrain, baseHours, event = noRiverEvent] = text?.split(",").map(parseWholeNumber) ?? [];
  if (terrain === undefined || baseHours === undefined) {
    return { row, column, terrain: terrainWater, baseHours: 2, event: noRiverEvent };
  }
  return {
    row,
    column,
    terrain: riverTerrain(terrain).id,
    baseHours: within(baseHours, 0, 100),
    event: riverEventKind(event) ? event : noRiverEvent,
  };
}

function readSpaces(text: string | undefined): readonly RiverSpace[] {
  const entries = text?.split(";") ?? [];
  return Array.from({ length: riverRowCount * riverColumnCount }, (_, index) =>
    readSpace(entries[index], index),
  );
}

let lastRead: { readonly text: string | undefined; readonly spaces: readonly RiverSpace[] } | undefined;

/** The board row by row, decoded once for each stored text. */
export function riverSpaces() {
  const text = getStoredRiverSpaces();
  if (!lastRead || lastRead.text !== text) lastRead = { text, spaces: readSpaces(text) };
  return lastRead.spaces;
}

export function saveRiverSpaces(spaces: readonly RiverSpace[]) {
  setStoredRiverSpaces(
    spaces.map(({ terrain, baseHours, event }) => `${terrain},${baseHours},${event}`).join(";"),
  );
}

function isOnBoard(row: number, column: number) {
  return row >= 0 && row < riverRowCount && column >= 0 && column < riverColumnCount;
}

export function riverSpaceAt(row: number, column: number) {
  return isOnBoard(row, column) ? riverSpaces()[row * riverColumnCount + column] : undefined;
}

/** What the trading post offers where the team stands. */
export function tradingPostGoods(): readonly number[] {
  return [...new Set(getRiverRaceGoodsIds())].filter((id) => allRiverItems.some((item) => item.id === id));
}

function offersSomething({ event }: RiverSpace) {
  if (event === wildlifeEvent) return true;
  if (event === tradingPostEvent) return tradingPostGoods().length > 0;
  return (riverEventKind(event)?.choices.length ?? 0) > 0;
}

/** The space that the team has entered and whose event it has yet to settle. */
export function pendingSpace() {
  const [row = -1, column = -1] = (getStoredPendingMove() ?? "").split(",").map(parseWholeNumber);
  const space = riverSpaceAt(row, column);
  return space && offersSomething(space) ? space : undefined;
}

/** How far a storm reaches to each side and whether it fills its corners. */
const stormShapes = [
  { row: 10, reach: 1, hasCorners: true, movesRightAtFirst: true },
  { row: 20, reach: 2, hasCorners: false, movesRightAtFirst: false },
] as const;

export const stormIds = [0, 1] as const;
type StormId = (typeof stormIds)[number];

/** Storms leave the board on one side and come back on the other. */
function wrapped(column: number) {
  return (column + riverColumnCount) % riverColumnCount;
}

function stormOf(id: StormId): RiverStorm {
  const text = getStoredStorm(id);
  if (text === undefined) return { column: middleColumn, isMovingRight: stormShapes[id].movesRightAtFirst };
  const [, columnText, direction] = text.split(",");
  const column = parseWholeNumber(columnText) ?? middleColumn;
  return { column: within(column, 0, riverColumnCount - 1), isMovingRight: direction === "true" };
}

export function saveStorm(id: StormId, { column, isMovingRight }: RiverStorm) {
  setStoredStorm(id, [stormShapes[id].row, column, isMovingRight].join(","));
}

function nextColumn({ column, isMovingRight }: RiverStorm, steps: 1 | -1) {
  return wrapped(column + (isMovingRight ? steps : -steps));
}

export function moveStorm(id: StormId) {
  const storm = stormOf(id);
  saveStorm(id, { ...storm, column: nextColumn(storm, 1) });
}

/** All that decides how the board looks and what its spaces cost. */
export interface RiverSight {
  readonly spaces: readonly RiverSpace[];
  readonly pending: RiverSpace | undefined;
  /** The row from which the team goes on, or where it has an event to settle. */
  readonly shownRow: number;
  readonly stormColumns: readonly number[];
  readonly hearts: number;
  readonly items: readonly number[];
  readonly bears: number;
  readonly isStormProof: boolean;
  /** Where the team has come from; nothing at the start. */
  readonly lastColumn: number | undefined;
  /** The first of the columns that are shown. */
  readonly windowStart: number;
}

const mostBears = 100;
export const windowWidth = 5;

function look(): RiverSight {
  const pending = pendingSpace();
  const lastColumn = getLastChosenColumn();
  return {
    spaces: riverSpaces(),
    pending,
    shownRow: pending?.row ?? raceRow(),
    // While the team settles an event, the storms stand where they stood when it came.
    stormColumns: stormIds.map((id) => (pending ? nextColumn(stormOf(id), -1) : stormOf(id).column)),
    hearts: dugoutHearts(),
    items: chosenRaceItems(),
    bears: within(getNumBearBlessings(), 0, mostBears),
    isStormProof: isInRiverTeam(teamMemberLerico),
    lastColumn: lastColumn !== undefined && isOnBoard(0, lastColumn) ? lastColumn : undefined,
    windowStart: within(getRiverRaceWindowStart(), 0, riverColumnCount - windowWidth),
  };
}

function allThatIsSeen() {
  return [
    getStoredRiverSpaces(),
    getStoredPendingMove(),
    getRiverRaceGoodsIds(),
    getCreekToCoastRow(),
    ...stormIds.map(getStoredStorm),
    getCreekToCoastDugoutHearts(),
    getRiverRaceTraderItemIds(),
    getNumBearBlessings(),
    getSelectedRiverTeamMemberIds(),
    getLastChosenColumn(),
    getRiverRaceWindowStart(),
  ];
}

let lastLook: { readonly seen: readonly unknown[]; readonly sight: RiverSight } | undefined;

/** The same object until something on the board changes. */
export function riverSight() {
  const seen = allThatIsSeen();
  if (!lastLook?.seen.every((value, index) => Object.is(value, seen[index]))) {
    lastLook = { seen, sight: look() };
  }
  return lastLook.sight;
}

export function isInStormReach({ row, column }: RiverSpace, { stormColumns } = riverSight()) {
  return stormShapes.some(({ row: stormRow, reach, hasCorners }, id) => {
    const down = Math.abs(row - stormRow);
    const straight = Math.abs(column - (stormColumns[id] ?? 0));
    const across = Math.min(straight, riverColumnCount - straight);
    return down <= reach && across <= reach && (hasCorners || down + across < 2 * reach);
  });
}

export function isWhiteWater(event: number | undefined) {
  return event === rapidsEvent || event === waterfallEvent;
}

function stormHours(space: RiverSpace, sight: RiverSight) {
  if (!isInStormReach(space, sight)) return 0;
  const delay = isWhiteWater(space.event) ? 5 : 3;
  return (sight.isStormProof ? 0 : delay) - (sight.items.includes(raceWoodenKey) ? 2 : 0);
}

function isTwoFromWater({ row, column }: RiverSpace, { spaces }: RiverSight) {
  return [column - 2, column + 2].some(
    (other) => isOnBoard(row, other) && spaces[row * riverColumnCount + other]?.terrain === terrainWater,
  );
}

/** What entering the space costs now. */
export function spaceHours(space: RiverSpace, sight = riverSight()) {
  const { items, hearts, bears } = sight;
  if (items.includes(raceBalloon)) return 2;
  const isWater = space.terrain === terrainWater;
  const swimming = isWater && hearts < 1 ? 4 : 0;
  const acorn = items.includes(raceAcorn) && !isWater && isTwoFromWater(space, sight) ? 1 : 0;
  const bear = space.terrain === terrainTrees ? bears : 0;
  return within(space.baseHours + swimming + stormHours(space, sight) - acorn - bear, 1, 100);
}

/** Whether the team can go there next: one row on, straight or one column to the side. */
export function isValidRiverMove({ row, column }: RiverSpace, sight = riverSight()) {
  const { items, shownRow, pending, lastColumn } = sight;
  if (items.length === 0 || pending || row !== shownRow) return false;
  if (lastColumn === undefined) return row > 0 || (column >= 4 && column <= 6);
  return Math.abs(column - lastColumn) <= 1;
}

/** In the player's language. */
export function spaceLabel(space: RiverSpace, sight = riverSight()) {
  return translateText(
    "{}-{},\nTerrain: {}\nEvent: {}\nTime: {} hours",
    space.row + 1,
    space.column + 1,
    translateText(riverTerrain(space.terrain).name),
    riverEventTitle(space.event),
    spaceHours(space, sight),
  );
}

export function spaceColour(space: RiverSpace, sight = riverSight()) {
  const { colour } = riverTerrain(space.terrain);
  if (space.terrain === terrainNone) return colour;
  const isSunk = sight.hearts < 1 && space.terrain === terrainWater && !isWhiteWater(sight.pending?.event);
  return darkenColor(colour, (isSunk ? 200 : 0) + (isInStormReach(space, sight) ? 60 : 0));
}
