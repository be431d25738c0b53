/*
 * Lays out the menu of recipes: the content of the shown category, and under it a row of chips to
 * change the category. The choices belong to the callers: the chosen recipe and the shown category
 * come in as props, and taps go out through `onChoose` and `onPickCategory`. `RecipeTiles` fills
 * the panel with a tile for each recipe, followed by help on gold or silver where it applies and
 * by whatever buttons the caller adds.
 */
import { type ReactNode, useEffect, useRef } from "react";
import { isSameRecipe } from "../../catalogue/recipeLookup";
import { goldBar, silverBar } from "../../content/items/ids";
import type { SkillId } from "../../content/progression/types";
import { goldBarRecipe, silverBarRecipe } from "../../content/recipes/smithing";
import type { RecipeCategory, RecipeDefinition } from "../../content/recipes/types";
import { skillForId } from "../../player/levels/skills";
import { isCategoryLocked } from "../../rules/skills/page/shownRecipes";
import { openCard } from "../../state/pages/pages";
import { translateText } from "../../text/translate";
import { ChooserTile } from "../../ui/overlays/ChooserPanel";
import { Picture } from "../../ui/pictures/Picture";
import { Sign } from "../../ui/pictures/Sign";
import type { SignName } from "../../ui/pictures/signs";
import { useGame } from "../../ui/useGame";
import styles from "./RecipeChooser.module.css";
import { RecipeTile } from "./RecipeTile";

interface RecipeChooserProps {
  /** The skill whose recipes these are. */
  readonly skill: SkillId;
  /**
   * Left out or empty, there is no row of chips at all.
   */
  readonly categories?: readonly RecipeCategory[];
  readonly shownCategory?: RecipeCategory["id"];
  /**
   * Without it the chips can still be tapped, but nothing happens.
   */
  readonly onPickCategory?: (category: RecipeCategory["id"]) => void;
  /** What the shown kind has, mostly `RecipeTiles`. */
  readonly children: ReactNode;
}

/** The panel from which a recipe is chosen, one kind at a time. */
export function RecipeChooser(props: RecipeChooserProps) {
  const { skill, categories = [], shownCategory, onPickCategory, children } = props;
  return (
    <div className={styles.panel}>
      {children}
      {categories.length > 0 && (
        <CategoryRow
          colour={skillForId(skill)?.colour ?? ""}
          categories={categories}
          shown={shownCategory}
          onPick={(category) => onPickCategory?.(category)}
        />
      )}
    </div>
  );
}

interface RecipeTilesProps {
  readonly skill: SkillId;
  readonly recipes: readonly RecipeDefinition[];
  /** Marked among them. */
  readonly chosen?: RecipeDefinition;
  readonly showsFoodInfo?: boolean;
  readonly onChoose: (recipe: RecipeDefinition) => void;
  /** What else can be done about them, as `ChooserButton`. */
  readonly children?: ReactNode;
}

/**
 * `skill`, `showsFoodInfo` and `onChoose` reach each `RecipeTile` through `tile`. The key joins
 * the ids of the first output and the first input, since several recipes may make the same item;
 * two recipes in one list must not agree in both.
 */
export function RecipeTiles({ recipes, chosen, children, ...tile }: RecipeTilesProps) {
  return (
    <div className={styles.tiles}>
      {recipes.map((recipe) => (
        <RecipeTile
          key={recipe.outputs[0]?.[0] + String(recipe.inputs[0]?.[0])}
          recipe={recipe}
          isChosen={isSameRecipe(recipe, chosen)}
          {...tile}
        />
      ))}
      <MetalHelp recipes={recipes} />
      {children}
    </div>
  );
}

interface ChooserButtonProps {
  readonly label: string;
  readonly sign: SignName;
  readonly colour?: string;
  readonly onTap: () => void;
}

/** A button among the tiles. */
export function ChooserButton({ label, sign, colour = "#aaaaaa", onTap }: ChooserButtonProps) {
  return (
    <ChooserTile label={label} colour="#252525" onTap={onTap}>
      <span style={{ color: colour }}>
        <Sign name={sign} size="calc(4 * var(--h))" />
      </span>
    </ChooserTile>
  );
}

/** Why soft metals make no weapons and tools. */
function MetalHelp({ recipes }: { readonly recipes: readonly RecipeDefinition[] }) {
  // Only the first recipe is looked at, and by identity, so the help depends on the order of the
  // list: the bar has to lead it. An empty list leaves `first` undefined and draws nothing.
  const [first] = recipes;
  if (first !== goldBarRecipe && first !== silverBarRecipe) return null;
  const isGold = first === goldBarRecipe;
  // Gold has a notice of its own when its bar is the only recipe in the list. With more recipes
  // after it, and for silver in either case, the note on the bar itself opens.
  const open = () => {
    if (isGold && recipes.length === 1) openCard("GoldItemsNotice");
    else openCard("ItemNoteOverlay", isGold ? goldBar : silverBar);
  };
  return (
    <ChooserButton
      label={translateText(isGold ? "Show Gold Help" : "Show Silver Help")}
      sign="help"
      colour={isGold ? "#ffd700" : "#dddddd"}
      onTap={open}
    />
  );
}

interface CategoryRowProps {
  readonly colour: string;
  readonly categories: readonly RecipeCategory[];
  /**
   * While undefined, no chip is pressed and the row has nothing to scroll to.
   */
  readonly shown: RecipeCategory["id"] | undefined;
  readonly onPick: (category: RecipeCategory["id"]) => void;
}

function CategoryRow({ colour, categories, shown, onPick }: CategoryRowProps) {
  const row = useRef<HTMLDivElement>(null);
  // Runs once after the first drawing, to bring the shown chip to the middle of a row that may be
  // wider than the screen; later picks leave the row where the player has scrolled it. The chip is
  // found by `aria-pressed`, so `CategoryChip` has to keep that attribute.
  useEffect(() => {
    row.current?.querySelector("[aria-pressed=true]")?.scrollIntoView({ block: "nearest", inline: "center" });
  }, []);
  return (
    <div className={styles.categories} ref={row}>
      {categories.map((category) => (
        <CategoryChip
          key={category.id}
          category={category}
          colour={colour}
          isShown={category.id === shown}
          onPick={() => onPick(category.id)}
        />
      ))}
    </div>
  );
}

interface CategoryChipProps {
  readonly category: RecipeCategory;
  readonly colour: string;
  readonly isShown: boolean;
  readonly onPick: () => void;
}

/**
 * A locked category shows the lock in place of its picture, but is not disabled: a tap still
 * reaches `onPick`, and what comes of it is for the caller to decide.
 */
function CategoryChip({ category, colour, isShown, onPick }: CategoryChipProps) {
  const isLocked = useGame(() => isCategoryLocked(category));
  return (
    <button
      type="button"
      className={styles.category}
      style={{ boxShadow: isShown ? `0 0 8px 2px ${colour}` : undefined }}
      aria-label={category.label}
      aria-pressed={isShown}
      onClick={onPick}
    >
      {isLocked ? (
        <Sign name="lock" size="calc(3.4 * var(--h))" />
      ) : (
        <Picture name={category.picture} className={styles.picture} />
      )}
    </button>
  );
}
