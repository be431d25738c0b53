import type { SceneAtWork, SceneTool } from "../../content/skills/types";
import type { BarPhase } from "../../ui/bars/ProgressBarView";

/** A pose and when it is reached: in parts of a stroke, or in milliseconds after a hit. */
type Pose = readonly [at: number, transform: string, easing?: string];

interface Motion {
  /** How long a stroke takes at its own pace; an action has as many as fit in best. */
  readonly strokeMillis: number;
  /** How the tool lies while nobody works. */
  readonly rest: string;
  /** The same at work, for whoever wants less motion; as at rest without one. */
  readonly still?: string;
  /** One stroke, from hit to hit. */
  readonly poses: readonly Pose[];
}

const slowly = "cubic-bezier(.45, 0, .4, 1)";
const falling = "cubic-bezier(.6, 0, 1, .7)";

/** The tool stays in what it hit for a moment, is lifted slowly, and falls fast. */
function swing(strokeMillis: number, hit: number, up: number): Motion {
  return {
    strokeMillis,
    rest: `rotate(${hit}deg)`,
    poses: [
      [0, `rotate(${hit}deg)`],
      [0.12, `rotate(${hit}deg)`, slowly],
      [0.7, `rotate(${up}deg)`, "ease-out"],
      [0.84, `rotate(${up + 5}deg)`, falling],
      [1, `rotate(${hit}deg)`],
    ],
  };
}

const onTheBoard = "rotate(62deg)";

const motions: Readonly<Record<SceneTool["motion"], Motion>> = {
  chop: swing(1250, -50, 20),
  mine: swing(1350, -40, 13),
  hammer: swing(950, -112, -52),
  saw: {
    strokeMillis: 800,
    rest: `translate(-4%, -1%) ${onTheBoard}`,
    poses: [
      [0, `translate(14%, 4%) ${onTheBoard}`],
      [0.08, `translate(14%, 4%) ${onTheBoard}`, slowly],
      [0.62, `translate(-20%, -6%) ${onTheBoard}`, "cubic-bezier(.5, 0, .7, 1)"],
      [1, `translate(14%, 4%) ${onTheBoard}`],
    ],
  },
  stir: {
    strokeMillis: 2000,
    rest: "translate(10%, 0) rotate(6deg)",
    poses: [
      [0, "translate(0, 6%)", "ease-out"],
      [0.22, "translate(-14%, 0) rotate(-6deg)", slowly],
      [0.55, "translate(15%, 0) rotate(9deg)", slowly],
      [0.82, "translate(3%, -16%) rotate(2deg)", falling],
      [1, "translate(0, 6%)"],
    ],
  },
  pick: {
    strokeMillis: 1700,
    rest: "none",
    poses: [
      [0, "scale(1.08, .9)", "ease-out"],
      [0.07, "scale(.97, 1.05)", "ease-in-out"],
      [0.14, "scale(1, 1)"],
      [0.24, "scale(1, 1)", slowly],
      [0.66, "translate(-46%, -34%) rotate(-16deg)", "ease-in-out"],
      [0.8, "translate(-30%, -44%) rotate(-4deg)", falling],
      [0.98, "scale(1, 1)"],
      [1, "scale(1.08, .9)"],
    ],
  },
  // The float goes under, the catch comes up, and the line is cast anew.
  fish: {
    strokeMillis: 4000,
    rest: "rotate(15deg)",
    still: "none",
    poses: [
      [0, "rotate(-2deg)", "cubic-bezier(.1, .8, .3, 1)"],
      [0.06, "rotate(12deg)", "ease-in-out"],
      [0.14, "rotate(10deg)", falling],
      [0.2, "rotate(-1.2deg)", "ease-out"],
      [0.26, "rotate(0deg)", "ease-in-out"],
      [0.45, "rotate(.6deg)", "ease-in-out"],
      [0.64, "rotate(-.3deg)", "ease-in-out"],
      [0.82, "rotate(.5deg)", "ease-in"],
      [0.86, "rotate(-1.1deg)", "ease-out"],
      [0.91, "rotate(.2deg)", "ease-in-out"],
      [0.96, "rotate(0deg)", "ease-in"],
      [1, "rotate(-2deg)"],
    ],
  },
  hover: {
    strokeMillis: 2600,
    rest: "none",
    poses: [
      [0, "scale(1.06, .94)", "ease-out"],
      [0.05, "none"],
      [0.12, "none", slowly],
      [0.72, "translate(0, -58%) rotate(5deg) scale(1.06)", "ease-in-out"],
      [0.86, "translate(0, -62%) rotate(0deg) scale(1.08)", falling],
      [1, "scale(1.06, .94)"],
    ],
  },
};

export function motionOf(tool: SceneTool) {
  return motions[tool.motion];
}

/** The strokes of an action: the last one ends with it. */
export function strokesOf({ duration, originMillis }: BarPhase, { strokeMillis }: Motion): BarPhase {
  return { duration: duration / Math.max(1, Math.round(duration / strokeMillis)), originMillis };
}

export function strokeFrames(motion: Motion): Keyframe[] {
  return motion.poses.map(([offset, transform, easing = "linear"]) => ({ offset, transform, easing }));
}

/** What follows a hit takes as long as it takes, however long the next one is in coming. */
function afterHit(duration: number, frames: readonly (readonly [at: number, frame: Keyframe])[]) {
  const timed = frames.map(([at, frame]) => ({ ...frame, offset: Math.min(1, at / duration) }));
  return [...timed, { ...timed.at(-1), offset: 1 }];
}

/** How far each moves at most, by how much it is shaken. */
const shaken: Readonly<Record<SceneAtWork["answer"], (by: number) => string>> = {
  sway: (by) => `rotate(${-0.7 * by}deg)`,
  jolt: (by) => `translate(${-0.6 * by}%, ${0.25 * by}%)`,
  hop: (by) => `translateY(${-0.9 * Math.abs(by)}%)`,
  swing: (by) => `rotate(${3 * by}deg)`,
  ripple: () => "none",
};

/** A short shake that dies away. */
export function shakeFrames(duration: number, answer: SceneAtWork["answer"], strength: number) {
  const swings = [0, 1, -0.6, 0.35, -0.15, 0];
  return afterHit(
    duration,
    swings.map((by, index) => [
      index * 70,
      { transform: shaken[answer](by * strength), easing: "ease-in-out" },
    ]),
  );
}

/** A bit flies up and falls; its way is measured by its own size. */
export function flightFrames(duration: number, [x, y]: readonly [number, number]) {
  const at = (part: number, height: number) =>
    `translate(${x * part}%, ${y * height}%) rotate(${x * part}deg)`;
  return afterHit(duration, [
    [0, { transform: `${at(0, 0)} scale(.5)`, opacity: 1, easing: "cubic-bezier(.2, .7, .5, 1)" }],
    [170, { transform: at(0.55, 1), opacity: 1, easing: "cubic-bezier(.5, 0, .9, .6)" }],
    [430, { transform: at(1, 0.1), opacity: 0 }],
  ]);
}

/** A ring on the water, or the light of a hit. */
export function ringFrames(duration: number, opacity: number) {
  return afterHit(duration, [
    [0, { transform: "scale(.15)", opacity, easing: "ease-out" }],
    [480, { transform: "scale(1)", opacity: 0 }],
  ]);
}
