import { beforeEach, expect, test } from "vitest";
import { installDevice } from "../device/device";
import { type MemoryDevice, memoryDevice } from "../device/memoryDevice";
import { simulationAwareNowMillis } from "./gameClock";
import {
  copyOfAllValues,
  everythingWritten,
  openStore,
  putValue,
  putValueWhenNeeded,
  readValue,
  removeValue,
  replaceAllValues,
  resumeWriting,
  suspendWriting,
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

test("a value that changes often is worked out once, when it is read or written", async () => {
  let worked = 0;
  const putStacks = (stacks: readonly string[]) =>
    putValueWhenNeeded("bag", () => {
      worked += 1;
      return stacks;
    });
  for (let count = 1; count <= 5; count += 1) putStacks([`${count}`]);
  await everythingWritten();
  expect([phone.storage.values.get("bag"), worked]).toEqual([["5"], 1]);
  putStacks(["6"]);
  expect([readValue("bag"), copyOfAllValues().get("bag"), worked]).toEqual([["6"], ["6"], 2]);
  putStacks(["7"]);
  removeValue("bag");
  putStacks(["8"]);
  replaceAllValues(new Map([["ore", 1]]));
  await everythingWritten();
  expect([[...phone.storage.values], worked]).toEqual([[["ore", 1]], 2]);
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

test("a disk that has lost everything gets the whole game with the next change", async () => {
  putValue("ore", 5);
  await everythingWritten();
  phone.storage.loseAll();
  phone.storage.failNextWrites = 1;
  putValue("bar", 1);
  await expect(everythingWritten()).rejects.toThrow("full");
  putValue("bar", 2);
  await everythingWritten();
  expect([...phone.storage.values]).toEqual([
    ["ore", 5],
    ["bar", 2],
  ]);
});

test("suspended changes are seen at once and written when the last who asked for it is done", async () => {
  suspendWriting();
  suspendWriting();
  putValue("ore", 1);
  resumeWriting();
  expect(readValue("ore")).toBe(1);
  await expect(everythingWritten()).rejects.toThrow();
  resumeWriting();
  await everythingWritten();
  expect(phone.storage.values.get("ore")).toBe(1);
  expect(simulationAwareNowMillis()).toBe(phone.time.now());
});
