/*
 * Lists the food candidates in an overlay, one tile for each, with what it heals and how many
 * there are. FoodChooser only fetches the list and closes the card on a tap beside it; each
 * FoodChoiceTile reads its own numbers and hands its food to chooseFood when tapped.
 */
import { itemForId } from "../../../catalogue/itemLookup";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import type { ItemId } from "../../../content/items/types";
import { countItemInInventory } from "../../../player/bags/bags";
import { getItemImageFile } from "../../../player/knowledge/itemPictures";
import { foodHealAmount } from "../../../player/knowledge/itemValues";
import { chooseFood, foodAtHand, foodCandidates } from "../../../rules/inventory/foodChoice";
import { closeCard, getCurrentPage } from "../../../state/pages/pages";
import { formatAbbreviatedCount } from "../../../text/formatNumbers";
import { translateText } from "../../../text/translate";
import { HelpOverlayFrame } from "../../../ui/overlays/HelpOverlayFrame";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import styles from "./FoodChooser.module.css";

/** All food in the bags, to take one kind into fights. */
export function FoodChooser() {
  const candidates = useGame(foodCandidates);
  // In a fight the overlay gets no spaceBelow and falls back on its own default; on other pages it
  // gets 10.
  const isFight = useGame(() => getCurrentPage() === "combat");
  return (
    <HelpOverlayFrame
      label={translateText("Equip food")}
      onBackdropTap={() => closeCard("FoodChooser")}
      spaceBelow={isFight ? undefined : 10}
      passTapsThrough
    >
      <div className={styles.panel}>
        {candidates.map((food) => (
          <FoodChoiceTile key={food} food={food} />
        ))}
      </div>
    </HelpOverlayFrame>
  );
}

function FoodChoiceTile({ food }: { readonly food: ItemId }) {
  const item = itemForId(food);
  const heals = useGame(() => foodHealAmount(food));
  // Formatted once for two uses: within the button's label and in the text below the picture. That
  // text is hidden from screen readers, which would otherwise read the count twice.
  const count = formatAbbreviatedCount(useGame(() => countItemInInventory(food)));
  // Compared inside the selector, so a tile depends on whether it is the one taken and not on
  // which other food is.
  const isTaken = useGame(() => foodAtHand() === food);
  // Stands after the hooks, which have to run even for an id without an item.
  if (!item) return null;
  return (
    <div className={styles.choice}>
      <button
        type="button"
        className={styles.tile}
        aria-label={translateText("{}\nHeals: {}\nYou have: {}", getItemDisplayName(item), heals, count)}
        aria-current={isTaken || undefined}
        onClick={() => chooseFood(food)}
      >
        <Picture name={getItemImageFile(item)} className={styles.picture} />
        <Picture name="hp_icon.png" className={styles.heart} />
        <span className={styles.heals}>+{heals}</span>
      </button>
      <span className={styles.count} aria-hidden>
        x {count}
      </span>
    </div>
  );
}
