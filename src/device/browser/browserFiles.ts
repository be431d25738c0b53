import type { FileFolder } from "../files";
import { gameDatabase } from "./database";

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
  async write(name, text) {
    const database = await gameDatabase();
    const transaction = database.transaction("files", "readwrite", { durability: "strict" });
    await Promise.all([transaction.store.put({ text, modifiedMillis: Date.now() }, name), transaction.done]);
  },
  async remove(name) {
    await (await gameDatabase()).delete("files", name);
  },
};
