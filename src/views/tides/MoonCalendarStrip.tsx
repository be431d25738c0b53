/*
 * Draws a row of day tiles, each coloured and marked by the moon phase of its day. All tiles
 * derive from one moment read at mount, which also decides which tile is today. The tiles are
 * hidden from screen readers, and the section's label speaks for them.
 */
import { useState } from "react";
import { dayMillis } from "../../device/clock";
import { device } from "../../device/device";
import { moonPhaseOn } from "../../rules/tides/moonPhase";
import { moonPhaseColour, moonPhaseDisplayName, moonPhaseSymbol } from "../../rules/tides/moonPhaseNames";
import { lightenColor } from "../../text/colours";
import { formatDayInWords } from "../../text/formatDates";
import styles from "./MoonCalendarStrip.module.css";

const daysShown = 30;
const daysSpoken = 10;

/** The moon of the coming days, today first. */
export function MoonCalendarStrip() {
  // Read once through the initialiser, so keys and the today comparison stay the same across
  // renders; the first entry equals this value exactly.
  const [nowMillis] = useState(() => device.clock.now());
  const days = Array.from({ length: daysShown }, (_, day) => nowMillis + day * dayMillis);
  return (
    // biome-ignore lint/a11y/noNoninteractiveTabindex: whoever has no finger on it scrolls it by keys
    <section className={styles.strip} aria-label={spokenDays(days)} tabIndex={0}>
      {days.map((millis) => (
        <Day key={millis} millis={millis} isToday={millis === nowMillis} />
      ))}
    </section>
  );
}

/**
 * The label covers the first 10 of the 30 days, one per line.
 */
function spokenDays(days: readonly number[]) {
  return days
    .slice(0, daysSpoken)
    .map((millis) => {
      const phase = moonPhaseOn(millis);
      // Takes the symbol out of the name, so that the words alone are spoken.
      const name = moonPhaseDisplayName(phase).replace(moonPhaseSymbol(phase), "").trim();
      return `${formatDayInWords(millis)}, ${name}`;
    })
    .join("\n");
}

function Day({ millis, isToday }: { readonly millis: number; readonly isToday: boolean }) {
  const phase = moonPhaseOn(millis);
  const colour = moonPhaseColour(phase);
  const borderColor = isToday ? "#33333380" : lightenColor(colour, 50);
  return (
    <span className={styles.day} style={{ background: colour, borderColor }} aria-hidden>
      <b>{new Date(millis).getDate()}</b>
      <b className={styles.moon}>{moonPhaseSymbol(phase)}</b>
    </span>
  );
}
