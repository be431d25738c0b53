/*
 * Explains a run of the expedition's echo in one card and shows the player's best result in a
 * second one. The preparation time and the record come from the game, the rest is fixed text. A
 * tap on the backdrop goes to finishHelp and not straight to closeCard, so this overlay is ended
 * as a help.
 */
import { echoPrepMinutes } from "../../player/activity/echoPreparation";
import { echoWave } from "../../player/activity/echoStatus";
import { finishHelp } from "../../rules/help/firstHelps";
import { getBestExpeditionsEchoEnemyIndex } from "../../state/values";
import { translateText } from "../../text/translate";
import { HelpCard } from "../../ui/overlays/HelpCard";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { useGame } from "../../ui/useGame";
import styles from "./EchoCards.module.css";
import { EchoTitle } from "./EchoTitle";

/** What a run of the expedition's echo is about. It has no button: a tap anywhere closes it. */
export function EchoHelpOverlay() {
  // Read from the game instead of being written into the text, so the sentence follows the
  // preparation time that echoPrepMinutes reports.
  const minutes = useGame(echoPrepMinutes);
  // This is an index into the enemies of the echo, not a figure to show as it is; echoWave turns
  // it into the parts that a player reads.
  const best = useGame(getBestExpeditionsEchoEnemyIndex);
  // An index of 0 stands for no record and reads "n/a". Otherwise the parts are joined with a
  // dash, so parts of 3 and 2 would read "3 - 2". The space in front belongs to both cases.
  const bestText = best === 0 ? ` ${translateText("n/a")}` : ` ${echoWave(best).join(" - ")}`;
  return (
    <HelpOverlayFrame
      label={translateText("Expedition's Echo")}
      onBackdropTap={() => finishHelp("EchoHelpOverlay")}
      passTapsThrough
    >
      <HelpCard className={styles.texts}>
        <EchoTitle ruled />
        <p className={styles.text}>
          {translateText(
            "\nStarting with nothing, you have {} minutes to gather supplies and craft resources.",
            minutes,
          )}
        </p>
        <p className={styles.text}>
          {translateText(
            "\nOnce the timer ends, you'll have the chance to test your mettle against more and more difficult enemies.",
          )}
        </p>
        <p className={styles.text}>
          {translateText(
            "\nDefeating enemies from the expedition grants Ethereals which are used to purchase rewards.",
          )}
        </p>
        <p className={`${styles.text} ${styles.warning}`}>
          {translateText("\n* All craftable potions will be immediately stopped on starting the expedition")}
        </p>
        <p className={`${styles.text} ${styles.warning}`}>
          {translateText(
            "\n* Items gained during the expedition are temporary and will not leave the expedition",
          )}
        </p>
      </HelpCard>
      <HelpCard className={styles.best}>{translateText("Best Expedition: {}", bestText)}</HelpCard>
    </HelpOverlayFrame>
  );
}
