/*
 * Checks when a best time can be turned into rewards, and what claiming does with full bags, lost
 * items or a time that is too slow. The steps build on one another within a single game.
 */
import { beforeEach, expect, test } from "vitest";
import { borealRing, forestCore, gloamDuster, massiveLog, seaweed, smallBag } from "../../content/items/ids";
import { arborionRewardTiers } from "../../content/progression/arborionRewards";
import { memoryDevice } from "../../device/memoryDevice";
import { countItemInInventory, removeOneFromBags } from "../../player/bags/bags";
import { takeNotices } from "../../state/notices";
import { getOpenCards } from "../../state/pages/pages";
import { setBestArborionTime, setExpeditionsEchoStartMillis } from "../../state/values";
import { oneOfEach, putBag, takeMessages } from "../../testing/testGame";
import { openGame } from "../engine";
import { claimArborionReward, isArborionRewardClaimable } from "./arborionRewards";

function claim(limitSeconds: number) {
  const tier = arborionRewardTiers.find((one) => one.limitSeconds === limitSeconds);
  if (tier) claimArborionReward(tier);
}

beforeEach(() => openGame(memoryDevice()));

test("a time earns what it is worth: logs once, a piece again when it is lost", () => {
  // Names each claimable tier by its first item.
  const claimable = () => arborionRewardTiers.filter(isArborionRewardClaimable).map(({ items }) => items[0]);
  expect(claimable()).toEqual([]);
  // 60,000 ms just meets the limit of 60 seconds and also that of 100, but not that of 20.
  setBestArborionTime(60_000);
  // A running echo blocks claims although the times are reached.
  setExpeditionsEchoStartMillis(1);
  expect(claimable()).toEqual([]);
  setExpeditionsEchoStartMillis(undefined);
  expect(claimable()).toEqual([massiveLog, borealRing]);
  takeNotices();

  const { kind } = putBag(0, smallBag);
  // Leaves one slot free, too few for a reward of two items, so neither of them may be given.
  putBag(0, smallBag, oneOfEach(seaweed, kind.slots - 1));
  claim(100);
  expect(takeMessages()).toEqual(["inventory is full"]);
  expect(countItemInInventory(forestCore)).toBe(0);

  putBag(0, smallBag);
  claim(100);
  claim(60);
  expect([massiveLog, forestCore, borealRing].map(countItemInInventory)).toEqual([1, 1, 1]);
  expect(claimable()).toEqual([]);
  for (const item of [massiveLog, forestCore, borealRing]) removeOneFromBags(item);
  // The logs' tier is remembered by a flag; the ring's depends on owning it.
  expect(claimable()).toEqual([borealRing]);

  // This tier isn't reached, so claiming shows the item instead of giving it.
  claim(20);
  expect(getOpenCards()).toMatchObject([{ name: "ItemDetailsCard", subject: { item: gloamDuster } }]);
});
