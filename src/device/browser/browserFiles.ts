import type { FileFolder } from "../files";
import { gameDatabase, writeAsOwner } from "./database";

export const browserFiles: FileFolder = {
  async list() {
    const database = await gameDatabase();
    const entries = [];
    let cursor = await database.transaction("files").store.openCursor();
    while (cursor) {
      entries.push({ name: cursor.key, modifiedMillis: cursor.value.modifiedMillis });
      cursor = await cursor.continue();
    }
    return entries;
  },
  async read(name) {
    return (await (await gameDatabase()).get("files", name))?.text;
  },
  write: (name, text) =>
    writeAsOwner("files", (files) => [files.put({ text, modifiedMillis: Date.now() }, name)]),
  remove: (name) => writeAsOwner("files", (files) => [files.delete(name)]),
};
