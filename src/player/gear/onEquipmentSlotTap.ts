import { itemForId } from "../../catalogue/itemLookup";
import { showMessage } from "../../state/notices";
import { getEquippedItemId } from "../../state/values";
import { translateText } from "../../text/translate";
import { toggleEquipItem } from "./equipment";
import { slotForId } from "./equipmentSlots";
import { ownedGearOfType } from "./ownedGear";

interface SlotTapOptions {
  /** The English text for a player who has nothing that fits. */
  readonly noneHeld: string;
  /** Opens a menu of the pieces that fit. */
  readonly choose: () => void;
  /** Only takes off what is worn. */
  readonly onlyTakesOff?: boolean;
}

/** Puts on or takes off what there is no doubt about; lets the player choose among several pieces. */
export function onEquipmentSlotTap(slotId: number, { noneHeld, choose, onlyTakesOff }: SlotTapOptions) {
  // What only a newer version knows looks like an empty place.
  const worn = itemForId(getEquippedItemId(slotId))?.id;
  const type = slotForId(slotId)?.equipmentType;
  if (!type || (worn === undefined && onlyTakesOff)) return;
  const pieces = ownedGearOfType(type);
  const [piece] = pieces;
  if (worn !== undefined && (!piece || onlyTakesOff)) toggleEquipItem(worn, { slot: slotId });
  else if (!piece) showMessage(translateText(noneHeld));
  else if (pieces.length === 1) toggleEquipItem(piece.id, { slot: slotId });
  else choose();
}
