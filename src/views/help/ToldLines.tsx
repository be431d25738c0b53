import { useEffect } from "react";
import { storyFaces } from "../../content/help/story";
import { tellStory, toldLines } from "../../rules/help/story";
import { DialogueLine } from "../../ui/pictures/DialogueLine";
import { useGame } from "../../ui/useGame";
import styles from "./ToldLines.module.css";

/** What has been said in this step, the latest line the brightest. Give it the step as its key. */
export function ToldLines() {
  const lines = useGame(toldLines);
  useEffect(tellStory, []);
  return (
    <div className={styles.lines}>
      {lines.map(({ speaker, text, faceOnRight }) => (
        <div key={text} className={styles.line} data-turned={faceOnRight}>
          <DialogueLine
            speaker={speaker}
            faceImage={storyFaces[speaker]}
            line={text}
            faceOnRight={faceOnRight}
          />
        </div>
      ))}
    </div>
  );
}
