/*
 * Shows a toggle that decides whether food is switched automatically and, while that is on, a
 * panel with the food that comes next. The toggle keeps no value of its own: it is read from the
 * game state, and a tap writes it back there and confirms the new mode in a message. The panel is
 * mounted just in automatic mode, so the next food is not looked up while the player switches by
 * hand.
 */
import { itemForId } from "../../../catalogue/itemLookup";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import { countItemInInventory } from "../../../player/bags/bags";
import { getItemImageFile } from "../../../player/knowledge/itemPictures";
import { foodHealAmount } from "../../../player/knowledge/itemValues";
import { nextFoodFromFoodBox } from "../../../rules/combat/food";
import { showMessage } from "../../../state/notices";
import { getUseNextFoodFromFoodBox, setUseNextFoodFromFoodBox } from "../../../state/values";
import { formatNumberForLocale } from "../../../text/formatNumbers";
import { translateText } from "../../../text/translate";
import { ToggleSwitch } from "../../../ui/buttons/ToggleSwitch";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import styles from "./FoodSwitching.module.css";

function switchFoodByItself(isAutomatic: boolean) {
  setUseNextFoodFromFoodBox(isAutomatic);
  showMessage(translateText(isAutomatic ? "switch food when running out" : "switch food manually"));
}

/** Whether the next food is taken by itself in a fight, and which one that will be. */
export function FoodSwitching() {
  const isAutomatic = useGame(getUseNextFoodFromFoodBox);
  return (
    <div className={styles.row}>
      <ToggleSwitch
        label={translateText("toggle manual or automatic food switching")}
        value={isAutomatic}
        size={3.4}
        onChanged={switchFoodByItself}
      >
        <Picture name="hp_icon.png" className={styles.sign} />
      </ToggleSwitch>
      {isAutomatic && <FoodBoxPanel />}
    </div>
  );
}

function FoodBoxPanel() {
  // Food may be undefined here, and everything below copes with that: the counts fall back to 0,
  // the label changes and a placeholder picture is drawn.
  const food = itemForId(useGame(nextFoodFromFoodBox));
  // The test for food sits inside the selector because a hook must run on every render, with or
  // without food.
  const held = useGame(() => (food ? countItemInInventory(food.id) : 0));
  const heals = useGame(() => (food ? foodHealAmount(food.id) : 0));
  // The three placeholders are filled in order: name, healing, amount held. The amount is told in
  // this label alone; the panel draws just the picture and the healing.
  const label = food
    ? translateText(
        "Next food to be used is {} which heals for {} HP. You have. {}",
        getItemDisplayName(food),
        heals ?? 0,
        formatNumberForLocale(held),
      )
    : translateText("No food in inventory");
  return (
    <span className={styles.food} role="img" aria-label={label}>
      <Picture name={food ? getItemImageFile(food) : "alpha_apple.png"} className={styles.picture} />
      {food && (
        <>
          <Picture name="hp_icon.png" className={styles.heart} />
          <b className={styles.heals}>{heals}</b>
        </>
      )}
    </span>
  );
}
