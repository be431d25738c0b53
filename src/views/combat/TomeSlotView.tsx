/*
 * Draws one tome slot as a button with its picture, count, charge marks and a ring for a running
 * effect. TomeSlotView gets the state of the slot from shownTome and sends taps and long presses
 * back with the slot number. ChargeMarks and EffectRing only draw what they are given. The ring's
 * movement belongs to CSS, so it has to be mounted anew whenever its starting point must be
 * computed again.
 */
import { type CSSProperties, useState } from "react";
import { device } from "../../device/device";
import { holdTomeSlot, pressTomeSlot, shownTome, tomeSlotLevels } from "../../rules/inventory/tomeSlots";
import { formatAbbreviatedCount } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { useWakings } from "../../ui/bars/useWakings";
import { oneTapAtATime } from "../../ui/buttons/secondTaps";
import { useLongPress } from "../../ui/buttons/useLongPress";
import { WithLongPressButton } from "../../ui/buttons/WithLongPressButton";
import { Picture } from "../../ui/pictures/Picture";
import { Sign } from "../../ui/pictures/Sign";
import { useGame } from "../../ui/useGame";
import styles from "./TomeSlotView.module.css";

/** A slot for a tome: a tap reads what is in it, a long press changes it. */
export function TomeSlotView({ slot }: { readonly slot: number }) {
  // A locked slot shows just the lock in place of picture, marks and count. The faded picture
  // style needs both a name and a count of 0, which keeps an empty slot apart from a tome that has
  // run out.
  const tome = useGame(() => shownTome(slot));
  const hold = () => holdTomeSlot(slot);
  const longPress = useLongPress(hold);
  // This number is part of the ring's key together with the effect's start. A change of either
  // mounts a new EffectRing, which reads the clock again; otherwise it would keep the elapsed time
  // of its first render.
  const wakings = useWakings();
  const count = formatAbbreviatedCount(tome.count);
  const name = tome.name ?? translateText("no tome");
  // A locked slot names the level it requires instead of its contents. A slot without an entry in
  // tomeSlotLevels would be announced with level 0.
  const label = tome.isLocked
    ? translateText("Requires combat level {}", tomeSlotLevels.get(slot) ?? 0)
    : `${name}. ${translateText("Number in inventory:")} ${count}`;
  return (
    <WithLongPressButton label={label} longPressLabel={translateText("Select new tome")} onLongPress={hold}>
      <button
        type="button"
        className={styles.slot}
        style={{ "--colour": tome.colour } as CSSProperties}
        aria-label={label}
        onClick={() => pressTomeSlot(slot)}
        {...oneTapAtATime}
        {...longPress}
      >
        {tome.isLocked ? (
          <Sign name="lock" size="calc(5 * var(--h))" />
        ) : (
          <>
            <Picture
              name={tome.picture}
              className={tome.name && tome.count === 0 ? `${styles.picture} ${styles.none}` : styles.picture}
            />
            {tome.marks !== undefined && <ChargeMarks lit={tome.marks} />}
            <span className={styles.count} data-empty={!tome.name || undefined}>
              {count}
            </span>
          </>
        )}
        {tome.running && <EffectRing key={`${tome.running.startMillis} ${wakings}`} {...tome.running} />}
      </button>
    </WithLongPressButton>
  );
}

/** The middle one always shines, the others with every quarter of the darkness. */
function ChargeMarks({ lit }: { readonly lit: number }) {
  // The array is the order on screen, with mark 0 in the middle, and a mark is lit once the number
  // reaches it. For lit = 2 the marks 1, 2 and 0 shine and 3 and 4 stay dark; from 4 on the whole
  // row also counts as full.
  return (
    <span className={styles.marks} data-full={lit >= 4 || undefined} aria-hidden>
      {[1, 2, 0, 3, 4].map((mark) => (
        <span key={mark} className={styles.mark} data-lit={lit >= mark || undefined} />
      ))}
    </span>
  );
}

/**
 * Both are in milliseconds, and startMillis must come from the same clock as device.clock, since
 * the two are subtracted.
 */
interface EffectRingProps {
  readonly startMillis: number;
  readonly duration: number;
}

/** What is left of the tome's effect: two halves that turn away one after the other. */
function EffectRing({ startMillis, duration }: EffectRingProps) {
  // Read once per mount, so a render in the middle of the effect doesn't move the ring.
  const [elapsed] = useState(() => device.clock.now() - startMillis);
  // The elapsed time is negated for the stylesheet: a start at 5000 and a clock at 6200 give
  // "-1200ms". Both halves inherit these two properties from the ring.
  const times = { "--duration": `${duration}ms`, "--elapsed": `${-elapsed}ms` } as CSSProperties;
  return (
    <span className={styles.ring} style={times} aria-hidden>
      {["right", "left"].map((side) => (
        <span key={side} className={styles.half} data-side={side}>
          <span className={styles.arc} />
        </span>
      ))}
    </span>
  );
}
