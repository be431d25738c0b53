import type { ItemId, SkillId } from "../types";

/** A place where the one running activity can take place; combat locations are spots too. */
export interface Spot {
  readonly id: number;
  readonly name: string;
  /** The skill level that the place itself asks for; 1 where nothing is said. */
  readonly unlockLevel?: number;
}

/** A spot of a skill. The skill tells the kinds of spots apart. */
export interface SkillSpot extends Spot {
  readonly skill: SkillId;
  readonly imageKey: string;
}

/** A spot that yields one resource, as for woodcutting and mining; it opens with its resource. */
export interface SingleResourceSpot extends SkillSpot {
  readonly resource: ItemId;
}

/** A spot that yields one of several resources, as for fishing and gathering. */
export interface MultiResourceSpot extends SkillSpot {
  readonly resources: readonly ItemId[];
}

/** How often each kind of bird crosses a picture. */
export interface BirdColourWeights {
  readonly black?: number;
  readonly brown?: number;
  readonly white?: number;
}

export interface FishingSpot extends MultiResourceSpot {
  readonly birdColours: BirdColourWeights;
}

/** A place of production, where the player runs a recipe. */
export interface Station extends SkillSpot {
  /** The product of the recipe that a new game starts with; without one it is an offering. */
  readonly defaultProduct?: ItemId;
  /** Whether logs burn here. */
  readonly hasFire?: boolean;
}

/** The slot for what speeds a skill's work up, with all that its page says about it. */
export interface ToolSlot {
  readonly slot: number;
  readonly noneWorn: string;
  readonly noneHeld: string;
  /** What a screen reader says. */
  readonly change: string;
  /** What it adds about a worn piece: its name and how much faster the work goes. */
  readonly worn: string;
}

/** What stands beside the picture or under the buttons of one gathering page only. */
export type GatheringPart = "mapleSapBucket" | "sawmill" | "tide" | "grunionSwitch";

/** How the page of a gathering skill differs from the others. */
export interface GatheringPage {
  readonly skill: SkillId;
  readonly spots: readonly (SingleResourceSpot | MultiResourceSpot)[];
  /** Tiles in a row of the menu of spots. */
  readonly chooserColumns: number;
  readonly tool: ToolSlot;
  readonly startLabel: string;
  readonly stopLabel: string;
  readonly chooserLabel: string;
  readonly beforePicture?: GatheringPart;
  readonly afterPicture?: GatheringPart;
}

/** How the page of a production skill differs from the others. */
export interface StationPage {
  readonly station: number;
  readonly startLabel: string;
  readonly stopLabel: string;
  readonly chooserLabel: string;
  readonly birdColours: BirdColourWeights;
  /** Stands where other pages have the kinds of recipes. */
  readonly tool?: ToolSlot;
  /** Whether the menu of recipes tells how many can be made, and how much they heal. */
  readonly showsFoodInfo?: boolean;
}

/** A point of a place's picture, which is 600 wide and 700 high. */
export type ScenePoint = readonly [x: number, y: number];

/** What moves over the picture of a place while the player works there. */
export interface SceneTool {
  /** Unless the player wears something in the slot. */
  readonly picture: string;
  readonly slot?: number;
  /** A part of it that is put away while it rests. */
  readonly restsWithout?: string;
  readonly motion: "chop" | "mine" | "hammer" | "saw" | "stir" | "pick" | "fish" | "hover";
  readonly size: ScenePoint;
  /** Where in its picture it is held, from 0 to 1. */
  readonly grip: ScenePoint;
  /** From there to where it hits. */
  readonly reach: ScenePoint;
}

export interface SceneAtWork {
  readonly hit: ScenePoint;
  /** Whether the tool comes from the left. */
  readonly isMirrored?: boolean;
  /** Where the tool vanishes in what it stirs. */
  readonly surface?: number;
  /** What answers a hit, and the point of it that stays where it is. */
  readonly outline?: readonly ScenePoint[];
  readonly foot?: ScenePoint;
  readonly answer: "sway" | "jolt" | "hop" | "swing" | "ripple";
  /** What flies about. */
  readonly bits: "chips" | "sparks" | "drops" | "leaves";
  readonly colours: readonly string[];
}
