import {
  emilyAfterDefeat,
  emilyAfterWins,
  emilyOpening,
  emilyToMasters,
  portraitHint,
} from "../../../content/events/bear/emilyLines";
import { pickRandomSetMember } from "../../../device/chance";
import { device } from "../../../device/device";
import { sessionOfGame } from "../../../state/sessionValues";
import { getNumBearGamesWon } from "../../../state/values";

const answerMillis = 5000;
const hintMillis = 15_000;
const winsForReward = 5;

interface Talk {
  readonly sinceMillis: number;
  /** Each text with the time from which it stands there. */
  readonly lines: readonly (readonly [afterMillis: number, text: string])[];
}

const [getTalk, setTalk] = sessionOfGame<Talk>({ sinceMillis: 0, lines: [[0, emilyOpening]] });

function say(lines: Talk["lines"]) {
  setTalk({ sinceMillis: device.clock.now(), lines });
}

export function greetPlayer() {
  if (getNumBearGamesWon() < winsForReward) sayOpponentLine();
  else say([[0, emilyOpening]]);
}

/** Emily on the game that has ended, or at the beginning; a new line ends what she still wanted to say. */
export function sayOpponentLine({ hasBearWon = false } = {}) {
  const wins = getNumBearGamesWon();
  const [now, later] = hasBearWon
    ? emilyAfterDefeat
    : (emilyAfterWins[wins] ?? pickRandomSetMember(emilyToMasters, device.chance));
  const hint = wins === winsForReward ? [[hintMillis, portraitHint] as const] : [];
  say([[0, now], [answerMillis, later], ...hint]);
}

/** What she says at this moment. */
export function emilyLine() {
  const { sinceMillis, lines } = getTalk();
  const passed = device.clock.now() - sinceMillis;
  return lines.findLast(([after]) => passed >= after)?.[1] ?? emilyOpening;
}
