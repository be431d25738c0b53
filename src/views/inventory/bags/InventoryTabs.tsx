/*
 * Draws the bar for moving between bags. tabsShown picks either bags or boxes for the middle, the
 * slot of the viewed bag marks its tab as current, and the buttons at the sides appear only when
 * there are boxes or pets. A tap on a tab goes to tapBagTab, while a long press requests the bag's
 * removal.
 */
import { getItemDisplayName } from "../../../catalogue/itemNames";
import type { Bag } from "../../../player/bags/bagContents";
import { requestBagRemoval, tapBagTab } from "../../../rules/inventory/bagTabs";
import { hasBoxes, toggleShowingBoxes, viewedBag } from "../../../rules/inventory/inventoryPage";
import { openCard } from "../../../state/pages/pages";
import { getUnlockedPetIds } from "../../../state/values";
import { translateText } from "../../../text/translate";
import { LabeledIconButton } from "../../../ui/buttons/LabeledIconButton";
import { useLongPress } from "../../../ui/buttons/useLongPress";
import { WithLongPressButton } from "../../../ui/buttons/WithLongPressButton";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import styles from "./InventoryTabs.module.css";
import { tabsShown } from "./tabsShown";

/** A tab for each bag, or for each box, and the way to the pets. */
export function InventoryTabs() {
  const bags = useGame(tabsShown);
  // Undefined when no bag is on view; then no tab is marked.
  const viewed = useGame(() => viewedBag()?.slotId);
  const offersBoxes = useGame(hasBoxes);
  const hasPets = useGame(() => getUnlockedPetIds().length > 0);
  // The side elements stay even when their buttons are missing, so the bar keeps its three parts.
  return (
    <div className={styles.bar}>
      <div className={styles.side}>
        {offersBoxes && (
          <LabeledIconButton
            sign="switch"
            label={translateText("Toggle between boxes and bags")}
            oneTapAtATime
            margins={[0, 0]}
            onTap={toggleShowingBoxes}
          />
        )}
      </div>
      <div className={styles.tabs}>
        {bags.map((bag) => (
          <BagTab key={bag.slotId} bag={bag} isViewed={bag.slotId === viewed} />
        ))}
      </div>
      <div className={styles.side}>
        {hasPets && (
          <LabeledIconButton
            sign="pet"
            label={translateText("Pets Screen")}
            margins={[0, 0]}
            onTap={() => openCard("PetsScreen")}
          />
        )}
      </div>
    </div>
  );
}

function BagTab({ bag: { slotId, kind }, isViewed }: { readonly bag: Bag; readonly isViewed: boolean }) {
  // Shared by the button's long press and the wrapper, so both ways make the same request. The tab
  // itself confirms nothing; that call sits in InventoryLayers.
  const remove = () => requestBagRemoval(slotId);
  const longPress = useLongPress(remove);
  const label = getItemDisplayName(kind);
  // `|| undefined` leaves aria-current off the other tabs instead of writing "false" on them.
  return (
    <WithLongPressButton label={label} onLongPress={remove}>
      <button
        type="button"
        className={styles.tab}
        data-bag={slotId}
        aria-label={label}
        aria-current={isViewed || undefined}
        onClick={() => tapBagTab(slotId)}
        {...longPress}
      >
        <Picture name={kind.imageFile} className={styles.picture} />
      </button>
    </WithLongPressButton>
  );
}
