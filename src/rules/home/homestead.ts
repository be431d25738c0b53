import { isSkillGear } from "../../catalogue/itemKinds";
import { itemForId } from "../../catalogue/itemLookup";
import { allEquipmentSlots } from "../../content/inventory/equipmentSlots";
import { houseSlot } from "../../content/inventory/ids";
import { elderwoodLodge, mapleCabin, redFirHut } from "../../content/items/ids";
import type { SkillId } from "../../content/progression/types";
import { isExpeditionsEchoOpen } from "../../player/activity/echoPreparation";
import { closeChoosers, toggleSlotChooser } from "../../player/activity/openChooser";
import { addOneItemToInventory, inventoryFullText } from "../../player/bags/bags";
import { slotForId } from "../../player/gear/equipmentSlots";
import { onEquipmentSlotTap } from "../../player/gear/onEquipmentSlotTap";
import { gearForSlot } from "../../player/gear/ownedGear";
import { showItems } from "../../player/knowledge/itemAmounts";
import { showMessage } from "../../state/notices";
import { getEquippedItemId, setBedRewardLevelOutstanding, setHasSeenHomestead } from "../../state/values";
import { openStorage } from "../inventory/storage";
import { outstandingBedRewardItem } from "./outstandingBedReward";

interface House {
  /** The picture of the place where it stands. */
  readonly scene: string;
  /** What kind of house it is, in a word. */
  readonly word: string;
}

const houses: { readonly [house: number]: House } = {
  [redFirHut]: { scene: "home_spot_hut.png", word: "Hut" },
  [mapleCabin]: { scene: "home_spot_cabin.png", word: "Cabin" },
  [elderwoodLodge]: { scene: "home_spot_lodge.png", word: "Lodge" },
};
const emptyPlace: House = { scene: "home_spot_empty.png", word: "No House" };

/** Where the player lives. */
export function shownHouse() {
  return houses[getEquippedItemId(houseSlot) ?? -1] ?? emptyPlace;
}

/** What happens when the player comes home. */
export function openHomePage() {
  closeChoosers();
  setHasSeenHomestead(true);
}

export type FurnitureType = "chair" | "table";

export function furnitureSlot(skill: SkillId, type: FurnitureType) {
  return allEquipmentSlots.find((slot) => slot.equipmentType === type && slot.skill === skill)?.id ?? -1;
}

/** The XP that a piece of furniture adds, in whole percent. */
export function furnitureBonus(slot: number) {
  const piece = itemForId(getEquippedItemId(slot));
  return isSkillGear(piece) ? Math.round(piece.secondBonus * 100) : 0;
}

/** What somebody reads who has nothing to put there. */
const noneHeld: { readonly [type: string]: string } = {
  house: "no houses in inventory",
  bed: "no beds in inventory",
  chair: "no chairs in inventory",
  table: "no tables in inventory",
};

/** Changes a piece of the home. Whoever has no better house than theirs looks into its storage. */
export function pressHomeSlot(slot: number) {
  const isSettled = slot === houseSlot && getEquippedItemId(slot) !== undefined;
  if (isSettled && gearForSlot(slot).length === 0) {
    openStorage();
    return;
  }
  const type = slotForId(slot)?.equipmentType ?? "";
  onEquipmentSlotTap(slot, { noneHeld: noneHeld[type] ?? "", choose: () => toggleSlotChooser(slot) });
}

/** Takes what a good sleep has brought, if there is room for it. */
export function claimDreamChest() {
  const chest = outstandingBedRewardItem();
  // During a run of the echo the bags belong to the run.
  if (chest === undefined || isExpeditionsEchoOpen()) return;
  if (!addOneItemToInventory(chest)) {
    showMessage(inventoryFullText());
    return;
  }
  setBedRewardLevelOutstanding(0);
  showItems(1, chest);
}
