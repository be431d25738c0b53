/*
 * Shows what one mentee has to offer: a written note, an item to acquire, or both. The two are
 * looked up separately by the mentee's id, and each part of the card appears only if its lookup
 * found something. DiscoveriesScreen checks the star level before it opens this card, and the
 * check is not repeated here.
 */
import { itemForId } from "../../../catalogue/itemLookup";
import { nameOfItem } from "../../../catalogue/itemNames";
import type { ItemId } from "../../../content/items/types";
import { smithingSkill } from "../../../content/progression/ids";
import { discoveryNotes } from "../../../content/town/mentoring/discoveryNotes";
import { pictureOfItem } from "../../../player/knowledge/itemPictures";
import { skillForId } from "../../../player/levels/skills";
import { acquireDiscoveryItem, itemsOfDiscoveries } from "../../../rules/town/mentoring/discoveries";
import { closeCard } from "../../../state/pages/pages";
import { translateText } from "../../../text/translate";
import { IconTextButton } from "../../../ui/buttons/IconTextButton";
import { LabeledIconButton } from "../../../ui/buttons/LabeledIconButton";
import { legibleColour } from "../../../ui/legibleColour";
import { HelpCard } from "../../../ui/overlays/HelpCard";
import { HelpOverlayFrame } from "../../../ui/overlays/HelpOverlayFrame";
import { MenteeStars } from "../../../ui/pictures/MenteeStars";
import { Picture } from "../../../ui/pictures/Picture";
import styles from "./DiscoveryNoteOverlay.module.css";

/**
 * Used by the backdrop and the OK button. The button that acquires the item does not call it, so
 * anything that is to happen to the card then is up to acquireDiscoveryItem.
 */
const close = () => closeCard("DiscoveryNoteOverlay");

/** What a mentee with all stars has found out, or has for the player. */
export function DiscoveryNoteOverlay({ subject: mentee }: { readonly subject: ItemId }) {
  // Either lookup may come back undefined, and the card must still draw with neither of them.
  const note = discoveryNotes[mentee];
  const item = itemsOfDiscoveries[mentee];
  // An item takes the title even where there is a note as well. Without an item the note's title
  // is used, and without either the title is "Unknown". The test is against undefined and not for
  // truthiness, so that a falsy id would still count as an item.
  const title = item === undefined ? translateText(note?.title ?? "Unknown") : nameOfItem(item);
  return (
    <HelpOverlayFrame label={title} onBackdropTap={close} passTapsThrough>
      <HelpCard dark className={styles.card}>
        <Picture name={pictureOfItem(mentee)} label={nameOfItem(mentee)} className={styles.face} />
        <MenteeStars mentee={mentee} colour={skillForId(itemForId(mentee)?.skill)?.colour ?? "#444444"} />
        <h2 className={styles.title}>{title}</h2>
        {note && <p className={styles.text}>{translateText(note.text)}</p>}
        {item !== undefined && (
          <LabeledIconButton
            label={translateText("Acquire the {}", nameOfItem(item))}
            pressedColour={legibleColour(skillForId(smithingSkill)?.colour ?? "#444444")}
            scale={1.9}
            onTap={() => acquireDiscoveryItem(item)}
          >
            <Picture name={pictureOfItem(item)} className={styles.item} />
          </LabeledIconButton>
        )}
      </HelpCard>
      <IconTextButton className={styles.ok} text={translateText("  OK  ")} fontSize={20} onTap={close} />
    </HelpOverlayFrame>
  );
}
