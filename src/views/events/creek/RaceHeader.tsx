import { allRiverItems } from "../../../content/events/creek/raceItems";
import { creekToCoastEvent } from "../../../content/events/ids";
import {
  abandonCreekToCoastRace,
  dugoutLevel,
  hasBalloon,
  raceVehicle,
} from "../../../rules/events/creek/creekRace";
import { dugoutHearts, mostHearts } from "../../../rules/events/creek/raceProgress";
import { chosenRaceItems, riverSight } from "../../../rules/events/creek/riverBoard";
import { selectedTeam } from "../../../rules/events/seasonalEvents";
import { getCreekToCoastDuration } from "../../../state/values";
import { translateText } from "../../../text/translate";
import { CountingNumber } from "../../../ui/CountingNumber";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import { EndEventButton } from "../EndEventButton";
import { RaceItemPicture } from "./RaceCards";
import styles from "./RaceHeader.module.css";
import { RiverColumnStrip } from "./RiverBoard";
import { isRiverTossing, useUntold } from "./useUntold";

/** The way out, the dugout and the time. A toss hides what could give its result away. */
export function RaceHeaderBar() {
  const isHidden = useGame(isRiverTossing);
  return (
    <div className={styles.bar}>
      <EndEventButton
        label={translateText("End Race?")}
        question={translateText("End Race?")}
        className={styles.end}
        onEnd={abandonCreekToCoastRace}
      />
      <span className={styles.status} data-hidden={isHidden || undefined}>
        <DugoutStatus />
        <RaceTime />
      </span>
    </div>
  );
}

function DugoutStatus() {
  const { name, picture } = useGame(raceVehicle);
  const flies = useGame(hasBalloon);
  const hearts = useUntold(dugoutHearts);
  const slots = Math.max(2, useGame(dugoutLevel), hearts);
  if (flies) return <Picture name={picture} label={name} className={styles.vehicle} />;
  return (
    <span
      className={styles.dugout}
      role="img"
      aria-label={translateText("Dugout Health: {} hearts\nDugout: {}", hearts, name)}
    >
      <Picture name={picture} className={styles.vehicle} />
      {Array.from({ length: Math.min(slots, mostHearts) }, (_, index) => (
        <Picture
          key={index}
          name={index < hearts ? "hp_icon.png" : "empty_health_icon.png"}
          className={styles.heart}
        />
      ))}
    </span>
  );
}

function RaceTime() {
  const hours = useUntold(getCreekToCoastDuration);
  return (
    <span className={styles.time} role="img" aria-label={translateText("Time: {} hours", hours)}>
      <Picture name="stopwatch.png" className={styles.sign} />
      <CountingNumber value={hours} />
    </span>
  );
}

interface RaceStatusRowProps {
  readonly onTeam: () => void;
  readonly onItems: () => void;
}

/** Where the team is, who it is and what it carries. */
export function RaceStatusRow({ onTeam, onItems }: RaceStatusRowProps) {
  const team = useGame(() => selectedTeam(creekToCoastEvent));
  const chosen = useGame(chosenRaceItems);
  const row = useUntold(riverSight).shownRow + 1;
  const isHidden = useGame(isRiverTossing);
  const items = allRiverItems.filter(({ id }) => chosen.includes(id));
  return (
    <div className={styles.row}>
      <span className={styles.side}>
        {team.length > 0 && (
          <button
            type="button"
            className={styles.open}
            aria-label={translateText("Team Members")}
            onClick={onTeam}
          >
            {team.map(({ id, faceImage }) => (
              <Picture key={id} name={faceImage} className={styles.face} />
            ))}
          </button>
        )}
        <span
          className={styles.number}
          role="img"
          aria-label={translateText("Current row: {}", row)}
          data-hidden={isHidden || undefined}
        >
          <CountingNumber value={row} />
        </span>
      </span>
      <RiverColumnStrip />
      <span className={styles.side}>
        {chosen.length > 0 && (
          <button
            type="button"
            className={`${styles.open} ${styles.items}`}
            data-many={items.length > 3 || undefined}
            aria-label={translateText("Show items")}
            onClick={onItems}
          >
            {items.map((item) => (
              <RaceItemPicture key={item.id} item={item} className={styles.item} />
            ))}
          </button>
        )}
      </span>
    </div>
  );
}
