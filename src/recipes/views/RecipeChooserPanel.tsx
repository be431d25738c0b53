/*
 * Lays out the recipes of a station as tiles over the page, with core upgrades below them and a
 * row of categories at the bottom. The station is handed down to nearly every part, and each part
 * reads what it needs from the game through useGame. A tap on a category goes to pickCategory and
 * a tap on the backdrop to closeChoosers, so the panel itself holds no state. The first recipe in
 * the list decides which help tile, if any, ends the list.
 */
import { type RefObject, useEffect, useRef } from "react";
import { goldBar, silverBar } from "../../items/data/ids";
import { closeChoosers } from "../../player/activity/openChooser";
import { pickCategory } from "../../player/activity/pickedCategories";
import { pictureOfItem } from "../../player/knowledge/itemPictures";
import { isTutorialUnderWay } from "../../player/knowledge/tutorialStep";
import { skillForId } from "../../player/levels/skills";
import { nameOfItem } from "../../records/itemNames";
import { recipeMakesCore } from "../../records/recipeLookup";
import { toggleOfferingChooser } from "../../skills/page/chooseOffering";
import { coreUpgradesToChoose, recipesToChoose } from "../../skills/page/recipeChooser";
import { isCategoryLocked, shownCategory, stationCategories } from "../../skills/page/shownRecipes";
import type { Station, StationPage } from "../../skills/types";
import { openCard } from "../../state/pages";
import { translateText } from "../../text/translate";
import { ChooserTile } from "../../ui/overlays/ChooserPanel";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { Picture } from "../../ui/pictures/Picture";
import { Sign } from "../../ui/pictures/Sign";
import { useGame } from "../../ui/useGame";
import { goldBarRecipe, silverBarRecipe } from "../data/smithing";
import type { RecipeCategory, RecipeDefinition } from "../types";
import styles from "./RecipeChooserPanel.module.css";
import { RecipeTile } from "./RecipeTile";

interface RecipeChooserPanelProps {
  readonly page: StationPage;
  readonly station: Station;
  /** The part of the page that shows the chosen recipe. */
  readonly above: RefObject<HTMLElement | null>;
}

/** The menu of all that a station can make, one kind at a time. */
export function RecipeChooserPanel({ page, station, above }: RecipeChooserPanelProps) {
  // Tiles are keyed by the first output and the first input joined as text, so two recipes for the
  // same product stay apart when their first inputs differ. Output 12 with input 345 gives the key
  // "12345".
  const recipes = useGame(() => recipesToChoose(station));
  // Upgrades stand in a block of their own, which is left out when this list is empty. Their key
  // is the first output alone, so two upgrades in the list must not make the same item.
  const upgrades = useGame(() => coreUpgradesToChoose(station));
  return (
    <HelpOverlayFrame
      label={translateText(page.chooserLabel)}
      backdropColour="var(--menu-shade)"
      onBackdropTap={closeChoosers}
      above={above}
    >
      <div className={styles.panel}>
        <div className={styles.tiles}>
          {recipes.map((recipe) => (
            <RecipeTile
              key={recipe.outputs[0]?.[0] + String(recipe.inputs[0]?.[0])}
              station={station}
              recipe={recipe}
              showsFoodInfo={page.showsFoodInfo}
            />
          ))}
          <HelpTile recipes={recipes} />
        </div>
        {upgrades.length > 0 && (
          <div className={styles.upgrades}>
            {upgrades.map((recipe) => (
              <CoreUpgrade key={recipe.outputs[0]?.[0]} station={station} recipe={recipe} />
            ))}
          </div>
        )}
        <CategoryRow station={station} />
      </div>
    </HelpOverlayFrame>
  );
}

interface CoreUpgradeProps {
  readonly station: Station;
  readonly recipe: RecipeDefinition;
}

