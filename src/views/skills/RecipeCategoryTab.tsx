/*
 * Shows the current category of a station's recipes as a captioned tab. The category and whether
 * the tab may be used are read from the game; a tap runs pressCategoryTab unless the caller gives
 * a handler of its own. Such a handler replaces the default entirely, so it has to change the
 * category itself if that is still wanted.
 */
import { smithingSkill } from "../../content/progression/ids";
import type { SkillId } from "../../content/progression/types";
import type { Station } from "../../content/skills/types";
import { skillDisplayName, skillForId } from "../../player/levels/skills";
import { shownCategory } from "../../rules/skills/page/shownRecipes";
import { isControlUsable, pressCategoryTab } from "../../rules/skills/page/stationPage";
import { translateText } from "../../text/translate";
import { CategoryTab } from "../../ui/buttons/CategoryTab";
import { GuideTarget } from "../../ui/overlays/GuideTarget";
import { useGame } from "../../ui/useGame";
import { CaptionedTab } from "./CaptionedTab";

interface RecipeCategoryTabProps {
  readonly station: Station;
  /** Where more happens than the next kind being shown. */
  readonly onTap?: () => void;
}

/** The kind of recipes that a station's page shows; a tap goes on to the next kind. */
export function RecipeCategoryTab({
  station,
  onTap = () => pressCategoryTab(station),
}: RecipeCategoryTabProps) {
  // Can be missing, and then the tab isn't drawn at all.
  const category = useGame(() => shownCategory(station));
  // An unusable tab stays visible, but inert keeps it from taking taps and focus.
  const isUsable = useGame(() => isControlUsable(station, "category"));
  // Stands after both hooks, so that their order is the same whether or not there is a category.
  if (!category) return null;
  return (
    <CaptionedTab caption={category.caption}>
      <span inert={!isUsable}>
        <GuideTarget step="cycle_to_containers">
          <CategoryTab
            picture={category.picture}
            label={spokenText(station.skill, category.caption)}
            colour={skillForId(station.skill)?.colour}
            onTap={onTap}
          />
        </GuideTarget>
      </span>
    </CaptionedTab>
  );
}

/**
 * Smithing has a sentence of its own with one gap, for the caption. The other sentence has two,
 * filled in order: first the skill's name, then the caption.
 */
function spokenText(skill: SkillId, caption: string) {
  return skill === smithingSkill
    ? translateText("change selected bar type for recipe selection\nCurrent selection: {}", caption)
    : translateText(
        "change selected {} type for recipe selection\nCurrent selection: {}",
        skillDisplayName(skill),
        caption,
      );
}
