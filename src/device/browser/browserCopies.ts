import type { FileFolder } from "../files";

const prefix = "osrel-wilds/";

/** Texts in `localStorage`: five megabytes at most, but damage to the database leaves them whole. */
export const browserCopies: FileFolder = {
  async list() {
    return Object.keys(localStorage)
      .filter((key) => key.startsWith(prefix))
      .map((key) => ({
        name: key.slice(prefix.length),
        modifiedMillis: Number.parseInt(localStorage.getItem(key) ?? "", 10) || 0,
      }));
  },
  async read(name) {
    const kept = localStorage.getItem(prefix + name) ?? undefined;
    return kept?.slice(kept.indexOf(" ") + 1);
  },
  async write(name, text) {
    localStorage.setItem(prefix + name, `${Date.now()} ${text}`);
  },
  async remove(name) {
    localStorage.removeItem(prefix + name);
  },
};
