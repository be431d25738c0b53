import { type ReactNode, useLayoutEffect, useRef } from "react";
import { translateText } from "../text/translate";
import { watchGoneButtons } from "./buttons/nextStep";
import { watchSecondTaps } from "./buttons/secondTaps";
import { useSlowTaps } from "./buttons/useLongPress";
import styles from "./GameFrame.module.css";
import { Sign } from "./pictures/Sign";
import { setUsableScreenSize, watchZoom } from "./sizes";
import { toneProperties } from "./toneProperties";

/** Fills a phone; on a wide window it keeps a phone's shape in the middle, if that leaves room to play. */
export function GameFrame({ children }: { readonly children: ReactNode }) {
  const frame = useRef<HTMLDivElement>(null);
  useSlowTaps();
  useLayoutEffect(() => {
    const element = frame.current as HTMLDivElement;
    // Reading `clientWidth` here would lay out the page once more than it is painted.
    const observer = new ResizeObserver(() => setUsableScreenSize(element.clientWidth, element.clientHeight));
    observer.observe(element);
    return () => observer.disconnect();
  }, []);
  useLayoutEffect(watchZoom, []);
  // Its listeners on `window` have to come before all others.
  useLayoutEffect(watchSecondTaps, []);
  useLayoutEffect(watchGoneButtons, []);
  return (
    <>
      <div className={styles.frame} ref={frame}>
        <div className={styles.content} style={toneProperties}>
          {children}
        </div>
      </div>
      <p className={styles.sideways}>
        <Sign name="turnPhone" size="64px" />
        {translateText("Turn your phone to play.")}
      </p>
    </>
  );
}
