import type { ItemAmount, ItemId } from "../items/types";
import type { AppState } from "../pages";
import type { SkillId } from "../progression/types";
import type * as ids from "./ids";

type Names = typeof ids;

/** A table by these has a line for each event or season, or else doesn't compile. */
export type SeasonalEventId = Names[Extract<keyof Names, `${string}Event`>] & number;
export type SeasonId = Names[Extract<keyof Names, `season${string}`>] & number;

/** Someone who can be hired for an event. */
export interface TeamMember {
  /** Counted from 0 within the event. */
  readonly id: number;
  readonly name: string;
  readonly faceImage: string;
  readonly requiredCommunityLevel: number;
  /** In Rare Shells. */
  readonly hireCost: number;
  /** What the member does for the team; "{}" stands for the name of `perkItem`. */
  readonly perkText: string;
  readonly perkItem?: ItemId;
}

/** How much darker than the event's colour each of its shades is. */
export interface EventShades {
  readonly accent: number;
  readonly dark: number;
  readonly panel: number;
  readonly guide: number;
  /** Small red digits stand on these. */
  readonly guideCard: number;
  readonly guidePanel: number;
}

interface EventRecord {
  readonly id: SeasonalEventId;
  readonly title: string;
  readonly colour: string;
  /** How much darker its shades are, where the usual ones would turn to mud. */
  readonly shades?: EventShades;
  readonly icon: string;
  /** What the event pays and its shop takes. */
  readonly coinItem: ItemId;
  /** Shown on the start button. */
  readonly picture: string;
  /** Stands beside it on the way to the events. */
  readonly secondPicture: string;
  /** Of the dots that tell the open tab. */
  readonly dotColour: "green" | "yellow" | "blue";
  readonly shopPrices: readonly (readonly [itemId: ItemId, price: number])[];
  /** The rare finds in the chests of its shop. */
  readonly chestRewards: readonly ItemId[];
  readonly teamMembers: readonly TeamMember[];
}

/** What drops on the board when a choice is tossed for. */
interface TossedCoins {
  readonly picture: "mountain" | "summer";
  /** The colour around them, where the event's own won't do. */
  readonly frame?: string;
}

interface PlayedEvent {
  /** Where it is played. */
  readonly page: AppState;
  /** The card that explains it, which comes by itself with the first start. */
  readonly helpCard: "BloomHelpOverlay" | "CreekToCoastHelpOverlay" | "MountainHelpOverlay";
  /** Nothing where no choice is tossed for. */
  readonly tossedCoins: TossedCoins | undefined;
}

/** The event of a season; it has neither page nor help while it is still to come. */
export type SeasonalEventDefinition = EventRecord & (PlayedEvent | { readonly [Field in keyof PlayedEvent]: undefined });

/** A day of the year; months count from 1. */
export type CalendarDay = readonly [month: number, day: number];

export interface SeasonDefinition {
  readonly id: SeasonId;
  readonly title: string;
  readonly event: SeasonalEventId;
  readonly firstDay: CalendarDay;
  readonly lastDay: CalendarDay;
}

/** What a choice changes: amounts by the board's own words, such as "health", and items for the bags. */
export type ChoiceEffects<Word extends string = string> = string extends Word
  ? { readonly [word: string]: number | readonly ItemAmount[] | undefined }
  : { readonly [Name in Word]?: number } & { readonly items?: readonly ItemAmount[] };

/** So many levels of a skill bring one more coin each; "boosted" also counts levels that potions and tomes lend. */
export type ChoiceSkill = readonly [skill: SkillId, levelsPerCoin: number, counting?: "boosted"];

/** More heads that a choice may ask for; that was decided when its event was dealt. */
export interface RaisedBar {
  readonly heads: number;
  /** How often it comes about, as its card says. */
  readonly percent: number;
  readonly hint: string;
  /** Whether it has come about; the player learns it with the toss. */
  readonly isRaised?: boolean;
}

/** One way to deal with an event of a board: coins are tossed, and enough heads pass. */
export interface EventChoice<Word extends string = string> {
  /** "{}" stands for the name of `labelItem`; without a text, that name is all. */
  readonly label?: string;
  readonly labelItem?: ItemId;
  readonly picture?: string;
  /** How many heads pass. */
  readonly heads: number;
  readonly coins: number;
  readonly skills?: readonly ChoiceSkill[];
  /** Coins for each unit of something that the board counts, such as blessings. */
  readonly unitCoins?: readonly [source: string, coinsPerUnit: number];
  /** What has to be there, though it isn't taken. */
  readonly needs?: ChoiceEffects<Word>;
  /** What comes whatever the toss, such as a cost. */
  readonly always?: ChoiceEffects<Word>;
  /** The same, but told only after the result. */
  readonly afterwards?: ChoiceEffects<Word>;
  readonly pass?: ChoiceEffects<Word>;
  readonly fail?: ChoiceEffects<Word>;
  readonly raise?: RaisedBar;
}