/** How many cores make a stronger one. */
function CoreUpgrade({ station, recipe }: CoreUpgradeProps) {
  // Only the first input is shown. A recipe without inputs falls back to item -1 and count 0,
  // which keeps the destructuring from failing.
  const [core = -1, count = 0] = recipe.inputs[0] ?? [];
  return (
    <div className={styles.upgrade}>
      <span aria-hidden>{count}</span>
      <Picture name={pictureOfItem(core)} label={`${count} ${nameOfItem(core)}`} className={styles.core} />
      <Sign name="arrow" size="calc(2 * var(--h))" />
      <span aria-hidden>{recipe.outputs[0]?.[1]}</span>
      <RecipeTile station={station} recipe={recipe} />
    </div>
  );
}

/** What else can be done about the recipes that are shown. */
function HelpTile({ recipes }: { readonly recipes: readonly RecipeDefinition[] }) {
  // The first recipe speaks for the whole list, so a list that mixes cores with other recipes
  // would get its tile by order. An empty list leaves this undefined and ends in no tile.
  const [first] = recipes;
  if (first && recipeMakesCore(first)) {
    return (
      <ChooserTile
        label={translateText("Change selected offering")}
        colour="#252525"
        onTap={toggleOfferingChooser}
      >
        <Picture name="magnifying_glass.png" className={styles.picture} />
      </ChooserTile>
    );
  }
  // The comparison is by identity: the list has to hold the very objects from the smithing data,
  // and a copy with equal contents would get no help tile.
  if (first !== goldBarRecipe && first !== silverBarRecipe) return null;
  const isGold = first === goldBarRecipe;
  // Gold has two answers: if its bar is the sole recipe shown, the notice on gold items opens, and
  // with two or more recipes the note on the bar does. Silver opens the note on its bar whatever
  // the length of the list.
  const open = () => {
    if (isGold && recipes.length === 1) openCard("GoldItemsNotice");
    else openCard("ItemNoteOverlay", isGold ? goldBar : silverBar);
  };
  return (
    <ChooserTile
      label={translateText(isGold ? "Show Gold Help" : "Show Silver Help")}
      colour="#252525"
      onTap={open}
    >
      <Sign name="help" size="calc(4 * var(--h))" className={isGold ? styles.gold : styles.silver} />
    </ChooserTile>
  );
}

/**
 * The chips from which the player picks the kind of recipe to show. The row stays away for a
 * station without categories.
 */
function CategoryRow({ station }: { readonly station: Station }) {
  const categories = useGame(() => stationCategories(station));
  // If no category is shown this is undefined, and then no chip counts as pressed.
  const shown = useGame(() => shownCategory(station)?.id);
  const row = useRef<HTMLDivElement>(null);
  // The empty dependency list runs this once, after the row first appears, to bring the pressed
  // chip to the middle. Later taps don't scroll the row, so it stays where the player left it. The
  // optional calls cover a row that was not drawn and a row without a pressed chip.
  useEffect(() => {
    row.current?.querySelector("[aria-pressed=true]")?.scrollIntoView({ block: "nearest", inline: "center" });
  }, []);
  // This return has to stay below the hooks, since React needs the same hooks in the same order at
  // each drawing.
  if (categories.length === 0) return null;
  return (
    <div className={styles.categories} ref={row}>
      {categories.map((category) => (
        <CategoryChip
          key={category.id}
          station={station}
          category={category}
          isShown={category.id === shown}
        />
      ))}
    </div>
  );
}

interface CategoryChipProps {
  readonly station: Station;
  readonly category: RecipeCategory;
  readonly isShown: boolean;
}

function CategoryChip({ station, category, isShown }: CategoryChipProps) {
  // The lock changes only the picture. A tap on a locked chip still picks its category.
  const isLocked = useGame(() => isCategoryLocked(category));
  return (
    <button
      type="button"
      className={styles.category}
      style={{ boxShadow: isShown ? `0 0 8px 2px ${skillForId(station.skill)?.colour}` : undefined }}
      aria-label={category.label}
      aria-pressed={isShown}
      onClick={() => {
        // During the tutorial a tap does nothing, so the shown category can't change under the
        // player.
        if (!isTutorialUnderWay()) pickCategory(station.id, category.id);
      }}
    >
      {isLocked ? (
        <Sign name="lock" size="calc(3.4 * var(--h))" />
      ) : (
        <Picture name={category.picture} className={styles.picture} />
      )}
    </button>
  );
}
