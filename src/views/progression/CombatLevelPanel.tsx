import { getCombatLevel, partOfCombatLevel } from "../../player/levels/combatLevel";
import { translateText } from "../../text/translate";
import { Picture } from "../../ui/pictures/Picture";
import { useGame } from "../../ui/useGame";
import styles from "./CombatLevelPanel.module.css";
import { LevelProgressGauge } from "./LevelProgressGauge";

/** The player's combat level, and how many of the skills that make it up have gone ahead. */
export function CombatLevelPanel({ onTap }: { readonly onTap: () => void }) {
  const level = useGame(getCombatLevel);
  const progress = useGame(partOfCombatLevel);
  return (
    <button type="button" className={styles.panel} onClick={onTap}>
      <Picture name="crossed_swords.png" className={styles.picture} />
      <span className="only-spoken">{translateText("Combat Level")} </span>
      {level}
      <LevelProgressGauge progress={progress} level={level} />
    </button>
  );
}
