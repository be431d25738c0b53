import { infrastructureInn } from "../data/ids";
import { activeInfrastructureTier } from "../infrastructure";

const hoursWithoutInn = 8;

/** How long a trading partner stays; a better inn brings the next one sooner. */
export function tradingPartnerRotationHours() {
  return Math.trunc(activeInfrastructureTier(infrastructureInn)?.primaryValue ?? hoursWithoutInn);
}
