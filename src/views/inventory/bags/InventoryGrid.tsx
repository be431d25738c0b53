/*
 * Shows the stacks of the viewed bag as tiles, or a hint when it has none. The stacks come from
 * the bag itself or, for a virtual box, from virtualBoxContents, and either way arrive as pairs of
 * item and count. Tiles draws as many as useListInParts allows and holds the place of the rest,
 * while each Cell passes its taps and long presses on to the stack rules.
 */
import { memo } from "react";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import { boxOfInsight, searchBox } from "../../../content/items/ids";
import type { ItemAmount, ItemId } from "../../../content/items/types";
import type { Bag } from "../../../player/bags/bagContents";
import { countBagsInFirstSlots } from "../../../rules/inventory/bagTabs";
import {
  getInventorySearchText,
  getMultiselectedItems,
  viewedBag,
} from "../../../rules/inventory/inventoryPage";
import { longPressStack, tapStack } from "../../../rules/inventory/stackTaps";
import { bagFilterCategory, isVirtualBox, virtualBoxContents } from "../../../rules/inventory/virtualBoxes";
import { getAssistiveMode } from "../../../state/values";
import { formattingLocale, translateText } from "../../../text/translate";
import { RestOfList, useListInParts, useTopOfList } from "../../../ui/listInParts";
import { useGame } from "../../../ui/useGame";
import styles from "./InventoryGrid.module.css";
import { InventoryItemTile } from "./InventoryItemTile";

/**
 * Also used to reckon the height of tiles not yet drawn, so it has to match the columns in the
 * style sheet. With 5 in a row, 20 tiles come first and 40 at once.
 */
const tilesInRow = 5;
/** A bag's stacks all at once; the long lists of other boxes as far as the player has scrolled. */
const tilesAtOnce = 8 * tilesInRow;
/** These answer the tap; the rest follows with the next frame. */
const firstTiles = 4 * tilesInRow;

/**
 * Spreading the bag's stacks gives a new array of pairs, the same shape that a virtual box
 * delivers. Without a bag the list is empty.
 */
function stacksShown(): readonly ItemAmount[] {
  const bag = viewedBag();
  if (!bag) return [];
  return isVirtualBox(bag) ? virtualBoxContents(bag) : [...bag.stacks];
}

/** What tells one list of a box from the next, which begins at its top again. */
function listName() {
  // Joins slot, filter and search text, so a change to one of them makes a new name: slot 3,
  // filter 1 and the text "ore" give "3 1 ore".
  const bag = viewedBag();
  return bag ? `${bag.slotId} ${bagFilterCategory(bag)} ${getInventorySearchText()}` : "";
}

/** The stacks of the bag on show. */
export function InventoryGrid() {
  const stacks = useGame(stacksShown);
  const list = useGame(listName);
  const bag = useGame(viewedBag);
  const isComputed = bag !== undefined && isVirtualBox(bag);
  const scroller = useTopOfList(list);
  // Without a bag there is nothing to hint at, and Tiles draws an empty list.
  const showsHint = stacks.length === 0 && bag;
  return (
    <div className={styles.scroller} data-scroller ref={scroller}>
      {showsHint ? <EmptyHint bag={bag} /> : <Tiles stacks={stacks} isComputed={isComputed} />}
    </div>
  );
}

interface TilesProps {
  readonly stacks: readonly ItemAmount[];
  /** Lists that change with every letter give their tiles other items; a bag's tiles keep theirs. */
  readonly isComputed: boolean;
}

function Tiles({ stacks, isComputed }: TilesProps) {
  const { shown, showMore } = useListInParts(firstTiles, tilesAtOnce);
  const chosen = useGame(getMultiselectedItems);
  // The undrawn tiles are replaced by a block as high as their rows: 93 stacks with 40 shown leave
  // 53, which take 11 rows. Its key is the number shown, so each extension mounts a new block that
  // can be reached again.
  return (
    <ul className={styles.tiles} data-assistive={useGame(getAssistiveMode) || undefined}>
      {stacks.slice(0, shown).map(([itemId, count], place) => (
        <Cell
          key={isComputed ? place : itemId}
          itemId={itemId}
          count={count}
          selected={chosen?.includes(itemId)}
          locale={formattingLocale()}
        />
      ))}
      {stacks.length > shown && (
        <RestOfList
          key={shown}
          height={`calc(${Math.ceil((stacks.length - shown) / tilesInRow)} * (var(--cell) + 1 * var(--h)))`}
          onReach={showMore}
        />
      )}
    </ul>
  );
}

interface CellProps {
  readonly itemId: ItemId;
  readonly count: number;
  /**
   * Undefined, not false, while the player isn't choosing several stacks.
   */
  readonly selected: boolean | undefined;
  /** Draws the cell anew in another language. */
  readonly locale: string;
}

/**
 * memo compares the props, so new stacks redraw only the cells whose item, count, selection or
 * locale changed. The tap handlers are made inside, since new functions passed as props would undo
 * that.
 */
const Cell = memo(function Cell({ itemId, count, selected }: CellProps) {
  return (
    <li className={styles.cell} data-stack={itemId}>
      <InventoryItemTile
        stack={[itemId, count]}
        size="var(--cell)"
        selected={selected}
        onTap={() => tapStack(itemId)}
        onLongPress={() => longPressStack(itemId)}
      />
    </li>
  );
});

function EmptyHint({ bag }: { readonly bag: Bag }) {
  const isSearched = useGame(() => getInventorySearchText() !== "");
  const hasSeveralBags = useGame(() => countBagsInFirstSlots() >= 2);
  const { kind } = bag;
  // Before a search is typed this invites one; a search without results goes on to the next case
  // and reads "empty".
  if (kind.id === searchBox && !isSearched) {
    return <Hint title={getItemDisplayName(kind)} text={translateText("tap above to search for items")} />;
  }
  // Has to come before the box case below, so that virtual boxes never get the advice to drag
  // items into them.
  if (isVirtualBox(bag)) return kind.id === boxOfInsight || kind.id === searchBox ? <Hint /> : null;
  if (kind.kind === "box") {
    return (
      <Hint
        title={getItemDisplayName(kind)}
        note={`(${translateText(kind.description)})`}
        text={translateText("drag & drop to move items to boxes")}
      />
    );
  }
  // With fewer than two bags there is nowhere to move a stack, and nothing is drawn.
  return hasSeveralBags && <Hint text={translateText("drag & drop to move items between bags")} />;
}

interface HintProps {
  readonly title?: string;
  readonly note?: string;
  readonly text?: string;
}

/**
 * The default is worked out at each call, so a hint without props says "empty" in the current
 * language.
 */
function Hint({ title, note, text = translateText("empty") }: HintProps) {
  return (
    <div className={styles.hint}>
      {title && <p className={styles.hintTitle}>{title}</p>}
      {note && <p>{note}</p>}
      <p>{text}</p>
    </div>
  );
}
