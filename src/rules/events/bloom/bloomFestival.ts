/*
 * Runs a bloom festival from its start over perk, steps and team actions to the coins and the hat.
 * A tap on the board goes through onBloomBoxTap, which either lets the armed action change a
 * flower or takes a step; a step uses a turn, lets a day pass in all boxes and picks what blooms
 * where the player arrives. Progress lives in the stored values and the board in the saved boxes.
 * Starting resets both, one perk must be chosen before the board reacts, and a festival whose
 * turns are used up stays started until it is collected or ended.
 */
import { bloomFlowerKinds, grassChestKind, poppyKind } from "../../../content/events/bloom/flowers";
import {
  bloomTeamCatarina,
  bloomTeamCora,
  bloomTeamElijah,
  bloomTeamJoseph,
  bloomTeamLeif,
  bloomTeamSarah,
  bloomTeamTala,
  bloomTeamWilliam,
} from "../../../content/events/bloom/ids";
import { bloomFestivalEvent, seasonSpring } from "../../../content/events/ids";
import { grassChest, luckyHat, springCoin } from "../../../content/items/ids";
import { device } from "../../../device/device";
import { waitsForEcho } from "../../../player/activity/echoPreparation";
import { addOneItemToInventory, inventoryFullText } from "../../../player/bags/bags";
import { playerOwnsItem } from "../../../player/bags/ownership";
import { gearRegionTotals } from "../../../player/fight/effectiveEnemyStats";
import { showItems } from "../../../player/knowledge/itemAmounts";
import { noticeInterval, showMessage } from "../../../state/notices";
import { sessionOfGame } from "../../../state/sessionValues";
import {
  getBloomFestivalPickedFlowerIds,
  getBloomFestivalStarsHighScore,
  getBloomFestivalStarted,
  getCurrentBloomBoxId,
  getHasChosenBloomFestivalPerk,
  getIsBloomStartPutAway,
  getLastFlowerTypeIdForBloomFestival,
  getNumBloomFestival5StarsRemaining,
  getNumBloomFestivalFreeMovesRemaining,
  getNumBloomFestivalInstantDeathsRemaining,
  getNumBloomFestivalStars,
  getNumBloomFestivalWiltExtendersRemaining,
  getNumPoppiesPicked,
  getNumTurnsRemainingBloomFestival,
  setBloomFestivalPickedFlowerIds,
  setBloomFestivalStarsHighScore,
  setBloomFestivalStarted,
  setCurrentBloomBoxId,
  setHasChosenBloomFestivalPerk,
  setIsBloomStartPutAway,
  setLastFlowerTypeIdForBloomFestival,
  setNumBloomFestival5StarsRemaining,
  setNumBloomFestivalFreeMovesRemaining,
  setNumBloomFestivalInstantDeathsRemaining,
  setNumBloomFestivalStars,
  setNumBloomFestivalWiltExtendersRemaining,
  setNumPoppiesPicked,
  setNumTurnsRemainingBloomFestival,
} from "../../../state/values";
import { tones } from "../../../text/colours";
import { translateText } from "../../../text/translate";
import { isTeamMemberSelected, spendCoins } from "../seasonalEvents";
import { isSeasonEventOpen } from "../seasons";
import {
  type BloomFlower,
  bloomBoxes,
  bloomFlowers,
  isBlooming,
  isInFirstRow,
  neighbouringBoxes,
  nextDay,
  rerollBloomBoard,
  saveBloomBoxes,
  starValue,
} from "./bloomBoard";

/** What the team can do instead of a step. */
export type BloomAction = "freeMove" | "addFiveStars" | "extendBloom" | "clearFlower";

const starColour = "#ffea71";
export const baseTurns = 10;
export const starsPerSpringCoin = 10;
export const bloomRewardStars = 100;

const hasMember = (member: number) => isTeamMemberSelected(bloomFestivalEvent, member);

