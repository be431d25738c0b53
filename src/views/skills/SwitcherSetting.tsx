import type { CSSProperties, RefObject } from "react";
import { fishingSkill, gatheringSkill, miningSkill, woodcuttingSkill } from "../../content/progression/ids";
import type { SkillId } from "../../content/progression/types";
import { skillForId } from "../../player/levels/skills";
import {
  getUseMenuSwitcherForGatheringSkills,
  setUseMenuSwitcherForGatheringSkills,
} from "../../state/values";
import { translateText } from "../../text/translate";
import { ChooserPanel } from "../../ui/overlays/ChooserPanel";
import { Sign } from "../../ui/pictures/Sign";
import { useGame } from "../../ui/useGame";
import styles from "./SwitcherSetting.module.css";

/** The skills whose pages have a button that switches spots. */
const skillsWithSwitcher = [woodcuttingSkill, miningSkill, fishingSkill, gatheringSkill];

interface SwitcherSettingProps {
  /** The skill on whose page the player asked. */
  readonly skill: SkillId;
  readonly onClose: () => void;
  /** The part of the page that stays in sight. */
  readonly above?: RefObject<HTMLElement | null>;
}

/** What the button that switches spots does: go on to the next, or open the menu of all. */
export function SwitcherSetting({ skill, onClose, above }: SwitcherSettingProps) {
  const opensMenu = useGame(getUseMenuSwitcherForGatheringSkills);
  const question = translateText("The switch spots button should.");
  return (
    <ChooserPanel label={question} keepsTaps onClose={onClose} above={above}>
      <div className={styles.setting} style={{ "--colour": skillForId(skill)?.colour } as CSSProperties}>
        <div className={styles.skills} aria-hidden>
          {skillsWithSwitcher.map((id) => (
            <Sign key={id} name={skillForId(id)?.sign ?? "skills"} />
          ))}
        </div>
        <Sign name="switch" size="calc(7 * var(--h))" />
        <p className={styles.question} aria-hidden>
          {translateText("This button should:")}
        </p>
        <div role="radiogroup" aria-label={question}>
          {[false, true].map((value) => (
            <label key={String(value)} className={styles.option}>
              <input
                type="radio"
                name="switcher"
                className={styles.mark}
                checked={opensMenu === value}
                onChange={() => setUseMenuSwitcherForGatheringSkills(value)}
              />
              {translateText(value ? "open a menu" : "go to the next spot")}
            </label>
          ))}
        </div>
      </div>
    </ChooserPanel>
  );
}
