/*
 * Shows the weapon in front as a large button, a second one behind it if there is one, and the
 * name below. shownWeapon delivers everything that is drawn, while the presses go to
 * pressFrontWeapon, holdFrontWeapon and swapFrontWeapon. The component keeps no state of its own,
 * so a swap becomes visible through the next value read from the game.
 */
import type { CSSProperties } from "react";
import {
  holdFrontWeapon,
  pressFrontWeapon,
  shownWeapon,
  swapFrontWeapon,
} from "../../rules/inventory/frontWeapon";
import { getWeaponInFront } from "../../state/values";
import { translateText } from "../../text/translate";
import { does } from "../../ui/buttons/secondTaps";
import { useLongPress } from "../../ui/buttons/useLongPress";
import { WithLongPressButton } from "../../ui/buttons/WithLongPressButton";
import { Picture } from "../../ui/pictures/Picture";
import { useGame } from "../../ui/useGame";
import styles from "./WeaponPanel.module.css";

/** What the player fights with. A tap changes it; a gun shares the place with the weapon. */
export function WeaponPanel() {
  // The counter grows more solid with its hits: 0 hits give an opacity of 0.3, 3 give 0.6, and
  // from 7 on it stays at 1. While isGlowing holds, the same picture is drawn twice, the first
  // copy with the glow style. Without a back entry there is no second button, and without a name
  // the panel says "Unarmed".
  const { picture, edge, name, isRainbow, isGlowing, counter, enchantment, back } = useGame(shownWeapon);
  // Only a gun has something that a long press does.
  const hold = useGame(getWeaponInFront) ? undefined : holdFrontWeapon;
  // The hook is called even when hold is undefined, because React needs the same hooks in the same
  // order on each render. The absence of an action is passed on as a value instead.
  const longPress = useLongPress(hold);
  // Shared by the wrapper and the button, so both announce the same action.
  const label = translateText("Swap weapon");
  return (
    <div className={styles.panel}>
      <div className={styles.weapons}>
        <WithLongPressButton label={label} onLongPress={hold}>
          <button
            type="button"
            className={styles.front}
            style={{ "--edge": edge } as CSSProperties}
            data-rainbow={isRainbow || undefined}
            aria-label={label}
            onClick={pressFrontWeapon}
            {...longPress}
          >
            {isGlowing && <Picture name={picture} className={`${styles.picture} ${styles.glow}`} />}
            <Picture name={picture} className={styles.picture} />
            {counter && (
              <b
                className={styles.counter}
                style={{ color: counter.colour, opacity: Math.min(1, counter.hits / 10 + 0.3) }}
              >
                {counter.hits}
              </b>
            )}
            {enchantment && <Picture name={enchantment} className={styles.enchantment} />}
          </button>
        </WithLongPressButton>
        {back && (
          <button
            type="button"
            className={styles.back}
            style={{ "--edge": back.edge } as CSSProperties}
            aria-label={translateText("Swap weapon and gun")}
            onClick={swapFrontWeapon}
            {...does(back.picture)}
          >
            <Picture name={back.picture} className={styles.picture} />
          </button>
        )}
      </div>
      <span className={styles.name}>
        <span className="only-spoken">{translateText("Equipped weapon:")} </span>
        {name ?? translateText("Unarmed")}
      </span>
    </div>
  );
}
