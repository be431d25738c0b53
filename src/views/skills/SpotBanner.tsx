import type { ReactNode } from "react";
import { isTutorialUnderWay } from "../../player/knowledge/tutorialStep";
import { messagesRiseHere } from "../../ui/overlays/messageSpot";
import { Picture } from "../../ui/pictures/Picture";
import { useGame } from "../../ui/useGame";
import styles from "./SpotBanner.module.css";

interface SpotBannerProps {
  /** In the player's language already. */
  readonly name: string;
  /** The file of the picture; without it, what lies in the banner is all there is to see. */
  readonly picture?: string;
  /** What a screen reader says before the name. */
  readonly spokenBefore?: string;
  /** Fires, frames, birds and notes over the picture. */
  readonly children?: ReactNode;
}

/** The framed picture of a spot or station with its name. It gives way where a screen is short. */
export function SpotBanner({ name, picture, spokenBefore, children }: SpotBannerProps) {
  // There, Cora talks before the picture.
  const isLesson = useGame(isTutorialUnderWay);
  return (
    <figure className={styles.banner}>
      <div className={styles.scene} {...(isLesson ? {} : messagesRiseHere)}>
        {picture && <Picture name={picture} className={styles.picture} />}
        {children}
      </div>
      <figcaption className={styles.name}>
        {spokenBefore && <span className="only-spoken">{spokenBefore} </span>}
        {name}
      </figcaption>
    </figure>
  );
}
