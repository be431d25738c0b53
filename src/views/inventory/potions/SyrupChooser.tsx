/*
 * Fills the common equipment chooser with the syrup slot and the colour of the alchemy skill.
 * Equipping a syrup and dismissing the card both run the same close function.
 */
import { syrupSlot } from "../../../content/inventory/ids";
import { alchemySkill } from "../../../content/progression/ids";
import { skillForId } from "../../../player/levels/skills";
import { closeCard } from "../../../state/pages/pages";
import { EquipmentChooser } from "../../../ui/overlays/EquipmentChooser";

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
