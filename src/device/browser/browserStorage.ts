import type { KeyValueStorage, StoredChanges, StoredValue } from "../storage";
import { gameDatabase, windowName, writeAsOwner } from "./database";

export const browserStorage: KeyValueStorage = {
  async open() {
    const database = await gameDatabase();
    const transaction = database.transaction(["values", "owner"], "readwrite");
    const values = transaction.objectStore("values");
    const [keys, stored] = await Promise.all([
      values.getAllKeys(),
      values.getAll(),
      transaction.objectStore("owner").put(windowName, "writer"),
    ]);
    await transaction.done;
    return new Map<string, StoredValue>(keys.map((key, index) => [key, stored[index] as StoredValue]));
  },
  write: (changes: StoredChanges) =>
    writeAsOwner("values", (values) =>
      [...changes].map(([key, value]) => (value === undefined ? values.delete(key) : values.put(value, key))),
    ),
};
