/*
 * Draws a dialog about the seasons of the year: an arc with the present in its middle, one tile
 * for each season that seasonsByAccess returns, and a row telling which community level gives
 * which access. The screen reads the current season and the player's community level and hands
 * them down, so the parts agree on both; nothing here is kept in component state. SeasonArc turns
 * positions between 0 and 1 into points on a parabola and uses the same formula for the coloured
 * line and the icons on it. Tapping a tile goes to openSeasonEvent, and tapping the backdrop
 * closes the card.
 */
import type { CSSProperties } from "react";
import { allSeasons } from "../../content/events/seasons";
import type { CalendarDay, SeasonId } from "../../content/events/types";
import { communitySkill } from "../../content/progression/ids";
import { effectiveSkillLevel } from "../../player/levels/effectiveSkillLevel";
import { skillForId } from "../../player/levels/skills";
import {
  openSeasonEvent,
  seasonCountdown,
  seasonCountdownText,
  seasonStartPosition,
  seasonsByAccess,
} from "../../rules/events/calendar";
import { seasonalEventForId } from "../../rules/events/seasonalEvents";
import {
  isSeasonEventOpen,
  pastSeasonsOpen,
  previousSeasonLevel,
  seasonAfter,
  seasonForId,
  seasonOfDate,
  twoPreviousSeasonsLevel,
} from "../../rules/events/seasons";
import { closeCard } from "../../state/pages/pages";
import { darkenColor } from "../../text/colours";
import { formatMonthAndDay } from "../../text/formatDates";
import { translateText } from "../../text/translate";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { LockableImage } from "../../ui/pictures/LockableImage";
import { Picture } from "../../ui/pictures/Picture";
import { VectorImage } from "../../ui/pictures/VectorImage";
import { useClock } from "../../ui/useClock";
import { useGame } from "../../ui/useGame";
import styles from "./SeasonalEventsScreen.module.css";

const firstLevel = 40;
/**
 * Must stay in ascending order: AccessRow searches from the end for the highest level reached.
 */
const accessLevels = [firstLevel, previousSeasonLevel, twoPreviousSeasonsLevel];

/**
 * Two lookups are needed, since a season record holds just the id of its event and the colour
 * belongs to the event.
 */
function colourOf(season: SeasonId) {
  return seasonalEventForId(seasonForId(season).event).colour;
}

/** Where the year stands, and which of its events can be played. */
export function SeasonalEventsScreen() {
  // Read through the clock hook and not once, because the season can change while the screen is
  // open.
  const current = useClock(seasonOfDate);
  const level = useGame(() => effectiveSkillLevel(communitySkill));
  return (
    <HelpOverlayFrame
      label={translateText("Seasonal Events")}
      onBackdropTap={() => closeCard("SeasonalEventsScreen")}
    >
      <div className={styles.panel}>
        <SeasonArc current={current} />
        {seasonsByAccess(level, current).map((season) => (
          <SeasonTile key={season} season={season} isOpen={isSeasonEventOpen(season, current)} />
        ))}
        <AccessRow level={level} current={current} />
      </div>
    </HelpOverlayFrame>
  );
}

/** In percent of the arc's box: lowest in the middle, which is now. */
function pointOf(part: number) {
  // A parabola around part 0.5. There y is 78; at 0 and 1 it is 78 - 280 * 0.25 = 8. As y grows
  // downwards on screen, the ends stand high and the middle low. With other numbers the curve must
  // still fit between 0 and 100, or it leaves the box.
  return { x: 100 * part, y: 78 - 280 * (part - 0.5) ** 2 } as const;
}

/**
 * Builds the points attribute of a polyline for one stretch of the arc. From 0.2 to 0.6, step 12
 * of 24 lies at 0.4, which pointOf turns into x 40 and y 75.2.
 */
function curveBetween(from: number, to: number) {
  const steps = 24;
  // One point more than there are steps, so that both ends are included and neighbouring stretches
  // meet without a gap.
  return Array.from({ length: steps + 1 }, (_, step) => {
    const { x, y } = pointOf(from + ((to - from) * step) / steps);
    return `${x},${y}`;
  }).join(" ");
}

