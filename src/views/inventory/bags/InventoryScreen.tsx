/*
 * Puts the inventory page together around the bag on view. Without one there is only the page
 * header and "0 / 0"; with one come its header, its grid, the layers, and the parts that depend on
 * the tutorial, the echo and the kind of bag. Dragging is loaded apart, and a failed load becomes
 * a component that draws nothing, so the rest of the page goes on without it.
 */
import { lazy, Suspense, useRef } from "react";
import { isExpeditionsEchoOpen } from "../../../player/activity/echoPreparation";
import { currentTutorialStep } from "../../../player/knowledge/tutorialStep";
import { isFoodSwitchingUnlocked } from "../../../rules/combat/food";
import { openScreenHelp } from "../../../rules/help/openScreenHelp";
import { viewedBag } from "../../../rules/inventory/inventoryPage";
import { isVirtualBox } from "../../../rules/inventory/virtualBoxes";
import { translateText } from "../../../text/translate";
import { PageHeader } from "../../../ui/bars/PageHeader";
import { useGame } from "../../../ui/useGame";
import { FoodSwitching } from "../equipment/FoodSwitching";
import { InventoryGrid } from "./InventoryGrid";
import { InventoryHeader } from "./InventoryHeader";
import { InventoryLayers } from "./InventoryLayers";
import styles from "./InventoryScreen.module.css";
import { InventoryTabs } from "./InventoryTabs";

/** The page is there at once; dragging follows a moment later, on a bad connection at the next start. */
const StackDragging = lazy(() => import("./StackDragging").catch(() => ({ default: () => <></> })));

/**
 * Help, tabs and dragging all wait for this one step.
 */
const isPastFirstLesson = () => currentTutorialStep() === "completed";

/** The bags and boxes, one at a time, and what can be done with their stacks. */
export function InventoryScreen() {
  const screen = useRef<HTMLDivElement>(null);
  const slotId = useGame(() => viewedBag()?.slotId);
  // No bag and a virtual box both give false, which keeps dragging out in either case.
  const hasStacksOfItsOwn = useGame(() => {
    const bag = viewedBag();
    return bag !== undefined && !isVirtualBox(bag);
  });
  const showsTabs = useGame(isPastFirstLesson);
  const switchesFoodInEcho = useGame(() => isExpeditionsEchoOpen() && isFoodSwitchingUnlocked());
  // The key gives each bag a new grid, with nothing left over from the last one. Suspense wraps
  // dragging alone and has no fallback, so the page stays in view while that part loads.
  return (
    <div className={styles.screen} ref={screen}>
      <PageHeader
        title={translateText("Inventory")}
        onHelp={showsTabs ? () => openScreenHelp("inventory") : undefined}
      />
      {slotId === undefined ? (
        <p className={styles.noBag}>0 / 0</p>
      ) : (
        <>
          <InventoryHeader />
          <InventoryGrid key={slotId} />
          {switchesFoodInEcho && (
            <div className={styles.food}>
              <FoodSwitching />
            </div>
          )}
          {showsTabs && <InventoryTabs />}
          {showsTabs && hasStacksOfItsOwn && (
            <Suspense>
              <StackDragging screen={screen} />
            </Suspense>
          )}
          <InventoryLayers />
        </>
      )}
    </div>
  );
}
