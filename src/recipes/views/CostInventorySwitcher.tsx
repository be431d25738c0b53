/*
 * Draws one button with two signs, of which the chosen one shows whether a recipe's numbers are
 * stock or costs. The mode comes in as a property and a tap only calls onCostInventoryTap, so the
 * button keeps no state of its own.
 */
import type { CSSProperties } from "react";
import { totalLevel } from "../../player/levels/levels";
import { onCostInventoryTap } from "../../skills/page/stationPage";
import { getHasSeenInventoryCostSwitcher } from "../../state/values";
import { translateText } from "../../text/translate";
import { Sign } from "../../ui/pictures/Sign";
import { useGame } from "../../ui/useGame";
import styles from "./CostInventorySwitcher.module.css";

interface CostInventorySwitcherProps {
  readonly showingInventory: boolean;
  readonly colour: string;
}

/**
 * The comparison is strict, so a total level of 29 shows no hint and 30 does.
 */
const levelOfHint = 29;

/** Tells what the numbers of a recipe mean, and changes it. */
export function CostInventorySwitcher({ showingInventory, colour }: CostInventorySwitcherProps) {
  // When this is false, the button gets undefined instead, and React leaves the data-news
  // attribute out altogether.
  const isNews = useGame(() => totalLevel() > levelOfHint && !getHasSeenInventoryCostSwitcher());
  return (
    <button
      type="button"
      className={styles.switcher}
      style={{ "--colour": colour } as CSSProperties}
      data-news={isNews || undefined}
      aria-label={translateText(
        showingInventory
          ? "Showing inventory counts. Tap to show costs."
          : "Showing costs. Tap to show inventory counts.",
      )}
      onClick={onCostInventoryTap}
    >
      <Sign name="inventory" className={showingInventory ? styles.chosen : styles.other} />
      <Sign name="coins" className={showingInventory ? styles.other : styles.chosen} />
    </button>
  );
}
