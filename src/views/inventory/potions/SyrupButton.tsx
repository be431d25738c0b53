/*
 * Shows the syrup that is equipped and how many are left, and lets the player change it on a tap.
 * The tap goes through the common handler for equipment slots, which gets the syrup slot, a text
 * for when none is held and a way to open the chooser.
 */
import { itemForId } from "../../../catalogue/itemLookup";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import { syrupSlot } from "../../../content/inventory/ids";
import { countItemInInventory } from "../../../player/bags/bags";
import { onEquipmentSlotTap } from "../../../player/gear/onEquipmentSlotTap";
import { openCard } from "../../../state/pages/pages";
import { getEquippedItemId } from "../../../state/values";
import { formatAbbreviatedCount } from "../../../text/formatNumbers";
import { translateText } from "../../../text/translate";
import { LabeledIconButton } from "../../../ui/buttons/LabeledIconButton";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import styles from "./SyrupButton.module.css";

/** The syrup that lengthens what is taken from now on. */
export function SyrupButton() {
  // Undefined if no item is found for the slot. The button is then still drawn, with a placeholder
  // picture, a text in place of the name and no corner number. With a syrup equipped and 4 more in
  // the inventory, the corner shows 5.
  const syrup = itemForId(useGame(() => getEquippedItemId(syrupSlot)));
  // The one in use is the last of them.
  const count = useGame(() => (syrup ? countItemInInventory(syrup.id) + 1 : 0));
  const name = syrup ? getItemDisplayName(syrup) : translateText("none¦syrup");
  return (
    <LabeledIconButton
      label={translateText("Change selected syrup. Current syrup {}", name)}
      cornerLabel={syrup && formatAbbreviatedCount(count)}
      margins={[0, 0]}
      onTap={() =>
        onEquipmentSlotTap(syrupSlot, {
          noneHeld: "no syrup in inventory",
          // Passed as a function so that the slot handler decides whether the card is opened.
          choose: () => openCard("SyrupChooser"),
        })
      }
    >
      <Picture name={syrup?.imageFile ?? "alpha_syrup.png"} className={styles.syrup} />
    </LabeledIconButton>
  );
}
