import { beforeEach, expect, test } from "vitest";
import { installDevice } from "../device/device";
import { type MemoryDevice, memoryDevice } from "../device/memoryDevice";
import {
  everythingWritten,
  openStore,
  putValue,
  readValue,
  removeValue,
  simulationAwareNowMillis,
  suspendWriting,
  withWritingSuspended,
} from "./store";

let phone: MemoryDevice;

beforeEach(async () => {
  phone = memoryDevice();
  installDevice(phone);
  await openStore();
});

test("all that one turn changes is one transaction", async () => {
  putValue("ore", 1);
  await Promise.resolve();
  putValue("bar", 2);
  phone.time.advance(0);
  await everythingWritten();
  expect([...phone.storage.values]).toEqual([
    ["ore", 1],
    ["bar", 2],
  ]);
  expect(phone.storage.writes).toBe(1);
});

test("after a failed write the disk holds the old game, then the whole new one", async () => {
  putValue("ore", 5);
  await everythingWritten();
  phone.storage.failNextWrites = 1;
  putValue("ore", 4);
  putValue("bar", 1);
  await expect(everythingWritten()).rejects.toThrow("full");
  expect([...phone.storage.values]).toEqual([["ore", 5]]);
  removeValue("ore");
  await everythingWritten();
  expect([...phone.storage.values]).toEqual([["bar", 1]]);
});

test("suspended changes are seen at once and written together at the end, also after an error", async () => {
  suspendWriting();
  expect(() =>
    withWritingSuspended(() => {
      putValue("ore", 1);
      throw new Error("broken");
    }),
  ).toThrow("broken");
  expect(readValue("ore")).toBe(1);
  await expect(everythingWritten()).rejects.toThrow();
  withWritingSuspended(() => {});
  expect(simulationAwareNowMillis()).toBe(phone.time.now());
});
