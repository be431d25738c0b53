import { Activity, type ComponentType, startTransition, useEffect, useRef, useState } from "react";
import { device } from "../device/device";
import { PlacesMenu } from "../shell/views/PlacesMenu";
import styles from "./GameScreen.module.css";
import { pageScreens } from "./screens";

const pauseMillis = 300;

const views = [
  PlacesMenu,
  pageScreens.woodcutting,
  pageScreens.smithing,
  pageScreens.inventory,
  pageScreens.equipment,
].filter((view): view is ComponentType => view !== undefined);

/**
 * Draws once, out of sight and with pauses for the player, what is opened first: to draw it for the first
 * time after a start takes a slow phone three times as long as later on.
 */
export function Rehearsal() {
  const [count, setCount] = useState(0);
  const stage = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (count > views.length) return;
    return device.timers.after(pauseMillis, () => {
      if (stage.current) layOut(stage.current);
      startTransition(() => setCount(count + 1));
    });
  }, [count]);
  const View = views[count - 1];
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
