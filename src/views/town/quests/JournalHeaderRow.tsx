/*
 * Draws the row with the button for skill progress, the count of marks and, once enough marks have
 * been earned, the button for teachings. Whether that button appears depends on the marks earned
 * in total, while its badge shows the unspent ones, so the two numbers are read separately.
 */
import { woodcuttingSkill } from "../../../content/progression/ids";
import { totalExplorersMarksEarned, unspentExplorersMarks } from "../../../player/knowledge/questProgress";
import { skillForId } from "../../../player/levels/skills";
import { openWithFirstHelp } from "../../../rules/help/firstHelps";
import { toggleSkillsProgress } from "../../../state/pages/selectPage";
import { getHasSeenTeachingsHelpOverlay } from "../../../state/values";
import { tones } from "../../../text/colours";
import { translateText } from "../../../text/translate";
import { LabeledIconButton } from "../../../ui/buttons/LabeledIconButton";
import { CountingNumber } from "../../../ui/CountingNumber";
import { legibleColour } from "../../../ui/legibleColour";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import styles from "./JournalHeaderRow.module.css";

/** So many marks buy the first teaching that is worth a look. */
const marksForTeachings = 3;

/** The marks that the player has earned, and the ways to levels and teachings. */
export function JournalHeaderRow() {
  // The total is used here, so spending marks neither lowers the count on show nor takes the
  // teachings button away.
  const marks = useGame(totalExplorersMarksEarned);
  // Worked out once and passed down, so both buttons have the same colour.
  const colour = legibleColour(skillForId(woodcuttingSkill)?.colour ?? "#444444");
  // With 2 marks the teachings button is missing, with 3 it is there.
  return (
    <div className={styles.row}>
      <LabeledIconButton
        label={translateText("Skills Progress Screen")}
        sign="progress"
        colour={colour}
        margins={[0, 0]}
        onTap={toggleSkillsProgress}
      />
      <div className={styles.marks}>
        <Picture name="explorers_mark.png" className={styles.mark} />
        <span className="only-spoken">{translateText("Explorer's Mark")} </span>
        <CountingNumber value={marks} />
      </div>
      {marks >= marksForTeachings && <TeachingsButton colour={colour} />}
    </div>
  );
}

/**
 * The button glows until the help for teachings has been seen, and a tap names that help together
 * with the view it belongs to. The badge reads "+2" for two unspent marks and is left out at 0.
 */
function TeachingsButton({ colour }: { readonly colour: string }) {
  const unspent = useGame(unspentExplorersMarks);
  const isNews = !useGame(getHasSeenTeachingsHelpOverlay);
  return (
    <span className={styles.teachings}>
      <LabeledIconButton
        label={translateText("Teachings Screen")}
        sign="teachings"
        colour={colour}
        glowColour={isNews ? tones.good : undefined}
        margins={[0, 0]}
        onTap={() => openWithFirstHelp("TeachingsView", "TeachingsHelpOverlay")}
      />
      {unspent > 0 && <b className={styles.unspent}>{`+${unspent}`}</b>}
    </span>
  );
}
