/*
 * Runs one race from its first offer of items to the payment in coins, with its progress kept in
 * stored values rather than in objects. A race is reset and started, a first item is taken, and
 * then each tapped space moves the team on. Where a space has something to settle it becomes the
 * pending space, which blocks further moves until a choice, a blessing or a trade clears it. Steps
 * that may finish the race end by settling the best time, and the race's end then pays out and
 * clears the started flag.
 */
import { pickSeveral, randomBelow } from "../../device/chance";
import { device } from "../../device/device";
import { cedarDugout, driftwoodChest, rareShell, redFirDugout, summerCoin } from "../../items/data/ids";
import {
  addOneItemToInventory,
  countItemInInventory,
  hasInventoryRoomFor,
  inventoryFullText,
  removeStackFromBags,
} from "../../player/bags/bags";
import { pictureOfItem } from "../../player/knowledge/itemPictures";
import { resourceUnlockLevel } from "../../player/knowledge/requiredLevels";
import { effectiveSkillLevel } from "../../player/levels/effectiveSkillLevel";
import { carpentrySkill } from "../../progression/data/ids";
import { nameOfItem } from "../../records/itemNames";
import { showAmount, showMessage } from "../../state/notices";
import {
  getCreekToCoastDuration,
  getCreekToCoastHighScore,
  getCreekToCoastStarted,
  getHasRiverRaceTorchToken,
  getNumSummerCoins,
  getRiverRaceDugoutLevel,
  getRiverRacePlayedChoice,
  getRiverRaceStartingItemIds,
  setCreekToCoastDugoutHearts,
  setCreekToCoastDuration,
  setCreekToCoastHighScore,
  setCreekToCoastMinimapUnlocked,
  setCreekToCoastRow,
  setCreekToCoastStarted,
  setHasRiverRaceTorchToken,
  setLastChosenColumn,
  setNumBearBlessings,
  setNumSalmonBlessings,
  setNumSummerCoins,
  setRiverRaceDugoutLevel,
  setRiverRaceGoodsIds,
  setRiverRaceNoWaterSoFar,
  setRiverRaceOnlyWaterSoFar,
  setRiverRacePlayedChoice,
  setRiverRaceStartingItemIds,
  setRiverRaceTraderItemIds,
  setRiverRaceWindowStart,
  setStoredPendingMove,
} from "../../state/values";
import { parseWholeNumber } from "../../state/valueTable";
import { translateText } from "../../text/translate";
import {
  countHeads,
  flipCoin,
  forgetToss,
  isTossing,
  playEventChoice,
  restoredRoll,
  watchedToss,
} from "../coinToss";
import { creekToCoastEvent, seasonSummer } from "../data/ids";
import { isSeasonEventOpen } from "../seasons";
import {
  blessingBear,
  blessingEagle,
  blessingSalmon,
  noRiverEvent,
  raceBalloon,
  raceBasket,
  raceComradery,
  raceHourglass,
  racePie,
  raceQuilt,
  raceTinyIdol,
  raceTorch,
  raceTreasureMap,
  raceTreasureNotes,
  shortcutEvent,
  teamMemberQwintif,
  terrainSand,
  terrainWater,
  tradingPostEvent,
  treasureChestEvent,
  wildlifeEvent,
} from "./data/ids";
import { allRiverItems, riverUpgrades } from "./data/raceItems";
import { generateRiverEvents } from "./dealRiver";
import {
  addCreekToCoastDugoutHearts,
  addCreekToCoastHours,
  advanceCreekToCoastRow,
  dugoutHearts,
  hasReachedCoast,
  isInRiverTeam,
  raceRow,
  riverColumnCount,
  setStyleBonusTaken,
  takeOffHours,
  within,
} from "./raceProgress";
import {
  chosenRaceItems,
  isValidRiverMove,
  moveStorm,
  pendingSpace,
  riverSight,
  riverSpaceAt,
  riverSpaces,
  saveRiverSpaces,
  saveStorm,
  spaceHours,
  stormIds,
  tradingPostGoods,
  windowWidth,
} from "./riverBoard";
import { riverChoiceBoard, riverEventKind, salmonBlessings } from "./riverChoices";
import type { RiverSpace, RiverUpgrade } from "./types";

const offeredCount = 3;
const comraderyShells = 50;
/**
 * The leftmost column in view when a race is reset; shiftWindow moves it from there.
 */
const firstWindow = 3;
const good = "#33ff33";

/** A race whose season has closed waits; at the coast it can still be brought to its end. */
export function isRacing() {
  return getCreekToCoastStarted() && (isSeasonEventOpen(seasonSummer) || hasReachedCoast());
}

