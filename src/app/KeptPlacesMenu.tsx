import { startTransition, useEffect, useState } from "react";
import { device } from "../device/device";
import { isTutorialUnderWay } from "../player/knowledge/tutorialStep";
import { PlacesMenu } from "../shell/views/PlacesMenu";
import { getPlacesMenuOpen } from "../state/pages";
import { useGame } from "../ui/useGame";
import { restMillis } from "./Rehearsal";

/**
 * Nothing else is opened as often as this menu, so it stays drawn while it is closed. By itself, because what opens
 * here needn't have the page under it drawn again.
 */
export function KeptPlacesMenu() {
  const isOpen = useGame(getPlacesMenuOpen);
  // The first lesson looks for its buttons, which are only there once the menu is open.
  const isLed = useGame(isTutorialUnderWay);
  const [isKept, setKept] = useState(false);
  useEffect(() => device.timers.after(restMillis, () => startTransition(() => setKept(true))), []);
  return (isOpen || (isKept && !isLed)) && <PlacesMenu isClosed={!isOpen} />;
}
