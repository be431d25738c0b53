import { useEffect, useState } from "react";
import { device } from "../../device/device";

/** How often the page has come back into view: animations stand still while a phone sleeps. */
export function useWakings() {
  const [wakings, setWakings] = useState(0);
  useEffect(() => device.visibility.watch((visible) => visible && setWakings((count) => count + 1)), []);
  return wakings;
}
