/*
 * Shows the food at hand with the amount it heals, or asks the player to equip some. The picture,
 * the label and the healing mark all follow from whether foodAtHand leads to an item.
 */
import { itemForId } from "../../../catalogue/itemLookup";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import { getItemImageFile } from "../../../player/knowledge/itemPictures";
import { foodHealAmount } from "../../../player/knowledge/itemValues";
import { shouldShowEquipHint } from "../../../rules/inventory/equipHint";
import { foodAtHand, isFoodMissed, pressFoodSlot } from "../../../rules/inventory/foodChoice";
import { translateText } from "../../../text/translate";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import styles from "./EquippedFoodTile.module.css";

/** The food that is eaten in fights. A tap changes it. */
export function EquippedFoodTile() {
  const food = itemForId(useGame(foodAtHand));
  // The 0 for an empty slot is not displayed, as the heart and the number are left out without
  // food.
  const heals = useGame(() => (food ? foodHealAmount(food.id) : 0));
  // Two reasons to stand out: food that is missed, whatever is at hand, or nothing at hand while
  // the equip hint is due.
  const isAskedFor = useGame(() => isFoodMissed() || (foodAtHand() === undefined && shouldShowEquipHint()));
  const label = food
    ? translateText("{} equipped, tap to change", getItemDisplayName(food))
    : translateText("Equip food");
  return (
    <button
      type="button"
      className={isAskedFor ? `${styles.tile} ${styles.asked}` : styles.tile}
      aria-label={label}
      onClick={pressFoodSlot}
    >
      <Picture name={food ? getItemImageFile(food) : "alpha_apple.png"} className={styles.picture} />
      {food && (
        <>
          <Picture name="hp_icon.png" className={styles.heart} />
          <span className={styles.heals}>+{heals}</span>
        </>
      )}
    </button>
  );
}
