import type { CSSProperties } from "react";
import { isExpeditionsEchoOpen } from "../../player/activity/echoPreparation";
import { isEchoWaveShown } from "../../player/activity/echoStatus";
import { getHasSeenAHelpScreen, getHasSeenCombatHelp } from "../../state/values";
import { translateText } from "../../text/translate";
import { beckons } from "../buttons/beckoning";
import { legibleColour } from "../legibleColour";
import { messagesRiseHere } from "../overlays/messageSpot";
import { Sign } from "../pictures/Sign";
import { useClock } from "../useClock";
import { useGame } from "../useGame";
import styles from "./PageHeader.module.css";

interface PageHeaderProps {
  /** In the player's language already. */
  readonly title: string;
  readonly colour?: string;
  /** White by default, for which the bar is darkened as far as it needs. */
  readonly titleColour?: string;
  readonly iconColour?: string;
  /** Points out the help of this very page. */
  readonly forceGlow?: boolean;
  /** Keeps room beside the title, where a board leaves what work brings. */
  readonly hasBoard?: boolean;
  /** Opens the page's help, wherever the bar is tapped; without it there is no help button. */
  readonly onHelp?: () => void;
}

/** The title bar of a page. Its help button glows until the player has looked at help. */
export function PageHeader(props: PageHeaderProps) {
  const { title, colour = "#444444", titleColour, iconColour, forceGlow = false, hasBoard, onHelp } = props;
  const helpIsNews = useGame(isHelpNews);
  // The bar of an echo run lies beside it.
  const isNarrow = useGame(isExpeditionsEchoOpen);
  const isTitleCovered = useClock(isEchoWaveTold) === 1;
  const glows = forceGlow || helpIsNews;
  return (
    <header
      className={styles.header}
      data-narrow={isNarrow || undefined}
      data-board={(hasBoard && !isNarrow) || undefined}
      style={
        {
          "--colour": titleColour ? colour : legibleColour(colour),
          "--title": titleColour,
          "--icon": iconColour,
          "--letters": title.length,
        } as CSSProperties
      }
    >
      <span className={styles.messages} {...messagesRiseHere} />
      <h1 className={styles.title} data-covered={isTitleCovered || undefined}>
        {title}
      </h1>
      {onHelp && (
        <button
          type="button"
          className={glows ? `${styles.help} ${styles.glowing}` : styles.help}
          aria-label={translateText("Show Help")}
          onClick={onHelp}
          {...beckons(glows ? "help" : undefined)}
        >
          <span className={styles.face}>
            <Sign name="help" />
          </span>
        </button>
      )}
    </header>
  );
}

/** From the first fight on, until any page's help has been opened. */
function isHelpNews() {
  return getHasSeenCombatHelp() && !getHasSeenAHelpScreen();
}

const isEchoWaveTold = () => Number(isExpeditionsEchoOpen() && isEchoWaveShown());
