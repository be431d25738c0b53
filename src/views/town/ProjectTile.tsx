/*
 * Draws one town project as a button with its name, a star for each tier and the state of the next
 * building. Whether the project is open decides between stars with progress and a lock with the
 * needed level. The tile keeps no state: the tap and the marks for being chosen or stepping back
 * come from its parent.
 */
import type { CSSProperties } from "react";
import { nameOfItem } from "../../catalogue/itemNames";
import { communitySkill } from "../../content/progression/ids";
import type { TownInfrastructure } from "../../content/town/types";
import { pictureOfItem } from "../../player/knowledge/itemPictures";
import { resourceUnlockLevel } from "../../player/knowledge/requiredLevels";
import { skillForId } from "../../player/levels/skills";
import { projectProgress } from "../../rules/town/infrastructure";
import { contrastingShade } from "../../text/colours";
import { percentText } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { fittingSize } from "../../ui/fittingSize";
import { Picture } from "../../ui/pictures/Picture";
import { Sign } from "../../ui/pictures/Sign";
import { useGame } from "../../ui/useGame";
import styles from "./ProjectTile.module.css";
import { RatingStar } from "./RatingStar";

interface ProjectTileProps {
  readonly project: TownInfrastructure;
  readonly onTap: () => void;
  /** Where one of them is chosen: whether it is this one. */
  readonly isChosen?: boolean;
  /** Another one is chosen. */
  readonly stepsBack?: boolean;
}

/** A project of the town: what stands, what comes next and how far that is. */
export function ProjectTile({ project, onTap, isChosen, stepsBack }: ProjectTileProps) {
  // All five values come from one projectProgress call, so stars, percentage and spoken text agree
  // with each other.
  const { next, isOpen, tiers, built, percent } = useGame(() => projectProgress(project.id));
  const name = translateText(project.name);
  const level = resourceUnlockLevel(next);
  // Once every tier is built, a tick replaces the percentage, and next is spoken of as completed.
  const isFinished = built === tiers;
  // Parts that do not apply are false and get filtered out before joining. An open project with 2
  // of 5 tiers reads as name, "2 / 5", then the progress; a locked one as name and level.
  const spoken = [
    name,
    !isOpen && translateText("unlocked at level {}", level),
    isOpen && `${built} / ${tiers}`,
    isOpen &&
      (isFinished
        ? translateText("{}: completed", nameOfItem(next))
        : translateText("Progress towards {}: {}%", nameOfItem(next), percent)),
  ];
  // A locked tile still calls onTap, leaving it to the parent what a tap means. The data
  // attributes fall back to undefined because React would write false out as text, and a selector
  // for the bare attribute would then match. Without isChosen, aria-pressed is absent and this is
  // an ordinary button, not a toggle.
  return (
    <button
      type="button"
      className={styles.tile}
      style={{ "--glow": contrastingShade(skillForId(communitySkill)?.colour ?? "#444444") } as CSSProperties}
      data-finished={isFinished || undefined}
      data-back={stepsBack || undefined}
      aria-label={spoken.filter(Boolean).join(". ")}
      aria-pressed={isChosen}
      onClick={onTap}
    >
      <span className={styles.about}>
        <span className={styles.name} style={{ fontSize: fittingSize(13, 22, name) }}>
          {name}
        </span>
        {isOpen && (
          <span className={styles.stars}>
            {Array.from({ length: tiers }, (_, index) => (
              <RatingStar key={index} position={index + 1} count={built} />
            ))}
          </span>
        )}
      </span>
      {isOpen ? (
        <span className={styles.next}>
          <Picture name={pictureOfItem(next)} className={styles.picture} />
          {isFinished ? (
            <Sign name="tick" className={styles.tick} />
          ) : (
            <b className={styles.percent}>{percentText(percent)}</b>
          )}
        </span>
      ) : (
        <span className={styles.locked}>
          <Sign name="lock" size="calc(3.4 * var(--h))" />
          {level}
        </span>
      )}
    </button>
  );
}
