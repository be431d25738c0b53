/*
 * Holds three small parts that the item sheet shows for certain items: the picture switch for
 * potions, the cost of finishing an item, and the player's health for food. They don't work
 * together, but each reads the game through `useGame`, so its numbers follow the game while the
 * sheet is open. The two with numbers colour them by how far they are from enough.
 */
import { itemForId } from "../../../catalogue/itemLookup";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import type { ItemAmount, ItemDefinition, ItemId } from "../../../content/items/types";
import { countItemInInventory } from "../../../player/bags/bags";
import { maxPlayerHealth } from "../../../player/gear/playerHealth";
import { getItemImageFile, variantPicture } from "../../../player/knowledge/itemPictures";
import { showMessage } from "../../../state/notices";
import {
  getCurrentPlayerHealth,
  getShowAltImagesForSkillPotions,
  setShowAltImagesForSkillPotions,
} from "../../../state/values";
import { tones } from "../../../text/colours";
import { formatNumberForLocale } from "../../../text/formatNumbers";
import { translateText } from "../../../text/translate";
import { ToggleSwitch } from "../../../ui/buttons/ToggleSwitch";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import styles from "./SheetExtras.module.css";

/**
 * `shows` is the new value, so the message tells the state after the switch. The inner word is
 * translated first and then put into the sentence.
 */
function showPotionSkills(shows: boolean) {
  setShowAltImagesForSkillPotions(shows);
  showMessage(translateText("show potion skills: {}", translateText(shows ? "on" : "off")));
}

/** Which of its two pictures a skill potion shows. */
export function PotionPictures({ item }: { readonly item: ItemDefinition }) {
  // One setting for skill potions in general, not for this item: the switch changes it for the
  // others too. The two pictures beside it are fixed, plain on the left and "alt" on the right,
  // whatever the setting is.
  const showsSkills = useGame(getShowAltImagesForSkillPotions);
  return (
    <div className={styles.potion}>
      <Picture name={item.imageFile} className={styles.small} />
      <ToggleSwitch
        label={translateText("show potion skills: {}", translateText(showsSkills ? "on" : "off"))}
        value={showsSkills}
        onChanged={showPotionSkills}
      />
      <Picture name={variantPicture(item.imageFile, "alt")} className={styles.small} />
    </div>
  );
}

/** What it takes to finish an item, and how much of that is there. */
export function RepairCost({ cost }: { readonly cost: readonly ItemAmount[] }) {
  // The item id is the key of a row, so an item should appear just once in a cost.
  return (
    <ul className={styles.cost} aria-label={translateText("Repairing this item requires:")}>
      {cost.map(([itemId, count]) => (
        <RequiredItem key={itemId} itemId={itemId} needed={count} />
      ))}
    </ul>
  );
}

function RequiredItem({ itemId, needed }: { readonly itemId: ItemId; readonly needed: number }) {
  const item = itemForId(itemId);
  const held = useGame(() => countItemInInventory(itemId));
  if (!item) return null;
  // Good when there is enough, fair from half of it on, bad below that. With 10 needed, 10 is
  // good, 5 to 9 are fair and 4 is bad. The half isn't rounded: with 5 needed it is 2.5, so 3 is
  // fair and 2 is bad.
  const colour = held >= needed ? tones.good : held >= needed / 2 ? tones.fair : tones.bad;
  return (
    <li className={styles.required}>
      <Picture name={getItemImageFile(item)} className={styles.small} />
      {getItemDisplayName(item)}
      <b style={{ color: colour }}>
        {formatNumberForLocale(held)}/{formatNumberForLocale(needed)}
      </b>
    </li>
  );
}

/** Tells whether there is a need to eat. */
export function CurrentHealth() {
  const health = useGame(getCurrentPlayerHealth);
  const most = useGame(maxPlayerHealth);
  // Bad below 40% of the maximum, fair up to the maximum, good when full. With a maximum of 100,
  // 39 is bad, 40 to 99 are fair and 100 is good. The order matters, since a health of 39 would
  // also pass the second test.
  const colour = health < 0.4 * most ? tones.bad : health < most ? tones.fair : tones.good;
  const title = translateText("Current Health");
  return (
    <div className={styles.health}>
      <span className="only-spoken">{`${title}: ${health} / ${most}`}</span>
      <span aria-hidden className={styles.healthTitle}>
        {title}
      </span>
      <span aria-hidden className={styles.healthLine}>
        <Picture name="hp_icon.png" className={styles.small} />
        <b style={{ color: colour }}>{health}</b> / <b className={styles.full}>{most}</b>
      </span>
    </div>
  );
}
