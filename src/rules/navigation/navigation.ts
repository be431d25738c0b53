import type { TutorialStep } from "../../content/help/types";
import { communitySkill } from "../../content/progression/ids";
import type { nonCombatSkills } from "../../content/progression/skills";
import type { SkillId } from "../../content/progression/types";
import { townPlaces } from "../../content/skills/stations";
import { questChallengerApproaches } from "../../content/town/quests/ids";
import { activeSpot, isCombatLocation, isCommunityPlaySelected } from "../../player/activity/activeSpot";
import { isQuestViewed } from "../../player/knowledge/questProgress";
import {
  currentTutorialStep,
  isTutorialUnderWay,
  setTutorialStep,
} from "../../player/knowledge/tutorialStep";
import { nonCombatSkillForId, skillWithPage } from "../../player/levels/skills";
import { getCurrentPage, getMoreMenuOpen, openCard, setMoreMenuOpen } from "../../state/pages/pages";
import { selectPage, togglePlacesMenu } from "../../state/pages/selectPage";
import { getActiveSpotId } from "../../state/values";
import { getNumBearGamePlayers } from "../events/bear/numBearGamePlayers";
import { chooseAxeToCraft } from "../help/bagLesson";
import { openWithFirstHelp } from "../help/firstHelps";
import { dismissAll } from "./dismissAll";

/** The skill whose page is open. */
export function skillOfPage() {
  return skillWithPage(getCurrentPage());
}

/** The skill that the player works at; nothing during a fight. */
export function activeSpotSkill(): SkillId | undefined {
  const spot = activeSpot();
  return spot && !isCombatLocation(spot) ? spot.skill : undefined;
}

/** Whether the running activity belongs to a skill's page; work for the town also belongs to the town's. */
export function isSkillAtWork(skill: SkillId) {
  if (activeSpotSkill() === skill) return true;
  return (
    skill === communitySkill && (isCommunityPlaySelected() || townPlaces.includes(getActiveSpotId() ?? -1))
  );
}

export function isBearGameUnlocked() {
  return isQuestViewed(questChallengerApproaches);
}

/** The bear game for two needs the whole screen. */
export function isNavigationHidden() {
  return getCurrentPage() === "bear_game" && getNumBearGamePlayers() === 2;
}

/** The steps of the first lesson that the player takes on the page itself. */
const stepsOnPage: readonly TutorialStep[] = [
  "cycle_to_containers",
  "open_item_menu",
  "select_bag",
  "craft_bag",
  "select_bag_in_inventory",
  "equip_bag",
];

/** Whether the page can be used: in between, the first lesson needs the navigation bar or a listener. */
export function isPageUsable() {
  const step = currentTutorialStep();
  return step === "completed" || stepsOnPage.includes(step);
}

/** Whether a button of the navigation bar does anything: the first steps need one at a time. */
export function isSkillsMenuUsable() {
  return !isTutorialUnderWay() || currentTutorialStep() === "select_skills_menu";
}

export function isInventoryUsable() {
  return !isTutorialUnderWay() || currentTutorialStep() === "select_inventory";
}

export function pressSkillsMenu() {
  if (currentTutorialStep() === "select_skills_menu") setTutorialStep("select_crafting_skill");
  togglePlacesMenu();
}

/** Goes to the page of the skill that the player works at. */
export function showActiveSkill() {
  const page = nonCombatSkillForId(activeSpotSkill())?.page;
  if (page) selectPage(page);
}

export function pressInventory() {
  if (currentTutorialStep() === "select_inventory") {
    setTutorialStep("select_bag_in_inventory");
    // The bag is made; what the player will want next is an axe.
    chooseAxeToCraft();
  }
  selectPage("inventory");
}

export function toggleMoreMenu() {
  const wasOpen = getMoreMenuOpen();
  dismissAll();
  setMoreMenuOpen(!wasOpen);
}

export function openSettingsMenu() {
  dismissAll();
  openCard("SettingsMenu");
}

/** From the map, a run that is begun there also leads to its place. */
export function openEchoScreen(from?: "map") {
  if (!from) dismissAll();
  openWithFirstHelp("EchoScreen", "EchoHelpOverlay", from);
}

export function openSeasonalEvents() {
  dismissAll();
  openCard("SeasonalEventsScreen");
}

/** A skill of the places menu; in the first steps it is the one that makes the bag. */
export function pressSkill(page: (typeof nonCombatSkills)[number]["page"]) {
  if (currentTutorialStep() === "select_crafting_skill") setTutorialStep("cycle_to_containers");
  selectPage(page);
}
