import type { ComponentProps, ReactNode, Ref } from "react";
import { openScreenHelp } from "../../help/openScreenHelp";
import { isTutorialUnderWay } from "../../player/knowledge/tutorialStep";
import { nonCombatSkillForId, skillDisplayName } from "../../player/levels/skills";
import { SkillLevelHeader } from "../../progression/views/SkillLevelHeader";
import { PageHeader } from "../../ui/bars/PageHeader";
import { useGame } from "../../ui/useGame";
import { NextUnlock } from "./NextUnlock";
import styles from "./SkillPage.module.css";

interface SkillPageProps {
  readonly skill: number;
  /** The rows of the page, from top to bottom. */
  readonly children: ReactNode;
}

/** What the pages of all skills share: the title with its help, and the space between the rows. */
export function SkillPage({ skill, children }: SkillPageProps) {
  const definition = nonCombatSkillForId(skill);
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

interface SkillPageSceneProps {
  readonly before?: ReactNode;
  readonly after?: ReactNode;
  /** The picture of the place. */
  readonly children: ReactNode;
}

/** The row of the picture, which stays in the middle whatever stands beside it. */
export function SkillPageScene({ before, after, children }: SkillPageSceneProps) {
  return (
    <div className={styles.scene}>
      <div className={styles.side}>{before}</div>
      <div className={styles.middle}>{children}</div>
      <div className={styles.side}>{after}</div>
    </div>
  );
}

interface SkillPageHalvesProps extends ComponentProps<typeof NextUnlock> {
  readonly skill: number;
  /** What the player works towards, where that isn't the next thing to unlock. */
  readonly goal?: ReactNode;
  /** What makes the work easier. */
  readonly children: ReactNode;
}

/** The row of what makes the work easier, and of how far the player has come. */
export function SkillPageHalves({ skill, unlock, goal, children }: SkillPageHalvesProps) {
  return (
    <div className={styles.halves}>
      {children}
      <div>
        <SkillLevelHeader skill={skill} />
        {goal ?? <NextUnlock unlock={unlock} />}
      </div>
    </div>
  );
}

interface SkillPageControlsProps {
  /** Menus open above it. */
  readonly ref?: Ref<HTMLDivElement>;
  readonly buttons: ReactNode;
  /** As much room as any work of the page needs, where the kinds differ much: so nothing jumps between them. */
  readonly keepsHeight?: boolean;
  readonly children: ReactNode;
}

/** The row of the buttons that begin the work, and of what it takes or brings. */
export function SkillPageControls({ ref, buttons, keepsHeight, children }: SkillPageControlsProps) {
  return (
    <div className={styles.controls} data-keeps-height={keepsHeight || undefined} ref={ref}>
      <div className={styles.buttons}>{buttons}</div>
      {children}
    </div>
  );
}
