/*
 * Plays the event menu on a game opened in memory: hiring a team, paying for a start and buying
 * from the shop. Each test begins with visitMenu, which opens the game on a winter day, puts the
 * shells into a bag and empties the messages, so that later takeMessages calls return just what
 * the test itself caused.
 */
import { expect, test } from "vitest";
import { mountainExpeditionEvent as mountain, seasonSpring, seasonWinter } from "../../content/events/ids";
import {
  teamMemberDario,
  teamMemberMargaret,
  teamMemberMarie,
  teamMemberOliver,
} from "../../content/events/mountain/ids";
import { copperSword, frozenChest, hugeBag, rareShell } from "../../content/items/ids";
import { communitySkill } from "../../content/progression/ids";
import { memoryDevice } from "../../device/memoryDevice";
import { countItemInInventory } from "../../player/bags/bags";
import { getOpenCards } from "../../state/pages/pages";
import {
  getHasSeenAHelpScreen,
  getNumSnowCoins,
  setMountainExpeditionStarted,
  setNumSnowCoins,
} from "../../state/values";
import { putBag, reachLevel, takeMessages } from "../../testing/testGame";
import { openGame } from "../engine";
import {
  buyEventShopItem,
  eventStartCost,
  resetSelectedTeam,
  startSeasonalEvent,
  toggleTeamMember,
} from "./eventMenu";
import { selectedTeam } from "./seasonalEvents";

const begin = () => startSeasonalEvent(seasonWinter, () => setMountainExpeditionStarted(true));

async function visitMenu(shells: number) {
  await openGame(memoryDevice({ at: Date.parse("2026-01-10T12:00:00") }));
  putBag(0, hugeBag, [[rareShell, shells]]);
  takeMessages();
}

test("a start is paid once, with the team, and explains the event once", async () => {
  await visitMenu(50);
  reachLevel(40, communitySkill);
  toggleTeamMember(mountain, teamMemberMarie);
  for (const member of [teamMemberOliver, teamMemberMargaret]) toggleTeamMember(mountain, member);
  // Marie needs level 80 and is turned away at 40, so the cost is the base of 10 and 30 for Oliver
  // and Margaret together.
  expect(eventStartCost(mountain)).toBe(40);
  startSeasonalEvent(seasonSpring, () => expect.unreachable());
  begin();
  begin();
  expect(countItemInInventory(rareShell)).toBe(10);
  expect(takeMessages()).toEqual(["unlocked at level 80", "not in season", "-40", "expedition in progress"]);
  expect(getOpenCards().map(({ name }) => name)).toEqual(["MountainHelpOverlay"]);
  expect(getHasSeenAHelpScreen()).toBe(true);
  // The team outlasts the expedition, so a new start costs 40 again and the 10 shells left don't
  // cover it. Without the team they would have been just enough.
  setMountainExpeditionStarted(false);
  begin();
  expect(takeMessages()).toEqual(["insufficient funds"]);
  expect(countItemInInventory(rareShell)).toBe(10);
});

test("a fourth member isn't hired, and one that a potion had opened can still be sent away", async () => {
  await visitMenu(0);
  reachLevel(80, communitySkill);
  const team = [teamMemberMarie, teamMemberOliver, teamMemberMargaret];
  // True means that the member is open to the player, not that they were hired: Dario gets it too,
  // though the team is already full.
  for (const member of [...team, teamMemberDario]) expect(toggleTeamMember(mountain, member)).toBe(true);
  expect(selectedTeam(mountain).map(({ id }) => id)).toEqual(team);
  reachLevel(40, communitySkill);
  // Being in the team keeps Marie open at level 40. Once she has left, only the level counts, so
  // the next call returns false.
  expect(toggleTeamMember(mountain, teamMemberMarie)).toBe(true);
  expect(toggleTeamMember(mountain, teamMemberMarie)).toBe(false);
  expect(selectedTeam(mountain)).toHaveLength(2);
});

test("the team of an event that waits for its season stays as it was paid for", async () => {
  await visitMenu(100);
  reachLevel(80, communitySkill);
  toggleTeamMember(mountain, teamMemberOliver);
  begin();
  takeMessages();
  toggleTeamMember(mountain, teamMemberMarie);
  toggleTeamMember(mountain, teamMemberOliver);
  resetSelectedTeam(mountain);
  expect(selectedTeam(mountain).map(({ id }) => id)).toEqual([teamMemberOliver]);
  // One message for each of the two toggles and one for the reset, all of which leave the team
  // alone.
  expect(takeMessages()).toEqual(Array(3).fill("expedition in progress"));
});

test("the shop takes coins only for what fits into the bags", async () => {
  await visitMenu(1);
  setNumSnowCoins(5);
  buyEventShopItem(mountain, frozenChest);
  buyEventShopItem(mountain, frozenChest);
  expect([getNumSnowCoins(), countItemInInventory(frozenChest)]).toEqual([2, 1]);
  // The sword has no price in this shop, so the call ends without a message; "insufficient funds"
  // comes from the second chest, which costs 3 when 2 coins are left.
  buyEventShopItem(mountain, copperSword);
  expect(takeMessages()).toEqual(["-3", "+1", "insufficient funds"]);
});
