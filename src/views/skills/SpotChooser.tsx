import type { RefObject } from "react";
import { itemForId } from "../../catalogue/itemLookup";
import type { ItemId } from "../../content/items/types";
import type { GatheringPlace } from "../../player/activity/activeSpot";
import { getItemImageFile } from "../../player/knowledge/itemPictures";
import { resourceUnlockLevel, spotRequiredLevel } from "../../player/knowledge/requiredLevels";
import { effectiveSkillLevel } from "../../player/levels/effectiveSkillLevel";
import { skillDisplayName, skillForId } from "../../player/levels/skills";
import { spotPicture, spotsToChoose } from "../../rules/skills/page/spotsToChoose";
import { currentSpotResources } from "../../rules/skills/spotResources";
import { translateText } from "../../text/translate";
import { ChooserPanel, ChooserTile } from "../../ui/overlays/ChooserPanel";
import { Picture } from "../../ui/pictures/Picture";
import { Sign } from "../../ui/pictures/Sign";
import { useGame } from "../../ui/useGame";
import styles from "./SpotChooser.module.css";

interface SpotChooserProps {
  /** All spots of one skill. */
  readonly spots: readonly GatheringPlace[];
  /** The one that the page shows. */
  readonly selected?: number;
  readonly columns: number;
  readonly onChoose: (spot: GatheringPlace) => void;
  readonly onClose: () => void;
  /** The part of the page that stays in sight. */
  readonly above?: RefObject<HTMLElement | null>;
}

/** The menu of a skill's open spots, and of the one that opens next. */
export function SpotChooser({ spots, selected, columns, onChoose, onClose, above }: SpotChooserProps) {
  const offered = useGame(() => spotsToChoose(spots));
  const skill = spots[0]?.skill;
  return (
    <ChooserPanel
      label={skillDisplayName(skill)}
      columns={Math.min(columns, offered.length)}
      above={above}
      onClose={onClose}
    >
      {offered.map((spot) => (
        <ChooserTile
          key={spot.id}
          label={translateText(spot.name)}
          colour={skillForId(skill)?.colour ?? ""}
          selected={spot.id === selected}
          onTap={() => onChoose(spot)}
        >
          <SpotTileContent spot={spot} />
        </ChooserTile>
      ))}
    </ChooserPanel>
  );
}

function SpotTileContent({ spot }: { readonly spot: GatheringPlace }) {
  const level = useGame(() => effectiveSkillLevel(spot.skill));
  const resources = useGame(() => currentSpotResources(spot));
  const required = spotRequiredLevel(spot);
  if (level < required) {
    return (
      <span className={styles.locked}>
        <Sign name="lock" size="calc(3.4 * var(--h))" />
        <span>{required}</span>
      </span>
    );
  }
  const isSingle = "resource" in spot;
  return (
    <>
      <Picture name={spotPicture(spot)} className={isSingle ? styles.place : styles.faintPlace} />
      <span className={isSingle || resources.length === 1 ? styles.resource : styles.resources}>
        {resources.slice(0, 4).map((item) => (
          <ResourcePicture key={item} item={item} locked={resourceUnlockLevel(item) > level} />
        ))}
      </span>
    </>
  );
}

function ResourcePicture({ item: id, locked }: { readonly item: ItemId; readonly locked: boolean }) {
  const item = itemForId(id);
  if (!item) return null;
  return locked ? (
    <Sign name="lock" size="calc(2.25 * var(--h))" />
  ) : (
    <Picture name={getItemImageFile(item)} className={styles.picture} />
  );
}
