import type { FileFolder } from "../files";
import { gameDatabase, writeAsOwner } from "./database";

async function openFolder() {
  const { store, done } = (await gameDatabase()).transaction("files");
  return { store, done };
}

export const browserFiles: FileFolder = {
  async list() {
    const { store, done } = await openFolder();
    const [names, files] = await Promise.all([store.getAllKeys(), store.getAll(), done]);
    return names.map((name, index) => ({ name, modifiedMillis: files[index]?.modifiedMillis ?? 0 }));
  },
  async read(name) {
    const { store, done } = await openFolder();
    const [file] = await Promise.all([store.get(name), done]);
    return file?.text;
  },
  write: (name, text) =>
    writeAsOwner("files", (files) => [files.put({ text, modifiedMillis: Date.now() }, name)]),
  remove: (name) => writeAsOwner("files", (files) => [files.delete(name)]),
};
