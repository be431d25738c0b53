/*
 * Shows what a gathering place yields, in two forms that share their props. The summary lists each
 * resource as a button with the count held, or with a lock and a level while it is locked. The
 * choices offer the unlocked resources as radio buttons, as long as canChooseResource allows it.
 * Both take their resources from currentSpotResources, so they agree on what the place holds, and
 * both test the lock against the same skill if they are given the same props.
 */
import type { CSSProperties } from "react";
import { itemForId } from "../../catalogue/itemLookup";
import type { ItemId } from "../../content/items/types";
import type { SkillId } from "../../content/progression/types";
import type { GatheringPlace } from "../../player/activity/activeSpot";
import { countItemInInventory } from "../../player/bags/bags";
import { skillForId } from "../../player/levels/skills";
import {
  canChooseResource,
  isNightHarvest,
  isResourceUnlocked,
  resourceChoiceText,
  resourceLevelAt,
  resourceRowText,
  spotSummaryText,
  tapResourceRow,
} from "../../rules/skills/page/spotSummary";
import { currentSpotResources } from "../../rules/skills/spotResources";
import { getPotionOfChoiceResourceId, setPotionOfChoiceResourceId } from "../../state/values";
import { formatNumberForLocale } from "../../text/formatNumbers";
import { legibleColour } from "../../ui/legibleColour";
import { Picture } from "../../ui/pictures/Picture";
import { Sign } from "../../ui/pictures/Sign";
import { UprightAmount } from "../../ui/pictures/UprightAmount";
import { useGame } from "../../ui/useGame";
import styles from "./ResourceSpotSummary.module.css";

interface ResourceSpotSummaryProps {
  /**
   * Also supplies the default skill: both components fall back on spot.skill when none is given.
   */
  readonly spot: GatheringPlace;
  /** The skill whose level counts and whose colour the panel has, where it isn't the place's own. */
  readonly skill?: SkillId;
}

/** All that a place yields, with what the player holds of it. */
export function ResourceSpotSummary({ spot, skill = spot.skill }: ResourceSpotSummaryProps) {
  // Ids of items, which also serve as the keys of the rows, so each may occur just once in the
  // list.
  const resources = useGame(() => currentSpotResources(spot));
  // Spoken as the label of the whole list; each row has its own label besides.
  const spoken = useGame(() => spotSummaryText(spot, skill));
  // Becomes the data-night attribute for the stylesheet. When false it turns into undefined, so
  // that the attribute is left out.
  const isNight = useGame(() => isNightHarvest(spot));
  return (
    <ul
      className={styles.summary}
      style={{ "--colour": legibleColour(skillForId(skill)?.colour ?? "#444444") } as CSSProperties}
      data-night={isNight || undefined}
      aria-label={spoken}
    >
      {resources.map((item) => (
        <li key={item}>
          <Resource spot={spot} skill={skill} item={item} />
        </li>
      ))}
    </ul>
  );
}

interface ResourceProps {
  readonly spot: GatheringPlace;
  /**
   * The skill already settled by the summary, so a row needs no default of its own.
   */
  readonly skill: SkillId;
  readonly item: ItemId;
}

/**
 * One row in two states. With 12 held, an unlocked resource shows its picture and x12; one that is
 * locked until level 40 shows the lock and a plain 40. A tap goes to tapResourceRow in both
 * states, so that function has to deal with locked resources too.
 */
function Resource({ spot, skill, item }: ResourceProps) {
  // Decides the picture, the prefix, the number and the spoken label together, so they can't
  // contradict one another.
  const isUnlocked = useGame(() => isResourceUnlocked(spot, item, skill));
  // Read for locked resources as well, though not shown for them: a hook can't be called under a
  // condition.
  const count = useGame(() => countItemInInventory(item));
  return (
    <button
      type="button"
      className={styles.resource}
      aria-label={resourceRowText(item, isUnlocked)}
      onClick={() => tapResourceRow(spot, item, skill)}
    >
      <UprightAmount
        picture={isUnlocked ? <Picture name={itemForId(item)?.imageFile ?? ""} /> : <Sign name="lock" />}
        prefix={isUnlocked ? "x" : undefined}
        count={isUnlocked ? formatNumberForLocale(count) : String(resourceLevelAt(spot, item))}
      />
    </button>
  );
}

/** Makes the place yield what the player wants while the Potion of Choice lasts. */
export function ResourceChoices({ spot, skill = spot.skill }: ResourceSpotSummaryProps) {
  const resources = useGame(() => currentSpotResources(spot));
  // Asked on its own, so that the choices come and go without the summary being touched.
  const canChoose = useGame(canChooseResource);
  // Kept in the game's state and not in the component. A radio button is marked when its item
  // equals this id, so none is marked when the id belongs to no resource shown here.
  const chosen = useGame(getPotionOfChoiceResourceId);
  // Comes after all the hooks, which have to run in the same order even when nothing is drawn.
  if (!canChoose) return null;
  return (
    <span className={styles.choices}>
      {resources
        .filter((item) => isResourceUnlocked(spot, item, skill))
        .map((item) => (
          <label key={item} className={styles.choice}>
            <Picture name={itemForId(item)?.imageFile ?? ""} className={styles.small} />
            <input
              type="radio"
              name="resource"
              className={styles.mark}
              checked={chosen === item}
              aria-label={resourceChoiceText(item)}
              onChange={() => setPotionOfChoiceResourceId(item)}
            />
          </label>
        ))}
    </span>
  );
}
