/*
 * Offers cancelling, deleting and bookmarking for the chosen stacks. The choice is kept in the
 * state of the inventory page; the bar reads it and passes taps on to the rules.
 */
import { useRef } from "react";
import { getMultiselectedItems } from "../../../rules/inventory/inventoryPage";
import { deleteSelectedItems, isBookmarked, toggleBookmark } from "../../../rules/inventory/sheetStack";
import { cancelMultiselect } from "../../../rules/inventory/stackTaps";
import { translateText } from "../../../text/translate";
import { LabeledIconButton } from "../../../ui/buttons/LabeledIconButton";
import { useWayBack } from "../../../ui/overlays/useWayBack";
import { useGame } from "../../../ui/useGame";
import styles from "./MultiselectBar.module.css";

/** What can be done with all chosen stacks at once. */
export function MultiselectBar() {
  // One bookmarked item among the chosen is enough: with 1 of 3 marked, the button shows the
  // bookmarked sign and offers to unmark. No choice counts as false.
  const hasBookmark = useGame(() => getMultiselectedItems()?.some(isBookmarked) ?? false);
  const bar = useRef<HTMLDivElement>(null);
  // Going back does the same as the cross.
  useWayBack(bar, cancelMultiselect);
  // The bookmark button reads the choice again at the tap, and passes an empty list if there is
  // none.
  return (
    <div className={styles.bar} ref={bar}>
      <LabeledIconButton
        sign="cross"
        label={translateText("Cancel multiselect")}
        margins={[1, 1]}
        onTap={cancelMultiselect}
      />
      <LabeledIconButton
        sign="delete"
        label={translateText("Delete selected items")}
        colour="#b3261e"
        pressedColour="#7a1712"
        margins={[1, 1]}
        onTap={deleteSelectedItems}
      />
      <LabeledIconButton
        sign={hasBookmark ? "bookmarked" : "notBookmarked"}
        label={translateText("Bookmark selected items")}
        does={hasBookmark ? "unmark" : "mark"}
        margins={[1, 1]}
        onTap={() => toggleBookmark(getMultiselectedItems() ?? [])}
      />
    </div>
  );
}
