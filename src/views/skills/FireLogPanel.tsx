import type { CSSProperties } from "react";
import { itemForId } from "../../catalogue/itemLookup";
import { getItemDisplayName } from "../../catalogue/itemNames";
import type { Station } from "../../content/skills/types";
import { closeChoosers } from "../../player/activity/openChooser";
import { countItemInInventory } from "../../player/bags/bags";
import { getItemImageFile, pictureOfItem } from "../../player/knowledge/itemPictures";
import { nonCombatSkillForId } from "../../player/levels/skills";
import {
  burningLog,
  cycleFireLog,
  fireMillisLeft,
  logBurnSeconds,
  selectedFireLog,
} from "../../rules/skills/fires";
import { tones } from "../../text/colours";
import { formatAbbreviatedCount } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { Picture } from "../../ui/pictures/Picture";
import { useClock } from "../../ui/useClock";
import { useGame } from "../../ui/useGame";
import styles from "./FireLogPanel.module.css";

/** The kind of log for the next fire, how many there are, and what burns now, and for how long. */
export function FireLogPanel({ station }: { readonly station: Station }) {
  const log = useGame(() => selectedFireLog(station));
  const held = useGame(() => countItemInInventory(log));
  const item = itemForId(log);
  const skill = nonCombatSkillForId(station.skill);
  if (!item || !skill) return null;
  const count = formatAbbreviatedCount(held);
  const label = translateText(
    "Selected fire log: {}, number in inventory: {}, burn duration: {}. Tap to change selected fire log.",
    getItemDisplayName(item),
    count,
    minutesAndSeconds(logBurnSeconds(log) * 1000),
  );
  return (
    <div className={styles.panel} style={{ "--colour": skill.colour } as CSSProperties}>
      <LabeledIconButton
        label={label}
        margins={[0, 0]}
        bottomLabel={count}
        bottomLabelColour={held > 0 ? undefined : tones.bad}
        onTap={() => {
          cycleFireLog(station);
          closeChoosers();
        }}
      >
        <Picture name={getItemImageFile(item)} className={styles.log} />
      </LabeledIconButton>
      <Fire station={station} chosen={log} />
    </div>
  );
}

/** How long the log in the fire still burns, and which one that is, if the player has chosen others since. */
function Fire({ station, chosen }: { readonly station: Station; readonly chosen: number }) {
  const burning = useGame(() => burningLog(station));
  const isOther = burning !== undefined && burning !== chosen;
  return (
    <div className={styles.fire} data-burning={burning !== undefined || undefined}>
      <span className={styles.signs}>
        <span className={styles.hearth}>
          {isOther && <Picture name={pictureOfItem(burning)} className={styles.burning} />}
          <Picture name="fire.png" className={styles.flame} />
        </span>
        <Picture name="stopwatch.png" className={styles.stopwatch} />
      </span>
      <TimeLeft key={`${burning} ${chosen}`} station={station} />
    </div>
  );
}

function minutesAndSeconds(millis: number) {
  const seconds = Math.trunc(millis / 1000);
  return `${Math.trunc(seconds / 60)}:${String(seconds % 60).padStart(2, "0")}`;
}

function TimeLeft({ station }: { readonly station: Station }) {
  const text = useClock(() => minutesAndSeconds(fireMillisLeft(station)));
  return (
    <b className={styles.time} aria-hidden>
      {text}
    </b>
  );
}
