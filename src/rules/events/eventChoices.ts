import { nameOfItem } from "../../catalogue/itemNames";
import type { ChoiceEffects, EventChoice, RaisedBar, SeasonalEventId } from "../../content/events/types";
import type { ItemAmount, ItemId } from "../../content/items/types";
import { addItemStackToInventory, hasInventoryRoomFor, inventoryFullText } from "../../player/bags/bags";
import { pictureOfItem } from "../../player/knowledge/itemPictures";
import { effectiveSkillLevel } from "../../player/levels/effectiveSkillLevel";
import { learnedSkillLevel } from "../../player/levels/levels";
import { skillDisplayName, skillForId } from "../../player/levels/skills";
import type { MessageNotice } from "../../state/notices";
import { tones } from "../../text/colours";
import { signedNumber } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";

/** What a word of a board's choices stands for. */
export interface ChoiceWord {
  /** In the player's language, as it is called beside the amount. */
  readonly name: (amount: number) => string;
  readonly picture: string;
  /** The less of it the better, as of hours. */
  readonly isBurden?: boolean;
  readonly change: (amount: number) => void;
  /** How much there is, where a choice may ask for some. */
  readonly held?: () => number;
  /** What the player reads when there is too little, in the player's language. */
  readonly tooLittle?: () => string;
  /** What is said of a change where "plus 2 hours" isn't it. */
  readonly spoken?: (amount: number) => string;
}

/** Something that a board counts and that brings coins to some choices. */
export interface CoinSource {
  readonly name: () => string;
  readonly picture: string;
  readonly count: () => number;
  /** Says nothing of itself while there is none. */
  readonly isHiddenWhenNone?: boolean;
}

/** What a board hands in, so that its choices can be shown and played. */
export interface ChoiceBoard {
  /** The seasonal event, which has colours and coins of its own. */
  readonly event: SeasonalEventId;
  readonly words: Readonly<Record<string, ChoiceWord>>;
  readonly coinSources?: Readonly<Record<string, CoinSource>>;
  /** The choice as the team and what it carries make it. */
  readonly withTeam?: (choice: EventChoice) => EventChoice;
  /** Coins that every choice gets besides. */
  readonly extraCoins?: () => number;
  /** Whether the team knows which bars are raised. */
  readonly knowsRaisedBars?: () => boolean;
}

/** One thing that a choice brings or takes. */
export interface ChoiceChange {
  /** A word of the board; without one it is an item. */
  readonly word?: string;
  readonly item?: ItemId;
  /** In the player's language. */
  readonly name: string;
  readonly picture: string;
  /** Below 0 it is taken. */
  readonly amount: number;
  readonly isGood: boolean;
}

/** Why a choice gets more coins than its own. */
export interface CoinRow {
  /** What counts, in the player's language, such as "Attack levels". */
  readonly unitName: string;
  readonly picture: string;
  /** How many of these make a unit. */
  readonly unitCount?: number;
  readonly ownedUnits: number;
  readonly coinsPerUnit: number;
}

/** A choice as it stands now, for its card, the guide, the toss and all that is said of it. */
export interface ChoiceDetails {
  /** In the player's language. */
  readonly label: string;
  readonly picture?: string;
  /** The heads that pass, as far as the player can know. */
  readonly heads: number;
  readonly coins: number;
  /** What both would be without team, levels and luck. */
  readonly baseHeads: number;
  readonly baseCoins: number;
  readonly coinRows: readonly CoinRow[];
  readonly pass: readonly ChoiceChange[];
  readonly fail: readonly ChoiceChange[];
  readonly always: readonly ChoiceChange[];
  readonly afterwards: readonly ChoiceChange[];
  readonly raise?: RaisedBar;
  /** The chance of passing; where the bar may be raised, the chance in that case follows. */
  readonly chances: readonly number[];
  /** Why it can't be played now, in the player's language. */
  readonly refusal?: string;
}

