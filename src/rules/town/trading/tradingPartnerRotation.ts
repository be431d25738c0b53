import { infrastructureInn } from "../../../content/town/ids";
import { allTradePartners } from "../../../content/town/trading/partners";
import type { TradingPartner } from "../../../content/town/trading/types";
import { pickRandomSetMember } from "../../../device/chance";
import { hourMillis } from "../../../device/clock";
import { device } from "../../../device/device";
import { getCurrentPage } from "../../../state/pages/pages";
import {
  getCurrentTradePartnerId,
  getPartnerStartMillis,
  getSeenTradePartnerIds,
  setCurrentTradePartnerId,
  setPartnerStartMillis,
  setSeenTradePartnerIds,
} from "../../../state/values";
import { activeInfrastructureTier } from "../infrastructure";
import { rollTrades } from "./rollTrades";
import { currentTradingPartner, persistPartnerTrades } from "./tradeOffers";

const hoursWithoutInn = 8;

/** How long a trading partner stays; a better inn brings the next one sooner. */
export function tradingPartnerRotationHours() {
  return Math.trunc(activeInfrastructureTier(infrastructureInn)?.primaryValue ?? hoursWithoutInn);
}

/** When the present partner leaves. */
export function tradingPartnerEndMillis() {
  return getPartnerStartMillis() + tradingPartnerRotationHours() * hourMillis;
}

/** Brings the next partner when the present one's time is over; true if somebody came. */
export function rotateTradingPartner(nowMillis: number) {
  // Nobody has come yet, or a save names a time that never was.
  const start = Math.max(0, getPartnerStartMillis());
  const period = tradingPartnerRotationHours() * hourMillis;
  if (start !== 0 && start + period >= nowMillis) return false;
  // Whoever was away for long meets the partner of the present period, not all those before.
  const periods = Math.max(1, Math.ceil((nowMillis - start) / period) - 1);
  const present = currentTradingPartner();
  const others = allTradePartners.filter((partner) => partner !== present);
  welcomePartner(pickRandomSetMember(others, device.chance), start + periods * period);
  return true;
}

/** A partner comes at the player's wish, for a whole period. */
export function callTradingPartner(partner: TradingPartner, nowMillis: number) {
  welcomePartner(partner, nowMillis);
}

function welcomePartner(partner: TradingPartner, startMillis: number) {
  setCurrentTradePartnerId(partner.id);
  setPartnerStartMillis(startMillis);
  persistPartnerTrades(rollTrades(partner));
  if (getCurrentPage() === "trading") meetTradingPartner();
}

/** The address book lists everybody whom the player has met. */
export function meetTradingPartner() {
  const { id } = currentTradingPartner();
  const met = getSeenTradePartnerIds();
  if (!met.includes(id)) setSeenTradePartnerIds([...met, id]);
}

/** Changes with each partner that comes, the same one twice included. */
export function partnerVisit() {
  return `${getCurrentTradePartnerId()} ${getPartnerStartMillis()}`;
}
