/*
 * Gives the shared rules in eventChoices what they need for the creek to coast event. Those rules
 * look up each word of a choice in the board below, to name it, draw it and carry out its change.
 * A choice passes through withTeam first; its coins are then its own, plus the salmon blessings if
 * it names that source, plus one for the torch token.
 */
import { riverEvents } from "../../../content/events/creek/riverEvents";
import type { RiverChoice, RiverEventKind } from "../../../content/events/creek/types";
import { creekToCoastEvent } from "../../../content/events/ids";
import type { EventChoice } from "../../../content/events/types";
import {
  getHasRiverRaceTorchToken,
  getNumSalmonBlessings,
  setCreekToCoastMinimapUnlocked,
} from "../../../state/values";
import { translateText } from "../../../text/translate";
import type { ChoiceBoard } from "../eventChoices";
import {
  addCreekToCoastDugoutHearts,
  addCreekToCoastHours,
  advanceCreekToCoastRow,
  dugoutHearts,
  isInRiverTeam,
  within,
} from "./raceProgress";

export function riverEventKind(id: number): RiverEventKind | undefined {
  return riverEvents.find((kind) => kind.id === id);
}

/** In the player's language. */
export function riverEventTitle(id: number) {
  const kind = riverEventKind(id);
  return kind ? translateText(kind.title) : "";
}

/** A blessing counts for every toss on white water; nobody gets nearly as many. */
const mostBlessings = 50;

export function salmonBlessings() {
  return within(getNumSalmonBlessings(), 0, mostBlessings);
}

/**
 * Returns a copy, so the record itself keeps its own number of heads. A choice of 3 heads eased by
 * someone in the team needs 2, while choiceDetails still reports 3 as baseHeads, which it reads
 * from the record.
 */
function withTeam(choice: EventChoice): EventChoice {
  const { easedBy } = choice as RiverChoice;
  if (easedBy === undefined || !isInRiverTeam(easedBy)) return choice;
  return { ...choice, heads: choice.heads - 1 };
}

export const riverChoiceBoard: ChoiceBoard = {
  event: creekToCoastEvent,
  words: {
    hours: {
      name: (hours) => translateText(hours === 1 ? "Hour" : "Hours", hours),
      picture: "stopwatch.png",
      isBurden: true,
      change: addCreekToCoastHours,
    },
    hearts: {
      name: (hearts) => translateText(hearts === 1 ? "Heart" : "Hearts", hearts),
      picture: "hp_icon.png",
      change: addCreekToCoastDugoutHearts,
      held: dugoutHearts,
      // Having both this and held lets refusalOf turn a choice down: a cost of 2 hearts is refused
      // with 1 left, but not with exactly 2.
      tooLittle: () => translateText("dugout health too low"),
    },
    rows: {
      name: (rows) => translateText(rows === 1 ? "Row" : "Rows", rows),
      picture: "move_forward.png",
      change: advanceCreekToCoastRow,
      spoken: (rows) => translateText("move forward {}", rows),
    },
    minimap: {
      name: () => translateText("Minimap"),
      picture: "minimap.png",
      change: () => setCreekToCoastMinimapUnlocked(true),
      spoken: () => translateText("minimap unlocked"),
    },
  },
  coinSources: {
    salmon: {
      name: () => translateText("Salmon Bonus"),
      picture: "chinook.png",
      count: salmonBlessings,
      isHiddenWhenNone: true,
    },
  },
  withTeam,
  extraCoins: () => (getHasRiverRaceTorchToken() ? 1 : 0),
};
