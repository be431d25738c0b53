/*
 * Gathers providers for items that lead elsewhere or have a use of their own: work orders, the
 * wavesong key, unfinished and knowledge items, combat tokens, and the ways to an item's bag or
 * source. Each checks whether it applies and otherwise gives an empty list. The actions mostly
 * hand over to navigation or other rules; a knowledge item is used up right here.
 */
import { itemForId } from "../../../catalogue/itemLookup";
import { wavesongKey, workOrder } from "../../../content/items/ids";
import type { CombatTokenItem, KnowledgeItem } from "../../../content/items/types";
import type { SkillId } from "../../../content/progression/types";
import { removeOneFromBags } from "../../../player/bags/bags";
import { skillDisplayName, skillForId } from "../../../player/levels/skills";
import { grantSkillXp } from "../../../player/levels/xp";
import { showMessage } from "../../../state/notices";
import type { PlainCardName } from "../../../state/pages/cards";
import { openCard } from "../../../state/pages/pages";
import { getHasUnlockedExpeditionsEcho, setHasUnlockedExpeditionsEcho } from "../../../state/values";
import { tones } from "../../../text/colours";
import { formatAbbreviatedCount } from "../../../text/formatNumbers";
import { translateText } from "../../../text/translate";
import { goToEnemy } from "../../combat/goToEnemy";
import { goToItemSource, hasItemSource } from "../../navigation/goToItemSource";
import { openEchoScreen } from "../../navigation/navigation";
import { openWorkOrders } from "../../town/mentoring/delegateWork";
import { goToHoldingBag } from "../goToHoldingBag";
import { canActOnSheetItem, isBeginnerView, stepBackItemSheet, viewedBag } from "../inventoryPage";
import { repairUnfinishedItem, unfinishedRequirementsMet } from "../unfinishedItems";
import { isVirtualBox } from "../virtualBoxes";
import type { ActionButton, ActionProvider } from "./actionButton";

/**
 * Opens the card first and then closes one layer of the sheet, for cards that take no item.
 */
function openCardFromSheet(name: PlainCardName) {
  openCard(name);
  stepBackItemSheet();
}

export const workOrderActions: ActionProvider = (itemId) => {
  if (itemId !== workOrder || !canActOnSheetItem(itemId)) return [];
  const run = () => {
    openWorkOrders();
    stepBackItemSheet();
  };
  return [{ id: "openWorkOrders", label: translateText("Open work order menu"), sign: "guide", run }];
};

function unlockEchoArea() {
  // Set before the notice opens. From then on the key also gets the button that leads into the
  // area.
  setHasUnlockedExpeditionsEcho(true);
  openCardFromSheet("EchoUnlockedNotice");
}

export const wavesongKeyActions: ActionProvider = (itemId) => {
  if (itemId !== wavesongKey || !canActOnSheetItem(itemId)) return [];
  const echo: ActionButton = {
    id: "openEcho",
    label: translateText("Expeditions Echo"),
    sign: "skull",
    run: () => openEchoScreen(),
  };
  const unlock: ActionButton = {
    id: "unlockEcho",
    label: translateText("Unlock a new area"),
    sign: "unlocked",
    run: unlockEchoArea,
  };
  // The unlock button stays after unlocking, behind the one that opens the Echo screen.
  return getHasUnlockedExpeditionsEcho() ? [echo, unlock] : [unlock];
};

/**
 * Depends on the bag on show rather than on the item: a virtual box shows items whose real place
 * is another bag, so the button leads there.
 */
export const holdingBagActions: ActionProvider = (itemId) => {
  const bag = viewedBag();
  if (!bag || !isVirtualBox(bag)) return [];
  const run = () => goToHoldingBag(itemId);
  return [{ id: "goToBag", label: translateText("Go to bag/box"), sign: "inventory", run }];
};

export const repairActions: ActionProvider = (itemId) => {
  const item = itemForId(itemId);
  if (item?.kind !== "unfinished" || !canActOnSheetItem(itemId)) return [];
  return [
    {
      id: "repair",
      label: translateText("Repair broken resource"),
      sign: "plus",
      disabled: !unfinishedRequirementsMet(item),
      run: () => repairUnfinishedItem(item),
    },
  ];
};

function useKnowledgeItem({ id, xpPerUse }: KnowledgeItem, skill: SkillId) {
  // Removal comes first and doubles as the check: if none is left, no xp is granted, so a second
  // quick tap on the last item gives nothing.
  if (!removeOneFromBags(id)) return;
  grantSkillXp(skill, xpPerUse, { rawAmount: true });
  const image = skillForId(skill)?.iconFile;
  showMessage(translateText("+{} xp", formatAbbreviatedCount(xpPerUse)), { image, colour: tones.good });
}

export const knowledgeActions: ActionProvider = (itemId) => {
  const item = itemForId(itemId);
  if (item?.kind !== "knowledge" || !canActOnSheetItem(itemId)) return [];
  // One button per skill the item can teach, all using up the same stack. The skill is part of the
  // id to keep the ids unique within the sheet.
  return item.skills.map((skill) => ({
    id: `knowledge${skill}`,
    label: translateText("Gain {} {} xp", item.xpPerUse, skillDisplayName(skill)),
    sign: skillForId(skill)?.sign,
    colour: skillForId(skill)?.colour,
    run: () => useKnowledgeItem(item, skill),
  }));
};

/**
 * Takes the first of the conjured enemies; with an empty list the tap does nothing.
 */
function goToTokenFight({ conjuredEnemies: [enemy] }: CombatTokenItem) {
  if (enemy !== undefined) goToEnemy(enemy);
}

export const tokenActions: ActionProvider = (itemId) => {
  const item = itemForId(itemId);
  if (item?.kind !== "combatToken" || !canActOnSheetItem(itemId)) return [];
  const run = () => goToTokenFight(item);
  return [{ id: "goToFight", label: translateText("go to combat"), sign: "combat", run }];
};

export const sourceActions: ActionProvider = (itemId) => {
  // Beginners don't get this button: it appears from total level 30 or after the first restart, if
  // the item has a known source.
  if (isBeginnerView() || !canActOnSheetItem(itemId) || !hasItemSource(itemId)) return [];
  // The result of goToItemSource is dropped, since run gives nothing back.
  const run = () => void goToItemSource(itemId);
  return [{ id: "goToSource", label: translateText("go to location"), sign: "goThere", run }];
};