/** The race is run, and its results wait for the player. */
export function isRaceFinished() {
  return getCreekToCoastStarted() && hasReachedCoast() && !pendingSpace();
}

/**
 * Guards the player's actions. An event pending at the coast still counts as under way, so it can
 * be settled before the race is finished.
 */
function isUnderWay() {
  return isRacing() && !isRaceFinished();
}

/** Also how many hearts a race starts with: 1 without a dugout, 2 with Red Fir, 3 with Cedar. */
export function dugoutLevel() {
  return within(getRiverRaceDugoutLevel(), 1, 3);
}

/**
 * Cedar is tested first because its level is the better match when both are reached. The result is
 * stored at reset, so carpentry gained during a race does not change that race's dugout.
 */
function bestDugoutLevel() {
  const level = effectiveSkillLevel(carpentrySkill);
  if (level >= resourceUnlockLevel(cedarDugout)) return 3;
  return level >= resourceUnlockLevel(redFirDugout) ? 2 : 1;
}

export function hasBalloon() {
  return chosenRaceItems().includes(raceBalloon);
}

/** What the team travels in. */
export function raceVehicle() {
  if (hasBalloon()) return { name: translateText("Hot Air Balloon"), picture: "hot_air_balloon.png" };
  // The level is the index: 1 finds undefined and so no dugout, 2 finds Red Fir and 3 finds Cedar.
  const dugout = [undefined, undefined, redFirDugout, cedarDugout][dugoutLevel()];
  if (dugout === undefined) return { name: translateText("No Dugout"), picture: "alpha_dugout.png" };
  return { name: nameOfItem(dugout), picture: pictureOfItem(dugout) };
}

/** The best time counts as soon as nothing can change it any more. */
function settleHighScore() {
  // Fewer hours are better. A pending event holds this back, since settling it may still change
  // the time. Calling it again is harmless, because an equal time is not lower.
  if (isRaceFinished() && getCreekToCoastDuration() < getCreekToCoastHighScore()) {
    setCreekToCoastHighScore(getCreekToCoastDuration());
  }
}

/**
 * Whatever belonged to the previous space goes with it: the toss, the played choice and the goods.
 * Goods for a new trading post must therefore be dealt after this call. Row 4, column 2 is stored
 * as "4,2", and undefined leaves nothing pending.
 */
function setPendingMove(space: RiverSpace | undefined) {
  forgetToss(creekToCoastEvent);
  setStoredPendingMove(space && `${space.row},${space.column}`);
  setRiverRacePlayedChoice(undefined);
  setRiverRaceGoodsIds([]);
}

export function resetCreekToCoastRace() {
  setStyleBonusTaken(0);
  setCreekToCoastDuration(0);
  setRiverRaceWindowStart(firstWindow);
  setCreekToCoastRow(0);
  setLastChosenColumn(undefined);
  setPendingMove(undefined);
  const hearts = bestDugoutLevel();
  setRiverRaceDugoutLevel(hearts);
  setCreekToCoastDugoutHearts(hearts);
  setCreekToCoastMinimapUnlocked(false);
  setNumBearBlessings(0);
  setNumSalmonBlessings(0);
  setHasRiverRaceTorchToken(false);
  setRiverRaceTraderItemIds([]);
  const offered = pickSeveral(offeredCount, allRiverItems, device.chance);
  setRiverRaceStartingItemIds(offered.map(({ id }) => id));
  // Both flags start true, and entering a space clears one of them. A race that meets water and
  // land ends with neither.
  setRiverRaceOnlyWaterSoFar(true);
  setRiverRaceNoWaterSoFar(true);
  for (const storm of stormIds) {
    saveStorm(storm, {
      column: randomBelow(riverColumnCount, device.chance),
      isMovingRight: flipCoin(device.chance),
    });
  }
  // This head start sets the position directly instead of entering a space, so no hours are added
  // for it, no storm moves and both terrain flags stay true.
  if (isInRiverTeam(teamMemberQwintif)) {
    setLastChosenColumn(5);
    setCreekToCoastRow(1);
  }
  saveRiverSpaces(generateRiverEvents(riverSpaces()));
}

/**
 * Resetting alone does not touch the started flag, so it is set here once the new race is laid
 * out.
 */
export function startCreekToCoastRace() {
  resetCreekToCoastRace();
  setCreekToCoastStarted(true);
}

/** In Summer Coins. */
export function creekToCoastRaceReward(hours = getCreekToCoastDuration()) {
  if (hours < 40) return 8;
  if (hours < 50) return 6;
  if (hours < 60) return 4;
  return hours < 80 ? 2 : 1;
}

