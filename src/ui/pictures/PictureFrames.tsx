import { useLayoutEffect, useRef } from "react";
import { device } from "../../device/device";
import { useGame } from "../useGame";
import { Picture } from "./Picture";
import styles from "./PictureFrames.module.css";
import { sceneStepMillis } from "./sceneStep";

interface PictureFramesProps {
  /** The files of the frames. */
  readonly pictures: readonly string[];
  /** "back and forth" runs 0, 1, 2, 1, 0; "round" begins anew after the last. */
  readonly order: "back and forth" | "round";
  /** How long each is shown; as long as all scenes do without one. */
  readonly stepMillis?: number;
  readonly label?: string;
  readonly className?: string;
}

/** Pictures that follow one another by themselves, in phase with the clock. */
export function PictureFrames(props: PictureFramesProps) {
  const { pictures, order, label, className = "" } = props;
  const sceneStep = useGame(sceneStepMillis);
  const step = props.stepMillis ?? sceneStep;
  const frames = useRef<HTMLSpanElement>(null);
  // Other pictures are other elements, whose animations have to start too.
  const names = pictures.join();
  useLayoutEffect(() => {
    const { length: count } = names.split(",");
    if (window.matchMedia("(prefers-reduced-motion: reduce)").matches) return;
    const shown = order === "round" ? roundOrder(count) : backAndForthOrder(count);
    const running = [...(frames.current?.children ?? [])].map((frame, index) =>
      runFrame(frame, shown, index, step),
    );
    return () => {
      for (const animation of running) animation.cancel();
    };
  }, [names, order, step]);
  return (
    <span
      className={`${styles.frames} ${className}`}
      ref={frames}
      {...(label ? { role: "img", "aria-label": label } : { "aria-hidden": true })}
    >
      {pictures.map((name) => (
        <Picture key={name} name={name} className={styles.frame} />
      ))}
    </span>
  );
}

function roundOrder(count: number) {
  return Array.from({ length: count }, (_, index) => index);
}

function backAndForthOrder(count: number) {
  const there = roundOrder(count);
  return [...there, ...there.slice(1, -1).reverse()];
}

/** Shows one frame at its places in the order, by an animation of its `opacity`. */
function runFrame(frame: Element, shown: readonly number[], index: number, step: number) {
  const opacities = shown.map((at) => (at === index ? 1 : 0));
  const keyframes = [...opacities, 0].map((opacity, at) => ({
    opacity,
    offset: at / shown.length,
    easing: "step-end",
  }));
  const duration = shown.length * step;
  const animation = frame.animate(keyframes, { duration, iterations: Number.POSITIVE_INFINITY });
  animation.currentTime = device.clock.now() % duration;
  return animation;
}
