/*
 * Draws one equipment slot as a button: the slot's picture, the enchantment of the worn item over
 * it, and a spoken label. What it shows is read through `useGame`, and a tap passes the slot's
 * equipment type on to `openGearChoice`.
 */
import { slotForId } from "../../../player/gear/equipmentSlots";
import { getEnchantmentOfItem } from "../../../records/enchantedGear";
import { itemForId } from "../../../records/itemLookup";
import { getItemDisplayName } from "../../../records/itemNames";
import { getEquippedItemId } from "../../../state/values";
import { translateText } from "../../../text/translate";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import { weaponSlot } from "../../data/ids";
import { shouldShowEquipHint } from "../../equipHint";
import { openGearChoice } from "../../gearChoice";
import { equipmentSlotImage } from "../../powerItems";
import styles from "./EquipmentSlotTile.module.css";

/** What is worn in one place. A tap changes it. */
export function EquipmentSlotTile({ slot }: { readonly slot: number }) {
  const worn = itemForId(useGame(() => getEquippedItemId(slot)));
  const picture = useGame(() => equipmentSlotImage(slot));
  // Only an empty weapon slot can be highlighted, and only while the hint is due.
  const isAskedFor = useGame(
    () => slot === weaponSlot && getEquippedItemId(slot) === undefined && shouldShowEquipHint(),
  );
  // The way out for an unknown slot comes after the hooks, because React needs the same hooks to
  // run in every render.
  const equipmentType = slotForId(slot)?.equipmentType;
  if (!equipmentType) return null;
  const enchantment = getEnchantmentOfItem(worn);
  // The longer text has a second gap for the item's name, so the text and the number of names must
  // change together.
  const place = translateText(
    worn ? "{} spot\n{}" : "{} spot",
    translateText(equipmentType),
    ...nameOf(worn),
  );
  return (
    <button
      type="button"
      className={isAskedFor ? `${styles.tile} ${styles.asked}` : styles.tile}
      aria-label={place}
      onClick={() => openGearChoice(equipmentType)}
    >
      <Picture name={picture} className={styles.picture} />
      {enchantment && <Picture name={enchantment.imageFile} className={styles.enchantment} />}
    </button>
  );
}

/**
 * Gives a list of one name or none, so that spreading it adds no argument for an empty slot.
 */
function nameOf(worn: ReturnType<typeof itemForId>) {
  return worn ? [getItemDisplayName(worn)] : [];
}
