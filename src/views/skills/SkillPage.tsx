import type { ComponentProps, ReactNode, Ref } from "react";
import type { SkillId } from "../../content/progression/types";
import { isTutorialUnderWay } from "../../player/knowledge/tutorialStep";
import { nonCombatSkillForId, skillDisplayName } from "../../player/levels/skills";
import { openScreenHelp } from "../../rules/help/openScreenHelp";
import { getAssistiveMode } from "../../state/values";
import { PageHeader } from "../../ui/bars/PageHeader";
import { useGame } from "../../ui/useGame";
import { SkillLevelHeader } from "../progression/SkillLevelHeader";
import { NextUnlock } from "./NextUnlock";
import styles from "./SkillPage.module.css";
import { XpRateLine } from "./XpRateLine";

interface SkillPageProps {
  readonly skill: SkillId;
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

interface SkillPageFootProps extends ComponentProps<typeof XpRateLine>, ComponentProps<typeof NextUnlock> {
  /** What the player works towards, where that isn't the next thing to unlock. */
  readonly goal?: ReactNode;
  /** What makes the work easier, or the kind of recipes. */
  readonly tab: ReactNode;
  /** What the work takes and brings, in one line. */
  readonly recipe: ReactNode;
  /** The buttons that begin the work. */
  readonly buttons: ReactNode;
  /** Beside the buttons: what else can be set. */
  readonly settings?: ReactNode;
  /** Menus open above what the player chooses from them. */
  readonly ref?: Ref<HTMLDivElement>;
}

/**
 * All that stands below the picture. Each row has its place and its height, whatever the skill, and whatever is
 * written there: a finger finds the same button at the same spot on every page.
 */
export function SkillPageFoot({ skill, rateText, work, unlock, goal, ref, ...rows }: SkillPageFootProps) {
  const isAssistive = useGame(getAssistiveMode);
  return (
    <div className={styles.foot}>
      <XpRateLine skill={skill} rateText={rateText} work={work} />
      <div className={styles.halves}>
        {rows.tab}
        <div className={styles.way}>
          <SkillLevelHeader skill={skill} />
          <div className={styles.next}>{goal ?? <NextUnlock unlock={unlock} />}</div>
        </div>
      </div>
      <div ref={ref}>
        <div className={styles.recipe}>{rows.recipe}</div>
        <div className={styles.controls} data-two-storeys={isAssistive || undefined}>
          {rows.buttons}
          <div className={styles.settings}>{rows.settings}</div>
        </div>
      </div>
    </div>
  );
}
