import type { CSSProperties } from "react";
import { closeChoosers } from "../../player/activity/openChooser";
import { countItemInInventory } from "../../player/bags/bags";
import { getItemImageFile } from "../../player/knowledge/itemPictures";
import { darkSkillColour, nonCombatSkillForId } from "../../player/levels/skills";
import { itemForId } from "../../records/itemLookup";
import { getItemDisplayName } from "../../records/itemNames";
import { formatAbbreviatedCount } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { Picture } from "../../ui/pictures/Picture";
import { useClock } from "../../ui/useClock";
import { useGame } from "../../ui/useGame";
import { burningLog, cycleFireLog, fireMillisLeft, logBurnSeconds, selectedFireLog } from "../fires";
import type { Station } from "../types";
import styles from "./FireLogPanel.module.css";

/** The kind of log that the fire burns, how many there are, and how long one lasts. */
export function FireLogPanel({ station }: { readonly station: Station }) {
  const log = useGame(() => selectedFireLog(station));
  const held = useGame(() => formatAbbreviatedCount(countItemInInventory(log)));
  const isBurning = useGame(() => burningLog(station) === log);
  const item = itemForId(log);
  const skill = nonCombatSkillForId(station.skill);
  if (!item || !skill) return null;
  const label = translateText(
    "Selected fire log: {}, number in inventory: {}, burn duration: {}. Tap to change selected fire log.",
    getItemDisplayName(item),
    held,
    minutesAndSeconds(logBurnSeconds(log) * 1000),
  );
  return (
    <div className={styles.panel} style={{ "--colour": darkSkillColour(skill) } as CSSProperties}>
      <LabeledIconButton
        label={label}
        margins={[0, 0]}
        bottomLabel={held}
        onTap={() => {
          cycleFireLog(station);
          closeChoosers();
        }}
      >
        <Picture name={getItemImageFile(item)} className={styles.log} />
      </LabeledIconButton>
      <div className={styles.fire} data-burning={isBurning || undefined}>
        <Picture name="fire.png" className={styles.flame} />
        <TimeLeft key={log} station={station} />
      </div>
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
