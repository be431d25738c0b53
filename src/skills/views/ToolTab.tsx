/*
 * Draws one tool slot as a tab with a caption, taking every text and picture from toolSlots. A tap
 * goes back there through pressToolSlot with the same skill and tool.
 */
import { skillForId } from "../../progression/skills";
import { CategoryTab } from "../../ui/CategoryTab";
import { useGame } from "../../ui/useGame";
import {
  areToolsUnlocked,
  pressToolSlot,
  toolBonusText,
  toolCaption,
  toolPicture,
  toolSpokenText,
} from "../toolSlots";
import type { ToolSlot } from "../types";
import styles from "./ToolTab.module.css";

interface ToolTabProps {
  readonly skill: number;
  readonly tool: ToolSlot;
  /** Stands in the corner. */
  readonly count?: number;
}

/** The slot for what makes the work of a skill faster, with what is in it. */
export function ToolTab({ skill, tool, count }: ToolTabProps) {
  // Only sets how the tab is marked; the tap handler is handed over either way.
  const isUnlocked = useGame(() => areToolsUnlocked(skill));
  const picture = useGame(() => toolPicture(tool));
  const caption = useGame(() => toolCaption(skill, tool));
  // An empty result leaves out the bold element. The whole caption is hidden from screen readers,
  // which get the spoken text as the tab's label instead.
  const bonus = useGame(() => toolBonusText(tool));
  const spoken = useGame(() => toolSpokenText(skill, tool));
  return (
    <div className={styles.tool}>
      <CategoryTab
        picture={picture}
        label={spoken}
        colour={skillForId(skill)?.colour}
        locked={!isUnlocked}
        count={count}
        onTap={() => pressToolSlot(skill, tool)}
      />
      <span className={styles.caption} aria-hidden>
        {caption} {bonus && <b className={styles.bonus}>{bonus}</b>}
      </span>
    </div>
  );
}
