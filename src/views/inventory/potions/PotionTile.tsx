/*
 * Draws one potion with its picture, a switch and, while its effect runs, the remaining time. The
 * switch has two roles: while the potion isn't running it takes one, and afterwards it sets
 * whether the potion is retaken. A short settling time after a successful take holds back the
 * change between the two, so they don't swap under the player's finger. The picture is a separate
 * button that opens the potion's card.
 */
import { useEffect, useState } from "react";
import { itemForId } from "../../../catalogue/itemLookup";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import type { ItemId } from "../../../content/items/types";
import { device } from "../../../device/device";
import { countItemInInventory } from "../../../player/bags/bags";
import { isEffectRunning } from "../../../player/effects/runningEffects";
import { getItemImageFileWithAlt } from "../../../player/knowledge/itemPictures";
import { useConsumableQuickAction } from "../../../rules/inventory/quickActions";
import { retakesPotion, toggleRetakePotion } from "../../../rules/inventory/retakePotion";
import { openItemCard } from "../../../state/pages/openItemCard";
import { formatAbbreviatedCount } from "../../../text/formatNumbers";
import { translateText } from "../../../text/translate";
import { ToggleSwitch } from "../../../ui/buttons/ToggleSwitch";
import { useLongPress } from "../../../ui/buttons/useLongPress";
import { greyedOut, LockableImage } from "../../../ui/pictures/LockableImage";
import { Picture } from "../../../ui/pictures/Picture";
import { Sign } from "../../../ui/pictures/Sign";
import { useGame } from "../../../ui/useGame";
import { EffectCountdownBadge } from "../../items/EffectCountdownBadge";
import styles from "./PotionTile.module.css";

/** How long the switch stays the one that was tapped, so that a second tap doesn't meet the next one. */
const settlingMillis = 550;

/** A potion with its switch: first it takes the potion, then it says whether it is taken again. */
export function PotionTile({ potion }: { readonly potion: ItemId }) {
  const runs = useGame(() => isEffectRunning(potion));
  const retakes = useGame(() => retakesPotion(potion));
  // True from a successful take until the timer ends. It is local to the tile, so taking one
  // potion doesn't hold back the switches of others.
  const [settling, setSettling] = useState(false);
  // Starts the timer when settling turns true. What the timer call returns goes to React as the
  // cleanup, which runs when settling changes or the tile is unmounted. When the timer sets
  // settling to false, the effect runs once more and starts nothing.
  useEffect(
    () => (settling ? device.timers.after(settlingMillis, () => setSettling(false)) : undefined),
    [settling],
  );
  const item = itemForId(potion);
  // Comes after the hooks, which must run in the same order whether or not the id is known.
  if (!item) return null;
  const name = getItemDisplayName(item);
  const take = () => {
    // Settling begins just when the action reports success. If the potion can't be taken, the
    // first switch stays as it is, with no taken style and no timer. After a success that switch
    // remains for 550 ms and shows runs as its value, and then the retake switch replaces it if
    // the effect is running.
    if (useConsumableQuickAction(potion)) setSettling(true);
  };
  // Kept as whole sentences, one for each state, because the full text is what gets translated.
  const retakeStatus = retakes
    ? "Active. Retake set to. ON. Tap to turn off."
    : "Active. Retake set to. OFF. Tap to turn on.";
  return (
    <div className={`${styles.tile} ${runs ? styles.running : ""}`}>
      <PotionPicture potion={potion} />
      {runs && !settling ? (
        <div className={styles.retake}>
          <Sign name="repeat" className={styles.sign} />
          <ToggleSwitch
            label={`${name}. ${translateText(retakeStatus)}`}
            value={retakes}
            onChanged={() => toggleRetakePotion(potion)}
          />
        </div>
      ) : (
        <div className={settling ? styles.taken : undefined}>
          <ToggleSwitch
            label={`${name}. ${translateText("Tap to activate")}`}
            value={runs}
            onChanged={take}
          />
        </div>
      )}
      {runs && <EffectCountdownBadge consumable={potion} className={styles.remaining} />}
    </div>
  );
}

/** Tells how many there are, and opens the potion's card. */
function PotionPicture({ potion }: { readonly potion: ItemId }) {
  // Counts what is in the inventory. A potion can be running while this is 0; its picture is then
  // shown as locked, but the tile's switch still works on the effect.
  const count = useGame(() => countItemInInventory(potion));
  const item = itemForId(potion);
  // The selector gives an empty name for an unknown item, because the hook has to run before the
  // check below can return.
  const picture = useGame(() => (item ? getItemImageFileWithAlt(item) : ""));
  const showDetails = () => openItemCard(potion);
  const longPress = useLongPress(showDetails);
  if (!item) return null;
  // Used both in the label and under the picture. At a count of 0 the label still tells the
  // amount, while the visible number is left blank.
  const amount = formatAbbreviatedCount(count);
  const label = translateText("You have {}. Long-tap to open potion details.", amount);
  return (
    <button
      type="button"
      className={styles.details}
      aria-label={greyedOut(`${getItemDisplayName(item)}. ${label}`, count === 0)}
      onClick={showDetails}
      {...longPress}
    >
      <LockableImage locked={count === 0} isLabelled>
        <Picture name={picture} className={styles.picture} />
      </LockableImage>
      <span className={styles.count}>{count > 0 && amount}</span>
    </button>
  );
}
