import { syrupSlot } from "../../inventory/data/ids";
import { skillForId } from "../../player/levels/skills";
import { alchemySkill } from "../../progression/data/ids";
import { closeCard } from "../../state/pages";
import { EquipmentChooser } from "../../ui/overlays/EquipmentChooser";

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
