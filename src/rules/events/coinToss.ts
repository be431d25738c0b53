import {
  soundCoinHeads,
  soundCoinTails,
  soundRollFail,
  soundRollPass,
} from "../../content/audio/soundEffects";
import type { EventChoice, SeasonalEventId } from "../../content/events/types";
import type { Chance } from "../../device/chance";
import { device } from "../../device/device";
import { dropEvents, isAway, scheduleEvent } from "../../state/eventQueue";
import { simulationAwareNowMillis } from "../../state/gameClock";
import {
  announce,
  type MessageNotice,
  noticeInterval,
  playSoundEffect,
  showMessage,
} from "../../state/notices";
import { getCurrentPage } from "../../state/pages/pages";
import { sessionOfGame } from "../../state/sessionValues";
import { getFxVolumeOn } from "../../state/values";
import { translateText } from "../../text/translate";
import {
  applyChanges,
  type ChoiceBoard,
  type ChoiceChange,
  changeNotice,
  choiceDetails,
  coinsTossed,
  requiredSuccesses,
} from "./eventChoices";
import { seasonalEventForId } from "./seasonalEvents";

/** The coins of one choice. */
export interface CoinRoll {
  readonly requiredSuccesses: number;
  /** True for heads, in the order in which they drop. */
  readonly coins: readonly boolean[];
}

export function flipCoin(chance: Chance) {
  return chance() < 0.5;
}

export function countHeads({ coins }: CoinRoll) {
  return coins.filter(Boolean).length;
}

export function isCoinRollPassed(roll: CoinRoll) {
  return countHeads(roll) >= roll.requiredSuccesses;
}

/** No choice gets nearly as many, but a damaged save can say anything. */
const mostCoins = 100;

/** A toss of which only the heads were kept; they hold, even if fewer coins would be tossed now. */
export function restoredRoll(required: number, coinCount: number, heads: number): CoinRoll {
  const count = Math.min(mostCoins, Math.max(coinCount, heads));
  return { requiredSuccesses: required, coins: Array.from({ length: count }, (_, index) => index < heads) };
}

/** The time between two coins that drop. */
export function circleStaggerMillis(coinCount: number) {
  if (getFxVolumeOn()) return 400;
  if (coinCount < 8) return 250;
  if (coinCount < 12) return 200;
  return coinCount < 16 ? 150 : 100;
}

/** A toss that the player watches. What it brings is stored already. */
export interface WatchedToss {
  /** The seasonal event on whose board it lies. */
  readonly event: SeasonalEventId;
  readonly roll: CoinRoll;
  readonly shownCoins: number;
  /** The verdict has fallen. */
  readonly isOver: boolean;
  readonly notices: readonly Omit<MessageNotice, "kind">[];
  readonly laterNotices: readonly Omit<MessageNotice, "kind">[];
}

const [getToss, setToss] = sessionOfGame<WatchedToss | undefined>(undefined);

/** The event of each step: coin after coin, the verdict, and what is told a moment later. */
export const coinTossEvent = "coinToss";

/** The latest toss on the board of an event, until `forgetToss`. */
export function watchedToss(event: SeasonalEventId) {
  const toss = getToss();
  return toss?.event === event ? toss : undefined;
}

/** Whether coins are still dropping on the board: until then nothing may tell the result. */
export function isTossing(event: SeasonalEventId) {
  return watchedToss(event)?.isOver === false;
}

export function tossCoins(board: ChoiceBoard, choice: EventChoice): CoinRoll {
  return {
    requiredSuccesses: requiredSuccesses(board, choice),
    coins: Array.from({ length: coinsTossed(board, choice) }, () => flipCoin(device.chance)),
  };
}

/**
 * Tosses the coins of a choice, and gives and takes at once all that follows from them; the board keeps the
 * choice and `countHeads` in the same turn. Nothing happens when the choice can't be played: the player reads why.
 */
export function playEventChoice(board: ChoiceBoard, choice: EventChoice): CoinRoll | undefined {
  const details = choiceDetails(board, choice);
  if (details.refusal !== undefined) {
    showMessage(details.refusal);
    return undefined;
  }
  const roll = tossCoins(board, choice);
  const result = isCoinRollPassed(roll) ? details.pass : details.fail;
  applyChanges(board, [...result, ...details.always, ...details.afterwards]);
  const noticesOf = (changes: readonly ChoiceChange[]) =>
    changes.map((change) => changeNotice(board, change));
  for (const { text, ...options } of noticesOf(details.always)) showMessage(text, options);
  beginToss({
    event: board.event,
    roll,
    notices: noticesOf(result),
    laterNotices: noticesOf(details.afterwards),
  });
  return roll;
}

function beginToss(toss: Pick<WatchedToss, "event" | "roll" | "notices" | "laterNotices">) {
  const { length } = toss.roll.coins;
  const startMillis = simulationAwareNowMillis();
  const stagger = circleStaggerMillis(length);
  dropEvents(coinTossEvent);
  setToss({ ...toss, shownCoins: 0, isOver: false });
  for (let step = 0; step <= length; step += 1) {
    scheduleEvent({ kind: coinTossEvent, dueMillis: startMillis + step * stagger, subject: step });
  }
}

/** Whoever has left the board finds the result there, and hears nothing of it elsewhere. */
function isWatching({ event }: WatchedToss) {
  return !isAway() && getCurrentPage() === seasonalEventForId(event).page;
}

export function onCoinTossStep({ subject: step = 0 }: { readonly subject?: number }) {
  const toss = getToss();
  if (!toss) return;
  const { coins } = toss.roll;
  if (!isWatching(toss)) {
    dropEvents(coinTossEvent);
    setToss({ ...toss, shownCoins: coins.length, isOver: true });
  } else if (step < coins.length) {
    playSoundEffect(coins[step] ? soundCoinHeads : soundCoinTails, 1);
    setToss({ ...toss, shownCoins: step + 1 });
  } else if (toss.isOver) tell(toss.laterNotices);
  else tellVerdict(toss);
}

function tellVerdict(toss: WatchedToss) {
  const { roll, notices, laterNotices } = toss;
  const isPassed = isCoinRollPassed(roll);
  setToss({ ...toss, shownCoins: roll.coins.length, isOver: true });
  playSoundEffect(isPassed ? soundRollPass : soundRollFail, 1);
  announce(rollResultText(isPassed));
  tell(notices);
  if (laterNotices.length === 0) return;
  const dueMillis = simulationAwareNowMillis() + noticeInterval;
  scheduleEvent({ kind: coinTossEvent, dueMillis, subject: roll.coins.length });
}

function tell(notices: readonly Omit<MessageNotice, "kind">[]) {
  for (const { text, ...options } of notices) showMessage(text, options);
}

/** Shows the rest of the coins at once. */
export function finishToss(event: SeasonalEventId) {
  const toss = watchedToss(event);
  if (!toss || toss.isOver) return;
  dropEvents(coinTossEvent);
  tellVerdict(toss);
}

/** The board has done with its toss. */
export function forgetToss(event: SeasonalEventId) {
  if (!watchedToss(event)) return;
  dropEvents(coinTossEvent);
  setToss(undefined);
}

/** What is said of a result; before the verdict it is unknown. */
export function rollResultText(isPassed: boolean | undefined) {
  const result = isPassed === undefined ? "Unknown" : isPassed ? "passed" : "failed";
  return translateText("Roll result: {}", translateText(result));
}