/** Pays for the race once, and makes room for the next. */
export function creekToCoastRaceEnd() {
  if (!isRaceFinished()) return;
  // Has to come before the started flag is cleared, since a race that is not started does not
  // count as finished. Clearing the flag is also what stops a second call from paying again.
  settleHighScore();
  setCreekToCoastStarted(false);
  const reward = creekToCoastRaceReward();
  setNumSummerCoins(getNumSummerCoins() + reward);
  showAmount(reward, pictureOfItem(summerCoin), { colour: good, name: nameOfItem(summerCoin) });
}

/**
 * Pays nothing and leaves the best time alone. The rest of the race's values stay as they are
 * until the next reset.
 */
export function abandonCreekToCoastRace() {
  forgetToss(creekToCoastEvent);
  setCreekToCoastStarted(false);
}

/** Puts an event on some of the spaces ahead that have none. */
function addEventsAhead(event: number, count: number) {
  const isFree = (space: RiverSpace) => space.row > raceRow() && space.event === noRiverEvent;
  // The set compares spaces by identity, so the objects picked here must be the same ones that the
  // next line maps over.
  const chosen = new Set(pickSeveral(count, riverSpaces().filter(isFree), device.chance));
  saveRiverSpaces(riverSpaces().map((space) => (chosen.has(space) ? { ...space, event } : space)));
}

/**
 * Follows the team sideways by one column at most, and just when it enters a space at the edge of
 * the view. With the window starting at 3, entering column 3 moves the start to 2; a window
 * already at the edge of the river stays put.
 */
function shiftWindow(column: number) {
  const { windowStart } = riverSight();
  const last = windowStart + windowWidth - 1;
  if (column === last && last < riverColumnCount - 1) setRiverRaceWindowStart(windowStart + 1);
  else if (column === windowStart && windowStart > 0) setRiverRaceWindowStart(windowStart - 1);
}

function enterRiverSpace(space: RiverSpace) {
  // The hours are charged first, so they are worked out with the storms, the row and the last
  // column still as they were when the player tapped.
  addCreekToCoastHours(spaceHours(space));
  shiftWindow(space.column);
  setLastChosenColumn(space.column);
  for (const storm of stormIds) moveStorm(storm);
  advanceCreekToCoastRow(1);
  if (space.terrain === terrainWater) setRiverRaceNoWaterSoFar(false);
  else setRiverRaceOnlyWaterSoFar(false);
  const hasQuilt = chosenRaceItems().includes(raceQuilt);
  // The quilt's extra row is a coin toss that adds no hours. The coast is tested after the first
  // advance, so a team that has just arrived is not pushed further, and the coin is flipped last,
  // when everything else allows it.
  if (hasQuilt && space.terrain === terrainSand && !hasReachedCoast() && flipCoin(device.chance)) {
    advanceCreekToCoastRow(1);
  }
}

/** On water there is nothing to settle for swimmers and for those who fly. */
function isEventPlayed({ event, terrain }: RiverSpace) {
  return event !== noRiverEvent && (terrain !== terrainWater || (dugoutHearts() > 0 && !hasBalloon()));
}

/**
 * Items already chosen are left out while at least three others remain. Were there 10 items with 8
 * chosen, the 2 left would be too few, and the offer would be drawn from all 10, repeats included.
 */
function dealGoods() {
  const chosen = chosenRaceItems();
  const hasEnough = allRiverItems.length - chosen.length >= offeredCount;
  const goods = hasEnough ? allRiverItems.filter(({ id }) => !chosen.includes(id)) : allRiverItems;
  setRiverRaceGoodsIds(pickSeveral(offeredCount, goods, device.chance).map(({ id }) => id));
}

/** Moves the team to a space of the next row. */
export function tapRiverSpace(row: number, column: number) {
  const space = riverSpaceAt(row, column);
  if (!space || !isUnderWay() || pendingSpace()) return;
  if (chosenRaceItems().length === 0) return showMessage(translateText("choose an item"));
  if (!isValidRiverMove(space)) return showMessage(translateText("invalid move"));
  // Chests leave before the test for playable events, so they open on water and from the balloon
  // too, and they leave nothing pending.
  if (space.event === treasureChestEvent) return openRiverChest(space);
  // Decided before the team enters, with the hearts it has at the moment of the tap.
  const isPlayed = isEventPlayed(space);
  enterRiverSpace(space);
  if (isPlayed) {
    setPendingMove(space);
    // Comes after the pending move is set, because setting it empties the goods.
    if (space.event === tradingPostEvent) dealGoods();
  }
  settleHighScore();
}

