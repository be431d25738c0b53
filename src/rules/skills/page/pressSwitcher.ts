import type { GatheringPage } from "../../../content/skills/types";
import { setShowsSwitcherSetting, toggleChooser } from "../../../player/activity/openChooser";
import { getUseMenuSwitcherForGatheringSkills } from "../../../state/values";
import { cycleSpot } from "./cycleSpot";

/** The menu of a page's spots belongs to the first of them. */
export function spotOfChooser({ spots }: GatheringPage) {
  return spots[0]?.id ?? 0;
}

/** The button that switches spots: on to the next, or the menu of all, as the player prefers. */
export function pressSwitcher(page: GatheringPage) {
  if (!getUseMenuSwitcherForGatheringSkills()) return cycleSpot(page);
  setShowsSwitcherSetting(false);
  toggleChooser(spotOfChooser(page));
}

/** A long press opens the setting of what the button does. */
export function holdSwitcher(page: GatheringPage) {
  setShowsSwitcherSetting(true);
  toggleChooser(spotOfChooser(page));
}