/** Each action with the member who knows it and what is left of it. */
export const bloomActions: readonly {
  readonly action: BloomAction;
  readonly member: number;
  /**
   * A function rather than a number, so that the count is read when it is needed and not when this
   * list is built.
   */
  readonly getUses: () => number;
  readonly setUses: (uses: number) => void;
}[] = [
  {
    action: "freeMove",
    member: bloomTeamElijah,
    getUses: getNumBloomFestivalFreeMovesRemaining,
    setUses: setNumBloomFestivalFreeMovesRemaining,
  },
  {
    action: "addFiveStars",
    member: bloomTeamTala,
    getUses: getNumBloomFestival5StarsRemaining,
    setUses: setNumBloomFestival5StarsRemaining,
  },
  {
    action: "extendBloom",
    member: bloomTeamJoseph,
    getUses: getNumBloomFestivalWiltExtendersRemaining,
    setUses: setNumBloomFestivalWiltExtendersRemaining,
  },
  {
    action: "clearFlower",
    member: bloomTeamCatarina,
    getUses: getNumBloomFestivalInstantDeathsRemaining,
    setUses: setNumBloomFestivalInstantDeathsRemaining,
  },
];

/**
 * Holds what the player armed by hand. Undefined can still mean an armed free move, so ask
 * armedBloomAction instead.
 */
const [getChosenAction, setChosenAction] = sessionOfGame<BloomAction | undefined>(undefined);

/** With the perk "Start from any space" there is one free move more until the first step. */
function startsAnywhere() {
  // A festival begins with 1 free move and the perk makes it 2. None can be spent without a step,
  // so before the first one more than 1 means the perk was taken.
  const isFirstStep = getCurrentBloomBoxId() === undefined;
  return isFirstStep && getNumBloomFestivalFreeMovesRemaining() > 1 && !getIsBloomStartPutAway();
}

/** What the next tap on the board does, besides a step. */
export function armedBloomAction(): BloomAction | undefined {
  // The player's own choice goes first; once it is used up, an unused free start comes back.
  return getChosenAction() ?? (startsAnywhere() ? "freeMove" : undefined);
}

export function isBloomFestivalOver() {
  // True between the last step and the end of the festival, while the stars wait to be collected;
  // endBloomFestival makes it false.
  return getBloomFestivalStarted() && getNumTurnsRemainingBloomFestival() < 1;
}

/** Whether the player can do something on the board now. */
function isBeingPlayed() {
  // The season matters for playing only: a finished festival can still be collected after spring.
  return getBloomFestivalStarted() && !isBloomFestivalOver() && isSeasonEventOpen(seasonSpring);
}

export function startBloomFestival() {
  setBloomFestivalStarted(true);
  // The end resets too, but the turns depend on the gear worn now, so they are worked out afresh
  // here.
  resetBloomFestival();
}

function resetBloomFestival() {
  setChosenAction(undefined);
  setIsBloomStartPutAway(false);
  setCurrentBloomBoxId(undefined);
  setNumBloomFestivalStars(0);
  setHasChosenBloomFestivalPerk(false);
  // Two points of ocean give one turn, and an odd point is lost: a total of 5 makes 10 + 2 = 12
  // turns.
  setNumTurnsRemainingBloomFestival(baseTurns + Math.trunc(gearRegionTotals().ocean / 2));
  setLastFlowerTypeIdForBloomFestival(undefined);
  // Has to be exactly 1, because startsAnywhere takes a higher number for the perk.
  setNumBloomFestivalFreeMovesRemaining(1);
  setNumBloomFestival5StarsRemaining(1);
  setNumBloomFestivalWiltExtendersRemaining(3);
  setNumBloomFestivalInstantDeathsRemaining(7);
  setNumPoppiesPicked(0);
  setBloomFestivalPickedFlowerIds([]);
  rerollBloomBoard();
}

/** Stops the festival; its stars count for the high score, however it ends. */
export function endBloomFestival() {
  if (!getBloomFestivalStarted()) return;
  setBloomFestivalStarted(false);
  // Must come before the reset, which sets the stars to 0.
  setBloomFestivalStarsHighScore(bloomHighScore());
  resetBloomFestival();
}

/** The best festival, the present one included. */
export function bloomHighScore() {
  return Math.max(getBloomFestivalStarsHighScore(), getNumBloomFestivalStars());
}

export function earnedSpringCoins() {
  // Stars short of a full ten pay nothing: 109 make 10 coins.
  return Math.trunc(getNumBloomFestivalStars() / starsPerSpringCoin);
}

