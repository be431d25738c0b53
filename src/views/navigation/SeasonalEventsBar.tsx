/*
 * Draws the button that leads to the seasonal events, in one of three states that hang on the
 * effective level in communitySkill: nothing below 10, a locked button from 10 to 39, an open one
 * from 40. Its colour and two pictures are found by way of the current season, then the season's
 * event, then that event's entry. The locked button can still be tapped, and then says which level
 * is needed.
 */
import type { CSSProperties } from "react";
import { communitySkill } from "../../content/progression/ids";
import { effectiveSkillLevel } from "../../player/levels/effectiveSkillLevel";
import { skillDisplayName } from "../../player/levels/skills";
import { seasonalEventForId } from "../../rules/events/seasonalEvents";
import { seasonForId, seasonOfDate } from "../../rules/events/seasons";
import { openSeasonalEvents } from "../../rules/navigation/navigation";
import { showMessage } from "../../state/notices";
import { darkenColor } from "../../text/colours";
import { translateText } from "../../text/translate";
import { Picture } from "../../ui/pictures/Picture";
import { Sign } from "../../ui/pictures/Sign";
import { useGame } from "../../ui/useGame";
import styles from "./SeasonalEventsBar.module.css";

const levelToSee = 10;
const levelToTakePart = 40;

const communityLevel = () => effectiveSkillLevel(communitySkill);

/** The way to the events of the season, for whoever the town knows well enough. */
export function SeasonalEventsBar() {
  const level = useGame(communityLevel);
  const season = useGame(seasonOfDate);
  // Stays below both useGame calls, since React needs the same hooks in the same order on each
  // render.
  if (level < levelToSee) return null;
  const { colour, picture, secondPicture } = seasonalEventForId(seasonForId(season).event);
  // Level 39 still gets the lock, level 40 the two pictures and openSeasonalEvents.
  const isOpen = level >= levelToTakePart;
  // Serves twice while locked: as the spoken label and as the message after a tap.
  const requirement = translateText(
    "requires level {} {}",
    levelToTakePart,
    skillDisplayName(communitySkill),
  );
  return (
    <button
      type="button"
      className={styles.bar}
      style={{ "--colour": colour, "--inside": darkenColor(colour, 165) } as CSSProperties}
      aria-label={isOpen ? translateText("Seasonal Events Menu") : requirement}
      onClick={isOpen ? openSeasonalEvents : () => showMessage(requirement)}
    >
      <span className={styles.inside}>
        {isOpen ? (
          <>
            <Picture name={picture} className={styles.picture} />
            <Picture name={secondPicture} className={styles.picture} />
          </>
        ) : (
          <>
            <Sign name="lock" size="calc(4 * var(--h))" />
            <span className={styles.level}>
              <Sign name="community" size="calc(3 * var(--h))" /> {levelToTakePart}
            </span>
          </>
        )}
      </span>
    </button>
  );
}
