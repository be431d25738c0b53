import type { ReactNode } from "react";
import { openScreenHelp } from "../../help/openScreenHelp";
import { isTutorialUnderWay } from "../../help/tutorialStep";
import { nonCombatSkills } from "../../progression/data/skills";
import { skillDisplayName } from "../../progression/skills";
import { PageHeader } from "../../ui/PageHeader";
import { useGame } from "../../ui/useGame";
import styles from "./SkillPage.module.css";

interface SkillPageProps {
  readonly skill: number;
  /** The rows of the page, from top to bottom. */
  readonly children: ReactNode;
}

/** What the pages of all skills share: the title with its help, and the space between the rows. */
export function SkillPage({ skill, children }: SkillPageProps) {
  const definition = nonCombatSkills.find(({ id }) => id === skill);
  const isLed = useGame(isTutorialUnderWay);
  return (
    <div className={styles.page}>
      <PageHeader
        title={skillDisplayName(skill)}
        colour={definition?.colour}
        onHelp={definition && !isLed ? () => openScreenHelp(definition.page) : undefined}
      />
      <div className={styles.rows}>{children}</div>
    </div>
  );
}

/** The row of what makes the work easier, and of how far the player has come. */
export function SkillPageHalves({ children }: { readonly children: ReactNode }) {
  return <div className={styles.halves}>{children}</div>;
}
