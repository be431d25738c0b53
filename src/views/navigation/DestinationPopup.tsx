import { goToDestination } from "../../rules/navigation/goToDestination";
import type { Destination } from "../../state/pages/cards";
import { closeCard } from "../../state/pages/pages";
import { tones } from "../../text/colours";
import { translateText } from "../../text/translate";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { Picture } from "../../ui/pictures/Picture";
import styles from "./DestinationPopup.module.css";

/** An enemy, a place or a game, with the way there. */
export function DestinationPopup({ subject }: { readonly subject: Destination }) {
  const hasWay = subject.isBearGame || subject.combatLocation !== undefined;
  return (
    <HelpOverlayFrame label={subject.title} onBackdropTap={() => closeCard("DestinationPopup")}>
      <div className={styles.card}>
        <h2 className={styles.title}>{subject.title}</h2>
        <Picture name={subject.image} className={styles.picture} />
      </div>
      {hasWay && (
        <div className={styles.goThere}>
          <LabeledIconButton
            sign="goThere"
            signColour={tones.good}
            label={translateText("go to location")}
            onTap={() => goToDestination(subject)}
          />
        </div>
      )}
    </HelpOverlayFrame>
  );
}
