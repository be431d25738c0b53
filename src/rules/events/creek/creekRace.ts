/*
 * Starts and ends the river race and tells what phase it is in; its state lives in stored values.
 * A reset zeroes those values and deals items, storms and a river, and only then does the race
 * count as started. From there on the phase is worked out at each call: started, season and coast
 * say whether it runs, and a pending space holds back the finish. High score and pay both wait for
 * that finish, so whoever settles the last space must clear it before calling settleHighScore.
 */
import { nameOfItem } from "../../../catalogue/itemNames";
import { raceBalloon, teamMemberQwintif } from "../../../content/events/creek/ids";
import { allRiverItems } from "../../../content/events/creek/raceItems";
import { creekToCoastEvent, seasonSummer } from "../../../content/events/ids";
import { cedarDugout, redFirDugout, summerCoin } from "../../../content/items/ids";
import { carpentrySkill } from "../../../content/progression/ids";
import { pickSeveral, randomBelow } from "../../../device/chance";
import { device } from "../../../device/device";
import { showItems } from "../../../player/knowledge/itemAmounts";
import { pictureOfItem } from "../../../player/knowledge/itemPictures";
import { resourceUnlockLevel } from "../../../player/knowledge/requiredLevels";
import { effectiveSkillLevel } from "../../../player/levels/effectiveSkillLevel";
import {
  getCreekToCoastDuration,
  getCreekToCoastHighScore,
  getCreekToCoastStarted,
  getNumSummerCoins,
  getRiverRaceDugoutLevel,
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
} from "../../../state/values";
import { tones } from "../../../text/colours";
import { translateText } from "../../../text/translate";
import { flipCoin, forgetToss } from "../coinToss";
import { isSeasonEventOpen } from "../seasons";
import { generateRiverEvents } from "./dealRiver";
import { hasReachedCoast, isInRiverTeam, riverColumnCount, setStyleBonusTaken, within } from "./raceProgress";
import {
  chosenRaceItems,
  pendingSpace,
  type RiverSpace,
  riverSpaces,
  saveRiverSpaces,
  saveStorm,
  stormIds,
} from "./riverBoard";

/** How many items a race begins with, and a trading post has, to choose one from. */
export const offeredItemCount = 3;
const firstWindow = 3;

/** A race whose season has closed waits; at the coast it can still be brought to its end. */
export function isRacing() {
  return getCreekToCoastStarted() && (isSeasonEventOpen(seasonSummer) || hasReachedCoast());
}

/** The race is run, and its results wait for the player. */
export function isRaceFinished() {
  return getCreekToCoastStarted() && hasReachedCoast() && !pendingSpace();
}

export function isRaceUnderWay() {
  return isRacing() && !isRaceFinished();
}

/** Also how many hearts a race starts with: 1 without a dugout, 2 with Red Fir, 3 with Cedar. */
export function dugoutLevel() {
  return within(getRiverRaceDugoutLevel(), 1, 3);
}

/**
 * Asked only at a reset, which stores the answer, so a level gained on the way counts from the
 * next race. Cedar is checked first, for whoever can make it can have the better dugout.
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
  // Indexed by level: 1 finds no dugout, 2 finds Red Fir and 3 Cedar.
  const dugout = [undefined, undefined, redFirDugout, cedarDugout][dugoutLevel()];
  if (dugout === undefined) return { name: translateText("No Dugout"), picture: "alpha_dugout.png" };
  return { name: nameOfItem(dugout), picture: pictureOfItem(dugout) };
}

/** The best time counts as soon as nothing can change it any more. */
export function settleHighScore() {
  // Does nothing while a space is pending, and nothing more when called again, as the hours must
  // be below the score.
  if (isRaceFinished() && getCreekToCoastDuration() < getCreekToCoastHighScore()) {
    setCreekToCoastHighScore(getCreekToCoastDuration());
  }
}

/** Says where something waits for the team; nowhere once it is settled. */
export function setPendingMove(space: RiverSpace | undefined) {
  // The toss, the choice and the goods belong to the space left behind and must not show at the
  // next one.
  forgetToss(creekToCoastEvent);
  // Row 5, column 3 is stored as "5,3".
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
  const offered = pickSeveral(offeredItemCount, allRiverItems, device.chance);
  setRiverRaceStartingItemIds(offered.map(({ id }) => id));
  // Both hold as long as no space has been entered.
  setRiverRaceOnlyWaterSoFar(true);
  setRiverRaceNoWaterSoFar(true);
  for (const storm of stormIds) {
    saveStorm(storm, {
      column: randomBelow(riverColumnCount, device.chance),
      isMovingRight: flipCoin(device.chance),
    });
  }
  // Comes after the zeroing above, which would send the team back to row 0.
  if (isInRiverTeam(teamMemberQwintif)) {
    setLastChosenColumn(5);
    setCreekToCoastRow(1);
  }
  saveRiverSpaces(generateRiverEvents(riverSpaces()));
}

export function startCreekToCoastRace() {
  resetCreekToCoastRace();
  setCreekToCoastStarted(true);
}

/** In Summer Coins. */
export function creekToCoastRaceReward(hours = getCreekToCoastDuration()) {
  // A limit itself belongs to the lower pay: 39 hours pay 8, but 40 pay 6, and 80 pay 1.
  if (hours < 40) return 8;
  if (hours < 50) return 6;
  if (hours < 60) return 4;
  return hours < 80 ? 2 : 1;
}

/** Pays for the race once, and makes room for the next. */
export function creekToCoastRaceEnd() {
  if (!isRaceFinished()) return;
  // Must come before the race stops being started, for after that isRaceFinished is false and no
  // score would be set. In the same way the guard above keeps a second call from paying again.
  settleHighScore();
  setCreekToCoastStarted(false);
  const reward = creekToCoastRaceReward();
  setNumSummerCoins(getNumSummerCoins() + reward);
  showItems(reward, summerCoin, { colour: tones.good });
}

/**
 * Pays nothing and leaves the high score alone; the race's other values stay until the next reset.
 */
export function abandonCreekToCoastRace() {
  forgetToss(creekToCoastEvent);
  setCreekToCoastStarted(false);
}
