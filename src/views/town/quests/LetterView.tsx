import { itemForId } from "../../../catalogue/itemLookup";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import type { ItemId } from "../../../content/items/types";
import { letterTexts } from "../../../content/town/quests/letters";
import { letterText } from "../../../rules/town/quests/questTexts";
import { closeCard, getCurrentPage } from "../../../state/pages/pages";
import { HelpOverlayFrame } from "../../../ui/overlays/HelpOverlayFrame";
import { useGame } from "../../../ui/useGame";
import styles from "./LetterView.module.css";
import { RichText } from "./RichText";

/** A letter laid over the page. A tap anywhere puts it away. */
export function LetterOverlay({ subject }: { readonly subject: ItemId }) {
  const item = itemForId(subject);
  if (!item) return null;
  return (
    <HelpOverlayFrame
      label={getItemDisplayName(item)}
      onBackdropTap={() => closeCard("LetterOverlay")}
      passTapsThrough
    >
      <LetterView item={subject} />
    </HelpOverlayFrame>
  );
}

/** What stands in a letter. In the bags its name is to be seen already. */
export function LetterView({ item: id }: { readonly item: ItemId }) {
  const isInBags = useGame(getCurrentPage) === "inventory";
  const item = itemForId(id);
  const letter = letterTexts.find((one) => one.item === id);
  if (!item || !letter) return null;
  return (
    <article className={styles.letter}>
      {!isInBags && <h2 className={styles.title}>{getItemDisplayName(item)}</h2>}
      <p className={letter.verse ? `${styles.body} ${styles.verse}` : styles.body}>
        <RichText text={letterText(id) ?? ""} />
      </p>
    </article>
  );
}
