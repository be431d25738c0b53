/*
 * Draws one button that joins the player's health, a health bar and the equipped food. The figures
 * come from shownHealth, and the same food entry decides the label, the pictures and what the long
 * press is announced as. Taps go to pressHealthButton and long presses to openFoodChoice, so no
 * rule about eating is kept here.
 */
import type { CSSProperties } from "react";
import { itemForId } from "../../catalogue/itemLookup";
import { getItemDisplayName } from "../../catalogue/itemNames";
import { getItemImageFile } from "../../player/knowledge/itemPictures";
import { isFoodMissed, openFoodChoice } from "../../rules/inventory/foodChoice";
import { pressHealthButton, shownHealth } from "../../rules/inventory/healthButton";
import { formatAbbreviatedCount } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { does } from "../../ui/buttons/secondTaps";
import { useLongPress } from "../../ui/buttons/useLongPress";
import { WithLongPressButton } from "../../ui/buttons/WithLongPressButton";
import { Picture } from "../../ui/pictures/Picture";
import { useGame } from "../../ui/useGame";
import styles from "./HealthButton.module.css";

/** The player's health. A tap eats, a long press chooses other food. */
export function HealthButton() {
  // The part is the filled share of the bar, used as its horizontal scale: 0.25 gives "0.25 1", a
  // quarter of the width at full height. It is written as a string because scale takes two numbers
  // here.
  const { health, part, colour, food, isLast } = useGame(shownHealth);
  // This flag and the urgent one become undefined instead of false, since React would write a
  // false data attribute as "false" and a selector for its mere presence would still match.
  const isMissed = useGame(isFoodMissed);
  const longPress = useLongPress(openFoodChoice);
  // Food can be absent, so the id is passed on as undefined then. The markup below asks for both
  // food and item before it shows a picture, a healing value and a count.
  const item = itemForId(food?.item);
  const count = formatAbbreviatedCount(food?.count ?? 0);
  // With food the sentence carries everything the button shows, for instance "Bread heals for 5.
  // 12 in inventory. Current Health: 40". Without it only the health remains, and the button's
  // aria-label adds the request to equip food.
  const label =
    food && item
      ? translateText(
          "{} heals for {}. {} in inventory. Current Health: {}",
          getItemDisplayName(item),
          food.heals,
          count,
          health,
        )
      : translateText("Health: {}", health);
  // The wrapper gets a long press action only while there is food, but the button's own longPress
  // handlers stay in place either way, so holding the button still reaches openFoodChoice when no
  // food is equipped.
  return (
    <WithLongPressButton
      label={label}
      longPressLabel={translateText("Equip food")}
      onLongPress={food && openFoodChoice}
    >
      <button
        type="button"
        className={styles.button}
        data-urgent={(isLast && food !== undefined) || undefined}
        data-asked={isMissed || undefined}
        aria-label={food ? label : `${label}. ${translateText("Equip food")}`}
        onClick={pressHealthButton}
        {...does(food && "eat")}
        {...longPress}
      >
        <Picture name="hp_icon.png" className={styles.heart} />
        <span className={styles.health} style={{ color: colour }}>
          {health}
        </span>
        {food && item ? (
          <>
            <span className={styles.heals}>+{food.heals}</span>
            <Picture name={getItemImageFile(item)} className={styles.food} />
            <span className={styles.count}>{count}</span>
          </>
        ) : (
          <>
            <Picture name="alpha_apple.png" className={styles.food} />
            <span className={styles.asked}>{translateText("Equip food")}</span>
          </>
        )}
        <span className={styles.line}>
          <span
            className={styles.left}
            data-fill
            style={{ "--colour": colour, scale: `${part} 1` } as CSSProperties}
          />
        </span>
      </button>
    </WithLongPressButton>
  );
}
