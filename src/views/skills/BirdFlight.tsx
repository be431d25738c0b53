import { type CSSProperties, useEffect, useState } from "react";
import type { BirdColourWeights } from "../../content/skills/types";
import { pickWeightedRandom, randomBelow } from "../../device/chance";
import { device } from "../../device/device";
import { PictureFrames } from "../../ui/pictures/PictureFrames";
import { sceneStepMillis } from "../../ui/pictures/sceneStep";
import { useGame } from "../../ui/useGame";
import styles from "./BirdFlight.module.css";

interface Flight {
  readonly flyingLeft: boolean;
  readonly flockSize: number;
  readonly colour: keyof BirdColourWeights;
  /** All lengths are in percent of the frame's height. */
  readonly top: number;
  /** How much it rises or falls on its way. */
  readonly drift: number;
}

/** The part of the picture over which they fly, in percent of the frame's height. */
type Extents = readonly [width: number, height: number];

interface BirdFlightProps {
  readonly colours: BirdColourWeights;
  readonly extents?: Extents;
}

/** From off one edge until the last of a flock is past the other: each step is one percent. */
const flightSteps = (width: number) => width + 25;

/** Now and then a few birds cross the picture that holds this. */
export function BirdFlight({ colours, extents: [width, height] = [22, 26] }: BirdFlightProps) {
  const [flight, setFlight] = useState<Flight>();
  const step = useGame(sceneStepMillis);
  const { black, brown, white } = colours;
  useEffect(() => {
    if (flight) return;
    return device.timers.after(restMillis(), () =>
      setFlight(planFlight({ black, brown, white }, [width, height])),
    );
  }, [flight, black, brown, white, width, height]);
  if (!flight) return null;
  const { flyingLeft, flockSize, colour, top, drift } = flight;
  return (
    <span
      className={styles.flock}
      style={
        {
          "--from": flyingLeft ? width + 5 : -5,
          "--to": flyingLeft ? -20 : width + 20,
          "--top": top,
          "--drift": drift,
          animationDuration: `${flightSteps(width) * step}ms`,
        } as CSSProperties
      }
      data-left={flyingLeft || undefined}
      onAnimationEnd={() => setFlight(undefined)}
      aria-hidden
    >
      {placesInFlock.slice(0, flockSize).map(([behind, below]) => (
        <span
          key={behind}
          className={styles.place}
          style={{ "--behind": flyingLeft ? behind : -behind, "--below": below } as CSSProperties}
        >
          <PictureFrames
            pictures={[0, 1, 2].map((frame) => `${colour}_bird_right${frame}.png`)}
            order="round"
            className={styles.bird}
          />
        </span>
      ))}
    </span>
  );
}

/** A V behind the first bird. */
const placesInFlock: readonly (readonly [behind: number, below: number])[] = [
  [0, 0],
  [5, 1.5],
  [4, -1.5],
  [10, 2.5],
  [9, -2.5],
];

/** The sky stays empty for 20 to 59 seconds. */
function restMillis() {
  return (20 + randomBelow(40, device.chance)) * 1000;
}

function planFlight(
  { black = 0, brown = 0, white = 0 }: BirdColourWeights,
  [width, height]: Extents,
): Flight {
  return {
    flockSize: flockSizeFor(device.chance()),
    flyingLeft: device.chance() < 0.5,
    top: device.chance() * height,
    drift: (0.25 - 0.5 * device.chance()) * flightSteps(width),
    colour: pickWeightedRandom<keyof BirdColourWeights>(
      [
        ["black", black],
        ["brown", brown],
        ["white", white],
      ],
      device.chance,
    ),
  };
}

function flockSizeFor(roll: number) {
  if (roll < 0.05) return 5;
  if (roll < 0.15) return 3;
  return roll < 0.35 ? 2 : 1;
}
