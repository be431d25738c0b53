/*
 * Shows the first woodcutting spot with its level, progress and wood held, and a button that
 * starts or stops the work. The button only calls toggleSkillAction; its look and text follow from
 * what useGame reads back.
 */
import { countItemInInventory } from "../../inventory/bags";
import { itemForId } from "../../items/itemLookup";
import { levelForXp } from "../../progression/levels";
import { getSkillXp } from "../../state/values";
import { formatAbbreviatedCount, formatNumberForLocale } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { Picture } from "../../ui/Picture";
import { ProgressBarView } from "../../ui/ProgressBarView";
import { useGame } from "../../ui/useGame";
import { activeSpot } from "../activeSpot";
import { activityPhase } from "../activity";
import { woodcuttingSpots } from "../data/spots";
import { toggleSkillAction } from "../startWork";
import type { SingleResourceSpot } from "../types";
import styles from "./WoodcuttingScreen.module.css";

export function WoodcuttingScreen() {
  // The cast isn't checked at run time. The list must have a first entry, and that entry must have
  // a single resource, since the hooks below read its fields at once.
  const spot = woodcuttingSpots[0] as SingleResourceSpot;
  // With no active spot the optional chaining gives undefined, which differs from the id, so the
  // button offers "Start".
  const running = useGame(() => activeSpot()?.id === spot.id);
  const phase = useGame(activityPhase);
  // The level isn't read separately but derived from this XP, so the two numbers in the line
  // always belong together.
  const xp = useGame(() => getSkillXp(spot.skill));
  const held = useGame(() => countItemInInventory(spot.resource));
  const resource = itemForId(spot.resource);
  return (
    <section className={styles.screen} aria-label={translateText("Woodcutting")}>
      <Picture name={spot.imageKey} className={styles.scene} />
      <h1 className={styles.title}>{translateText(spot.name)}</h1>
      <p className={styles.level}>
        {translateText("Level {}", levelForXp(xp))} · {formatNumberForLocale(xp)} xp
      </p>
      <ProgressBarView phase={phase} label={translateText(spot.name)} />
      <div className={styles.row}>
        <p className={styles.held}>
          <Picture name={resource?.imageFile ?? ""} className={styles.item} />
          <span>{translateText(resource?.name ?? "")}</span>
          <strong>{formatAbbreviatedCount(held)}</strong>
        </p>
        <button
          type="button"
          className={running ? styles.stop : styles.start}
          onClick={() => toggleSkillAction(spot)}
        >
          {translateText(running ? "Stop" : "Start")}
        </button>
      </div>
    </section>
  );
}
