/*
 * Explains mentoring and work orders, with a worked example computed from the game's present
 * values. The example is built by exampleText inside useGame, while the rest is fixed text plus
 * the signs of the skills that have a station. Both ways out end in finishHelp and not in a plain
 * closing of the card.
 */
import { nameOfItem } from "../../../catalogue/itemNames";
import { menteeCatarina, oakLogs, workOrder } from "../../../content/items/ids";
import { allStations } from "../../../content/skills/stations";
import { pictureOfItem } from "../../../player/knowledge/itemPictures";
import { resourceXpValue } from "../../../player/knowledge/itemValues";
import { resourceUnlockLevel } from "../../../player/knowledge/requiredLevels";
import { skillDisplayName, skillForId } from "../../../player/levels/skills";
import { finishHelp } from "../../../rules/help/firstHelps";
import { menteeXpMultiplier } from "../../../rules/town/mentoring/menteeXp";
import { formatOneDecimal } from "../../../text/formatNumbers";
import { translateText } from "../../../text/translate";
import { HelpOverlay } from "../../../ui/overlays/HelpOverlay";
import { Picture } from "../../../ui/pictures/Picture";
import { Sign } from "../../../ui/pictures/Sign";
import { useGame } from "../../../ui/useGame";
import styles from "./MentoringHelpOverlay.module.css";

const close = () => finishHelp("MentoringHelpOverlay");

/** What logs teach Catarina today. */
function exampleText() {
  // An item without an XP value counts as 0, so the example still renders, with 0 as its result.
  const xp = resourceXpValue(oakLogs) ?? 0;
  // The multiplier depends on the mentee and on the level at which the logs are unlocked.
  const factor = menteeXpMultiplier(menteeCatarina, resourceUnlockLevel(oakLogs));
  // The percentage is cut off, not rounded, and the tiny addend makes up for floating point: 0.29
  // * 100 gives 28.999999999999996, which would be cut to 28, but with 1e-6 added it becomes 29.
  // The result uses the uncut factor, so the line need not multiply out exactly: 100 XP at a
  // factor of 0.666 shows 66%, yet the product is 66.6.
  return translateText(
    "Example ➜ {}:\n{} XP * {}% = {} Community XP",
    nameOfItem(oakLogs),
    xp,
    Math.trunc(factor * 100 + 1e-6),
    formatOneDecimal(xp * factor),
  );
}

export function MentoringHelpOverlay() {
  // The function itself is handed over, not its result, so that useGame does the reading of the
  // game's values.
  const example = useGame(exampleText);
  const title = translateText("Mentoring");
  // The row of skills is drawn from allStations, so a new station appears without a change here.
  // The skill serves as key, which needs each station to have a skill of its own. A sign has no
  // text, hence the name beside it that is only spoken.
  return (
    <HelpOverlay label={title} onOk={close} onBackdropTap={close}>
      <h2 className={styles.title}>{title}</h2>
      <div className={styles.points}>
        <p>{translateText("- Get Community XP by mentoring in other skills!\n")}</p>
        <p>{translateText("- Mentees gain experience too!")}</p>
        <p className={styles.aside}>{translateText("(gain star levels by gaining experience)\n")}</p>
        <p>
          {translateText(
            "- To ensure mentees receive level-appropriate training, an XP multiplier is applied based on the mentee's experience\n",
          )}
        </p>
        <p className={styles.aside}>{example}</p>
      </div>
      <h2 className={styles.subtitle}>
        <Picture name={pictureOfItem(workOrder)} className={styles.order} />
        {translateText("Work Orders")}
      </h2>
      <div className={styles.points}>
        <p>{translateText("- Rare drop from production skills")}</p>
        <p className={styles.skills}>
          {allStations.map(({ skill }) => (
            <span key={skill}>
              <Sign name={skillForId(skill)?.sign ?? "skills"} />
              <span className="only-spoken">{skillDisplayName(skill)}</span>
            </span>
          ))}
        </p>
        <p>{translateText("- Used to assign work to mentees")}</p>
        <p>{translateText("- Productivity is based on their star level")}</p>
      </div>
    </HelpOverlay>
  );
}
