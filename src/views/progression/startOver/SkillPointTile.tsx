/*
 * Shows one skill with its speed bonus, as a button that spends a skill point on it. The tile
 * keeps no state of its own: spendSkillPoint acts on the game, and bonus, lock and points left are
 * all read from there.
 */
import type { SkillId } from "../../../content/progression/types";
import { skillDisplayName, skillForId } from "../../../player/levels/skills";
import {
  availableSkillPoints,
  spendSkillPoint,
  spentSkillPoints,
} from "../../../rules/progression/skillPoints";
import { getAssistiveMode, getSkillLegacyPoints } from "../../../state/values";
import { percentText } from "../../../text/formatNumbers";
import { translateText } from "../../../text/translate";
import { does } from "../../../ui/buttons/secondTaps";
import { LockableImage } from "../../../ui/pictures/LockableImage";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import styles from "./SkillPointTile.module.css";

/** A skill that a tap makes a tenth faster, as long as there are points. */
export function SkillPointTile({ skill }: { readonly skill: SkillId }) {
  const points = useGame(() => getSkillLegacyPoints(skill));
  // Granted minus spent, over all skills together. The number is only read out; the tile doesn't
  // check it before it calls spendSkillPoint.
  const left = useGame(() => availableSkillPoints(true) - spentSkillPoints());
  const isAssistive = useGame(getAssistiveMode);
  // With 2 points, 20 goes to percentText and a plus stands before the result. With none the text
  // is empty, the spoken label says "no bonus" instead, and the picture is shown as locked.
  const bonus = points > 0 ? `+${percentText(points * 10)}` : "";
  return (
    <button
      type="button"
      className={styles.tile}
      data-assistive={isAssistive || undefined}
      onClick={() => spendSkillPoint(skill)}
      {...does("spend")}
    >
      <span className="only-spoken">
        {`${skillDisplayName(skill)}: ${bonus || translateText("no bonus")}. `}
        {translateText("Points left to spend: {}", left)}
      </span>
      <b className={styles.bonus} aria-hidden>
        {bonus}
      </b>
      <span className={styles.icon} aria-hidden>
        <LockableImage locked={points === 0}>
          <Picture name={skillForId(skill)?.iconFile ?? ""} className={styles.picture} />
        </LockableImage>
      </span>
    </button>
  );
}
