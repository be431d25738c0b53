import { startTransition, useEffect, useState } from "react";
import { device } from "../device/device";
import { isTutorialUnderWay } from "../player/knowledge/tutorialStep";
import { getPlacesMenuOpen } from "../state/pages/pages";
import { useGame } from "../ui/useGame";
import { PlacesMenu } from "../views/navigation/PlacesMenu";
import { restMillis } from "./Rehearsal";

/**
 * The menu that is opened most stays drawn while it is closed: on the bench's phone, the work for its tap fell from
 * 85 to 45 ms. A component of its own, or opening it would draw the page under it again.
 */
export function KeptPlacesMenu() {
  const isOpen = useGame(getPlacesMenuOpen);
  // In the first lesson, `useGuideTarget` would find the buttons of the closed menu.
  const isLed = useGame(isTutorialUnderWay);
  const [isKept, setKept] = useState(false);
  useEffect(() => device.timers.after(restMillis, () => startTransition(() => setKept(true))), []);
  return (isOpen || (isKept && !isLed)) && <PlacesMenu isClosed={!isOpen} />;
}
