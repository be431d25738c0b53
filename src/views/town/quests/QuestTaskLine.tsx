import type { QuestTask } from "../../../content/town/quests/types";
import { skillForId } from "../../../player/levels/skills";
import { translateText } from "../../../text/translate";
import { Picture } from "../../../ui/pictures/Picture";
import { Sign } from "../../../ui/pictures/Sign";
import styles from "./QuestTaskLine.module.css";

/** One step that a villager's quest asks for, beside the sign of its skill or page. */
export function QuestTaskLine({ task: { sign, text } }: { readonly task: QuestTask }) {
  return (
    <div className={styles.line}>
      <span className={styles.frame}>
        {typeof sign === "number" ? (
          <Picture name={skillForId(sign)?.iconFile ?? ""} className={styles.picture} />
        ) : (
          <Sign name={sign} className={styles.sign} />
        )}
      </span>
      <span>{translateText(text)}</span>
    </div>
  );
}
