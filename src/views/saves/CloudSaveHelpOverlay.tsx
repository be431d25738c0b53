/*
 * Renders a card that explains the two places a backup can lie and why the cloud time can mislead
 * while the device is offline. It holds no state: whoever shows it decides how long it stays, and
 * a tap on the backdrop only calls onClose.
 */
import { translateText } from "../../text/translate";
import { HelpCard } from "../../ui/overlays/HelpCard";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { Sign } from "../../ui/pictures/Sign";
import styles from "./CloudSaveHelpOverlay.module.css";

export function CloudSaveHelpOverlay({ onClose }: { readonly onClose: () => void }) {
  // Translated once and used twice, as the label of the frame and as the visible heading, so that
  // the two can't drift apart.
  const title = translateText("Backup saves can be stored in two places:");
  return (
    <HelpOverlayFrame label={title} onBackdropTap={onClose}>
      <HelpCard>
        <h2 className={styles.title}>{title}</h2>
        <p className={styles.place}>
          <Sign name="phone" size="calc(4 * var(--h))" />
          {translateText("On this device")}
        </p>
        <p className={styles.place}>
          <Sign name="cloud" size="calc(4 * var(--h))" />
          {translateText("In the cloud")}
        </p>
        <p className={styles.text}>
          {translateText(
            "Cloud save uses {} to save games to your {} account.",
            "Google Play Games Services",
            "Google Drive",
          )}
        </p>
        <p className={styles.small}>
          {translateText(
            "Data is cached on device before sending to the cloud. If you are offline, the 'Last Backup' value for the cloud save likely refers to when it was cached and not when it was succesfully backed up.",
          )}
        </p>
      </HelpCard>
    </HelpOverlayFrame>
  );
}
