import type { SkillId } from "../../content/progression/types";
import type { ToolSlot } from "../../content/skills/types";
import { skillForId } from "../../player/levels/skills";
import {
  areToolsUnlocked,
  pressToolSlot,
  toolBonusText,
  toolCaption,
  toolPicture,
  toolSpokenText,
  toolUsesLeft,
} from "../../rules/skills/page/toolSlots";
import { CategoryTab } from "../../ui/buttons/CategoryTab";
import { useGame } from "../../ui/useGame";
import { CaptionedTab } from "./CaptionedTab";

interface ToolTabProps {
  readonly skill: SkillId;
  readonly tool: ToolSlot;
}

/** The slot for what makes the work of a skill faster, with what is in it. */
export function ToolTab({ skill, tool }: ToolTabProps) {
  const isUnlocked = useGame(() => areToolsUnlocked(skill));
  const picture = useGame(() => toolPicture(tool));
  const caption = useGame(() => toolCaption(skill, tool));
  const bonus = useGame(() => toolBonusText(skill, tool));
  const usesLeft = useGame(() => toolUsesLeft(tool));
  const spoken = useGame(() => toolSpokenText(skill, tool));
  return (
    <CaptionedTab caption={caption} bonus={bonus}>
      <CategoryTab
        picture={picture}
        label={spoken}
        colour={skillForId(skill)?.colour}
        locked={!isUnlocked}
        count={usesLeft}
        onTap={() => pressToolSlot(skill, tool)}
      />
    </CaptionedTab>
  );
}
