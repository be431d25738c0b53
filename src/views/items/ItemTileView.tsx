import { itemForId } from "../../catalogue/itemLookup";
import { itemMatches } from "../../catalogue/itemMatches";
import { lunarRing, royalChest } from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import { isEffectRunning } from "../../player/effects/runningEffects";
import type { InfoOptions } from "../../rules/descriptions/infoParts";
import { itemInfo } from "../../rules/descriptions/itemInfo";
import { useGame } from "../../ui/useGame";
import { MoonCalendarStrip } from "../tides/MoonCalendarStrip";
import { BulletNote } from "./BulletNote";
import { EffectCountdownBadge } from "./EffectCountdownBadge";
import { InfoChips, type InfoChipsLook } from "./InfoChips";
import styles from "./ItemTileView.module.css";
import { RoyalChestChances } from "./RoyalChestChances";

interface ItemTileViewProps extends InfoOptions, InfoChipsLook {
  readonly item: ItemId;
  readonly hideDescription?: boolean;
}

/** What an item does: in chips, in words, and, of a running potion, for how long. */
export function ItemTileView({ item: id, hideDescription = false, ...options }: ItemTileViewProps) {
  const item = itemForId(id);
  const info = useGame(() => item && itemInfo(item, options));
  const runs = useGame(() => isEffectRunning(id));
  if (!info) return null;
  return (
    <div className={styles.tile}>
      <InfoChips info={info} {...options} />
      {!hideDescription && <Description item={id} text={info.description} />}
      {runs && <EffectCountdownBadge consumable={id} className={styles.remaining} />}
    </div>
  );
}

function Description({ item, text }: { readonly item: ItemId; readonly text: string }) {
  if (item === royalChest) return <RoyalChestChances />;
  if (!text) return null;
  // Several tabs move a number only as far as one.
  const lines = text.trimEnd().replaceAll(/\t+/g, "\t");
  return (
    <BulletNote text={lines} className={styles.description}>
      {itemMatches(item, lunarRing) && <MoonCalendarStrip />}
    </BulletNote>
  );
}
