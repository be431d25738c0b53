import { enemyById, enemyImageKey } from "../../catalogue/enemies";
import { krakalakenEnemy } from "../../content/combat/ids";
import { closeCard } from "../../state/pages/pages";
import { translateText } from "../../text/translate";
import { HelpOverlay } from "../../ui/overlays/HelpOverlay";
import { Picture } from "../../ui/pictures/Picture";
import styles from "../help/helpTexts.module.css";

const close = () => closeCard("DeepWaterUnlockedNotice");

/** A quest has opened a place that is there only while the tide is high. */
export function DeepWaterUnlockedNotice() {
  const enemy = enemyById(krakalakenEnemy);
  const title = translateText("Deep Water Unlocked");
  return (
    <HelpOverlay label={title} onOk={close} pointsTo={{ signs: ["combat"], close }}>
      <div className={styles.card}>
        <Picture name={enemy ? `${enemyImageKey(enemy)}1.png` : ""} className={styles.picture} />
        <h2 className={styles.title}>{title}</h2>
        <p className={styles.text}>
          {translateText(
            "As the tides rise, a new foe can be found spending time closer to shore. Find this new enemy in the gated combat menu.",
          )}
        </p>
      </div>
    </HelpOverlay>
  );
}
