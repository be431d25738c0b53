import type { KeyValueStorage, StoredChanges, StoredValue } from "../storage";
import {
  endPatience,
  gameDatabase,
  succeedWriter,
  windowName,
  withinPatience,
  writeAsOwner,
} from "./database";
import { noteClearedSite } from "./fetchAssetsAhead";
import { answersOf } from "./leftPage";

/** The connection over which the whole game was read or written; a database opened anew may be empty. */
let wholeBehind: unknown;

async function readValues(mode: "readonly" | "readwrite") {
  const database = await gameDatabase();
  const transaction = database.transaction(["values", "owner"], mode);
  const [values, owner] = [transaction.objectStore("values"), transaction.objectStore("owner")];
  const [keys, stored, writer] = await withinPatience(
    answersOf(transaction, [
      values.getAllKeys(),
      values.getAll(),
      mode === "readwrite" ? owner.put?.(windowName, "writer") : owner.get("writer"),
    ]),
  );
  succeedWriter(writer);
  wholeBehind = database;
  return new Map<string, StoredValue>(keys.map((key, index) => [key, stored[index] as StoredValue]));
}

export const browserStorage: KeyValueStorage = {
  open: () =>
    // On a full disk "readwrite" fails, but the game can still be read.
    readValues("readwrite")
      .catch(() => readValues("readonly"))
      .finally(endPatience),
  async write(changes: StoredChanges, game: ReadonlyMap<string, StoredValue>) {
    let database: unknown;
    await writeAsOwner("values", (values) => {
      database = values.transaction.db;
      if (database === wholeBehind) {
        return [...changes].map(([key, value]) =>
          value === undefined ? values.delete(key) : values.put(value, key),
        );
      }
      return [values.clear(), ...[...game].map(([key, value]) => values.put(value, key))];
    });
    if (database !== wholeBehind) void noteClearedSite();
    wholeBehind = database;
  },
};
