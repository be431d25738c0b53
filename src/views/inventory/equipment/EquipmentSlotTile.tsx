/*
 * Shows one gear slot as a button with its picture, and with the enchantment and name of what is
 * worn there. The slot number leads both to the worn item and to the equipment type, and the type
 * is what a tap hands to openGearChoice.
 */
import { getEnchantmentOfItem } from "../../../catalogue/enchantedGear";
import { itemForId } from "../../../catalogue/itemLookup";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import { weaponSlot } from "../../../content/inventory/ids";
import { slotForId } from "../../../player/gear/equipmentSlots";
import { shouldShowEquipHint } from "../../../rules/inventory/equipHint";
import { openGearChoice } from "../../../rules/inventory/gearChoice";
import { equipmentSlotImage } from "../../../rules/inventory/powerItems";
import { getEquippedItemId } from "../../../state/values";
import { translateText } from "../../../text/translate";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import styles from "./EquipmentSlotTile.module.css";

/** What is worn in one place. A tap changes it. */
export function EquipmentSlotTile({ slot }: { readonly slot: number }) {
  const worn = itemForId(useGame(() => getEquippedItemId(slot)));
  const picture = useGame(() => equipmentSlotImage(slot));
  // Only an empty weapon slot can stand out, and only while the hint is due.
  const isAskedFor = useGame(
    () => slot === weaponSlot && getEquippedItemId(slot) === undefined && shouldShowEquipHint(),
  );
  const equipmentType = slotForId(slot)?.equipmentType;
  // A number without an equipment type draws nothing. The check stands after the hooks so that
  // they run at each render.
  if (!equipmentType) return null;
  const enchantment = getEnchantmentOfItem(worn);
  // The values have to match the placeholders: type and name for a worn item, the type alone for
  // an empty slot.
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

function nameOf(worn: ReturnType<typeof itemForId>) {
  // A list of one or none, to be spread into the arguments above.
  return worn ? [getItemDisplayName(worn)] : [];
}
