/*
 * Chooses what stands over the stacks by the kind of the viewed bag: filters, a title for the
 * boxes of memories, nothing for the search box, or a line with the count and the sort button. The
 * search field and the bar for several chosen stacks are added on conditions of their own. The
 * filters and the bag line read the viewed bag again through useGame, while the title is given its
 * box.
 */
import { getItemDisplayName } from "../../../catalogue/itemNames";
import { bigBoxOfMemories, boxOfInsight, boxOfMemories, searchBox } from "../../../content/items/ids";
import type { ItemDefinition } from "../../../content/items/types";
import { currentTutorialStep, isTutorialUnderWay } from "../../../player/knowledge/tutorialStep";
import { isFoodSwitchingUnlocked } from "../../../rules/combat/food";
import { cycleBagSort } from "../../../rules/inventory/bagOrder";
import { getMultiselectedItems, viewedBag } from "../../../rules/inventory/inventoryPage";
import {
  bagFilterCategory,
  chooseInsightFilter,
  hasSearchField,
  insightFilters,
  isVirtualBox,
} from "../../../rules/inventory/virtualBoxes";
import { getInventorySortIndex } from "../../../state/values";
import { translateText } from "../../../text/translate";
import { LabeledIconButton } from "../../../ui/buttons/LabeledIconButton";
import { useGame } from "../../../ui/useGame";
import { FoodSwitching } from "../equipment/FoodSwitching";
import styles from "./InventoryHeader.module.css";
import { InventorySearchField } from "./InventorySearchField";
import { MultiselectBar } from "./MultiselectBar";

/** Over the stacks: how full the bag is and how it is sorted, or what a box of its own kind shows. */
export function InventoryHeader() {
  const bag = useGame(viewedBag);
  const choosesSeveral = useGame(() => getMultiselectedItems() !== undefined);
  const showsSearch = useGame(() => bag !== undefined && hasSearchField(bag));
  // Stands after the hooks, which have to run in the same order on each render.
  if (!bag) return null;
  // The search field has the slot as its key, so another bag starts with a fresh field. Virtual
  // boxes get the multiselect bar here as a part of its own; BagLine places its own bar in the
  // line.
  return (
    <div className={styles.header}>
      {bag.kind.id === boxOfInsight ? (
        <InsightFilterBar />
      ) : bag.kind.id === boxOfMemories || bag.kind.id === bigBoxOfMemories ? (
        <MemoriesTitle box={bag.kind} />
      ) : (
        bag.kind.id !== searchBox && <BagLine />
      )}
      {showsSearch && <InventorySearchField key={bag.slotId} />}
      {isVirtualBox(bag) && choosesSeveral && <MultiselectBar />}
    </div>
  );
}

/**
 * Matched to insightFilters by position, so both lists have to keep the same order.
 */
const filterSigns = ["combat", "equipment", "skills", "coins", "search"] as const;

function InsightFilterBar() {
  const bag = useGame(viewedBag);
  // A position in insightFilters: category 2 marks the third button, the one with the "skills"
  // sign.
  const category = useGame(() => bag && bagFilterCategory(bag));
  if (!bag) return null;
  return (
    <div className={styles.filters}>
      {insightFilters.map(({ label }, index) => (
        <LabeledIconButton
          key={label}
          label={translateText(label)}
          sign={filterSigns[index]}
          selected={index === category}
          signColour={index === category ? "#ffeb3b" : undefined}
          margins={[1, 1]}
          onTap={() => chooseInsightFilter(bag, index)}
        />
      ))}
    </div>
  );
}

/**
 * Rendered for two boxes only, so whatever isn't boxOfMemories gets the text for 30 items.
 */
function MemoriesTitle({ box }: { readonly box: ItemDefinition }) {
  return (
    <div className={styles.memories}>
      <p className={styles.boxName}>{getItemDisplayName(box)}</p>
      <p>
        {translateText(
          box.id === boxOfMemories
            ? "shows the last 15 items added to inventory"
            : "shows the last 30 items added to inventory",
        )}
      </p>
    </div>
  );
}

/**
 * Looked up by the sort index: 0 is the name, 1 the level, 2 the kind. Past the end, the button
 * falls back to the name sign and does is undefined.
 */
const sortSigns = ["sortByName", "sortByLevel", "sortByKind"] as const;

function capacityShown() {
  const step = currentTutorialStep();
  return step === "epilogue" || step === "completed" ? (viewedBag()?.kind.slots ?? 0) : 0;
}

function BagLine() {
  // Counts stacks, not single items: three stacks of 50 make 3.
  const used = useGame(() => viewedBag()?.stacks.size ?? 0);
  const capacity = useGame(capacityShown);
  const sortIndex = useGame(getInventorySortIndex);
  const isLesson = useGame(isTutorialUnderWay);
  const choosesSeveral = useGame(() => getMultiselectedItems() !== undefined);
  // True only for a box that accepts food, once food switching is unlocked. The kind is checked
  // first, and acceptsItem is read only for boxes.
  const holdsFood = useGame(() => {
    const kind = viewedBag()?.kind;
    return kind?.kind === "box" && kind.acceptsItem === "food" && isFoodSwitchingUnlocked();
  });
  // Made once and put in one of two places below. The figures with the slash are hidden from
  // screen readers, which get a whole sentence.
  const count = (
    <p className={styles.count}>
      <span aria-hidden>
        {used} / {capacity}
      </span>
      <span className="only-spoken">{translateText("Items in current bag: {} of {}", used, capacity)}</span>
    </p>
  );
  // While several stacks are chosen, the bar takes the middle and the count moves to the side,
  // where it displaces the food switch. During the tutorial the sort button is left out.
  return (
    <div className={styles.line}>
      <div className={styles.side}>{choosesSeveral ? count : holdsFood && <FoodSwitching />}</div>
      {choosesSeveral ? <MultiselectBar /> : count}
      <div className={`${styles.side} ${styles.end}`}>
        {!isLesson && (
          <LabeledIconButton
            label={translateText("sort type")}
            does={sortSigns[sortIndex]}
            sign={sortSigns[sortIndex] ?? "sortByName"}
            scale={0.9}
            onTap={cycleBagSort}
          />
        )}
      </div>
    </div>
  );
}
