import type { RecipeCategory } from "../../content/recipes/types";
import { sessionOfGame } from "../../state/sessionValues";

const [getPickedCategories, setPickedCategories] = sessionOfGame<ReadonlyMap<number, RecipeCategory["id"]>>(
  new Map(),
);

/** The kind of recipes that the player looked at last at a station, unless they have chosen a recipe since. */
export function pickedCategory(station: number) {
  return getPickedCategories().get(station);
}

export function pickCategory(station: number, category: RecipeCategory["id"] | undefined) {
  const picked = new Map(getPickedCategories());
  if (category === undefined) picked.delete(station);
  else picked.set(station, category);
  setPickedCategories(picked);
}
