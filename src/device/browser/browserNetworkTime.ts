import type { NetworkTime } from "../networkTime";

const longestWait = 10_000;

/** The server that the game comes from; the address is another one each time, so that no cache on the way answers. */
const ownServer = () => `${import.meta.env.BASE_URL}?${Date.now()}`;

/**
 * Reads the time header of the answer from VITE_NETWORK_TIME_ADDRESS, or from the game's own server. A server
 * elsewhere has to let pages see that header.
 */
export const browserNetworkTime: NetworkTime = {
  async offsetMillis() {
    const asked = Date.now();
    const answer = await fetch(import.meta.env.VITE_NETWORK_TIME_ADDRESS || ownServer(), {
      method: "HEAD",
      cache: "no-store",
      signal: AbortSignal.timeout(longestWait),
    });
    const told = Date.parse(answer.headers.get("date") ?? "");
    if (Number.isNaN(told)) throw new Error("The time server tells no time.");
    return Math.round(told - (asked + Date.now()) / 2);
  },
};
