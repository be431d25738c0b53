/*
 * Shows one tide figure, the time to the next low tide and the chart of coming waters in a help
 * overlay. Both figures come from the same tide state, and the subject picks which one is shown
 * and under which label. OK and a tap on the backdrop do the same thing: close the card.
 */
import { minuteMillis } from "../../device/clock";
import { currentTideState } from "../../rules/tides/tides";
import { closeCard } from "../../state/pages/pages";
import { formatDurationCompact, formatDurationWords } from "../../text/formatDurations";
import { percentText } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { HelpOverlay } from "../../ui/overlays/HelpOverlay";
import { useGame } from "../../ui/useGame";
import { TideChart } from "./TideChart";
import styles from "./TideHelpView.module.css";

interface TideHelpViewProps {
  /** What the player asks about: how fast low water lets them gather, or how high the water is for a fight. */
  readonly subject: "speedBonus" | "highness";
}

/** What the tide does for the player now, and the waters to come. */
export function TideHelpView({ subject }: TideHelpViewProps) {
  const { fallen, minutesToNextTide } = useGame(currentTideState);
  // Cut to a whole percent before use, so the two figures are complements that sum to 100: a
  // fallen of 0.756 gives a bonus of 75 and a highness of 25.
  const bonus = Math.trunc(100 * fallen);
  // The duration formatters are fed milliseconds, while the tide state counts minutes.
  const untilNextMillis = minutesToNextTide * minuteMillis;
  const title = translateText("Tide Stats");
  const close = () => closeCard("TideHelpView");
  return (
    <HelpOverlay label={title} onOk={close} onBackdropTap={close}>
      <div className={styles.stats}>
        <h2 className={styles.title}>{title}</h2>
        <dl className={styles.lines}>
          <dt>{translateText(subject === "speedBonus" ? "Speed Bonus:" : "Tide Highness:")}</dt>
          <dd>{percentText(subject === "speedBonus" ? bonus : 100 - bonus)}</dd>
          <dt>{translateText("Next Low Tide:")}</dt>
          <dd>
            <span aria-hidden>{formatDurationCompact(untilNextMillis, { showSeconds: false })}</span>
            <span className="only-spoken">
              {formatDurationWords(untilNextMillis, { showSeconds: false })}
            </span>
          </dd>
        </dl>
        <TideChart />
        <p className={styles.note}>{translateText("* made with real Oregon tide data!")}</p>
      </div>
    </HelpOverlay>
  );
}
