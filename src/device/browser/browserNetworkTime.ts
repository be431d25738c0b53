import type { NetworkTime } from "../networkTime";

const longestWait = 10_000;

/**
 * Reads the time header of the answer from VITE_NETWORK_TIME_ADDRESS. A server elsewhere
 * has to let pages see that header.
 */
export const browserNetworkTime: NetworkTime = {
  async offsetMillis() {
    const address = import.meta.env.VITE_NETWORK_TIME_ADDRESS;
    if (!address) throw new Error("No time server is set.");
    const asked = Date.now();
    const answer = await fetch(address, {
      method: "HEAD",
      cache: "no-store",
      signal: AbortSignal.timeout(longestWait),
    });
    const told = Date.parse(answer.headers.get("date") ?? "");
    if (Number.isNaN(told)) throw new Error("The time server tells no time.");
    return Math.round(told - (asked + Date.now()) / 2);
  },
};
