import type { CSSProperties, ReactNode } from "react";
import type { AppState } from "../../content/pages";
import { isTutorialUnderWay } from "../../player/knowledge/tutorialStep";
import {
  activeSpotSkill,
  isInventoryUsable,
  isSkillsMenuUsable,
  pressInventory,
  pressSkillsMenu,
  showActiveSkill,
  skillOfPage,
} from "../../rules/navigation/navigation";
import { combatGlow, equipmentGlow, skillsMenuGlow } from "../../rules/pages/navigationGlows";
import { getCurrentPage, getPlacesMenuOpen } from "../../state/pages/pages";
import { selectPage, toggleSkillsProgress } from "../../state/pages/selectPage";
import { translateText } from "../../text/translate";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { legibleColour } from "../../ui/legibleColour";
import { GuideTarget } from "../../ui/overlays/GuideTarget";
import type { SignName } from "../../ui/pictures/signs";
import { useGame } from "../../ui/useGame";
import styles from "./MainNavigationBar.module.css";
import { MoreMenu } from "./MoreMenu";
import { useFlickUp } from "./useFlickUp";

const isAnythingUsable = () => !isTutorialUnderWay();

/** The way to every page, at the foot of each of them. */
export function MainNavigationBar() {
  return (
    <nav className={styles.bar}>
      <div className={styles.row}>
        <PageButton page="combat" sign="combat" label="Combat" pressedColour="#bb33aa" glow={combatGlow} />
        <PageButton
          page="equipment"
          sign="equipment"
          label="Equipment"
          pressedColour="#3db7e9"
          glow={equipmentGlow}
        />
        <SkillsMenuButton />
        <GuideTarget step="select_inventory">
          <PageButton
            page="inventory"
            sign="inventory"
            label="Inventory"
            pressedColour="#359b73"
            isUsable={isInventoryUsable}
            onTap={pressInventory}
          />
        </GuideTarget>
        <Place isUsable={isAnythingUsable}>
          <MoreMenu />
        </Place>
      </div>
    </nav>
  );
}

interface PlaceProps {
  /** In the first steps only what they ask for can be used. */
  readonly isUsable: () => boolean;
  /** Lights up under the button of the page that is open. */
  readonly light?: string;
  readonly children: ReactNode;
}

function Place({ isUsable, light, children }: PlaceProps) {
  return (
    <span
      className={light ? `${styles.place} ${styles.lit}` : styles.place}
      style={{ "--light": light } as CSSProperties}
      inert={!useGame(isUsable)}
    >
      {children}
    </span>
  );
}

interface PageButtonProps {
  readonly page: AppState;
  readonly sign: SignName;
  readonly label: string;
  readonly pressedColour: string;
  readonly glow?: () => string | undefined;
  readonly isUsable?: () => boolean;
  readonly onTap?: () => void;
}

const noGlow = () => undefined;

function PageButton(props: PageButtonProps) {
  const { page, sign, label, pressedColour, glow = noGlow, isUsable = isAnythingUsable } = props;
  const isShown = useGame(getCurrentPage) === page;
  return (
    <Place isUsable={isUsable} light={isShown ? pressedColour : undefined}>
      <LabeledIconButton
        sign={sign}
        label={translateText(label)}
        pressedColour={pressedColour}
        margins={[0, 0]}
        selected={isShown}
        glowColour={useGame(glow)}
        onTap={props.onTap ?? (() => selectPage(page))}
      />
    </Place>
  );
}

/** Shows the skill whose page is open; tapped, the way to all others. */
function SkillsMenuButton() {
  const skill = useGame(skillOfPage);
  const isOpen = useGame(getPlacesMenuOpen);
  const isWorking = useGame(activeSpotSkill) !== undefined;
  const flick = useFlickUp(isWorking ? showActiveSkill : undefined);
  return (
    <GuideTarget step="select_skills_menu">
      <Place isUsable={isSkillsMenuUsable} light={skill && legibleColour(skill.colour)}>
        <span className={styles.flick} {...flick}>
          <LabeledIconButton
            sign={skill?.sign ?? "skills"}
            label={translateText("Skills Menu")}
            hint={translateText("Tap - Show skills menu\n\nLong Tap - Show skills progress / active potions")}
            pressedColour="#e69f00"
            margins={[0, 0]}
            selected={skill !== undefined || isOpen}
            expanded={isOpen}
            glowColour={useGame(skillsMenuGlow)}
            onTap={pressSkillsMenu}
            onLongPress={toggleSkillsProgress}
            longPressLabel={translateText("Skills Progress Screen")}
          />
        </span>
      </Place>
    </GuideTarget>
  );
}
