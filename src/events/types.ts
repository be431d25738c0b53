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
  readonly perkItem?: number;
}

/** The event of a season. */
export interface SeasonalEventDefinition {
  readonly id: number;
  readonly title: string;
  readonly colour: string;
  readonly icon: string;
  /** What the event pays and its shop takes. */
  readonly coinItem: number;
  /** Shown on the start button. */
  readonly picture: string;
  readonly shopPrices: readonly (readonly [itemId: number, price: number])[];
  /** The rare finds in the chests of its shop. */
  readonly chestRewards: readonly number[];
  readonly teamMembers: readonly TeamMember[];
}

/** A day of the year; months count from 1. */
export type CalendarDay = readonly [month: number, day: number];

export interface SeasonDefinition {
  readonly id: number;
  readonly title: string;
  readonly event: number;
  readonly firstDay: CalendarDay;
  readonly lastDay: CalendarDay;
}
