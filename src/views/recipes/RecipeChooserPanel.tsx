/*
 * Ties the recipe menu to one station and lays it over the page. Recipes, the chosen one, the
 * categories and the shown one are read from the game's state, and taps go back through
 * `chooseRecipe` and `pickCategory`, so nothing is kept here. Under the tiles follow the core
 * upgrades, a separate list that shares the same `chosen` and `choose`. A tap on the backdrop
 * closes the menu through `closeChoosers`.
 */
import type { RefObject } from "react";
import { nameOfItem } from "../../catalogue/itemNames";
import { recipeMakesCore } from "../../catalogue/recipeLookup";
import type { RecipeDefinition } from "../../content/recipes/types";
import type { Station, StationPage } from "../../content/skills/types";
import { closeChoosers } from "../../player/activity/openChooser";
import { pickCategory } from "../../player/activity/pickedCategories";
import { chosenRecipe } from "../../player/activity/runningRecipe";
import { pictureOfItem } from "../../player/knowledge/itemPictures";
import { isTutorialUnderWay } from "../../player/knowledge/tutorialStep";
import { toggleOfferingChooser } from "../../rules/skills/page/chooseOffering";
import { chooseRecipe, coreUpgradesToChoose, recipesToChoose } from "../../rules/skills/page/recipeChooser";
import { shownCategory, stationCategories } from "../../rules/skills/page/shownRecipes";
import { translateText } from "../../text/translate";
import { ChooserTile } from "../../ui/overlays/ChooserPanel";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { Picture } from "../../ui/pictures/Picture";
import { Sign } from "../../ui/pictures/Sign";
import { useGame } from "../../ui/useGame";
import { RecipeChooser, RecipeTiles } from "./RecipeChooser";
import styles from "./RecipeChooserPanel.module.css";
import { RecipeTile } from "./RecipeTile";

interface RecipeChooserPanelProps {
  /**
   * Gives the menu its label and says whether tiles show food figures; what can be made comes from
   * `station`.
   */
  readonly page: StationPage;
  readonly station: Station;
  /** The part of the page that shows the chosen recipe. */
  readonly above: RefObject<HTMLElement | null>;
}

/** The menu of all that a station can make, one kind at a time. */
export function RecipeChooserPanel({ page, station, above }: RecipeChooserPanelProps) {
  const { skill } = station;
  const recipes = useGame(() => recipesToChoose(station));
  const chosen = useGame(() => chosenRecipe(station));
  const categories = useGame(() => stationCategories(station));
  const shown = useGame(() => shownCategory(station)?.id);
  // Binds the station, so that tiles and upgrades need to hand over no more than the recipe.
  const choose = (recipe: RecipeDefinition) => chooseRecipe(station, recipe);
  // A single recipe that makes a core is enough for the button that changes the offering; an empty
  // list has none.
  const isOffering = recipes.some(recipeMakesCore);
  return (
    <HelpOverlayFrame
      label={translateText(page.chooserLabel)}
      backdropColour="var(--menu-shade)"
      onBackdropTap={closeChoosers}
      above={above}
    >
      <RecipeChooser
        skill={skill}
        categories={categories}
        shownCategory={shown}
        onPickCategory={(category) => {
          // Asked at the moment of the tap: while the tutorial runs the category stays as it is,
          // and afterwards the same chips work.
          if (!isTutorialUnderWay()) pickCategory(station.id, category);
        }}
      >
        <RecipeTiles
          skill={skill}
          recipes={recipes}
          chosen={chosen}
          showsFoodInfo={page.showsFoodInfo}
          onChoose={choose}
        >
          {isOffering && (
            <ChooserTile
              label={translateText("Change selected offering")}
              colour="#252525"
              onTap={toggleOfferingChooser}
            >
              <Picture name="magnifying_glass.png" className={styles.picture} />
            </ChooserTile>
          )}
        </RecipeTiles>
        <CoreUpgrades station={station} chosen={chosen} onChoose={choose} />
      </RecipeChooser>
    </HelpOverlayFrame>
  );
}

interface CoreUpgradesProps {
  readonly station: Station;
  /**
   * Compared by identity with the upgrades, whereas the tiles above go by `isSameRecipe`.
   */
  readonly chosen: RecipeDefinition;
  readonly onChoose: (recipe: RecipeDefinition) => void;
}

/** How many cores make a stronger one. */
function CoreUpgrades({ station, chosen, onChoose }: CoreUpgradesProps) {
  // A station without upgrades gets no block at all, not an empty one.
  const upgrades = useGame(() => coreUpgradesToChoose(station));
  if (upgrades.length === 0) return null;
  return (
    <div className={styles.upgrades}>
      {upgrades.map((recipe) => {
        // The first input is taken as the core, and as the key, so each upgrade has to start from
        // a different core. With 3 cores as input, the picture is spoken as "3" and the core's
        // name, which is why the bare number beside it is hidden from screen readers. A recipe
        // without inputs would count 0.
        const [core, count = 0] = recipe.inputs[0] ?? [];
        return (
          <div key={core} className={styles.upgrade}>
            <span aria-hidden>{count}</span>
            <Picture
              name={pictureOfItem(core)}
              label={`${count} ${nameOfItem(core)}`}
              className={styles.core}
            />
            <Sign name="arrow" size="calc(2 * var(--h))" />
            <span aria-hidden>{recipe.outputs[0]?.[1]}</span>
            <RecipeTile
              skill={station.skill}
              recipe={recipe}
              isChosen={recipe === chosen}
              onChoose={onChoose}
            />
          </div>
        );
      })}
    </div>
  );
}
