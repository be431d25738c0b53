import { azuriteBar, mapleLogs } from "../../../content/items/ids";
import type { ItemId } from "../../../content/items/types";
import { miningSkill, smithingSkill, woodcuttingSkill } from "../../../content/progression/ids";
import type { SkillId } from "../../../content/progression/types";
import { woodcuttingPage } from "../../../content/skills/gatheringPages";
import type { GatheringPage } from "../../../content/skills/types";
import {
  closeChoosers,
  setShowsSwitcherSetting,
  setSpotWithOpenChooser,
} from "../../../player/activity/openChooser";
import { resourceUnlockLevel } from "../../../player/knowledge/requiredLevels";
import { effectiveSkillLevel } from "../../../player/levels/effectiveSkillLevel";
import { learnedSkillLevel } from "../../../player/levels/levels";
import { openScreen } from "../../../state/notices";
import { closeCard } from "../../../state/pages/pages";
import {
  getHasSeenNewSilverOreHelp,
  getHasSeenSwitcherButtonHelp,
  setHasSeenNewSilverOreHelp,
  setHasSeenSwitcherButtonHelp,
} from "../../../state/values";
import { spotOfChooser } from "./pressSwitcher";
import { showSpotAtWork } from "./shownSpots";

const silverLevel = 30;

/** What happens when the player comes to a page. */
export function openGatheringPage(page: GatheringPage) {
  closeChoosers();
  showSpotAtWork(page);
  if (page.skill === woodcuttingSkill) explainSwitcher();
  if (page.skill === miningSkill) tellOfSilver();
}

function isPast(skill: SkillId, item: ItemId) {
  return learnedSkillLevel(skill) > resourceUnlockLevel(item);
}

/** Once there are some spots to switch, the player learns what the button can do. */
function explainSwitcher() {
  const hasSomeSpots = isPast(woodcuttingSkill, mapleLogs) || isPast(miningSkill, azuriteBar);
  if (hasSomeSpots && !getHasSeenSwitcherButtonHelp()) openScreen("SwitcherButtonHelpOverlay");
}

/** Closed, the help opens the setting that it speaks of. */
export function closeSwitcherHelp() {
  setHasSeenSwitcherButtonHelp(true);
  closeCard("SwitcherButtonHelpOverlay");
  setShowsSwitcherSetting(true);
  setSpotWithOpenChooser(spotOfChooser(woodcuttingPage));
}

/** Silver is news only to players who knew the mines and the forge without it. */
export function tellOfSilver() {
  if (getHasSeenNewSilverOreHelp()) return;
  const isNews = [miningSkill, smithingSkill].some((skill) => effectiveSkillLevel(skill) >= silverLevel);
  if (isNews) openScreen("NewSilverOreOverlay");
  else setHasSeenNewSilverOreHelp(true);
}
