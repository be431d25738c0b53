import type { tutorialSteps } from "./tutorialSteps";

export type TutorialStep = (typeof tutorialSteps)[number];

/** One thing that somebody says; a face on the right looks to the left. */
export interface StoryLine {
  readonly speaker: "Arthur" | "Cora";
  readonly text: string;
  readonly faceOnRight?: boolean;
  /** How long it stands alone before the story goes on by itself. */
  readonly millis?: number;
}

/** A part of the story that the player only watches. */
export interface StoryScene {
  readonly picture: string;
  readonly lines: readonly StoryLine[];
}
