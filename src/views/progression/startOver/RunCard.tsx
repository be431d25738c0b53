/*
 * Draws one run, current or past, with its number, its time and what was chosen for it. The
 * choices form a single button whose spoken label is built from the same lists as the pictures. A
 * tap opens LegacyChoiceScreen without naming the run, so the same screen comes up whichever card
 * was tapped. The time is passed in as children, because a run in progress and a finished one show
 * it differently.
 */
import type { CSSProperties, ReactNode } from "react";
import { skillDisplayName, skillForId } from "../../../player/levels/skills";
import {
  legaciesOfRun,
  type RunRecord,
  timeTravelBarCount,
} from "../../../rules/progression/startOver/runHistory";
import { openCard } from "../../../state/pages/pages";
import { darkenColor, lightenColor } from "../../../text/colours";
import { percentText } from "../../../text/formatNumbers";
import { translateText } from "../../../text/translate";
import { Picture } from "../../../ui/pictures/Picture";
import { VectorImage } from "../../../ui/pictures/VectorImage";
import styles from "./RunCard.module.css";

interface RunCardProps {
  /**
   * A run that is still being played has no time of completion, so that field isn't asked for. A
   * full RunRecord fits as well.
   */
  readonly run: Omit<RunRecord, "completedMillis">;
  readonly isCurrent?: boolean;
  /** How long it took, or takes already. */
  readonly children: ReactNode;
}

/** A run with what was chosen for it; a tap tells more about legacies. */
export function RunCard({ run, isCurrent, children }: RunCardProps) {
  const legacies = legaciesOfRun(run);
  // Each point counts as ten percent, so 3 points hand 30 to percentText. SkillPointTile reckons
  // in the same way, and the two must change together.
  const speeds = run.skillPoints.map(([skill, points]) => ({ skill, text: percentText(points * 10) }));
  const bars = timeTravelBarCount(run.timeTravelSeconds);
  // Joining an empty list gives an empty text, which is falsy, so this word takes its place for
  // legacies and speeds alike.
  const none = translateText("None¦legacies");
  const spoken = translateText(
    "Chosen Legacies: {}\nSpeed bonuses: {}\nTap to show legacy choices",
    legacies.map(({ title }) => translateText(title)).join(", ") || none,
    speeds.map(({ skill, text }) => `${skillDisplayName(skill)}: ${text}`).join(", ") || none,
  );
  // The index counts from 0, so the first run is shown as #1. For a past run data-current becomes
  // undefined and the attribute is left out; a plain false would be written as "false" and still
  // match a selector for the bare attribute.
  return (
    <article className={styles.card} data-current={isCurrent || undefined}>
      <header className={styles.header}>
        <span>
          <span aria-hidden>#{run.runIndex + 1}</span>
          <span className="only-spoken">{translateText("Run #{}", run.runIndex + 1)}</span>
        </span>
        <span>{children}</span>
      </header>
      <button
        type="button"
        className={styles.choices}
        aria-label={spoken}
        onClick={() => openCard("LegacyChoiceScreen")}
      >
        <span className={styles.speeds}>
          {speeds.map(({ skill, text }) => (
            <span key={skill} className={styles.speed}>
              <Picture name={skillForId(skill)?.iconFile ?? ""} className={styles.skill} />
              {text}
            </span>
          ))}
        </span>
        <span className={styles.bars}>
          {Array.from({ length: bars }, (_, index) => (
            <span key={index} className={styles.bar} />
          ))}
        </span>
        <span className={styles.legacies}>
          {legacies.map(({ id, iconKey, colour }) => (
            <span
              key={id}
              className={styles.legacy}
              style={
                { background: darkenColor(colour, 100), color: lightenColor(colour, 150) } as CSSProperties
              }
            >
              <VectorImage name={iconKey} />
            </span>
          ))}
        </span>
      </button>
    </article>
  );
}
