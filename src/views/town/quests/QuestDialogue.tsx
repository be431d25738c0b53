import { questTasks } from "../../../content/town/quests/dialogues";
import { questSquatchWatch } from "../../../content/town/quests/ids";
import { questDialogueText } from "../../../rules/town/quests/questTexts";
import { translateText } from "../../../text/translate";
import { PictureFrames } from "../../../ui/pictures/PictureFrames";
import styles from "./QuestDialogue.module.css";
import { QuestTaskLine } from "./QuestTaskLine";
import { RichText } from "./RichText";

const dancing = ["dancing0.png", "dancing1.png", "dancing2.png"];

/** What the villager says, and the steps that lead there. */
export function QuestDialogue({ quest }: { readonly quest: number }) {
  const text = questDialogueText(quest);
  return (
    // biome-ignore lint/a11y/noNoninteractiveTabindex: keys scroll what is longer than its box.
    <div className={styles.dialogue} tabIndex={0}>
      {text && (
        <p className={styles.text}>
          <RichText text={text} />
        </p>
      )}
      {questTasks[quest]?.map((task) => (
        <QuestTaskLine key={task.text} task={task} />
      ))}
      {quest === questSquatchWatch && <BigfootDance />}
    </div>
  );
}

/** Oliver shows what he means. */
function BigfootDance() {
  return (
    <>
      <div className={styles.dance}>
        <p className={styles.text}>{translateText("Could a bigfoot do this...")}</p>
        <PictureFrames pictures={dancing} order="back and forth" stepMillis={200} className={styles.dancer} />
      </div>
      <p className={styles.text}>
        {translateText(
          "No! I didn't think so.\n\nI'm too old to go out and find 'em myself. But if you fight the squatch, and get me just a bit of fur - enough that I'd be able to show everyone I was right. Vindication awaits me!",
        )}
      </p>
    </>
  );
}
