import { itemForId } from "../../catalogue/itemLookup";
import { getItemDisplayName } from "../../catalogue/itemNames";
import type { ItemId } from "../../content/items/types";
import type { CardName } from "../../state/pages/cards";
import { closeCard } from "../../state/pages/pages";
import { HelpCard } from "../../ui/overlays/HelpCard";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { Picture } from "../../ui/pictures/Picture";
import styles from "../help/helpTexts.module.css";

interface ItemNoteProps {
  /** The name by which it was opened. */
  readonly card: CardName;
  readonly item: ItemId;
  /** In the player's language. */
  readonly texts: readonly string[];
}

/** A few words about one item; a tap anywhere closes them. */
export function ItemNote({ card, item: id, texts }: ItemNoteProps) {
  const item = itemForId(id);
  if (!item) return null;
  return (
    <HelpOverlayFrame label={getItemDisplayName(item)} onBackdropTap={() => closeCard(card)} passTapsThrough>
      <HelpCard className={styles.card}>
        <Picture name={item.imageFile} className={styles.picture} />
        {texts.map((text) => (
          <p key={text} className={styles.text}>
            {text}
          </p>
        ))}
      </HelpCard>
    </HelpOverlayFrame>
  );
}