function SeasonArc({ current }: { readonly current: SeasonId }) {
  const countdown = useClock(seasonCountdown);
  const starts = allSeasons
    .flatMap(({ id }) => {
      // A season without a position on the arc is dropped here, so it gets neither a stretch nor
      // an icon.
      const position = seasonStartPosition(id);
      return position === undefined ? [] : [{ id, position }];
    })
    .toSorted((one, other) => one.position - other.position);
  // The line left of the earliest start belongs to the season before that one, hence the step of
  // -1. Without any start on the arc, the whole line takes the current season's colour.
  const firstSeason = starts[0] ? seasonAfter(starts[0].id, -1) : current;
  // Each stretch runs to the position of the next and the last one to 1, which is why the starts
  // had to be sorted first. Starts at 0.2 and 0.7 give the stretches 0 to 0.2, 0.2 to 0.7 and 0.7
  // to 1.
  const stretches = [{ id: firstSeason, position: 0 }, ...starts];
  const title = translateText(seasonForId(current).title);
  const label = translateText("Seasonal Events\nCurrent Season: {}\n{}", title, seasonCountdownText());
  const now = pointOf(0.5);
  return (
    <div className={styles.arc}>
      <h1 className="only-spoken">{label}</h1>
      <svg className={styles.curve} viewBox="0 0 100 100" preserveAspectRatio="none" aria-hidden>
        {stretches.map(({ id, position }, index) => (
          <polyline
            key={id}
            points={curveBetween(position, stretches[index + 1]?.position ?? 1)}
            fill="none"
            stroke={colourOf(id)}
            strokeWidth={5}
            strokeLinecap="round"
            vectorEffect="non-scaling-stroke"
          />
        ))}
      </svg>
      {starts.map(({ id, position }) => {
        // These percentages land on the drawn line because the svg's viewBox is 100 by 100 and
        // stretches to the box without keeping its proportions.
        const { x, y } = pointOf(position);
        return (
          <span key={id} className={styles.sign} style={{ left: `${x}%`, top: `${y}%` }}>
            <VectorImage name={seasonalEventForId(seasonForId(id).event).icon} size="calc(3.6 * var(--h))" />
          </span>
        );
      })}
      <span className={styles.now} style={{ left: `${now.x}%`, top: `${now.y}%` }}>
        <VectorImage name="location" size="calc(3.6 * var(--h))" />
      </span>
      <span className={styles.current} aria-hidden>
        <span className={styles.season}>{title}</span>
        <span className={styles.countdown}>{countdown}</span>
      </span>
    </div>
  );
}

/** Any year will do, for only the day is told. */
const dayText = ([month, day]: CalendarDay) => formatMonthAndDay(new Date(2026, month - 1, day).getTime());

function SeasonTile({ season, isOpen }: { readonly season: SeasonId; readonly isOpen: boolean }) {
  const record = seasonForId(season);
  const event = seasonalEventForId(record.event);
  // The cast is needed because CSSProperties doesn't know custom properties; the stylesheet can
  // read both colours from the tile.
  const colours = { "--colour": event.colour, "--ground": darkenColor(event.colour, 150) } as CSSProperties;
  return (
    <LockableImage locked={!isOpen}>
      <button
        type="button"
        className={styles.tile}
        style={colours}
        data-open={isOpen || undefined}
        onClick={() => openSeasonEvent(season)}
      >
        <span className={styles.name}>{translateText(record.title)}</span>
        <span className={styles.days}>
          {dayText(record.firstDay)} - {dayText(record.lastDay)}
        </span>
        <span className={styles.event}>{translateText(event.title)}</span>
      </button>
    </LockableImage>
  );
}

/** What the levels of Community open. */
function AccessRow({ level, current }: { readonly level: number; readonly current: SeasonId }) {
  const label = translateText(
    "Access to Seasonal Events is based on your community level. Which is {}.\nLevel 40 allows access to the current season\nLevel 80 adds access to the previous season\n and level 99 adds access to the previous 2 seasons",
    level,
  );
  // The highest level reached, or undefined below the first one, when all three pictures are
  // locked. With the levels 40, 80 and 99 named in the label, a player at 85 gets 80, so the
  // picture for 40 is locked too: it is the one that applies now that stands out, not all that
  // were passed. Within a picture, dots are filled up to and including index
  // pastSeasonsOpen(needed), so a result of 1 fills two.
  const reached = accessLevels.findLast((needed) => level >= needed);
  return (
    <div className={styles.access} role="img" aria-label={label}>
      {accessLevels.map((needed) => (
        <LockableImage key={needed} locked={needed !== reached} isLabelled>
          <span className={styles.level}>
            <span className={styles.number}>
              <Picture name={skillForId(communitySkill)?.iconFile ?? ""} className={styles.community} />
              {needed}
            </span>
            <span className={styles.dots}>
              {seasonsByAccess(needed, current).map((season, index) => (
                <span
                  key={season}
                  className={styles.dot}
                  style={{ "--colour": colourOf(season) } as CSSProperties}
                  data-filled={index <= pastSeasonsOpen(needed) || undefined}
                />
              ))}
            </span>
          </span>
        </LockableImage>
      ))}
    </div>
  );
}
