/*
 * Draws a recipe in the chooser, either as a lock with the level it needs or as a picture of its
 * product. RecipeTile settles the state, the label and the taps, and leaves the inside of an open
 * tile to RecipeFace. There the craftable count decides between the full and the faint face, and
 * stations that show food info add that count and the healing. Both take the pictured item from
 * tileItem, so the picture and the name on a long press agree.
 */
import { chosenRecipe } from "../../player/activity/runningRecipe";
import { getItemImageFile } from "../../player/knowledge/itemPictures";
import { foodHealAmount } from "../../player/knowledge/itemValues";
import { recipeUnlockLevel } from "../../player/knowledge/recipeUnlockLevel";
import { skillForId } from "../../player/levels/skills";
import { healthSkill } from "../../progression/data/ids";
import { getItemDisplayName } from "../../records/itemNames";
import { isSameRecipe } from "../../records/recipeLookup";
import { maxCraftableCount } from "../../skills/canCraftRecipe";
import { chooseRecipe, isRecipeLocked, recipeTileText, tileItem } from "../../skills/page/recipeChooser";
import type { Station } from "../../skills/types";
import { showMessage } from "../../state/notices";
import { countMagnitudeColour } from "../../text/colours";
import { formatAbbreviatedCount } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { ChooserTile } from "../../ui/overlays/ChooserPanel";
import { GuideTarget } from "../../ui/overlays/GuideTarget";
import { Picture } from "../../ui/pictures/Picture";
import { Sign } from "../../ui/pictures/Sign";
import { useGame } from "../../ui/useGame";
import { largeBagRecipe } from "../data/crafting";
import type { RecipeDefinition } from "../types";
import styles from "./RecipeTile.module.css";

interface RecipeTileProps {
  readonly station: Station;
  readonly recipe: RecipeDefinition;
  /**
   * Left out, this counts as false, and the tile shows neither the craftable count nor the
   * healing.
   */
  readonly showsFoodInfo?: boolean;
}

/** One recipe to choose: what it makes, or the level that it waits for. */
export function RecipeTile({ station, recipe, showsFoodInfo }: RecipeTileProps) {
  // A locked tile keeps its tap, which goes to chooseRecipe like that of an open one; only the
  // long press is taken away.
  const isLocked = useGame(() => isRecipeLocked(station, recipe));
  const isChosen = useGame(() => isSameRecipe(chosenRecipe(station), recipe));
  const label = useGame(() => recipeTileText(station, recipe));
  const item = tileItem(recipe);
  // Does nothing for a recipe without a tile item, as there is no name to tell.
  const tellName = () => item && showMessage(getItemDisplayName(item));
  const tile = (
    <ChooserTile
      label={label}
      colour={skillForId(station.skill)?.colour ?? ""}
      selected={isChosen}
      onTap={() => chooseRecipe(station, recipe)}
      onLongPress={isLocked ? undefined : tellName}
    >
      {isLocked ? (
        <span className={styles.locked}>
          <Sign name="lock" size="calc(3.4 * var(--h))" />
          {recipeUnlockLevel(recipe)}
        </span>
      ) : (
        <RecipeFace recipe={recipe} showsFoodInfo={showsFoodInfo} />
      )}
    </ChooserTile>
  );
  // The wrapper marks this one tile as the target of the "select_bag" step. The test is by
  // identity, so the recipe passed in must be the object from the crafting data itself.
  return recipe === largeBagRecipe ? <GuideTarget step="select_bag">{tile}</GuideTarget> : tile;
}

/**
 * The inside of an unlocked tile. It takes the properties of RecipeTile except the station, which
 * it has no use for.
 */
function RecipeFace({ recipe, showsFoodInfo = false }: Omit<RecipeTileProps, "station">) {
  // At 0 the face turns faint and the count is hidden, even where food info is shown. The tile can
  // still be tapped.
  const most = useGame(() => maxCraftableCount(recipe));
  const item = tileItem(recipe);
  // Zero stands for "nothing to show": it covers a missing item and a station without food info,
  // and keeps the heart and the number away.
  const healing = useGame(() => (item && showsFoodInfo ? foodHealAmount(item.id) : 0));
  const count = formatAbbreviatedCount(most);
  // Has to come after both hooks, because React relies on an unchanged order of hooks between
  // drawings.
  if (!item) return null;
  return (
    <span className={most > 0 ? styles.face : styles.faintFace}>
      <Picture name={getItemImageFile(item)} className={styles.picture} />
      {showsFoodInfo && most > 0 && (
        <span className={styles.count} style={{ color: countMagnitudeColour(most) }}>
          <span aria-hidden>{count}</span>
          <span className="only-spoken">{translateText("can make {}", count)}</span>
        </span>
      )}
      {healing > 0 && (
        <>
          <Picture name={skillForId(healthSkill)?.iconFile ?? ""} className={styles.health} />
          <span className={styles.heals}>
            <span aria-hidden>+{healing}</span>
            <span className="only-spoken">{translateText("Heals for, {}", healing)}</span>
          </span>
        </>
      )}
    </span>
  );
}
