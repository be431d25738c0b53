import { itemForId } from "../catalogue/itemLookup";
import { hemlockLogs } from "../content/items/ids";
import type { ItemAmount, ItemId, TownBuilding } from "../content/items/types";
import type { SkillId } from "../content/progression/types";
import type { MemoryDevice } from "../device/memoryDevice";
import { type Bag, bagInSlot, isBagKind, setBagInSlot } from "../player/bags/bagContents";
import { freeInventorySlots } from "../player/bags/bagRoom";
import { addItemStackToInventory } from "../player/bags/bags";
import { setTutorialStep } from "../player/knowledge/tutorialStep";
import { highestLevel, xpForFractionalLevel } from "../player/levels/levels";
import { openGame } from "../rules/engine";
import { firstHelps } from "../rules/help/firstHelps";
import { conditionsChanged } from "../state/changes";
import { startPlaying, stopPlaying } from "../state/gameLoop";
import { takeNotices } from "../state/notices";
import { copyOfAllValues, everythingWritten } from "../state/store";
import * as values from "../state/values";
import { entryOfKey } from "../state/valueTable";

/* How tests, photographs and the console bring a game somewhere, where no rule of the game does. */

export function leaveStoryBehind() {
  values.setHasAgreedToTerms(true);
  values.setShowedLanguageSelectionOnStartup(true);
  values.setHasSeenSplashScreen(true);
  setTutorialStep("completed");
}

/** Nothing that is told once will lie over a page. */
export function skipFirstHelps() {
  for (const [, setSeen] of Object.values(firstHelps)) setSeen(true);
  values.setHasSeenAHelpScreen(true);
  values.setHasSeenStatsScreen(true);
  values.setHasSeenSwitcherButtonHelp(true);
  values.setHasSeenTradeScreenHelp(true);
}

/** A fraction is the part of the way to the next level; after the last there is none. */
export function reachLevel(level: number, ...skills: readonly SkillId[]) {
  const xp = xpForFractionalLevel(Math.min(level, highestLevel));
  for (const skill of skills) values.setSkillXp(skill, xp);
  conditionsChanged();
}

export function completeBuilding(item: ItemId) {
  const { infrastructure, infrastructureLevel } = itemForId(item) as TownBuilding;
  values.setInfrastructureProgress(infrastructure, xpForFractionalLevel(infrastructureLevel));
}

export function putBag(slotId: number, bagItem: ItemId, stacks: Iterable<ItemAmount> = []) {
  const kind = itemForId(bagItem);
  if (!isBagKind(kind)) throw new Error(`Item ${bagItem} is no bag.`);
  setBagInSlot(slotId, kind, stacks);
  return bagInSlot(slotId) as Bag;
}

/** One of each of so many items, by their numbers from the first one on: something that fills bags. */
export function oneOfEach(first: ItemId, count: number): readonly ItemAmount[] {
  return Array.from({ length: Math.max(0, count) }, (_, index) => [(first + index) as ItemId, 1]);
}

/** Fills the bags with one thing after the other, but for so many places, and never with those left out. */
export function fillInventory(freePlaces = 0, leftOut: readonly ItemId[] = []) {
  for (const stack of oneOfEach(hemlockLogs, 400)) {
    if (freeInventorySlots() <= freePlaces) return;
    if (!leftOut.includes(stack[0])) addItemStackToInventory(stack);
  }
}

/** The texts of the short messages since the last look. */
export function takeMessages() {
  return takeNotices().flatMap((notice) => (notice.kind === "message" ? [notice.text] : []));
}

/** The stored values that say that something began later than now. */
export function startsAhead(nowMillis: number) {
  const endsAhead = (text: string | number | boolean) => Number(/-?\d+$/.exec(String(text))?.[0]) > nowMillis;
  return [...copyOfAllValues()]
    .filter(([key, value]) => entryOfKey(key)?.isStart && [value].flat().some(endsAhead))
    .map(([key]) => key);
}

/** The player closes the game and comes back. */
export function stayAway(phone: MemoryDevice, millis: number) {
  stopPlaying();
  phone.time.sleep(millis);
  startPlaying();
}

/** The page is loaded anew. */
export async function reopen(phone: MemoryDevice) {
  stopPlaying();
  await everythingWritten();
  await openGame(phone);
  startPlaying();
}
