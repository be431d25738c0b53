import { device } from "../../device/device";
import type { LinkName } from "../../device/links";
import { showMessage } from "../../state/notices";
import { translateText } from "../../text/translate";

/** Where the link leads; a build without the place shows no way to it. */
export function linkAddress(name: LinkName) {
  return device.links.addressOf(name);
}

/** Opens a page outside the game, or begins a mail. */
export function openLinkOrFail(address: string) {
  if (!device.links.open(address)) showMessage(translateText("Could not launch {}", address));
}

export function openLink(name: LinkName) {
  openLinkOrFail(linkAddress(name) ?? "");
}

export function openSupportMail() {
  openLinkOrFail(`mailto:${linkAddress("support") ?? ""}`);
}
