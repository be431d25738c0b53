import { getExpeditionsEchoStartMillis } from "../state/values";
import { bagSlots, echoStorageSlots } from "./data/bagSlots";

/** The places in use: an expedition's echo has one of its own. */
export function activeBagSlots() {
  return getExpeditionsEchoStartMillis() === undefined ? bagSlots : echoStorageSlots;
}
