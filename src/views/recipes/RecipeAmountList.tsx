/*
 * Draws amounts of items as a compact row of buttons, each of which opens the card of its item.
 * The list passes its settings on unchanged, and each `Amount` reads for itself how much the
 * player holds. Whether that or the recipe's own amount is the main number depends on
 * `showingInventory`.
 */
import type { CSSProperties } from "react";
import type { ItemAmount } from "../../content/items/types";
import { countItemInInventory } from "../../player/bags/bags";
import { pictureOfItem } from "../../player/knowledge/itemPictures";
import { amountText } from "../../rules/recipes/amountText";
import { openItemCard } from "../../state/pages/openItemCard";
import { formatAbbreviatedCount } from "../../text/formatNumbers";
import { Picture } from "../../ui/pictures/Picture";
import { UprightAmount } from "../../ui/pictures/UprightAmount";
import { useGame } from "../../ui/useGame";
import styles from "./RecipeAmountList.module.css";

interface RecipeAmountListProps {
  readonly amounts: readonly ItemAmount[];
  readonly showingInventory: boolean;
  readonly colour: string;
  /** Stands before what the recipe takes or makes. */
  readonly prefix: string;
  /**
   * Products are never marked as lacking, only reagents.
   */
  readonly isReagentList: boolean;
}

/** All reagents or products of a recipe side by side, where there is no room for a chip each. */
export function RecipeAmountList({ amounts, colour, ...list }: RecipeAmountListProps) {
  // The cast is needed because `CSSProperties` knows no custom properties such as `--colour`. The
  // item id is the key, so an item may stand only once in `amounts`.
  return (
    <ul className={styles.list} style={{ "--colour": colour } as CSSProperties}>
      {amounts.map((amount, index) => (
        <li key={amount[0]} className={styles.place}>
          <Amount amount={amount} position={index + 1} {...list} />
        </li>
      ))}
    </ul>
  );
}

interface AmountProps extends Omit<RecipeAmountListProps, "amounts" | "colour"> {
  readonly amount: ItemAmount;
  readonly position: number;
}

function Amount({ amount: [id, needed], position, showingInventory, prefix, isReagentList }: AmountProps) {
  // Read in both modes, since the mark for lacking reagents depends on it even while costs are
  // shown.
  const held = useGame(() => countItemInInventory(id));
  // For a reagent with prefix "-", 5 needed and 12 held, the inventory mode gives "x12" with the
  // note "-5", the cost mode "-5" without a note.
  const count = formatAbbreviatedCount(showingInventory ? held : needed);
  const text = { item: id, isReagent: isReagentList, position, showingInventory, count };
  return (
    <button
      type="button"
      className={styles.amount}
      data-lacking={(isReagentList && held < needed) || undefined}
      aria-label={amountText(text)}
      onClick={() => openItemCard(id, { showSources: true, offerGoToLocation: true })}
    >
      <UprightAmount
        picture={<Picture name={pictureOfItem(id)} />}
        note={showingInventory ? `${prefix}${formatAbbreviatedCount(needed)}` : undefined}
        prefix={showingInventory ? "x" : prefix}
        count={count}
      />
    </button>
  );
}
