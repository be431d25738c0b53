/*
 * Plays a gift between phones by opening the game on one in-memory device after another. The
 * receiver's phone supplies a code, the gift is made from it, and the same gift is then tried on a
 * wrong phone, on the right one and again after the item is gone.
 */
import { beforeEach, expect, test } from "vitest";
import { vanguardsValorItem } from "../../content/items/ids";
import { MemoryDeviceInfo } from "../../device/deviceInfo";
import { type MemoryDevice, memoryDevice } from "../../device/memoryDevice";
import { countItemInInventory, removeOneFromBags } from "../../player/bags/bags";
import { takeNotices } from "../../state/notices";
import { openGame } from "../engine";
import { giftCode, receiveGift, receiverCode } from "./gift";

/**
 * The owner is what sets the phones apart, so their receiver codes differ.
 */
function phoneOf(owner: string): MemoryDevice {
  return { ...memoryDevice(), info: new MemoryDeviceInfo(owner) };
}

async function receiverOf(owner: string) {
  await openGame(phoneOf(owner));
  return receiverCode();
}

beforeEach(() => {
  takeNotices();
});

/** What the player reads last: a message takes the place of the one before. */
function lastMessage() {
  return takeNotices().findLast((notice) => notice.kind === "message")?.text;
}

test("a gift is for one phone, and only while it has none", async () => {
  const gift = giftCode(await receiverOf("Ana's"));
  expect(gift).toMatch(/^[0-9a-f]{64}$/);
  await openGame(phoneOf("Ben's"));
  receiveGift(gift);
  expect(lastMessage()).toBe("something went wrong");
  expect(countItemInInventory(vanguardsValorItem)).toBe(0);

  await openGame(phoneOf("Ana's"));
  // The first round delivers the item; the second finds it in the bags and must leave the count at
  // one.
  for (const answer of ["+1", "you already have this item"]) {
    receiveGift(gift);
    expect(lastMessage()).toBe(answer);
    expect(countItemInInventory(vanguardsValorItem)).toBe(1);
  }
  // A gift code is not used up: once the item is gone, the same code works again.
  removeOneFromBags(vanguardsValorItem);
  receiveGift(gift);
  expect(countItemInInventory(vanguardsValorItem)).toBe(1);
});
