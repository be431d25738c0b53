import { hemlockRingBox } from "../../items/data/ids";
import { closeCard } from "../../shell/pages";
import { translateText } from "../../text/translate";
import { HelpOverlay } from "../../ui/HelpOverlay";
import { Picture } from "../../ui/Picture";
import { useGame } from "../../ui/useGame";
import { finishHelp } from "../closeHelp";
import { pictureOfFirst } from "../pictureOfFirst";
import styles from "./helpTexts.module.css";

const boxPicture = () => pictureOfFirst("box", hemlockRingBox);

export function BoxHelpOverlay() {
  const title = translateText("You have a box!");
  return (
    <HelpOverlay
      label={title}
      onOk={() => finishHelp("BoxHelpOverlay")}
      onBackdropTap={() => closeCard("BoxHelpOverlay")}
    >
      <div className={styles.card}>
        <Picture name={useGame(boxPicture)} className={styles.picture} />
        <h2 className={styles.title}>{title}</h2>
        <p className={styles.points}>
          {translateText(
            "- Boxes can be equipped just like bags! (max 4)\n\n- Boxes only allow certain items, and new items will go to boxes before bags\n\n- Once a box is equipped, you can switch between showing boxes and bags using the ⇄ button on the bottom left\n\n- You can delete an empty box by long-pressing on it",
          )}
        </p>
      </div>
    </HelpOverlay>
  );
}