function changesOf(board: ChoiceBoard, effects: ChoiceEffects = {}): readonly ChoiceChange[] {
  return Object.entries(effects).flatMap(([word, value]): readonly ChoiceChange[] => {
    if (typeof value === "object") return value.map(itemChange);
    const meaning = board.words[word];
    if (!meaning || !value) return [];
    const isGood = value > 0 !== (meaning.isBurden ?? false);
    return [{ word, name: meaning.name(Math.abs(value)), picture: meaning.picture, amount: value, isGood }];
  });
}

function itemChange([item, amount]: ItemAmount): ChoiceChange {
  return { item, name: nameOfItem(item), picture: pictureOfItem(item), amount, isGood: true };
}

/** What has to be there, and what the player reads when it isn't. */
function refusalOf(board: ChoiceBoard, { pass, always, needs }: EventChoice) {
  const gains = changesOf(board, pass);
  if (gains.some(({ item }) => item !== undefined && !hasInventoryRoomFor(item))) return inventoryFullText();
  const costs = changesOf(board, always).filter(({ amount }) => amount < 0);
  const lacking = [...costs, ...changesOf(board, needs)].find(({ word = "", amount }) => {
    const held = board.words[word]?.tooLittle && board.words[word].held?.();
    return held !== undefined && held < Math.abs(amount);
  });
  return lacking && board.words[lacking.word ?? ""]?.tooLittle?.();
}

function coinRowsOf(board: ChoiceBoard, { skills = [], unitCoins }: EventChoice): readonly CoinRow[] {
  const rows = skills.map(([skill, unitCount, counting]): CoinRow => {
    const level = counting === "boosted" ? effectiveSkillLevel(skill) : learnedSkillLevel(skill);
    return {
      unitName: translateText("{} levels", skillDisplayName(skill)),
      picture: skillForId(skill)?.iconFile ?? "",
      unitCount,
      ownedUnits: Math.max(0, Math.trunc(level / unitCount)),
      coinsPerUnit: 1,
    };
  });
  const source = unitCoins && board.coinSources?.[unitCoins[0]];
  if (!source) return rows;
  const ownedUnits = Math.max(0, source.count());
  if (ownedUnits === 0 && source.isHiddenWhenNone) return rows;
  const [, coinsPerUnit] = unitCoins;
  return [...rows, { unitName: source.name(), picture: source.picture, ownedUnits, coinsPerUnit }];
}

/** The heads that pass, whether the player knows of a raised bar or not. */
function headsNeeded({ heads, raise }: EventChoice) {
  return heads + (raise?.isRaised ? raise.heads : 0);
}

/** How many coins a choice tosses now. */
export function coinsTossed(board: ChoiceBoard, record: EventChoice) {
  const choice = board.withTeam?.(record) ?? record;
  return coinRowsOf(board, choice).reduce(
    (sum, { ownedUnits, coinsPerUnit }) => sum + ownedUnits * coinsPerUnit,
    choice.coins + (board.extraCoins?.() ?? 0),
  );
}

/** All that can be said of a choice; once its result is known, nothing about it is uncertain. */
export function choiceDetails(board: ChoiceBoard, record: EventChoice, isResultKnown = false): ChoiceDetails {
  const choice = board.withTeam?.(record) ?? record;
  const { raise, heads } = choice;
  const coins = coinsTossed(board, record);
  const isUncertain = raise !== undefined && !isResultKnown && !board.knowsRaisedBars?.();
  const needed = isUncertain ? [heads, heads + raise.heads] : [headsNeeded(choice)];
  return {
    label: choiceLabel(choice),
    picture: choice.picture,
    heads: needed[0] ?? heads,
    coins,
    baseHeads: record.heads,
    baseCoins: record.coins,
    coinRows: coinRowsOf(board, choice),
    pass: changesOf(board, choice.pass),
    fail: changesOf(board, choice.fail),
    always: changesOf(board, choice.always),
    afterwards: changesOf(board, choice.afterwards),
    raise: raise && { heads: raise.heads, percent: raise.percent, hint: raise.hint },
    chances: needed.map((count) => passChance(count, coins)),
    refusal: refusalOf(board, choice),
  };
}

