/*
 * Moves the team down the river one tap at a time. A tap that passes the checks charges the hours,
 * moves the storms and advances the row. An event that has to be settled is then stored as the
 * pending move, which blocks further taps until it is cleared; a treasure chest is handed out at
 * once instead.
 */
import {
  noRiverEvent,
  raceQuilt,
  terrainSand,
  terrainWater,
  tradingPostEvent,
  treasureChestEvent,
} from "../../../content/events/creek/ids";
import { allRiverItems } from "../../../content/events/creek/raceItems";
import { driftwoodChest } from "../../../content/items/ids";
import { pickSeveral } from "../../../device/chance";
import { device } from "../../../device/device";
import { waitsForEcho } from "../../../player/activity/echoPreparation";
import { addOneItemToInventory, hasInventoryRoomFor, inventoryFullText } from "../../../player/bags/bags";
import { showItems } from "../../../player/knowledge/itemAmounts";
import { showMessage } from "../../../state/notices";
import {
  setLastChosenColumn,
  setRiverRaceGoodsIds,
  setRiverRaceNoWaterSoFar,
  setRiverRaceOnlyWaterSoFar,
  setRiverRaceWindowStart,
} from "../../../state/values";
import { tones } from "../../../text/colours";
import { translateText } from "../../../text/translate";
import { flipCoin } from "../coinToss";
import { hasBalloon, isRaceUnderWay, offeredItemCount, setPendingMove, settleHighScore } from "./creekRace";
import {
  addCreekToCoastHours,
  advanceCreekToCoastRow,
  dugoutHearts,
  hasReachedCoast,
  riverColumnCount,
} from "./raceProgress";
import {
  chosenRaceItems,
  isValidRiverMove,
  moveStorm,
  pendingSpace,
  type RiverSpace,
  riverSight,
  riverSpaceAt,
  spaceHours,
  stormIds,
  windowWidth,
} from "./riverBoard";

function shiftWindow(column: number) {
  const { windowStart } = riverSight();
  const last = windowStart + windowWidth - 1;
  // Keeps the columns on both sides of the team in view, as the next step may lead there. With 3
  // to 7 shown, entering 7 shows 4 to 8; at the board's edge the window stays.
  if (column === last && last < riverColumnCount - 1) setRiverRaceWindowStart(windowStart + 1);
  else if (column === windowStart && windowStart > 0) setRiverRaceWindowStart(windowStart - 1);
}

function enterRiverSpace(space: RiverSpace) {
  // The hours come first because they depend on where the storms stand now. The advance may also
  // take off the style bonus and leave a total below 0, which hours added later could not go below
  // 0 with.
  addCreekToCoastHours(spaceHours(space));
  shiftWindow(space.column);
  setLastChosenColumn(space.column);
  for (const storm of stormIds) moveStorm(storm);
  advanceCreekToCoastRow(1);
  if (space.terrain === terrainWater) setRiverRaceNoWaterSoFar(false);
  else setRiverRaceOnlyWaterSoFar(false);
  const hasQuilt = chosenRaceItems().includes(raceQuilt);
  // The extra row costs no hours and does not move the storms again. A team that is already at the
  // coast gets none.
  if (hasQuilt && space.terrain === terrainSand && !hasReachedCoast() && flipCoin(device.chance)) {
    advanceCreekToCoastRow(1);
  }
}

/** On water an event is played only with a dugout that has hearts, and never with the balloon. */
function isEventPlayed({ event, terrain }: RiverSpace) {
  return event !== noRiverEvent && (terrain !== terrainWater || (dugoutHearts() > 0 && !hasBalloon()));
}

function dealGoods() {
  const chosen = chosenRaceItems();
  // When too few items are left that the team lacks, the carried ones are offered again.
  const hasEnough = allRiverItems.length - chosen.length >= offeredItemCount;
  const goods = hasEnough ? allRiverItems.filter(({ id }) => !chosen.includes(id)) : allRiverItems;
  setRiverRaceGoodsIds(pickSeveral(offeredItemCount, goods, device.chance).map(({ id }) => id));
}

/** Moves the team to a space of the next row. */
export function tapRiverSpace(row: number, column: number) {
  const space = riverSpaceAt(row, column);
  if (!space || !isRaceUnderWay() || pendingSpace()) return;
  if (chosenRaceItems().length === 0) return showMessage(translateText("choose an item"));
  if (!isValidRiverMove(space)) return showMessage(translateText("invalid move"));
  // Chests branch off before isEventPlayed, so one on water opens even without a dugout.
  if (space.event === treasureChestEvent) return openRiverChest(space);
  const isPlayed = isEventPlayed(space);
  enterRiverSpace(space);
  if (isPlayed) {
    // This has to follow the storms' move: with a pending move riverSight shows them one step
    // back, which is where they stood when the hours were charged.
    setPendingMove(space);
    if (space.event === tradingPostEvent) dealGoods();
  }
  settleHighScore();
}

function openRiverChest(space: RiverSpace) {
  if (waitsForEcho()) return;
  // Room is checked before entering, as the step would otherwise cost its hours and row without
  // giving the chest.
  if (!hasInventoryRoomFor(driftwoodChest)) return showMessage(inventoryFullText());
  enterRiverSpace(space);
  addOneItemToInventory(driftwoodChest);
  showItems(1, driftwoodChest, { colour: tones.good });
  settleHighScore();
}

/** Where the team can go next, from left to right. */
export function riverMoves(): readonly RiverSpace[] {
  if (hasReachedCoast()) return [];
  const sight = riverSight();
  const start = sight.shownRow * riverColumnCount;
  return sight.spaces
    .slice(start, start + riverColumnCount)
    .filter((space) => isValidRiverMove(space, sight));
}
