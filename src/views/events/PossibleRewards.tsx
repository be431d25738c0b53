/*
 * Draws a row of buttons for the possible finds of a chest. Ownership is read through useGame and
 * decides between the item's own picture with a tick and a question mark; a tap opens the item's
 * card in both cases.
 */
import { nameOfItem } from "../../catalogue/itemNames";
import type { ItemId } from "../../content/items/types";
import { playerOwnsItem } from "../../player/bags/ownership";
import { pictureOfItem } from "../../player/knowledge/itemPictures";
import { openItemCard } from "../../state/pages/openItemCard";
import { translateText } from "../../text/translate";
import { Picture } from "../../ui/pictures/Picture";
import { Sign } from "../../ui/pictures/Sign";
import { useGame } from "../../ui/useGame";
import styles from "./PossibleRewards.module.css";

/** The rare finds of a chest: those that the player has had show themselves. */
export function PossibleRewards({ rewards }: { readonly rewards: readonly ItemId[] }) {
  // Gathers the owned rewards in one reading, so that the loop below needs no hook of its own;
  // hooks must not be called inside a loop.
  const owned = useGame(() => rewards.filter(playerOwnsItem));
  return (
    <span className={styles.rewards}>
      {rewards.map((reward) => {
        // The item id is also the React key, so a reward may be listed only once.
        const isOwned = owned.includes(reward);
        return (
          <button
            key={reward}
            type="button"
            className={styles.reward}
            aria-label={translateText("Possible reward: {}", nameOfItem(reward))}
            onClick={() => openItemCard(reward)}
          >
            <Picture
              name={isOwned ? pictureOfItem(reward) : "question_mark.png"}
              className={styles.rewardPicture}
            />
            {isOwned && <Sign name="tick" className={styles.got} />}
          </button>
        );
      })}
    </span>
  );
}
