import type { InfoChip } from "../content/items/infoTable";
import type { SkillId } from "../content/progression/types";
import { signedNumber } from "../text/formatNumbers";
import { translateText } from "../text/translate";
import { markChanged } from "./changes";
import type { CardName, CardSubjects, PlainCardName, ScreenCall } from "./pages/cards";

interface Delayed {
  /** How long the notice waits before it is shown. */
  readonly afterMillis?: number;
}

/** Successes from the smaller to the greater. Each is celebrated with more than the one before. */
export type Success = "opening" | "level" | "lastLevel" | "find";

export interface MessageNotice extends Delayed {
  readonly kind: "message";
  readonly text: string;
  readonly colour?: string;
  readonly image?: string;
  /** What the thing that the message is about gives, as on its card. */
  readonly chips?: readonly InfoChip[];
  readonly scale?: number;
  /**
   * What a screen reader says in place of the text; "" for nothing. Without it, gains such as "+3" aren't read out: they
   * would drown everything else.
   */
  readonly spoken?: string;
  /**
   * What work and fights bring or use up, time and again: neither whoever reads something that lies over the page nor
   * the message before is disturbed by it, unless there is something to celebrate.
   */
  readonly isGain?: boolean;
  /** What is celebrated behind the text; without it, the message is a plain chip. */
  readonly success?: Success;
  /** The skill in whose colour it is celebrated, and whose bar flashes. */
  readonly skill?: SkillId;
}

export interface AnnouncementNotice extends Delayed {
  readonly kind: "announcement";
  readonly text: string;
}

export interface SoundNotice extends Delayed {
  readonly kind: "sound";
  readonly name: string;
  readonly volume: number;
}

export interface ScreenOptions extends Delayed {
  /** The player has asked for something and reads this at once; all else waits until nothing is open. */
  readonly answersTap?: boolean;
}

export type ScreenNotice = ScreenCall & ScreenOptions & { readonly kind: "screen" };

export type Notice = MessageNotice | AnnouncementNotice | SoundNotice | ScreenNotice;

/** How long each of several messages has for itself before the next one follows. */
export const noticeInterval = 1000;

/** Nobody reads more than this at once; the oldest ones go first. */
const mostWaiting = 100;

let waiting: Notice[] = [];

function addNotice(notice: Notice) {
  waiting.push(notice);
  if (waiting.length > mostWaiting) waiting.shift();
  markChanged();
}

type MessageOptions = Omit<MessageNotice, "kind" | "text">;

/** A short message over the page, in the player's language already. */
export function showMessage(text: string, options: MessageOptions = {}) {
  addNotice({ kind: "message", text, ...options });
}

export interface AmountOptions extends Omit<MessageOptions, "image" | "spoken"> {
  /** What a screen reader says with the number; without it, it says nothing of a gain. */
  readonly name?: string;
  /** What is shown in place of "+3". */
  readonly text?: string;
}

/** Tells with a picture how much of something has come or, below 0, gone: "+3". */
export function showAmount(
  amount: number,
  image: string | undefined,
  { name, text = signedNumber(amount), ...options }: AmountOptions = {},
) {
  const sentence = amount < 0 ? "minus {} {}" : "plus {} {}";
  showMessage(text, { image, spoken: name && translateText(sentence, Math.abs(amount), name), ...options });
}

/** Said by a screen reader, not shown. */
export function announce(text: string, options: Delayed = {}) {
  addNotice({ kind: "announcement", text, ...options });
}

export function playSoundEffect(name: string, volume: number, options: Delayed = {}) {
  addNotice({ kind: "sound", name, volume, ...options });
}

type AboutScreen<Name extends CardName> = [Name] extends [PlainCardName]
  ? [subject?: CardSubjects[Name], options?: ScreenOptions]
  : [subject: CardSubjects[Name], options?: ScreenOptions];

/** Shows a card by its name once nothing else is open; `subject` says about what. */
export function openScreen<Name extends CardName>(name: Name, ...[subject, options]: AboutScreen<Name>) {
  addNotice({ kind: "screen", ...({ name, subject } as ScreenCall), ...options });
}

/** Hands over all that waits, in order, and empties the list. */
export function takeNotices(): readonly Notice[] {
  const taken = waiting;
  waiting = [];
  return taken;
}

export function hasNotices() {
  return waiting.length > 0;
}
