import { itemForId } from "../../../catalogue/itemLookup";
import { dugoutSlot } from "../../../content/inventory/ids";
import { cedarDugout } from "../../../content/items/ids";
import type { DugoutItem } from "../../../content/items/types";
import { dugoutSpotBonuses, partnerDugouts } from "../../../content/town/trading/dugoutSpots";
import { allTradePartners } from "../../../content/town/trading/partners";
import type { TradingPartner } from "../../../content/town/trading/types";
import { pickSeveral } from "../../../device/chance";
import { device } from "../../../device/device";
import { toggleSlotChooser } from "../../../player/activity/openChooser";
import { bagsHoldItem } from "../../../player/bags/bags";
import { onEquipmentSlotTap } from "../../../player/gear/onEquipmentSlotTap";
import { simulationAwareNowMillis } from "../../../state/gameClock";
import { showMessage } from "../../../state/notices";
import { sessionOfGame } from "../../../state/sessionValues";
import {
  getEquippedItemId,
  getLastDugoutUseMillis,
  getTradePartnerChoiceIds,
  setLastDugoutUseMillis,
  setTradePartnerChoiceIds,
} from "../../../state/values";
import { formatDurationShort } from "../../../text/formatDurations";
import { translateText } from "../../../text/translate";
import { clearCurrentTrade } from "./tradeSelection";
import { callTradingPartner } from "./tradingPartnerRotation";

/** The player has closed the choices without an answer; they wait for the next use, or the next visit. */
const [areChoicesPutAside, setChoicesPutAside] = sessionOfGame(false);

function wornDugout(): DugoutItem | undefined {
  const item = itemForId(getEquippedItemId(dugoutSlot));
  return item?.kind === "dugout" ? item : undefined;
}

/** How long the worn dugout still rests before its next trip; nothing once it is ready, or without one. */
export function remainingDugoutRestMillis(): number | undefined {
  const dugout = wornDugout();
  const now = simulationAwareNowMillis();
  const last = getLastDugoutUseMillis();
  if (!dugout || last + dugout.tripCooldown < now) return undefined;
  return last + dugout.tripCooldown - now;
}

function pendingChoices() {
  const ids = new Set(getTradePartnerChoiceIds());
  return [...ids].flatMap((id) => allTradePartners.filter((partner) => partner.id === id));
}

/** The partners among whom the player can choose now, unless the choice was put aside. */
export function partnerChoices(): readonly TradingPartner[] {
  return areChoicesPutAside() ? [] : pendingChoices();
}

/** What a partner usually has, for a look at it before it is called. */
export function usualGoodsOf({ offerAmounts }: TradingPartner) {
  return [...new Set(offerAmounts.flatMap(([goods]) => goods))].slice(0, 4);
}

export function showPartnerChoices() {
  setChoicesPutAside(false);
}

export function dismissPartnerChoices() {
  setChoicesPutAside(true);
}

/** A tap on the dugout: it goes on a trip, or first into its place. */
export function onUseDugoutTap() {
  const dugout = wornDugout();
  if (dugout && (dugout.id === cedarDugout || !bagsHoldItem(cedarDugout))) useDugout(dugout);
  else tapDugoutSlot(false);
}

export function onUseDugoutLongPress() {
  tapDugoutSlot(true);
}

function tapDugoutSlot(onlyTakesOff: boolean) {
  onEquipmentSlotTap(dugoutSlot, {
    noneHeld: "no dugouts in inventory",
    choose: () => toggleSlotChooser(dugoutSlot),
    onlyTakesOff,
  });
}

function useDugout({ partnerCount }: DugoutItem) {
  const rest = remainingDugoutRestMillis();
  if (pendingChoices().length === 0) {
    if (rest !== undefined) {
      showMessage(translateText("ready in {}", formatDurationShort(rest)));
      return;
    }
    const met = pickSeveral(partnerCount, allTradePartners, device.chance);
    const others = allTradePartners.filter((partner) => !met.includes(partner) && comesByDugout(partner));
    setTradePartnerChoiceIds([...met, ...others].map(({ id }) => id));
  }
  clearCurrentTrade();
  showPartnerChoices();
}

/** With a dugout of its own in its first spot, a partner may come besides those whom the trip meets. */
function comesByDugout({ id }: TradingPartner) {
  const [spot] = partnerDugouts[id] ?? [];
  const dugout = spot === undefined ? undefined : getEquippedItemId(spot);
  const chance = dugout === undefined ? 0 : (dugoutSpotBonuses[0]?.[dugout]?.choiceChance ?? 0);
  return device.chance() < chance;
}

export function choosePartnerFromChoices(partner: TradingPartner) {
  // The second tap of a double tap chooses nobody.
  if (!partnerChoices().includes(partner)) return;
  const now = simulationAwareNowMillis();
  callTradingPartner(partner, now);
  setTradePartnerChoiceIds([]);
  setLastDugoutUseMillis(now);
  clearCurrentTrade();
}