function choiceLabel({ label, labelItem }: EventChoice) {
  return label ? translateText(label, nameOfItem(labelItem)) : nameOfItem(labelItem);
}

/** The heads that the toss of a choice has to show, whatever the player knows. */
export function requiredSuccesses(board: ChoiceBoard, choice: EventChoice) {
  return headsNeeded(board.withTeam?.(choice) ?? choice);
}

export function applyChanges(board: ChoiceBoard, changes: readonly ChoiceChange[]) {
  for (const { word = "", item, amount } of changes) {
    if (item !== undefined) addItemStackToInventory([item, amount]);
    else board.words[word]?.change(amount);
  }
}

/** The probability that at least so many of the coins show heads. */
export function passChance(heads: number, coins: number) {
  if (heads <= 0) return 1;
  let ways = 1;
  let passing = 0;
  for (let count = 0; count <= coins; count += 1) {
    if (count >= heads) passing += ways;
    ways = (ways * (coins - count)) / (count + 1);
  }
  return passing / 2 ** coins;
}

const chanceWords = [
  [0, "impossible"],
  [0.2, "very unlikely"],
  [0.4, "unlikely"],
  [0.6, "in the middle"],
  [0.8, "likely"],
] as const;

export function chanceWord(chance: number) {
  return translateText(chanceWords.find(([most]) => chance <= most)?.[1] ?? "very likely");
}

export function changeColour({ isGood }: ChoiceChange) {
  return isGood ? tones.good : tones.bad;
}

export function changeText({ amount }: ChoiceChange) {
  return signedNumber(amount);
}

/** The short message that tells of a change. */
export function changeNotice(board: ChoiceBoard, change: ChoiceChange): Omit<MessageNotice, "kind"> {
  const { word = "", name, picture, amount } = change;
  const said = amount < 0 ? "minus {} {}" : "plus {} {}";
  return {
    text: changeText(change),
    image: picture,
    colour: changeColour(change),
    spoken: board.words[word]?.spoken?.(amount) ?? translateText(said, Math.abs(amount), name),
  };
}

/** What a row of a card says in words. */
export function coinRowText({ coinsPerUnit, unitCount = 1, unitName }: CoinRow) {
  return translateText("Gain {} token for every {} {}", coinsPerUnit, unitCount, unitName);
}

export function coinRowTextWithTotal(row: CoinRow) {
  return `+${row.ownedUnits * row.coinsPerUnit}. ${coinRowText(row)}`;
}

export function alwaysText({ isGood, amount, name }: ChoiceChange) {
  return translateText(isGood ? "Gain: {} {}" : "Cost: {} {}", Math.abs(amount), name);
}

export function passText({ amount, name }: ChoiceChange) {
  return translateText("Pass and gain {} {}", Math.abs(amount), name);
}

export function failText({ amount, name }: ChoiceChange) {
  return translateText("Fail and lose {} {}", Math.abs(amount), name);
}

export function raiseBarText({ hint, heads }: RaisedBar) {
  return `${translateText(hint)}\n${translateText("This raises the bar for passing by {}", heads)}`;
}

export function chanceText(chances: readonly number[]) {
  const [chance = 0, harder] = chances.map(chanceWord);
  return harder === undefined
    ? translateText("Chance of passing: {}", chance)
    : translateText("Chance of passing: {} or {}", chance, harder);
}

export function tallyText({ heads, coins }: Pick<ChoiceDetails, "heads" | "coins">) {
  return translateText("Number needed to pass:\n{} of {}", heads, coins);
}

/** All that a card shows, for whoever listens to it. */
export function choiceSpokenText(details: ChoiceDetails) {
  const { label, pass, fail, always, afterwards, coinRows, raise, chances } = details;
  return [
    translateText("Choose: {}", label),
    ...pass.map(passText),
    ...fail.map(failText),
    ...coinRows.map(coinRowTextWithTotal),
    ...[...always, ...afterwards].map(alwaysText),
    ...(raise ? [raiseBarText(raise)] : []),
    tallyText(details),
    chanceText(chances),
  ].join("\n");
}
