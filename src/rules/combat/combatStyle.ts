import { attackSkill, defenceSkill, strengthSkill } from "../../content/progression/ids";
import type { SkillId } from "../../content/progression/types";
import { learnedSkillLevel } from "../../player/levels/levels";
import { skillDisplayName } from "../../player/levels/skills";
import { showMessage } from "../../state/notices";
import { sessionOfGame } from "../../state/sessionValues";
import {
  getAssistiveMode,
  getHasClickedThroughCombatStyles,
  getSelectedCombatType,
  setHasClickedThroughCombatStyles,
  setSelectedCombatType,
} from "../../state/values";
import { withinSentence } from "../../text/names";
import { translateText } from "../../text/translate";

/** In the order in which taps go through them. */
const combatStyles: readonly SkillId[] = [attackSkill, strengthSkill, defenceSkill];
const tapsToKnowThem = 3;
const levelToKnowThem = 3;
/** From then on the new style's level beside the button says enough. */
const levelWithoutMessage = 10;

/** How often the button was tapped since the player came to the page. */
const [getStyleTaps, setStyleTaps] = sessionOfGame(0);

/** The skill that the player trains in fights. */
export function selectedCombatStyle(): SkillId {
  const style = getSelectedCombatType();
  return combatStyles.includes(style) ? style : attackSkill;
}

export function nextCombatStyle(style: SkillId): SkillId {
  return combatStyles[combatStyles.indexOf(style) + 1] ?? attackSkill;
}

function areAllAtLevel(level: number) {
  return combatStyles.every((style) => learnedSkillLevel(style) >= level);
}

function endHintWhenKnown() {
  if (getHasClickedThroughCombatStyles()) return;
  if (getStyleTaps() >= tapsToKnowThem || areAllAtLevel(levelToKnowThem)) {
    setHasClickedThroughCombatStyles(true);
  }
}

/** The button glows until the player has gone through the styles or has trained them all. */
export function beginStyleHint() {
  setStyleTaps(0);
  endHintWhenKnown();
}

export function trainNextCombatStyle() {
  const style = nextCombatStyle(selectedCombatStyle());
  setSelectedCombatType(style);
  if (getAssistiveMode() || !areAllAtLevel(levelWithoutMessage)) {
    showMessage(translateText("now training {}", withinSentence(skillDisplayName(style))));
  }
  setStyleTaps(getStyleTaps() + 1);
  endHintWhenKnown();
}
