import { redFirDugout } from "../items/data/ids";
import { legacySteamboats } from "../progression/data/ids";
import { perkLevel } from "../progression/perks";
import { getDugoutsAdded, getEquippedItemId, setDugoutsAdded, setEquippedItemId } from "../state/values";
import { allEquipmentSlots } from "./data/equipmentSlots";

/** The legacy Steamboats puts a dugout into every free place for one, taking none from the bags. */
export function grantSteamboatDugouts() {
  if (perkLevel(legacySteamboats) < 1) return;
  for (const { id, equipmentType } of allEquipmentSlots) {
    if (equipmentType === "dugout" && getEquippedItemId(id) === undefined)
      setEquippedItemId(id, redFirDugout);
  }
  setDugoutsAdded(true);
}

/** For players who had the legacy before it gave dugouts. */
export function loadSteamboatDugouts() {
  if (!getDugoutsAdded()) grantSteamboatDugouts();
}
