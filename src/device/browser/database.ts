import { type DBSchema, openDB } from "idb";
import type { StoredValue } from "../storage";

interface GameDatabase extends DBSchema {
  values: { key: string; value: StoredValue };
  files: { key: string; value: { text: string; modifiedMillis: number } };
  /** Holds the window that may write, under "writer". */
  owner: { key: string; value: string };
}

let opened: ReturnType<typeof open> | undefined;

function open() {
  return openDB<GameDatabase>("osrel-wilds", 1, {
    upgrade(database) {
      database.createObjectStore("values");
      database.createObjectStore("files");
      database.createObjectStore("owner");
    },
  });
}

export function gameDatabase() {
  opened ??= open();
  return opened;
}
