import type { SeasonalEventId, SeasonId, TeamMember } from "../../content/events/types";
import { rareShell } from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import { communitySkill } from "../../content/progression/ids";
import {
  addOneItemToInventory,
  countItemInInventory,
  inventoryFullText,
  removeStackFromBags,
} from "../../player/bags/bags";
import { showItems } from "../../player/knowledge/itemAmounts";
import { effectiveSkillLevel } from "../../player/levels/effectiveSkillLevel";
import { skillForId } from "../../player/levels/skills";
import { noticeInterval, showMessage } from "../../state/notices";
import { openCard } from "../../state/pages/pages";
import { setHasSeenAHelpScreen } from "../../state/values";
import { translateText } from "../../text/translate";
import { type FirstHelpName, firstHelps, wasHelpSeen } from "../help/firstHelps";
import {
  coinBalance,
  isEventRunning,
  isTeamMemberSelected,
  seasonalEventForId,
  selectedTeam,
  setSelectedTeam,
  spendCoins,
} from "./seasonalEvents";
import { isSeasonEventOpen, seasonForId } from "./seasons";

/** In Rare Shells, without the team. */
export const eventBaseCost = 10;
export const largestTeam = 3;

export function hiredCost(event: SeasonalEventId) {
  return selectedTeam(event).reduce((sum, { hireCost }) => sum + hireCost, 0);
}

export function eventStartCost(event: SeasonalEventId) {
  return eventBaseCost + hiredCost(event);
}

export function hasShellsToStart(event: SeasonalEventId) {
  return countItemInInventory(rareShell) >= eventStartCost(event);
}

/** Takes the Rare Shells and begins the season's event with what its board does then. */
export function startSeasonalEvent(season: SeasonId, start: () => void) {
  const { event } = seasonForId(season);
  const cost = eventStartCost(event);
  if (!isSeasonEventOpen(season)) return showMessage(translateText("not in season"));
  if (isEventRunning(event)) return showMessage(translateText("expedition in progress"));
  if (!hasShellsToStart(event) || !removeStackFromBags([rareShell, cost])) {
    return showMessage(translateText("insufficient funds"));
  }
  showItems(-cost, rareShell);
  start();
  const { helpCard: help } = seasonalEventForId(event);
  if (help && !wasHelpSeen(help)) openEventHelp(event);
}

/** Opens the event's help, which also ends the glow of the help buttons. */
export function openEventHelp(event: SeasonalEventId) {
  const help: FirstHelpName | undefined = seasonalEventForId(event).helpCard;
  if (!help) return;
  firstHelps[help][1](true);
  setHasSeenAHelpScreen(true);
  openCard(help);
}

/** Who is in the team stays open to the player when a potion that opened the way has ended. */
export function isTeamMemberOpen(event: SeasonalEventId, { id, requiredCommunityLevel }: TeamMember) {
  return isTeamMemberSelected(event, id) || effectiveSkillLevel(communitySkill) >= requiredCommunityLevel;
}

/** Who is in the team is paid for at the start, so it stays as it is until the event is over. */
function isTeamSettled(event: SeasonalEventId) {
  if (isEventRunning(event)) showMessage(translateText("expedition in progress"));
  return isEventRunning(event);
}

/** Hires a member or sends them away; false when they can't be had yet. */
export function toggleTeamMember(event: SeasonalEventId, member: number) {
  const record = seasonalEventForId(event).teamMembers.find(({ id }) => id === member);
  if (!record) return false;
  if (!isTeamMemberOpen(event, record)) {
    showMessage(translateText("unlocked at level {}", record.requiredCommunityLevel), {
      image: skillForId(communitySkill)?.iconFile,
    });
    return false;
  }
  if (isTeamSettled(event)) return true;
  const team = selectedTeam(event).map(({ id }) => id);
  if (team.includes(member)) {
    setSelectedTeam(
      event,
      team.filter((id) => id !== member),
    );
  } else if (team.length < largestTeam) setSelectedTeam(event, [...team, member]);
  return true;
}

export function resetSelectedTeam(event: SeasonalEventId) {
  if (!isTeamSettled(event)) setSelectedTeam(event, []);
}

/** Buys one item of the event's shop for its coins. */
export function buyEventShopItem(event: SeasonalEventId, item: ItemId) {
  const { shopPrices, coinItem } = seasonalEventForId(event);
  const price = shopPrices.find(([offered]) => offered === item)?.[1];
  if (price === undefined) return;
  if (coinBalance(event) < price) return showMessage(translateText("insufficient funds"));
  if (!addOneItemToInventory(item)) return showMessage(inventoryFullText());
  spendCoins(event, price);
  showItems(-price, coinItem);
  showItems(1, item, { afterMillis: noticeInterval });
}
