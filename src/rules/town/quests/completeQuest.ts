/*
 * Completes quests and gives lost one-of-a-kind rewards a second time. A hand-in first runs
 * through its refusals, none of which touches the bags, then takes the required stacks, adds the
 * rewards, queues the messages and marks the quest completed. That mark is what turns away a
 * second hand-in and what later lets a lost reward be reclaimed.
 */
import { soundQuestComplete } from "../../../content/audio/soundEffects";
import type { ItemAmount, ItemId } from "../../../content/items/types";
import { questBattleBasics, questTheSeasSecret } from "../../../content/town/quests/ids";
import { reclaimableQuestRewards } from "../../../content/town/quests/reclaimableQuestRewards";
import type { QuestDefinition } from "../../../content/town/quests/types";
import { waitsForEcho } from "../../../player/activity/echoPreparation";
import { hasRoomForStacks, tellNoRoomForStacks } from "../../../player/bags/bagRoom";
import { addItemStackToInventory, inventoryFullText, removeStackFromBags } from "../../../player/bags/bags";
import { playerOwnsItem } from "../../../player/bags/ownership";
import { showItems } from "../../../player/knowledge/itemAmounts";
import { isQuestCompleted, markQuestCompleted } from "../../../player/knowledge/questProgress";
import { noticeInterval, openScreen, playSoundEffect, showAmount, showMessage } from "../../../state/notices";
import { recordFirstRunMetric } from "../../../state/recordFirstRunMetric";
import { getHasSeenPassiveProgressOverlay } from "../../../state/values";
import { signedNumber } from "../../../text/formatNumbers";
import { translateText } from "../../../text/translate";
import { isQuestAvailable, isQuestGoalMet, isQuestHeldBack, questForId } from "./quests";

/** One short message after the other: what went, the marks, what came, and what is open now. */
function tellCompletion(quest: QuestDefinition, taken: readonly ItemAmount[], given: readonly ItemAmount[]) {
  let told = 0;
  // Each call moves the next message back by one more interval: the first comes at once, the
  // second after one interval, the third after two. Call it once for each message shown, or a gap
  // appears.
  const next = () => ({ afterMillis: noticeInterval * told++ });
  for (const [item, count] of taken) showItems(-count, item, next());
  const name = translateText("Explorer's Mark");
  showAmount(quest.explorersMarks, "explorers_mark.png", { name, success: "opening", ...next() });
  for (const [item, count] of given) showItems(count, item, next());
  const { unlockNoticeImage: image, unlockNoticeTitle: title } = quest;
  const text = title ? translateText(title) : signedNumber(1);
  // Without an image nothing is said about an unlock; with an image but no title the text is a
  // signed 1.
  if (image) showMessage(text, { image, success: "opening", ...next() });
}

/**
 * Hands a quest in: takes what it asks for and gives what it pays. Its marks and what it unlocks follow from
 * its being completed. False, and nothing has changed, when that can't be.
 */
export function completeQuest(id: number): boolean {
  const quest = questForId(id);
  // Silent, unlike the refusals below, so the second tap of a double tap shows no message.
  if (!quest || isQuestCompleted(id)) return false;
  const { requiredItems = [], rewardItems = [] } = quest;
  if (!isQuestAvailable(id) || !isQuestGoalMet(id)) {
    showMessage(translateText("requirements not met"));
    return false;
  }
  if (isQuestHeldBack(id)) {
    showMessage(translateText("expedition in progress"));
    return false;
  }
  // The room is measured with the required items still in the bags, so slots they would free don't
  // count. A quest without reward items can be handed in with full bags.
  if (rewardItems.length > 0 && !hasRoomForStacks(rewardItems)) {
    tellNoRoomForStacks();
    return false;
  }
  // The filter does the work itself: it removes stack after stack and keeps those that really
  // went, so the messages name nothing else. It also passes an index and the array, so the
  // function called must not give further parameters a meaning.
  const taken = quest.keepsItems ? [] : requiredItems.filter(removeStackFromBags);
  // Comes after the taking and works the same way: what is kept is what found its place.
  const given = rewardItems.filter(addItemStackToInventory);
  playSoundEffect(soundQuestComplete, 0.5);
  tellCompletion(quest, taken, given);
  markQuestCompleted(id);
  recordFirstRunMetric(`quest_${id}`);
  // Opened after the messages are queued, and skipped for a player who has seen it.
  if (id === questBattleBasics && !getHasSeenPassiveProgressOverlay()) openScreen("PassiveProgressOverlay");
  if (id === questTheSeasSecret) openScreen("DeepWaterUnlockedNotice");
  return true;
}

/** Whether the quest gives this reward once more: it is one of a kind, and the player has lost it. */
export function isQuestRewardLost(id: number, itemId: ItemId) {
  return isQuestCompleted(id) && reclaimableQuestRewards.includes(itemId) && !playerOwnsItem(itemId);
}

export function reclaimQuestReward(id: number, itemId: ItemId) {
  const reward = questForId(id)?.rewardItems?.find(([item]) => item === itemId);
  // Owning the item already ends it here, so tapping twice gives one stack. These refusals are
  // silent; only full bags are reported.
  if (!reward || !isQuestRewardLost(id, itemId) || waitsForEcho()) return;
  if (addItemStackToInventory(reward)) showItems(reward[1], itemId);
  else showMessage(inventoryFullText());
}
