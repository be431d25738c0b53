import type { ReactNode, RefObject } from "react";
import { itemForId } from "../../catalogue/itemLookup";
import type { ItemId } from "../../content/items/types";
import { communitySkill } from "../../content/progression/ids";
import { allMentees } from "../../content/town/mentoring/mentees";
import { closeChoosers } from "../../player/activity/openChooser";
import { hasAllStars } from "../../player/levels/menteeStars";
import { skillForId } from "../../player/levels/skills";
import { townCenter } from "../../rules/skills/communityRecipes";
import { recipesToChoose } from "../../rules/skills/page/recipeChooser";
import { shownCategory, stationCategories } from "../../rules/skills/page/shownRecipes";
import {
  chooseTownRecipe,
  getMenteeInChooser,
  pickTownCategory,
  recipesOfShownMentee,
  showMentee,
  townRecipe,
} from "../../rules/skills/page/townPage";
import { openCard } from "../../state/pages/pages";
import { translateText } from "../../text/translate";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { useGame } from "../../ui/useGame";
import { ChooserButton, RecipeChooser, RecipeTiles } from "../recipes/RecipeChooser";
import { InfrastructureGrid } from "../town/InfrastructureGrid";
import styles from "./CommunityChooser.module.css";
import { StarCard } from "./StarCard";

/** The menu of all that can be done for the town. */
export function CommunityChooser({ above }: { readonly above: RefObject<HTMLElement | null> }) {
  const categories = useGame(() => stationCategories(townCenter()));
  const shown = useGame(() => shownCategory(townCenter())?.id);
  const mentee = useGame(getMenteeInChooser);
  return (
    <HelpOverlayFrame
      label={translateText("Choose community recipe")}
      backdropColour="var(--menu-shade)"
      onBackdropTap={closeChoosers}
      above={above}
    >
      <RecipeChooser
        skill={communitySkill}
        categories={categories}
        shownCategory={shown}
        onPickCategory={pickTownCategory}
      >
        {shown === "infrastructure" && <InfrastructureGrid onChoose={chooseTownRecipe} />}
        {shown === "events" && <TownTiles />}
        {shown === "mentoring" && (mentee === undefined ? <Mentees /> : <MenteesItems mentee={mentee} />)}
      </RecipeChooser>
    </HelpOverlayFrame>
  );
}

function TownTiles({ children }: { readonly children?: ReactNode }) {
  const recipes = useGame(() => recipesToChoose(townCenter()));
  const chosen = useGame(townRecipe);
  return (
    <RecipeTiles skill={communitySkill} recipes={recipes} chosen={chosen} onChoose={chooseTownRecipe}>
      {children}
    </RecipeTiles>
  );
}

function Mentees() {
  const hasDiscoveries = useGame(() => allMentees.some(({ id }) => hasAllStars(id)));
  return (
    <TownTiles>
      {hasDiscoveries && (
        <ChooserButton
          label={translateText("Open discoveries screen")}
          sign="learn"
          onTap={() => openCard("DiscoveriesScreen")}
        />
      )}
      <ChooserButton
        label={translateText("Open mentoring help")}
        sign="help"
        onTap={() => openCard("MentoringHelpOverlay")}
      />
    </TownTiles>
  );
}

/** What a mentee can be trained in, and how far they are. */
function MenteesItems({ mentee }: { readonly mentee: ItemId }) {
  const recipes = useGame(recipesOfShownMentee);
  const chosen = useGame(townRecipe);
  return (
    <div className={styles.mentee}>
      <StarCard mentee={mentee} colour={skillForId(itemForId(mentee)?.skill)?.colour ?? "#444444"} />
      <RecipeTiles skill={communitySkill} recipes={recipes} chosen={chosen} onChoose={chooseTownRecipe}>
        <ChooserButton
          label={translateText("Go back")}
          sign="back"
          colour="var(--closing)"
          onTap={() => showMentee(undefined)}
        />
      </RecipeTiles>
    </div>
  );
}
