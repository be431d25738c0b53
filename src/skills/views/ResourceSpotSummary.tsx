/*
 * Lists the resources of a gathering place as buttons, each with the count held or, while locked,
 * the level it needs. The summary settles which resources there are and which skill counts, and
 * passes both to every row. When choosing is possible, a radio button joins each unlocked row and
 * stores the chosen item id. The texts and the rule for unlocking come from spotSummary, so the
 * rows here only pick what to draw.
 */
import type { CSSProperties } from "react";
import type { GatheringPlace } from "../../player/activity/activeSpot";
import { countItemInInventory } from "../../player/bags/bags";
import { skillForId } from "../../player/levels/skills";
import { itemForId } from "../../records/itemLookup";
import { getPotionOfChoiceResourceId, setPotionOfChoiceResourceId } from "../../state/values";
import { formatNumberForLocale } from "../../text/formatNumbers";
import { legibleColour } from "../../ui/legibleColour";
import { Picture } from "../../ui/pictures/Picture";
import { Sign } from "../../ui/pictures/Sign";
import { useGame } from "../../ui/useGame";
import {
  canChooseResource,
  isNightHarvest,
  isResourceUnlocked,
  resourceChoiceText,
  resourceLevelAt,
  resourceRowText,
  spotSummaryText,
  tapResourceRow,
} from "../page/spotSummary";
import { currentSpotResources } from "../spotResources";
import styles from "./ResourceSpotSummary.module.css";

interface ResourceSpotSummaryProps {
  readonly spot: GatheringPlace;
  /** The skill whose level counts and whose colour the panel has, where it isn't the place's own. */
  readonly skill?: number;
}

/** All that a place yields, with what the player holds of it. */
export function ResourceSpotSummary({ spot, skill = spot.skill }: ResourceSpotSummaryProps) {
  // The item ids serve as React keys below, so the list has to hold each id once.
  const resources = useGame(() => currentSpotResources(spot));
  const spoken = useGame(() => spotSummaryText(spot, skill));
  // Turned into undefined when false, so that the data-night attribute is absent by day and a
  // style can test for its mere presence.
  const isNight = useGame(() => isNightHarvest(spot));
  const canChoose = useGame(canChooseResource);
  return (
    <ul
      className={styles.summary}
      style={{ "--colour": legibleColour(skillForId(skill)?.colour ?? "#444444") } as CSSProperties}
      data-night={isNight || undefined}
      aria-label={spoken}
    >
      {resources.map((item) => (
        <li key={item} className={styles.row}>
          <ResourceRow spot={spot} skill={skill} item={item} />
          {canChoose && <ResourceChoice isUnlocked={isResourceUnlocked(spot, item, skill)} item={item} />}
        </li>
      ))}
    </ul>
  );
}

interface ResourceRowProps {
  readonly spot: GatheringPlace;
  readonly skill: number;
  readonly item: number;
}

function ResourceRow({ spot, skill, item }: ResourceRowProps) {
  // Asked with the skill handed down, which may differ from the place's own. The tap handler gets
  // the same skill, and the button stays tappable while the resource is locked.
  const isUnlocked = useGame(() => isResourceUnlocked(spot, item, skill));
  // Read for locked rows too, though they don't show it: hooks must run in the same order on every
  // render, so this can't move into the unlocked branch.
  const count = useGame(() => countItemInInventory(item));
  return (
    <button
      type="button"
      className={styles.resource}
      aria-label={resourceRowText(item, isUnlocked)}
      onClick={() => tapResourceRow(spot, item, skill)}
    >
      {isUnlocked ? (
        <>
          <Picture name={itemForId(item)?.imageFile ?? ""} className={styles.picture} />
          <span>x {formatNumberForLocale(count)}</span>
        </>
      ) : (
        <>
          <Sign name="lock" size="calc(3.4 * var(--h))" />
          <span>{resourceLevelAt(spot, item)}</span>
        </>
      )}
    </button>
  );
}

/** Makes the place yield this resource while the Potion of Choice lasts. */
function ResourceChoice({ item, isUnlocked }: { readonly item: number; readonly isUnlocked: boolean }) {
  // The stored id alone decides which radio button is checked, so choosing another item moves the
  // mark once the new id is read back.
  const chosen = useGame(getPotionOfChoiceResourceId);
  // The empty span keeps the class of the choice, so a locked row still has an element in that
  // place. The return must stay below the hook above.
  if (!isUnlocked) return <span className={styles.choice} />;
  return (
    <label className={styles.choice}>
      <input
        type="radio"
        name="resource"
        className={styles.mark}
        checked={chosen === item}
        aria-label={resourceChoiceText(item)}
        onChange={() => setPotionOfChoiceResourceId(item)}
      />
    </label>
  );
}
