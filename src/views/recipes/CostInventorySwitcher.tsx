/*
 * Shows which of two meanings the recipe numbers have, with one sign for each, and flips it on a
 * tap. The button holds nothing itself: `onCostInventoryTap` handles the tap, and signs and spoken
 * label follow `getShowingInventory`.
 */
import { totalLevel } from "../../player/levels/levels";
import { getShowingInventory } from "../../rules/skills/page/openStationPage";
import { onCostInventoryTap } from "../../rules/skills/page/stationPage";
import { getHasSeenInventoryCostSwitcher } from "../../state/values";
import { translateText } from "../../text/translate";
import { Sign } from "../../ui/pictures/Sign";
import { useGame } from "../../ui/useGame";
import styles from "./CostInventorySwitcher.module.css";

/**
 * Compared with `>`, so a total level of 30 is the first that counts.
 */
const levelOfHint = 29;

/** Tells what the numbers of a recipe mean, and changes it: what is in the bags, or what an action takes and brings. */
export function CostInventorySwitcher() {
  const showingInventory = useGame(getShowingInventory);
  // Marked as news only until the switcher counts as seen; after that, `undefined` leaves the
  // attribute out altogether.
  const isNews = useGame(() => totalLevel() > levelOfHint && !getHasSeenInventoryCostSwitcher());
  return (
    <button
      type="button"
      className={styles.switcher}
      data-news={isNews || undefined}
      aria-label={translateText(
        showingInventory
          ? "Showing inventory counts. Tap to show costs."
          : "Showing costs. Tap to show inventory counts.",
      )}
      onClick={onCostInventoryTap}
    >
      <Sign name="inventory" className={showingInventory ? styles.chosen : styles.other} />
      <Sign name="changes" className={showingInventory ? styles.other : styles.chosen} />
    </button>
  );
}
