import type { EquipmentType, ItemDefinition, ItemId } from "../../content/items/types";
import { toggleEquipItem } from "../../player/gear/equipment";
import { ownedGearOfType } from "../../player/gear/ownedGear";
import { resourceUnlockLevel } from "../../player/knowledge/requiredLevels";
import { showMessage } from "../../state/notices";
import { closeCard, openCard } from "../../state/pages/pages";
import { translateText } from "../../text/translate";

/** What the player can choose from, the most advanced pieces first. */
export function gearChoices(type: EquipmentType): readonly ItemDefinition[] {
  return [...ownedGearOfType(type)].sort(
    (one, other) => resourceUnlockLevel(other.id) - resourceUnlockLevel(one.id),
  );
}

/** Puts on the only piece of a type, or takes it off; lets the player choose among several. */
export function openGearChoice(type: EquipmentType) {
  const [piece, ...others] = gearChoices(type);
  if (!piece) showMessage(translateText("none in inventory"));
  else if (others.length === 0) toggleEquipItem(piece.id);
  else openCard("GearChooser", type);
}

export function chooseGear(itemId: ItemId) {
  closeCard("GearChooser");
  toggleEquipItem(itemId);
}
