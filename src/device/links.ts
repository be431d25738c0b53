/** Places outside the game. The build says where most of them are, and can do without any. */
export type LinkName = "chat" | "posts" | "forum" | "support" | "mailHelp" | "terms" | "privacy";

export interface Links {
  /** Where the link leads; nothing when this build has no such place. */
  addressOf(name: LinkName): string | undefined;
  /** Opens a page or begins a mail; false for any other address. */
  open(address: string): boolean;
}

const openedKinds = ["http:", "https:", "mailto:"];

/** Whether the address only shows something: others could run it. */
export function isSafeAddress(address: string) {
  try {
    return openedKinds.includes(new URL(address).protocol);
  } catch {
    return false;
  }
}

export class MemoryLinks implements Links {
  readonly opened: string[] = [];

  constructor(private readonly addresses: { readonly [Name in LinkName]?: string } = {}) {}

  addressOf(name: LinkName) {
    return this.addresses[name];
  }

  open(address: string) {
    if (!isSafeAddress(address)) return false;
    this.opened.push(address);
    return true;
  }
}