/** Pays for the stars of a finished festival and ends it. */
export function collectBloomFestivalCoins() {
  // Also keeps a festival from being paid twice, since ending it clears the started flag this
  // check needs.
  if (!isBloomFestivalOver()) return;
  const coins = earnedSpringCoins();
  if (coins > 0) {
    // Spending a negative number adds the coins.
    spendCoins(bloomFestivalEvent, -coins);
    showItems(coins, springCoin, { colour: tones.good });
  }
  endBloomFestival();
}

export function canClaimBloomReward() {
  // The present festival counts as well, so the hat can be claimed while it is still being played.
  return bloomHighScore() >= bloomRewardStars && !playerOwnsItem(luckyHat);
}

/** The Lucky Hat, for a hundred stars. */
export function claimBloomReward() {
  if (!canClaimBloomReward() || waitsForEcho()) return;
  // Without room nothing is used up: the high score stays, and the hat can be claimed again later.
  if (!addOneItemToInventory(luckyHat)) showMessage(inventoryFullText());
  else showItems(1, luckyHat);
}

function canChoosePerk() {
  return isBeingPlayed() && !getHasChosenBloomFestivalPerk();
}

export function chooseRerollPerk() {
  if (!canChoosePerk()) return;
  setHasChosenBloomFestivalPerk(true);
  rerollBloomBoard();
}

export function chooseStartAnywherePerk() {
  if (!canChoosePerk()) return;
  setHasChosenBloomFestivalPerk(true);
  // Adds to the one free move there is already; the resulting 2 is what arms the free start.
  setNumBloomFestivalFreeMovesRemaining(getNumBloomFestivalFreeMovesRemaining() + 1);
}

export function chooseThreeStarsPerk() {
  if (!canChoosePerk()) return;
  setHasChosenBloomFestivalPerk(true);
  gainStars(3);
}

function gainStars(stars: number) {
  setNumBloomFestivalStars(getNumBloomFestivalStars() + stars);
  // A pick worth 0 stars shows no notice.
  if (stars > 0) {
    const spoken = translateText(stars === 1 ? "{} star." : "{} stars.", stars);
    showMessage(`${stars}★`, { colour: starColour, spoken });
  }
}

/** Arms an action for the next tap on the board, or puts it away. */
export function toggleBloomActionMode(action: BloomAction) {
  const entry = bloomActions.find((one) => one.action === action);
  // An action without uses can't be armed, which keeps useUp from counting below 0.
  if (!isBeingPlayed() || !entry || entry.getUses() <= 0) return;
  const isArmed = armedBloomAction() === action;
  setChosenAction(isArmed ? undefined : action);
  // Without this note a free start that is put away would arm itself again at once. Arming another
  // action leaves it alone, so the free start returns after that one.
  if (action === "freeMove") setIsBloomStartPutAway(isArmed);
}

/** Where the next step can go. */
export function bloomValidMoves(): readonly number[] {
  if (!getHasChosenBloomFestivalPerk()) return [];
  // A free move reaches any box, the present one included.
  if (armedBloomAction() === "freeMove") return bloomBoxes;
  const current = getCurrentBloomBoxId();
  // A stored box that is not on the board counts as none, and the player enters from the first row
  // again.
  return current !== undefined && bloomBoxes.includes(current)
    ? neighbouringBoxes(current)
    : bloomBoxes.filter(isInFirstRow);
}

/** What a flower in bloom brings in its box, before what the last pick adds. */
export function starsInBox(flower: BloomFlower, box: number) {
  return starValue(flower) + (isInFirstRow(box) && hasMember(bloomTeamSarah) ? 1 : 0);
}

/** With Cora in the team, a flower of the same kind as the last one counts twice. */
export function isDoubled({ kind }: BloomFlower) {
  // Before the first pick the last kind is undefined and equals no flower's kind, so nothing is
  // doubled.
  return hasMember(bloomTeamCora) && getLastFlowerTypeIdForBloomFestival() === kind;
}

/**
 * The free move is missing here because it changes no flower; onBloomBoxTap then goes on to the
 * step.
 */
const changes: { readonly [Action in BloomAction]?: (flower: BloomFlower) => BloomFlower | undefined } = {
  clearFlower: () => undefined,
  extendBloom: (flower) => ({ ...flower, daysInBloom: flower.daysInBloom + 3 }),
  addFiveStars: (flower) => ({ ...flower, stars: flower.stars + 5 }),
};

