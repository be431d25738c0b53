/*
 * Lets the player pick the stacks to inherit, as a grid of toggle buttons under a header that
 * counts the picks. The choice itself lives in the game's state: the step reads it through
 * `useGame`, a tap on a tile calls `toggleInheritedStack`, and the new state comes back to the
 * tile as `isChosen`. Long lists are drawn in parts, with `RestOfList` keeping the place of the
 * tiles still to come.
 */
import { memo } from "react";
import { itemForId } from "../../../catalogue/itemLookup";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import type { ItemId } from "../../../content/items/types";
import { getItemImageFile } from "../../../player/knowledge/itemPictures";
import {
  inheritableStacks,
  inheritedStacks,
  mostInheritedStacks,
  toggleInheritedStack,
} from "../../../rules/progression/startOver/startOverFlow";
import { formatAbbreviatedCount } from "../../../text/formatNumbers";
import { formattingLocale, translateText } from "../../../text/translate";
import { RestOfList, useListInParts } from "../../../ui/listInParts";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import styles from "./StacksStep.module.css";
import { StepHeader } from "./StepHeader";

/**
 * The height of the undrawn rest is reckoned with this number, so it has to agree with the columns
 * that the stylesheet lays out.
 */
const tilesInRow = 5;
/**
 * Both parts are whole rows, 20 and 40 tiles, so that the placeholder starts on a fresh row.
 */
const firstTiles = 4 * tilesInRow;
const tilesAtOnce = 8 * tilesInRow;

/** All that the player has, to choose what comes along. */
export function StacksStep() {
  const stacks = useGame(inheritableStacks);
  const chosen = useGame(inheritedStacks).map(([item]) => item);
  // With 47 stacks and 20 shown, 27 tiles are left, which makes the placeholder 6 rows high. Its
  // key is the number shown, so each further part mounts a new one.
  const { shown, showMore } = useListInParts(firstTiles, tilesAtOnce);
  return (
    <>
      <StepHeader
        title={translateText("Choose 3 Stacks")}
        points={{
          spent: chosen.length,
          granted: mostInheritedStacks,
          label: translateText("Inheritance"),
        }}
      />
      <ul className={styles.stacks} data-scroller>
        {stacks.slice(0, shown).map(([item, count]) => (
          <StackTile
            key={item}
            item={item}
            count={count}
            isChosen={chosen.includes(item)}
            locale={formattingLocale()}
          />
        ))}
        {stacks.length > shown && (
          <RestOfList
            key={shown}
            height={`calc(${Math.ceil((stacks.length - shown) / tilesInRow)} * (var(--side) + 1.5 * var(--w)))`}
            onReach={showMore}
          />
        )}
      </ul>
    </>
  );
}

interface StackTileProps {
  readonly item: ItemId;
  readonly count: number;
  readonly isChosen: boolean;
  /** Draws it anew in another language. */
  readonly locale: string;
}

/**
 * `memo` compares nothing but the props, while the texts depend on a language read elsewhere; that
 * is why `locale` is passed though the body does not use it.
 */
const StackTile = memo(function StackTile({ item: id, count, isChosen }: StackTileProps) {
  const item = itemForId(id);
  if (!item) return null;
  const amount = formatAbbreviatedCount(count);
  return (
    <li className={styles.cell}>
      <button
        type="button"
        className={styles.stack}
        aria-label={translateText("Select {}, Amount: {}", getItemDisplayName(item), amount)}
        aria-pressed={isChosen}
        onClick={() => toggleInheritedStack(id)}
      >
        <Picture name={getItemImageFile(item)} className={styles.picture} lazy />
        {amount}
      </button>
    </li>
  );
});
