import type { FileFolder } from "../files";
import { gameDatabase, writeAsOwner } from "./database";
import { answersOf } from "./leftPage";

async function openFolder() {
  return (await gameDatabase()).transaction("files");
}

export const browserFiles: FileFolder = {
  async list() {
    const folder = await openFolder();
    const [names, files] = await answersOf(folder, [folder.store.getAllKeys(), folder.store.getAll()]);
    return names.map((name, index) => ({ name, modifiedMillis: files[index]?.modifiedMillis ?? 0 }));
  },
  async read(name) {
    const folder = await openFolder();
    const [file] = await answersOf(folder, [folder.store.get(name)]);
    return file?.text;
  },
  write: (name, text) =>
    writeAsOwner("files", (files) => [files.put({ text, modifiedMillis: Date.now() }, name)]),
  remove: (name) => writeAsOwner("files", (files) => [files.delete(name)]),
};
