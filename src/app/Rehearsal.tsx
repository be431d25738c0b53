import { Activity, startTransition, useEffect, useRef, useState } from "react";
import { device } from "../device/device";
import { PlacesMenu } from "../shell/views/PlacesMenu";
import { fetchScreensAhead } from "./fetchScreensAhead";
import styles from "./GameScreen.module.css";
import { pageScreens } from "./screens";

const pauseMillis = 300;

/** The largest ones; what they have in common serves all others. */
const views = [
  PlacesMenu,
  pageScreens.woodcutting,
  pageScreens.smithing,
  pageScreens.combat,
  pageScreens.trading,
];

/**
 * Fetches all screens, and draws some of them out of sight before the player opens them, with pauses for taps:
 * the first drawing after a start takes a slow phone three times as long as later ones.
 */
export function Rehearsal() {
  const [count, setCount] = useState<number>();
  const stage = useRef<HTMLDivElement>(null);
  useEffect(() => {
    void fetchScreensAhead().then(() => setCount(0));
  }, []);
  useEffect(() => {
    if (count === undefined || count > views.length) return;
    return device.timers.after(pauseMillis, () => {
      if (stage.current) layOut(stage.current);
      startTransition(() => setCount(count + 1));
    });
  }, [count]);
  const View = views[(count ?? 0) - 1];
  return (
    View && (
      <div className={styles.rehearsal} ref={stage} inert>
        <Activity mode="hidden">
          <View key={count} />
        </Activity>
      </div>
    )
  );
}

/** What React hides takes no place, which would leave out half of the work. */
function layOut(stage: HTMLElement) {
  for (const view of stage.children) (view as HTMLElement).style.removeProperty("display");
  stage.getBoundingClientRect();
}
