import { allEquipmentSlots } from "../../content/inventory/equipmentSlots";
import { redFirDugout } from "../../content/items/ids";
import { legacySteamboats } from "../../content/progression/ids";
import { questTradingTroubles } from "../../content/town/quests/ids";
import { getDugoutsAdded, getEquippedItemId, setDugoutsAdded, setEquippedItemId } from "../../state/values";
import { isQuestCompleted } from "../knowledge/questProgress";
import { perkLevel } from "../levels/perks";

/** Whether the player can travel to trading partners. */
export function areDugoutsUnlocked() {
  return isQuestCompleted(questTradingTroubles) || perkLevel(legacySteamboats) > 0;
}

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
