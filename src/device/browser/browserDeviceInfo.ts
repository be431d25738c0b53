import type { DeviceInfo } from "../deviceInfo";
import { gameDatabase } from "./database";
import { isIPhone, isOnHomeScreenOfIPhone } from "./iphone";
import { answersOf } from "./leftPage";

const installationKey = "installation";

interface ClientHints {
  getHighEntropyValues(names: string[]): Promise<{ model?: string; platform?: string }>;
}

export const browserDeviceInfo: DeviceInfo = {
  // Kept beside the player's values, not among them: a save would carry it to other devices.
  async installationId() {
    const transaction = (await gameDatabase()).transaction("owner", "readwrite");
    const named = transaction.store.get(installationKey).then(async (known) => {
      const id = known ?? newId();
      if (!known) await transaction.store.put(id, installationKey);
      return id;
    });
    return (await answersOf(transaction, [named]))[0];
  },
  async model() {
    const hints = (navigator as { userAgentData?: ClientHints }).userAgentData;
    const told = await hints?.getHighEntropyValues(["model", "platform"]).catch(() => undefined);
    return (
      told?.model ||
      told?.platform ||
      /iPhone|iPad|Android|Mac|Windows|Linux/.exec(navigator.userAgent)?.[0] ||
      "Browser"
    );
  },
  languages: () => navigator.languages,
  forgetsUnvisitedPages: () => isIPhone && !isOnHomeScreenOfIPhone,
};

function newId() {
  const bytes = crypto.getRandomValues(new Uint8Array(16));
  return Array.from(bytes, (byte) => byte.toString(16).padStart(2, "0")).join("");
}
