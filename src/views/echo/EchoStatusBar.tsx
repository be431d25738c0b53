/*
 * Draws the bar for an echo run, with a countdown box, a wave box, or neither, depending on what
 * the clock readings give. The small functions at the top turn the remaining preparation time and
 * the wave state into plain values, which the bar reads through useClock. Tapping the cross-marked
 * box only raises a flag in local state, which brings up a dialog; the run is closed once that
 * dialog is confirmed.
 */
import { type CSSProperties, useState } from "react";
import { remainingEchoPrepMillis } from "../../player/activity/echoPreparation";
import {
  echoBandColour,
  echoCountdownText,
  echoWave,
  isEchoWaveShown,
} from "../../player/activity/echoStatus";
import { etherealsEarnedInRun } from "../../rules/echo/echoProgress";
import { closeEchoRun } from "../../rules/echo/echoRun";
import { setMoreMenuOpen } from "../../state/pages/pages";
import { getExpeditionsEchoEnemyIndex } from "../../state/values";
import { translateText } from "../../text/translate";
import { CountingNumber } from "../../ui/CountingNumber";
import { ConfirmCancelDialog } from "../../ui/overlays/ConfirmCancelDialog";
import { Picture } from "../../ui/pictures/Picture";
import { Sign } from "../../ui/pictures/Sign";
import { useClock } from "../../ui/useClock";
import { useGame } from "../../ui/useGame";
import styles from "./EchoStatusBar.module.css";

const lastSeconds = 10_000;

/**
 * A missing preparation time counts as 0, so the readings below treat it just like a countdown
 * that has run out.
 */
const remaining = () => remainingEchoPrepMillis() ?? 0;
/**
 * From 1 ms upwards there is a text. Below that the bar drops the countdown box and sets
 * data-fights instead.
 */
const shownCountdown = () => (remaining() < 1 ? "" : echoCountdownText(remaining()));
const shownColour = () => echoBandColour(remaining());
/**
 * Both ends are included: 10,000 gives 1, while 10,001 and 0 give 0. The component compares with 1
 * to get its boolean back.
 */
const isNearlyOver = () => Number(remaining() >= 1 && remaining() <= lastSeconds);
const isWaveShown = () => Number(isEchoWaveShown());

function confirmCancelEchoRun() {
  setMoreMenuOpen(false);
  closeEchoRun();
}

/** Tells on every page how far the run of an expedition's echo has come; a tap asks whether to end it. */
export function EchoStatusBar() {
  const [isAsking, setAsking] = useState(false);
  const colour = useClock(shownColour);
  const countdown = useClock(shownCountdown);
  const isUrgent = useClock(isNearlyOver) === 1;
  const showsWave = useClock(isWaveShown) === 1;
  const ask = () => setAsking(true);
  return (
    <>
      <aside
        className={styles.bar}
        style={{ "--band": colour } as CSSProperties}
        data-fights={!countdown || undefined}
      >
        {countdown && (
          <button
            type="button"
            className={styles.box}
            data-urgent={isUrgent || undefined}
            aria-label={translateText("{} remaining. Tap to end expedition.", countdown)}
            onClick={ask}
          >
            <b>{countdown}</b>
            <Sign name="cross" className={styles.end} />
          </button>
        )}
        {showsWave && <Wave onTap={ask} />}
      </aside>
      {isAsking && (
        <ConfirmCancelDialog
          title={translateText("Cancel Expedition?")}
          onConfirm={() => {
            setAsking(false);
            confirmCancelEchoRun();
          }}
          onCancel={() => setAsking(false)}
        />
      )}
    </>
  );
}

function Wave({ onTap }: { readonly onTap: () => void }) {
  // The wave and enemy come from the index itself, the earnings from the one before: at index 5,
  // echoWave gets 5 and etherealsEarnedInRun gets 4. The index is also the key of the wave text,
  // so React mounts that span afresh whenever it changes.
  const index = useGame(getExpeditionsEchoEnemyIndex);
  const [wave, enemy] = echoWave(index);
  const earned = etherealsEarnedInRun(index - 1);
  return (
    <>
      <button
        type="button"
        className={styles.box}
        aria-label={translateText("Wave {}, Enemy {}. Tap to end expedition.", wave, enemy)}
        onClick={onTap}
      >
        <Picture name="skull.png" className={styles.picture} />
        <span key={index} className={styles.wave} data-new={enemy === 1 || undefined}>
          {wave} - {enemy}
        </span>
        <Sign name="cross" className={styles.end} />
      </button>
      <span className={styles.box} role="img" aria-label={translateText("Ethereals earned: {}", earned)}>
        <Picture name="ethereal.png" className={styles.picture} />
        <span>
          +<CountingNumber value={earned} />
        </span>
      </span>
    </>
  );
}
