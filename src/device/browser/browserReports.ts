import { buildNumber } from "../build";
import type { Reports } from "../reports";

const address: string | undefined = import.meta.env.VITE_REPORT_ADDRESS;

/** Sends each report as a form to VITE_REPORT_ADDRESS. */
export const browserReports: Reports = {
  hasRecipient: Boolean(address),
  async send({ id, comment, screenshot }) {
    const form = new FormData();
    form.set("id", String(id));
    form.set("build", String(buildNumber));
    form.set("comment", comment);
    if (screenshot) form.set("screenshot", screenshot, "screenshot.png");
    const answer = await fetch(address ?? "", { method: "POST", body: form });
    if (!answer.ok) throw new Error(`The report was refused: ${answer.status}`);
  },
  count(name) {
    if (address)
      navigator.sendBeacon(address, new URLSearchParams({ build: String(buildNumber), count: name }));
  },
  async takeScreenshot() {
    // Few players ever need it.
    const { domToBlob } = await import("modern-screenshot");
    return domToBlob(document.getElementById("root") ?? document.body, {
      filter: (node) => !(node instanceof HTMLElement && "leftOutOfScreenshot" in node.dataset),
    });
  },
};
