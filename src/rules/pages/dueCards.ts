/*
 * Works out which cards the game should show unasked, by reading the state afresh at each call and
 * storing nothing itself. Things that have happened come first, then announced cards that wait,
 * then helps whose moment has come and which were not yet read. A card therefore leaves the list
 * when its condition ends, when its seen flag is set or while it is put off. The hint about the
 * levels goes another way: it is opened directly as a screen.
 */
import { itemForId } from "../../catalogue/itemLookup";
import type { ItemKind } from "../../content/items/types";
import { fishingSkill, gatheringSkill, miningSkill, woodcuttingSkill } from "../../content/progression/ids";
import { isExpeditionsEchoOpen } from "../../player/activity/echoPreparation";
import { bagsInUse } from "../../player/bags/bagContents";
import { freeInventorySlots } from "../../player/bags/bagRoom";
import { allInventoryStacks } from "../../player/bags/bags";
import { isTutorialUnderWay } from "../../player/knowledge/tutorialStep";
import { effectiveSkillLevel } from "../../player/levels/effectiveSkillLevel";
import { totalLevel } from "../../player/levels/levels";
import { petForId } from "../../player/levels/pets";
import { openScreen } from "../../state/notices";
import type { ScreenCall } from "../../state/pages/cards";
import { getCurrentPage, getPutOffCards, getWaitingCards } from "../../state/pages/pages";
import {
  getFirstOpenBuildNumber,
  getHasFoundExpeditionsEnd,
  getHasSeenStatsScreen,
  getSeenPetIds,
  getUnlockedPetIds,
  isEchoRunEnded,
} from "../../state/values";
import { offlineSummaryHasContent } from "../away/offlineProgress";
import { isArborionInSight } from "../combat/arborionTimes";
import { isDefeatShown } from "../combat/defeat";
import { fewFreeSlots } from "../help/bagRoomHelp";
import { type FirstHelpName, wasHelpSeen } from "../help/firstHelps";
import { skillOfPage } from "../navigation/navigation";

/** Players of the first builds are thanked once. */
const firstBuildWithoutThanks = 146;
/**
 * The comparison is strict: a total level of 25 brings no hint, 26 does.
 */
const levelToCompare = 25;

/**
 * An item id that the lookup doesn't know gives undefined here and so matches no kind.
 */
function isOnPageWith(kind: ItemKind) {
  return (
    getCurrentPage() === "inventory" && allInventoryStacks().some(([item]) => itemForId(item)?.kind === kind)
  );
}

function hasLearnedToGather() {
  const skill = skillOfPage()?.id;
  const gathering = [woodcuttingSkill, miningSkill, fishingSkill, gatheringSkill];
  // Level 2 is not enough, level 3 is. A page without a skill gives undefined and is ruled out
  // first.
  return skill !== undefined && gathering.includes(skill) && effectiveSkillLevel(skill) > 2;
}

function isOnlyBagFilling() {
  // Containers of other kinds don't count, so a player may have some of those and still get this
  // help.
  return (
    bagsInUse().filter(({ kind }) => kind.kind === "bag").length === 1 && freeInventorySlots() <= fewFreeSlots
  );
}

/** What the game explains once, when the player first comes upon it. */
const helps: readonly (readonly [card: FirstHelpName, isDue: () => boolean])[] = [
  ["CombatHelpOverlay", () => getCurrentPage() === "combat"],
  ["ArborionHelpOverlay", isArborionInSight],
  ["ExpeditionsEndFoundNotice", getHasFoundExpeditionsEnd],
  ["MakeMoreBagsOverlay", isOnlyBagFilling],
  ["ToolsHelpOverlay", hasLearnedToGather],
  ["OfferingHelpOverlay", () => getCurrentPage() === "enchanting"],
  ["CombatTokenHelpOverlay", () => isOnPageWith("combatToken")],
  ["BoxHelpOverlay", () => isOnPageWith("box")],
  ["CommunityHelpOverlay", () => getCurrentPage() === "community"],
  ["BetaThanksOverlay", () => totalLevel() >= 50 && getFirstOpenBuildNumber() < firstBuildWithoutThanks],
];

/**
 * What the game has to tell by itself at this moment, the most urgent first. It follows from the state alone: a
 * card is gone as soon as what it is about has been settled.
 */
export function dueCards(): readonly ScreenCall[] {
  // Holds back announced cards too, not just helps; they remain waiting and appear once the
  // tutorial is over.
  if (isTutorialUnderWay()) return [];
  // Takes the first unlocked pet that is known and unseen. With several new pets, the next one
  // follows when this one is marked as seen.
  const newPet = getUnlockedPetIds().find((pet) => petForId(pet) && !getSeenPetIds().includes(pet));
  // The order is the order of urgency. A condition that fails leaves false in its place, which is
  // filtered out below.
  const happened: readonly (ScreenCall | false)[] = [
    offlineSummaryHasContent() && { name: "OfflineReportScreen" },
    isExpeditionsEchoOpen() && isEchoRunEnded() && { name: "EchoRunEndOverlay" },
    isDefeatShown() && { name: "DefeatDialog" },
    newPet !== undefined && { name: "NewPetNotice", subject: newPet },
  ];
  // The seen flag is asked first, so the condition of a help that was read isn't evaluated at all.
  const explained: readonly ScreenCall[] = helps
    .filter(([name, isDue]) => !wasHelpSeen(name) && isDue())
    .map(([name]) => ({ name }));
  // Putting off applies to what happened and to helps. Waiting cards skip this filter, since
  // closing one removes it from their list.
  const putOff = getPutOffCards();
  const isOffered = ({ name }: ScreenCall) => !putOff.includes(name);
  return [
    ...happened.filter((card) => card !== false).filter(isOffered),
    ...getWaitingCards(),
    ...explained.filter(isOffered),
  ];
}

/** At a start, until the player has once looked at the levels of all skills. */
export function showStatsHintWhenDue() {
  if (!getHasSeenStatsScreen() && totalLevel() > levelToCompare) openScreen("StatsScreenHelpOverlay");
}
