/*
 * Shows two columns of times for fights against Arborion: the running and latest ones, and the
 * best one with a button to the rewards. Both read arborionTimes for the given place and show
 * nothing if it gives none. The column of latest times also reports to the rules when Arborion has
 * been in view for a moment, and takes that back when it goes.
 */
import { useEffect } from "react";
import type { CombatLocation } from "../../content/combat/types";
import { device } from "../../device/device";
import { arborionTimes, setArborionInSight } from "../../rules/combat/arborionTimes";
import { openCard } from "../../state/pages/pages";
import { tones } from "../../text/colours";
import { formatDecimals } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { VectorImage } from "../../ui/pictures/VectorImage";
import { useGame } from "../../ui/useGame";
import styles from "./ArborionTimes.module.css";
import { RunningSeconds } from "./RunningSeconds";

interface ArborionTimesProps {
  readonly location: CombatLocation;
}

/**
 * Turns milliseconds into seconds before formatting: 12340 becomes 12.34.
 */
function secondsText(millis: number) {
  return formatDecimals(millis / 1000, 2, 2);
}

/**
 * How long the times must stay on the screen before Arborion counts as in sight.
 */
const glanceMillis = 1000;

/** How long Arborion stands already, and how long the last times; the older, the fainter. */
export function ArborionLast({ location }: ArborionTimesProps) {
  const times = useGame(() => arborionTimes(location));
  // The effect depends on this flag and not on the times themselves; otherwise each new times
  // object would restart the wait.
  const isThere = times !== undefined;
  useEffect(() => {
    if (!isThere) return;
    const stopWaiting = device.timers.after(glanceMillis, () => setArborionInSight(true));
    // Stopping the timer comes with the reset, so that leaving within the first second can't set
    // the sight afterwards.
    return () => {
      stopWaiting();
      setArborionInSight(false);
    };
  }, [isThere]);
  if (!times) return null;
  // A running fight takes place 0, so the finished times move down by one.
  const offset = times.startMillis === undefined ? 0 : 1;
  return (
    <div className={styles.times}>
      <h2 className={styles.title}>{translateText("Last 5")}</h2>
      {times.startMillis !== undefined && (
        <span className={styles.first}>
          <RunningSeconds key={times.startMillis} startMillis={times.startMillis} />
        </span>
      )}
      {times.last.map((millis, index) => {
        // Size and opacity fall with the place: place 0 has 17.5 and 1, place 2 has 14.5 and 0.82.
        // During a running fight the newest finished time is at place 1, with 16 and 0.91.
        const place = index + offset;
        return (
          <span
            key={`${place} ${millis}`}
            className={place === 0 ? styles.first : undefined}
            style={{ fontSize: `calc(${17.5 - 1.5 * place} * var(--t))`, opacity: 1 - 0.09 * place }}
          >
            {secondsText(millis)}
          </span>
        );
      })}
    </div>
  );
}

/** The best time, and the way to what it is worth. */
export function ArborionBest({ location }: ArborionTimesProps) {
  // Without a best time a non-breaking space is shown, so that the line isn't empty. The button
  // glows while a reward is waiting.
  const times = useGame(() => arborionTimes(location));
  if (!times) return null;
  return (
    <div className={styles.times}>
      <h2 className={styles.title}>{translateText("Best")}</h2>
      <b className={styles.best}>{times.best === undefined ? "\u00a0" : secondsText(times.best)}</b>
      <LabeledIconButton
        label={translateText("open Arborion rewards")}
        margins={[0, 0]}
        glowColour={times.isRewardWaiting ? tones.good : undefined}
        onTap={() => openCard("ArborionRewardsScreen")}
      >
        <VectorImage name="time-is-money" size="calc(4.5 * var(--h))" />
      </LabeledIconButton>
    </div>
  );
}
