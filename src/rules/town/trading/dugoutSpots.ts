import { itemForId } from "../../../catalogue/itemLookup";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import { cedarDugout, redFirDugout } from "../../../content/items/ids";
import { dugoutSpotBonuses, partnerDugouts } from "../../../content/town/trading/dugoutSpots";
import type { DugoutSpotBonus, TradingPartner } from "../../../content/town/trading/types";
import { toggleSlotChooser } from "../../../player/activity/openChooser";
import { onEquipmentSlotTap } from "../../../player/gear/onEquipmentSlotTap";
import { showMessage } from "../../../state/notices";
import { getEquippedItemId } from "../../../state/values";
import { percentText } from "../../../text/formatNumbers";
import { translateText } from "../../../text/translate";

/** A partner's spots in their order. Each opens the next; one that is filled keeps its dugout whatever happens before it. */
export function dugoutSpots({ id }: TradingPartner) {
  const slots = partnerDugouts[id] ?? [];
  const isFilled = (slot: number) => getEquippedItemId(slot) !== undefined;
  return slots.map((slot, index) => ({
    slot,
    isChangeable: slots.slice(0, index).every(isFilled),
    isFilled: isFilled(slot),
  }));
}

/** The name of the dugout in a spot. */
export function dugoutNameIn(slot: number) {
  const dugout = itemForId(getEquippedItemId(slot));
  return dugout && getItemDisplayName(dugout);
}

/** What the dugout in a spot brings; of an empty one, what either kind would. */
export function spotBonusText(index: number, slot: number) {
  const worn = getEquippedItemId(slot);
  const dugouts = worn === undefined ? [redFirDugout, cedarDugout] : [worn];
  const percents = (bonus: keyof DugoutSpotBonus, sign = "") =>
    dugouts
      .map(
        (dugout) => sign + percentText(Math.round(100 * (dugoutSpotBonuses[index]?.[dugout]?.[bonus] ?? 0))),
      )
      .join(" / ");
  if (index === 0) return translateText("{} chance to appear when using a dugout", percents("choiceChance"));
  return translateText(
    "{} more goods\n{} chance of rare goods",
    percents("moreGoods", "+"),
    percents("rareGoodsChance", "+"),
  );
}

/** A tap fills or changes a spot, a long press only empties it. */
export function onDugoutSpotTap(slot: number, isChangeable: boolean, isLongPress = false) {
  if (!isChangeable && !isLongPress) {
    showMessage(translateText("requires previous dugout"));
    return;
  }
  onEquipmentSlotTap(slot, {
    noneHeld: "no dugouts in inventory",
    choose: () => toggleSlotChooser(slot),
    onlyTakesOff: isLongPress,
  });
}