function openRiverChest(space: RiverSpace) {
  // Room is checked before anything moves: with full bags the team stays where it is, loses no
  // hours and can try again.
  if (!hasInventoryRoomFor(driftwoodChest)) return showMessage(inventoryFullText());
  enterRiverSpace(space);
  addOneItemToInventory(driftwoodChest);
  showAmount(1, pictureOfItem(driftwoodChest), { colour: good, name: nameOfItem(driftwoodChest) });
  settleHighScore();
}

/** Where the team can go next, from left to right. */
export function riverMoves(): readonly RiverSpace[] {
  if (hasReachedCoast()) return [];
  const sight = riverSight();
  // The spaces lie row after row in one list, so a row begins at its number times the row's width.
  // Were rows 8 wide, row 2 would be entries 16 to 23.
  const start = sight.shownRow * riverColumnCount;
  return sight.spaces
    .slice(start, start + riverColumnCount)
    .filter((space) => isValidRiverMove(space, sight));
}

/** The items that the player can choose from now: to begin with, or at a trading post. */
export function offeredRaceItems(): readonly number[] {
  if (!isUnderWay()) return [];
  if (chosenRaceItems().length > 0) {
    return pendingSpace()?.event === tradingPostEvent ? tradingPostGoods() : [];
  }
  const starting = getRiverRaceStartingItemIds();
  const known = allRiverItems.filter(({ id }) => starting.includes(id));
  // If none of the stored ids is known, the first three items are offered instead. Without an
  // offer the race would be stuck, as no space can be entered before an item is chosen.
  return (known.length > 0 ? known : allRiverItems.slice(0, offeredCount)).map(({ id }) => id);
}

/** What an item does at once; the others work for as long as the race lasts. */
const itemEffects: Readonly<Record<number, () => void>> = {
  [raceBasket]: () => addCreekToCoastDugoutHearts(1),
  [raceHourglass]: () => takeOffHours(2),
  [raceTreasureNotes]: () => addEventsAhead(treasureChestEvent, 3),
  [raceTinyIdol]: () => addEventsAhead(shortcutEvent, 1),
  [raceTorch]: () => setHasRiverRaceTorchToken(true),
  [racePie]: () => addEventsAhead(tradingPostEvent, 3),
  [raceTreasureMap]: () => addEventsAhead(treasureChestEvent, 5),
  [raceComradery]: () => takeOffHours(10),
};

/**
 * One list holds first items, traded goods and upgrades. The set keeps a repeated item from being
 * listed twice, but its immediate effect runs again.
 */
function addRaceItem(item: number) {
  setRiverRaceTraderItemIds([...new Set([...chosenRaceItems(), item])]);
  itemEffects[item]?.();
}

export function takeRiverItem(item: number) {
  // The offer must be checked before the pending move is cleared, since clearing it empties the
  // goods. Settling comes last, so hours that an item takes off at the coast count towards the
  // best time.
  if (!offeredRaceItems().includes(item)) return;
  setPendingMove(undefined);
  addRaceItem(item);
  settleHighScore();
}

export function isBlessingOffered() {
  return isUnderWay() && chosenRaceItems().length > 0 && pendingSpace()?.event === wildlifeEvent;
}

/** How many rows an eagle takes the team on, the one of the move included. */
export function eagleDistance() {
  if (hasBalloon()) return 10;
  return dugoutLevel() === 3 ? 3 : 2;
}

/**
 * The move itself has already advanced one row, so the eagle adds one less than its distance: 2
 * more rows with Cedar, 9 with the balloon. An unknown blessing returns before the pending move is
 * cleared, and the offer stands.
 */
export function takeBlessing(blessing: number) {
  if (!isBlessingOffered()) return;
  if (blessing === blessingBear) setNumBearBlessings(riverSight().bears + 1);
  else if (blessing === blessingSalmon) setNumSalmonBlessings(salmonBlessings() + 1);
  else if (blessing === blessingEagle) advanceCreekToCoastRow(eagleDistance() - 1);
  else return;
  setPendingMove(undefined);
  settleHighScore();
}

/**
 * The choice is an index counted from 0, and coins is how many were tossed. No number is negative,
 * and heads do not exceed coins.
 */
interface PlayedChoice {
  readonly choice: number;
  readonly heads: number;
  readonly coins: number;
  readonly requiredSuccesses: number;
}

