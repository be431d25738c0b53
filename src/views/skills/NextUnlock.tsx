/*
 * Draws a button with a lock, a level and the picture of the item unlocked there. A tap opens that
 * item's card with its required level showing.
 */
import { itemForId } from "../../catalogue/itemLookup";
import { getItemDisplayName } from "../../catalogue/itemNames";
import type { Unlock } from "../../rules/skills/page/nextUnlock";
import { openItemCard } from "../../state/pages/openItemCard";
import { translateText } from "../../text/translate";
import { Picture } from "../../ui/pictures/Picture";
import { Sign } from "../../ui/pictures/Sign";
import styles from "./NextUnlock.module.css";

/** What the player is working towards. */
export function NextUnlock({ unlock }: { readonly unlock: Unlock | undefined }) {
  // Looked up before the test below, with an undefined id when there is no unlock.
  const item = itemForId(unlock?.item);
  // Nothing is drawn without an unlock, or when its id matches no item.
  if (!unlock || !item) return null;
  return (
    <button
      type="button"
      className={styles.unlock}
      aria-label={`${getItemDisplayName(item)}. ${translateText("unlocked at level {}", unlock.level)}`}
      onClick={() => openItemCard(item.id, { showRequiredLevel: true })}
    >
      <Sign name="lock" />
      {unlock.level}
      <Picture name={item.imageFile} className={styles.picture} />
    </button>
  );
}
