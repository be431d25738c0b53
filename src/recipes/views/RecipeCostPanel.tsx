/*
 * Shows the inputs of the chosen recipe, the switch between costs and stock, and the first
 * product. The panel reads the recipe and the display mode from the game and passes the mode and
 * one colour to each part, so that all numbers change their meaning together. A few inputs become
 * chips of their own, and more than that become one compact list. AmountChip serves inputs and
 * product alike; the isReagent flag sets the sign, the warning and the details.
 */
import type { ItemAmount } from "../../items/types";
import { chosenRecipe } from "../../player/activity/runningRecipe";
import { countItemInInventory } from "../../player/bags/bags";
import { getRecipeInputs, getRecipeOutputs } from "../../player/knowledge/recipeAmounts";
import { skillForId } from "../../player/levels/skills";
import { nameOfItem } from "../../records/itemNames";
import { getShowingInventory } from "../../skills/page/openStationPage";
import { onCostInventoryTap } from "../../skills/page/stationPage";
import type { Station } from "../../skills/types";
import { formatAbbreviatedCount } from "../../text/formatNumbers";
import { legibleColour } from "../../ui/legibleColour";
import { ItemCountChip } from "../../ui/pictures/ItemCountChip";
import { isVeryTallScreen } from "../../ui/sizes";
import { useGame } from "../../ui/useGame";
import { amountText } from "../amountText";
import { CostInventorySwitcher } from "./CostInventorySwitcher";
import { RecipeAmountList } from "./RecipeAmountList";
import styles from "./RecipeCostPanel.module.css";

/** What the chosen recipe takes and what it makes, against what the player holds. */
export function RecipeCostPanel({ station }: { readonly station: Station }) {
  const inputs = useGame(() => getRecipeInputs(chosenRecipe(station)));
  // Only the first output is shown. Without one the name gets undefined and the product chip is
  // left out.
  const product = useGame(() => getRecipeOutputs(chosenRecipe(station))[0]);
  const showingInventory = useGame(getShowingInventory);
  // A skill that isn't found gives the grey #444444, which then goes through legibleColour like
  // any other colour.
  const colour = legibleColour(skillForId(station.skill)?.colour ?? "#444444");
  // Chips are used for one input on a very tall screen and for up to two elsewhere. Two inputs
  // therefore make a list on the very tall screen and two chips on the others.
  const isCrowded = inputs.length > (isVeryTallScreen() ? 1 : 2);
  const chip = { showingInventory, colour };
  return (
    // biome-ignore lint/a11y: the switcher inside does the same for everybody else
    <div
      className={styles.panel}
      onClick={({ target }) => {
        // A click on the switcher bubbles up to this panel too. Without the check one tap would
        // call onCostInventoryTap twice.
        if (!(target as Element).closest("button")) onCostInventoryTap();
      }}
    >
      <span className={styles.name}>{nameOfItem(product?.[0])}</span>
      {isCrowded ? (
        <RecipeAmountList
          amounts={inputs}
          showingInventory={showingInventory}
          colour={colour}
          prefix="-"
          isReagentList
        />
      ) : (
        <div className={styles.reagents}>
          {inputs.map((amount, index) => (
            <AmountChip
              key={amount[0]}
              amount={amount}
              isReagent
              position={inputs.length > 1 ? index + 1 : undefined}
              {...chip}
            />
          ))}
        </div>
      )}
      {inputs.length > 0 && <CostInventorySwitcher showingInventory={showingInventory} colour={colour} />}
      {product && <AmountChip amount={product} {...chip} />}
    </div>
  );
}

interface AmountChipProps {
  readonly amount: ItemAmount;
  readonly isReagent?: boolean;
  /**
   * Counts from 1, and is set only where several inputs stand side by side. It also turns on the
   * compact form for low counts.
   */
  readonly position?: number;
  readonly showingInventory: boolean;
  readonly colour: string;
}

/** One thing that a recipe takes or makes: how much of it, or how much the player holds. */
export function AmountChip(props: AmountChipProps) {
  const { amount, isReagent = false, position, showingInventory, colour } = props;
  const [item, needed] = amount;
  // The held amount is read in both modes, because an input is marked as lacking even while the
  // chip shows costs.
  const held = useGame(() => countItemInInventory(item));
  const count = showingInventory ? held : needed;
  const text = { item, isReagent, position, showingInventory, count: formatAbbreviatedCount(count) };
  // For an input of 3 with 10 held, the cost mode gives prefix "-" and count 3, and the inventory
  // mode gives prefix "x", count 10 and the note "-3". A product has "+" in place of "-".
  const change = isReagent ? "-" : "+";
  return (
    <ItemCountChip
      item={item}
      count={count}
      prefix={showingInventory ? "x" : change}
      note={showingInventory ? `${change}${needed}` : undefined}
      tileColour={colour}
      abbreviateCount
      compactLowCount={position !== undefined}
      lacking={isReagent && held < needed}
      label={amountText(text)}
      details={isReagent ? { showSources: true, offerGoToLocation: true } : { showRequiredLevel: true }}
    />
  );
}
