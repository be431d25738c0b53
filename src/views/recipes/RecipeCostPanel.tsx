/*
 * Reads what the station's chosen recipe takes and makes, and hands both to `RecipeLine` as its
 * two sides. Reagents get a chip each while they are few, and a compact `RecipeAmountList` beyond
 * that. Chips and list follow the same `showingInventory`, so that all numbers in the line change
 * their meaning together.
 */
import { nameOfItem } from "../../catalogue/itemNames";
import type { ItemAmount } from "../../content/items/types";
import type { Station } from "../../content/skills/types";
import { chosenRecipe } from "../../player/activity/runningRecipe";
import { countItemInInventory } from "../../player/bags/bags";
import { getRecipeInputs, getRecipeOutputs } from "../../player/knowledge/recipeAmounts";
import { skillForId } from "../../player/levels/skills";
import { amountText } from "../../rules/recipes/amountText";
import { getShowingInventory } from "../../rules/skills/page/openStationPage";
import { formatAbbreviatedCount } from "../../text/formatNumbers";
import { legibleColour } from "../../ui/legibleColour";
import { ItemCountChip } from "../../ui/pictures/ItemCountChip";
import { useGame } from "../../ui/useGame";
import { RecipeAmountList } from "./RecipeAmountList";
import { RecipeLine } from "./RecipeLine";

/** What the chosen recipe takes and what it makes, against what the player holds. */
export function RecipeCostPanel({ station }: { readonly station: Station }) {
  const inputs = useGame(() => getRecipeInputs(chosenRecipe(station)));
  // Only the first output is shown; a recipe without outputs leaves that side empty.
  const product = useGame(() => getRecipeOutputs(chosenRecipe(station))[0]);
  const showingInventory = useGame(getShowingInventory);
  const colour = legibleColour(skillForId(station.skill)?.colour ?? "#444444");
  const shown = { showingInventory, colour };
  // Without inputs `takes` is false, and `RecipeLine` then draws no arrow and ignores taps beside
  // the buttons.
  return (
    <RecipeLine
      name={nameOfItem(product?.[0])}
      takes={inputs.length > 0 && <Reagents amounts={inputs} {...shown} />}
      makes={product && <AmountChip amount={product} {...shown} />}
    />
  );
}

interface ReagentsProps {
  readonly amounts: readonly ItemAmount[];
  readonly showingInventory: boolean;
  readonly colour: string;
}

/**
 * The third reagent makes all of them move to the compact list, not just the surplus.
 */
const mostChips = 2;

/** Up to two have a chip each. */
export function Reagents({ amounts, ...shown }: ReagentsProps) {
  if (amounts.length > mostChips) {
    return <RecipeAmountList amounts={amounts} prefix="-" isReagentList {...shown} />;
  }
  // Two reagents are numbered 1 and 2 for the spoken text; a lone one gets no position.
  return amounts.map((amount, index) => (
    <AmountChip
      key={amount[0]}
      amount={amount}
      isReagent
      position={amounts.length > 1 ? index + 1 : undefined}
      {...shown}
    />
  ));
}

interface AmountChipProps {
  readonly amount: ItemAmount;
  readonly isReagent?: boolean;
  /**
   * Counted from 1; missing for products too.
   */
  readonly position?: number;
  readonly showingInventory: boolean;
  readonly colour: string;
}

/** One thing that a recipe takes or makes: how much of it, or how much the player holds. */
function AmountChip(props: AmountChipProps) {
  const { amount, isReagent = false, position, showingInventory, colour } = props;
  const [item, needed] = amount;
  const held = useGame(() => countItemInInventory(item));
  // A reagent with 3 needed and 10 held shows "x10" with the note "-3", or just "-3" when costs
  // are shown; a product has "+" in place of "-".
  const count = showingInventory ? held : needed;
  const text = { item, isReagent, position, showingInventory, count: formatAbbreviatedCount(count) };
  const change = isReagent ? "-" : "+";
  // Lacking is judged by `held` in both modes, and for reagents only. A reagent's card tells where
  // to get it, a product's which level it needs.
  return (
    <ItemCountChip
      item={item}
      count={count}
      prefix={showingInventory ? "x" : change}
      note={showingInventory ? `${change}${needed}` : undefined}
      tileColour={colour}
      abbreviateCount
      upright
      lacking={isReagent && held < needed}
      label={amountText(text)}
      details={isReagent ? { showSources: true, offerGoToLocation: true } : { showRequiredLevel: true }}
    />
  );
}
