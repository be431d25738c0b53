import { itemForId } from "../../catalogue/itemLookup";
import { getItemDisplayName } from "../../catalogue/itemNames";
import { royalChestRewards } from "../../content/items/royalChest";
import type { ItemId } from "../../content/items/types";
import { getItemImageFile } from "../../player/knowledge/itemPictures";
import { royalChestCandidates, royalChestPool } from "../../rules/descriptions/royalChest";
import { openItemCard } from "../../state/pages/openItemCard";
import { percentText } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { greyedOut, LockableImage } from "../../ui/pictures/LockableImage";
import { Picture } from "../../ui/pictures/Picture";
import { Sign } from "../../ui/pictures/Sign";
import { useGame } from "../../ui/useGame";
import styles from "./RoyalChestChances.module.css";

/** The rewards of a Royal Chest: which the player has, and how likely each of the others is. */
export function RoyalChestChances() {
  const candidates = useGame(royalChestCandidates);
  const pool = useGame(royalChestPool);
  return (
    <div className={styles.rewards}>
      {royalChestRewards.map((reward) => (
        <Reward
          key={reward}
          item={reward}
          isAcquired={!candidates.includes(reward)}
          chance={pool.includes(reward) ? percentText(Math.trunc(100 / pool.length)) : undefined}
        />
      ))}
    </div>
  );
}

interface RewardProps {
  readonly item: ItemId;
  readonly isAcquired: boolean;
  /** Absent for what the chest no longer gives. */
  readonly chance: string | undefined;
}

function Reward({ item: id, isAcquired, chance }: RewardProps) {
  const item = itemForId(id);
  const picture = useGame(() => (item ? getItemImageFile(item) : ""));
  if (!item) return null;
  const label = [
    getItemDisplayName(item),
    isAcquired && translateText("already acquired"),
    chance && translateText("{} chance", chance),
  ];
  return (
    <button
      type="button"
      className={styles.reward}
      aria-label={greyedOut(label.filter(Boolean).join(" "), chance === undefined)}
      onClick={() => openItemCard(id)}
    >
      <LockableImage locked={chance === undefined} isLabelled>
        <Picture name={picture} className={styles.picture} />
      </LockableImage>
      {isAcquired && <Sign name="tick" className={styles.tick} />}
      {chance && <span className={styles.chance}>{chance}</span>}
    </button>
  );
}
