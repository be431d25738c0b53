/*
 * Leads to the potion screen once a certain quest is completed. Until then it offers the syrup
 * button in its place, provided that the cooking level is high enough for the syrup, and otherwise
 * nothing.
 */
import { blackberrySyrup } from "../../../content/items/ids";
import { cookingSkill } from "../../../content/progression/ids";
import { questClearingSpaces } from "../../../content/town/quests/ids";
import { isQuestCompleted } from "../../../player/knowledge/questProgress";
import { resourceUnlockLevel } from "../../../player/knowledge/requiredLevels";
import { effectiveSkillLevel } from "../../../player/levels/effectiveSkillLevel";
import { openPotionScreen } from "../../../rules/inventory/potionScreen";
import { getHasSeenPotionManager } from "../../../state/values";
import { tones } from "../../../text/colours";
import { translateText } from "../../../text/translate";
import { LabeledIconButton } from "../../../ui/buttons/LabeledIconButton";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import styles from "./PotionsButton.module.css";
import { SyrupButton } from "./SyrupButton";

/** The way to all potions; before it is open, the syrup that lengthens them. */
export function PotionsButton() {
  const hasPotionScreen = useGame(() => isQuestCompleted(questClearingSpaces));
  // While this is false the button glows, to draw the player to a screen not yet visited.
  const hasSeenIt = useGame(getHasSeenPotionManager);
  // Uses the effective level, not a fixed number: the requirement is looked up for the syrup, and
  // a level equal to it is enough.
  const knowsSyrup = useGame(() => effectiveSkillLevel(cookingSkill) >= resourceUnlockLevel(blackberrySyrup));
  // Gives false when the syrup isn't known either, which React renders as nothing. The hooks above
  // have all run by then, as they must.
  if (!hasPotionScreen) return knowsSyrup && <SyrupButton />;
  return (
    <LabeledIconButton
      label={translateText("Potion Screen")}
      glowColour={hasSeenIt ? undefined : tones.good}
      margins={[0, 0]}
      onTap={openPotionScreen}
    >
      <Picture name="potion_manager_icon.png" className={styles.picture} />
    </LabeledIconButton>
  );
}
