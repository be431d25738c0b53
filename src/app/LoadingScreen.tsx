import { type CSSProperties, useRef } from "react";
import { getTimeAwayProgress } from "../rules/away/offlineProgress";
import { translateText } from "../text/translate";
import { LabeledIconButton } from "../ui/buttons/LabeledIconButton";
import { useModalFrame } from "../ui/overlays/useModalFrame";
import { Picture } from "../ui/pictures/Picture";
import { useGame } from "../ui/useGame";
import styles from "./LoadingScreen.module.css";
import { getStartStatus } from "./stage";
import { isRecentRestart, reportBug } from "./startStatus";

/** All is loaded in one go, so this is the only figure that anybody sees. */
const firstChunkPercent = 17;

/** Before the game knows its language, it says in English what it does. */
function translatedStatus(status: string, isCatchingUp: boolean) {
  if (isCatchingUp) return translateText("calculating offline gains");
  return status === "loading state" ? translateText("loading state {}%", firstChunkPercent) : undefined;
}

/** Covers the game while it starts, and while a long time away is worked out. */
export function LoadingScreen() {
  const frame = useRef<HTMLDivElement>(null);
  useModalFrame(frame);
  const status = useGame(getStartStatus);
  const away = useGame(getTimeAwayProgress);
  const translated = translatedStatus(status, away !== undefined);
  return (
    <div className={styles.screen} tabIndex={-1} ref={frame}>
      <Picture name="app_icon_1" className={styles.logo} />
      <div className={styles.foot}>
        <p role="status" lang={translated ? undefined : "en"}>
          {translated ?? status}
        </p>
        {away !== undefined && <div className={styles.bar} style={{ "--part": away } as CSSProperties} />}
        {useGame(isRecentRestart) && (
          <LabeledIconButton
            sign="bug"
            label={translateText("report a bug")}
            pressedColour="#e69f00"
            onTap={reportBug}
          />
        )}
      </div>
    </div>
  );
}
