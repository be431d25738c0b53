import type { KeyValueStorage, StoredChanges, StoredValue } from "../storage";
import { gameDatabase, succeedWriter, windowName, writeAsOwner } from "./database";

async function readValues(mode: "readonly" | "readwrite") {
  const transaction = (await gameDatabase()).transaction(["values", "owner"], mode);
  const [values, owner] = [transaction.objectStore("values"), transaction.objectStore("owner")];
  const [keys, stored] = await Promise.all([
    values.getAllKeys(),
    values.getAll(),
    mode === "readwrite" ? owner.put?.(windowName, "writer") : owner.get("writer").then(succeedWriter),
    transaction.done,
  ]);
  return new Map<string, StoredValue>(keys.map((key, index) => [key, stored[index] as StoredValue]));
}

export const browserStorage: KeyValueStorage = {
  open: () =>
    // A phone without room still gives what it keeps.
    readValues("readwrite").catch(() => readValues("readonly")),
  write: (changes: StoredChanges) =>
    writeAsOwner("values", (values) =>
      [...changes].map(([key, value]) => (value === undefined ? values.delete(key) : values.put(value, key))),
    ),
};
