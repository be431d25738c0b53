import { itemForId } from "../../catalogue/itemLookup";
import { dugoutSlot } from "../../content/inventory/ids";
import { frontierFastlane, paddle, tidekeeper, vanguardsValorPotion } from "../../content/items/ids";
import { remainingCooldownMillis } from "../../player/effects/cooldowns";
import { applyPotionDose } from "../../player/effects/effects";
import { isEffectRunning } from "../../player/effects/runningEffects";
import { tidekeeperPearlBonus } from "../../player/effects/tidekeeper";
import { slotForId, slotPlaceholderImage } from "../../player/gear/equipmentSlots";
import { getItemImageFile } from "../../player/knowledge/itemPictures";
import { simulationAwareNowMillis } from "../../state/gameClock";
import { showMessage } from "../../state/notices";
import {
  getEquippedItemId,
  setLastDugoutUseMillis,
  setLastPaddleUseMillis,
  setLastTidekeeperMillis,
} from "../../state/values";
import { formatDurationShort } from "../../text/formatDurations";
import { translateText } from "../../text/translate";
import { remainingDugoutRestMillis } from "../town/trading/dugoutTrips";
import { stepBackItemSheet } from "./inventoryPage";

function tellReadyIn(millis: number) {
  showMessage(translateText("ready in: {}", formatDurationShort(millis)));
}

export function useTidekeeper() {
  const remaining = remainingCooldownMillis(tidekeeper);
  if (tidekeeperPearlBonus() <= 0) showMessage(translateText("speed bonus is 0"));
  else if (remaining >= 0) tellReadyIn(remaining);
  else {
    const now = simulationAwareNowMillis();
    applyPotionDose(frontierFastlane, now);
    setLastTidekeeperMillis(now);
    showMessage(translateText("double time"));
    stepBackItemSheet();
  }
}

export function useVanguardsValor() {
  if (isEffectRunning(vanguardsValorPotion)) {
    showMessage(translateText("already powered up"));
    return;
  }
  applyPotionDose(vanguardsValorPotion, simulationAwareNowMillis());
  showMessage(translateText("powering up"));
  stepBackItemSheet();
}

/** The picture of what is worn in a slot, else of what could be. */
export function equipmentSlotImage(slotId: number) {
  const worn = itemForId(getEquippedItemId(slotId));
  const slot = slotForId(slotId);
  if (worn) return getItemImageFile(worn);
  return slot ? slotPlaceholderImage(slot) : "";
}

/** Makes the dugout ready for its next trip, once a day. */
export function usePaddle() {
  const dugout = itemForId(getEquippedItemId(dugoutSlot));
  const remaining = remainingCooldownMillis(paddle);
  if (dugout?.kind !== "dugout") showMessage(translateText("no dugout"));
  else if (remainingDugoutRestMillis() === undefined) {
    showMessage(translateText("dugout already available"));
  } else if (remaining > 0) tellReadyIn(remaining);
  else {
    setLastDugoutUseMillis(0);
    setLastPaddleUseMillis(simulationAwareNowMillis());
    showMessage(translateText("Reset"), { image: equipmentSlotImage(dugoutSlot) });
  }
}
