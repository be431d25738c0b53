import { isSafeAddress, type LinkName, type Links } from "../links";

/** Two short pages of the game's own; the others are settings of the build. */
function ownPage(file: string) {
  return new URL(file, document.baseURI).href;
}

const addresses: Readonly<Record<LinkName, () => string | undefined>> = {
  chat: () => import.meta.env.VITE_CHAT_ADDRESS,
  posts: () => import.meta.env.VITE_POSTS_ADDRESS,
  forum: () => import.meta.env.VITE_FORUM_ADDRESS,
  support: () => import.meta.env.VITE_SUPPORT_MAIL,
  mailHelp: () => import.meta.env.VITE_MAIL_HELP_ADDRESS,
  terms: () => ownPage("terms.html"),
  privacy: () => ownPage("privacy.html"),
};

export const browserLinks: Links = {
  addressOf: (name) => addresses[name]() || undefined,
  open(address) {
    if (!isSafeAddress(address)) return false;
    const link = document.createElement("a");
    link.href = address;
    link.target = "_blank";
    // The other page must not get hold of the game's window.
    link.rel = "noopener noreferrer";
    link.click();
    return true;
  },
};
