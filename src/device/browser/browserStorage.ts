import { type KeyValueStorage, StorageTakenOver, type StoredChanges, type StoredValue } from "../storage";
import { gameDatabase } from "./database";

/**
 * The browser runs writing transactions one after another, so a window that has
 * lost the game finds another name under "writer" and can never write over its heir.
 */
export class BrowserStorage implements KeyValueStorage {
  private readonly windowName = `${Date.now()}-${Math.random()}`;

  async open() {
    const database = await gameDatabase();
    const transaction = database.transaction(["values", "owner"], "readwrite");
    const values = transaction.objectStore("values");
    const [keys, stored] = await Promise.all([
      values.getAllKeys(),
      values.getAll(),
      transaction.objectStore("owner").put(this.windowName, "writer"),
    ]);
    await transaction.done;
    return new Map<string, StoredValue>(keys.map((key, index) => [key, stored[index] as StoredValue]));
  }

  async write(changes: StoredChanges) {
    const database = await gameDatabase();
    const transaction = database.transaction(["values", "owner"], "readwrite", {
      durability: "strict",
    });
    const values = transaction.objectStore("values");
    let takenOver = false;
    const requests: Promise<unknown>[] = [
      transaction
        .objectStore("owner")
        .get("writer")
        .then((writer) => {
          if (writer === this.windowName) return;
          takenOver = true;
          transaction.abort();
        }),
    ];
    for (const [key, value] of changes) {
      requests.push(value === undefined ? values.delete(key) : values.put(value, key));
    }
    const outcomes = await Promise.allSettled([...requests, transaction.done]);
    if (takenOver) throw new StorageTakenOver("Another window plays the game now.");
    const failed = outcomes.find((outcome) => outcome.status === "rejected");
    if (failed) throw failed.reason;
  }
}
