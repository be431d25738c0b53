import { countItemInInventory } from "../../inventory/bags";
import { syrupSlot } from "../../inventory/data/ids";
import { onEquipmentSlotTap } from "../../inventory/onEquipmentSlotTap";
import { alchemySkill } from "../../progression/data/ids";
import { skillForId } from "../../progression/skills";
import { closeCard, openCard } from "../../shell/pages";
import { getEquippedItemId } from "../../state/values";
import { formatAbbreviatedCount } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { EquipmentChooser } from "../../ui/EquipmentChooser";
import { LabeledIconButton } from "../../ui/LabeledIconButton";
import { Picture } from "../../ui/Picture";
import { useGame } from "../../ui/useGame";
import { itemForId } from "../itemLookup";
import { getItemDisplayName } from "../itemNames";
import styles from "./SyrupButton.module.css";

/** The syrup that lengthens what is taken from now on. */
export function SyrupButton() {
  const syrup = itemForId(useGame(() => getEquippedItemId(syrupSlot)));
  // The one in use is the last of them.
  const count = useGame(() => (syrup ? countItemInInventory(syrup.id) + 1 : 0));
  const name = syrup ? getItemDisplayName(syrup) : translateText("none");
  return (
    <LabeledIconButton
      label={translateText("Change selected syrup. Current syrup {}", name)}
      cornerLabel={syrup && formatAbbreviatedCount(count)}
      margins={[0, 0]}
      onTap={() =>
        onEquipmentSlotTap(syrupSlot, {
          noneHeld: "no syrup in inventory",
          choose: () => openCard("SyrupChooser"),
        })
      }
    >
      <Picture name={syrup?.imageFile ?? "alpha_syrup.png"} className={styles.syrup} />
    </LabeledIconButton>
  );
}

/** The card from which one of several syrups is chosen. */
export function SyrupChooser() {
  const close = () => closeCard("SyrupChooser");
  return (
    <EquipmentChooser
      slot={syrupSlot}
      colour={skillForId(alchemySkill)?.colour ?? ""}
      onEquipped={close}
      onClose={close}
    />
  );
}
