import { useEffect, useRef, useState } from "react";
import { randomBelow } from "../../device/chance";
import { device } from "../../device/device";
import { Picture } from "../../ui/pictures/Picture";
import { sceneStepMillis } from "../../ui/pictures/sceneStep";
import { useGame } from "../../ui/useGame";
import styles from "./MireLights.module.css";

interface Flicker {
  /** How long the lights keep still before it, in steps of the scene. */
  readonly restSteps: number;
  readonly flips: number;
  /** Whether the lights are on until then. */
  readonly wasLit: boolean;
}

/** The lights over the mire flicker once, four or six times, and then rest for a while. */
export function MireLights() {
  const [flicker, setFlicker] = useState<Flicker>({ restSteps: 25, flips: 6, wasLit: false });
  const lights = useRef<HTMLSpanElement>(null);
  const step = useGame(sceneStepMillis);
  useEffect(() => {
    if (window.matchMedia("(prefers-reduced-motion: reduce)").matches) return;
    const { restSteps, flips, wasLit } = flicker;
    return device.timers.after(restSteps * step, () => {
      const frames = Array.from({ length: flips + 1 }, (_, flip) => ({
        opacity: wasLit === (flip % 2 === 0) ? 1 : 0,
        easing: "step-end",
      }));
      const change = lights.current?.animate(frames, { duration: flips * step, fill: "forwards" });
      change?.addEventListener("finish", () => setFlicker(flickerAfter(flicker)));
    });
  }, [flicker, step]);
  return (
    <span ref={lights} className={styles.lights}>
      <Picture name="misty_mire0" className={styles.picture} />
    </span>
  );
}

function flickerAfter({ flips, wasLit }: Flicker): Flicker {
  const restSteps = 51 + randomBelow(50, device.chance);
  const roll = device.chance();
  return {
    restSteps,
    flips: roll < 0.33 ? 1 : roll < 0.66 ? 4 : 6,
    wasLit: wasLit === (flips % 2 === 0),
  };
}
