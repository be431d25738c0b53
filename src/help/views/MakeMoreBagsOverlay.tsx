import { closeCard } from "../../shell/pages";
import { HelpOverlay } from "../../ui/HelpOverlay";
import { Sign } from "../../ui/Sign";
import { useGame } from "../../ui/useGame";
import { bagRoomText, firstBagFillText, freeSlotsColour, moreBagsText } from "../bagRoomHelp";
import { finishHelp } from "../closeHelp";
import styles from "./helpTexts.module.css";

export function MakeMoreBagsOverlay() {
  const title = useGame(bagRoomText);
  return (
    <HelpOverlay
      label={title}
      onOk={() => finishHelp("MakeMoreBagsOverlay")}
      onBackdropTap={() => closeCard("MakeMoreBagsOverlay")}
    >
      <div className={styles.card}>
        <Sign name="inventory" size="calc(8 * var(--h))" />
        <p className={styles.text} style={{ color: useGame(freeSlotsColour) }}>
          {useGame(firstBagFillText)}
        </p>
        <h2 className={styles.title}>{title}</h2>
        <p className={styles.text}>{useGame(moreBagsText)}</p>
      </div>
    </HelpOverlay>
  );
}