/** A step to the box, or what the armed action does there. */
export function onBloomBoxTap(box: number) {
  if (!isBeingPlayed()) return;
  if (!getHasChosenBloomFestivalPerk()) {
    showMessage(translateText("choose a perk first"));
    return;
  }
  const action = armedBloomAction();
  const change = action && changes[action];
  // A change works on any box, near or far, and takes no turn.
  if (change) changeFlower(box, change);
  else if (bloomValidMoves().includes(box)) stepTo(box);
}

function useUp(action: BloomAction) {
  const entry = bloomActions.find((one) => one.action === action);
  entry?.setUses(entry.getUses() - 1);
  setChosenAction(undefined);
}

function changeFlower(box: number, change: (flower: BloomFlower) => BloomFlower | undefined) {
  const flower = bloomFlowers()[box];
  const action = armedBloomAction();
  // On an empty box nothing happens: the action stays armed and keeps its use.
  if (!flower || !action) return;
  saveBloomBoxes(bloomFlowers().map((one, place) => (place === box ? change(flower) : one)));
  useUp(action);
}

function stepTo(box: number) {
  // Must come before the box is set. A free start is armed only while no box has been entered, so
  // afterwards it would no longer be seen and its free move would stay unspent.
  if (armedBloomAction() === "freeMove") useUp("freeMove");
  setCurrentBloomBoxId(box);
  // Counted before the pick, so that isSumDoubled below already sees the last turn as used up.
  setNumTurnsRemainingBloomFestival(getNumTurnsRemainingBloomFestival() - 1);
  // The day passes before anything is picked: a flower one day from blooming can be taken on
  // arrival, while one on its last day is gone.
  const flowers = bloomFlowers().map((flower) => nextDay(flower, device.chance));
  const found = flowers[box];
  const isPicked =
    found !== undefined && isBlooming(found) && !(found.kind === grassChestKind && waitsForEcho());
  if (isPicked) pick(found, box);
  // Only a picked box is emptied. A bud, or a chest during an echo run, stays and has aged a day
  // like the rest.
  saveBloomBoxes(flowers.map((flower, place) => (isPicked && place === box ? undefined : flower)));
  // Comes after the pick, whose flower may complete the kinds. It happens once, since no step
  // follows the last turn: 30 stars become 60.
  if (isSumDoubled()) setNumBloomFestivalStars(2 * getNumBloomFestivalStars());
}

/** At the end William doubles all stars of whoever has picked every kind. */
export function isSumDoubled() {
  return isBloomFestivalOver() && hasMember(bloomTeamWilliam) && collectedKinds() >= bloomFlowerKinds.length;
}

/** The stars as the last pick left them. */
export function starsBeforeDoubling() {
  // Halves the sum again after the doubling, so 60 gives back 30.
  return getNumBloomFestivalStars() / (isSumDoubled() ? 2 : 1);
}

/** How many kinds of flowers the player has picked; a chest is none. */
export function collectedKinds() {
  // Goes through the kinds and not the picks, so a kind picked several times counts once.
  return bloomFlowerKinds.filter(({ id }) => getBloomFestivalPickedFlowerIds().includes(id)).length;
}

function pick(flower: BloomFlower, box: number) {
  // The stars come first because they depend on the state changed below. With Leif, poppies of 1
  // star bring 1, 3 and 5, as each counts those before it; with the last kind already set, Cora
  // would double every flower.
  gainStars(starsInBox(flower, box) * (isDoubled(flower) ? 2 : 1));
  if (flower.kind === poppyKind && hasMember(bloomTeamLeif)) setNumPoppiesPicked(getNumPoppiesPicked() + 1);
  if (flower.kind === grassChestKind) pickChest();
  setBloomFestivalPickedFlowerIds([...getBloomFestivalPickedFlowerIds(), flower.kind]);
  setLastFlowerTypeIdForBloomFestival(flower.kind);
}

function pickChest() {
  // The stars are read first.
  const afterMillis = noticeInterval;
  if (!addOneItemToInventory(grassChest)) showMessage(inventoryFullText(), { afterMillis });
  else showItems(1, grassChest, { afterMillis });
}