/** Which choice was played where the team stands, and what was tossed. */
export function playedRiverChoice(): PlayedChoice | undefined {
  const space = pendingSpace();
  const numbers = getRiverRacePlayedChoice()?.split(",").map(parseWholeNumber) ?? [];
  // The stored text "1,3,5,2" reads as choice 1 with 3 heads out of 5 coins where 2 were needed. A
  // missing number becomes -1 and fails the checks below.
  const [choice = -1, heads = -1, coins = -1, requiredSuccesses = -1] = numbers;
  // On an array, "in" tests the index: with two choices 0 and 1 pass, while 2 and -1 do not. A
  // stored choice that does not fit the pending event is thus ignored.
  const isOffered = space && choice in (riverEventKind(space.event)?.choices ?? []);
  if (!isOffered || heads < 0 || coins < heads || requiredSuccesses < 0) return undefined;
  return { choice, heads, coins, requiredSuccesses };
}

/** Plays one of the choices where the team stands, counted from 0. */
export function playRiverChoice(index: number) {
  const choice = riverEventKind(pendingSpace()?.event ?? noRiverEvent)?.choices[index];
  // A choice already played blocks a second toss on the same space.
  if (!isUnderWay() || !choice || playedRiverChoice()) return;
  const roll = playEventChoice(riverChoiceBoard, choice);
  if (!roll) return;
  const { coins, requiredSuccesses } = roll;
  // Counts are stored, not the single coins, so after a new start the result is certain but the
  // order in which the coins fell is not.
  setRiverRacePlayedChoice([index, countHeads(roll), coins.length, requiredSuccesses].join(","));
}

/** The toss where the team stands: as it fell, or after a new start what was kept of it. */
export function riverRoll() {
  const played = playedRiverChoice();
  if (!played) return undefined;
  const { requiredSuccesses, coins, heads } = played;
  return watchedToss(creekToCoastEvent)?.roll ?? restoredRoll(requiredSuccesses, coins, heads);
}

/** How the event went where the team stands; nothing before the verdict. */
export function riverResult(): "passed" | "failed" | undefined {
  const played = playedRiverChoice();
  if (!played || isTossing(creekToCoastEvent)) return undefined;
  // Exactly enough heads is a pass: 2 of 2 needed passes, 1 fails.
  return played.heads >= played.requiredSuccesses ? "passed" : "failed";
}

/** The player has taken note of the result. */
export function clearPendingMove() {
  // Without a verdict the event cannot be dismissed, so the player cannot skip a toss. The torch
  // is used up whether the event passed or failed. At the coast, clearing the move is what
  // finishes the race, so the best time is settled afterwards.
  if (!isUnderWay() || !riverResult()) return;
  setHasRiverRaceTorchToken(false);
  setPendingMove(undefined);
  settleHighScore();
}

/** Whether the torch's coin waits for the choices that are offered; a toss keeps it until the player goes on. */
export function isTorchShown() {
  return getHasRiverRaceTorchToken() && !playedRiverChoice() && isPendingEventPlayable();
}

/** Whether the team faces choices. */
export function isPendingEventPlayable() {
  const space = pendingSpace();
  const hasChoices = space !== undefined && (riverEventKind(space.event)?.choices.length ?? 0) > 0;
  // Hearts are read afresh here, so an event on water stops being playable if the last heart is
  // gone.
  return hasChoices && (space.terrain !== terrainWater || dugoutHearts() > 0);
}

export function isUpgradeMade({ id }: RiverUpgrade) {
  return chosenRaceItems().includes(id);
}

export function isUpgradeReady({ ingredients }: RiverUpgrade) {
  const chosen = chosenRaceItems();
  return ingredients.every((item) => chosen.includes(item));
}

export function anyUpgradeReady() {
  return riverUpgrades.some(isUpgradeReady);
}

/** Makes one of the upgrades of three items that the team carries. */
export function makeRiverUpgrade(id: number) {
  const upgrade = riverUpgrades.find((one) => one.id === id);
  // Ingredients stay in the list after an upgrade is made, so being ready does not rule out a
  // second making; that takes the separate test.
  if (!upgrade || !isUnderWay() || !isUpgradeReady(upgrade) || isUpgradeMade(upgrade)) return;
  if (id === raceComradery) {
    // The shells are counted first, so removal is tried just when there are 50, and the upgrade is
    // added once they are gone.
    const isPaid =
      countItemInInventory(rareShell) >= comraderyShells && removeStackFromBags([rareShell, comraderyShells]);
    if (!isPaid) return showMessage(translateText("insufficient funds"));
    showAmount(-comraderyShells, pictureOfItem(rareShell), {
      colour: "#ff6666",
      name: nameOfItem(rareShell),
    });
  }
  addRaceItem(id);
}
