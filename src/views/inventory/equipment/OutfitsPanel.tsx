/*
 * Lists the outfits as cards that show their pieces slot by slot, and puts one on when its card is
 * tapped. The panel asks the rules which outfits to show and passes each card just a number; the
 * card then loads its own pieces. Outfits are numbered from 0 in the calls and from 1 on the
 * screen.
 */
import { useState } from "react";
import { equipmentTypeOf } from "../../../catalogue/itemKinds";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import { combatEquipmentSlots } from "../../../content/inventory/equipmentSlots";
import type { ItemDefinition } from "../../../content/items/types";
import { slotPlaceholderImage } from "../../../player/gear/equipmentSlots";
import { getItemImageFile } from "../../../player/knowledge/itemPictures";
import {
  canHideEmptyOutfits,
  currentOutfit,
  loadOutfitItems,
  outfitColour,
  outfitsToShow,
  wearOutfit,
} from "../../../rules/inventory/outfits";
import { closeCard } from "../../../state/pages/pages";
import { translateText } from "../../../text/translate";
import { IconTextButton } from "../../../ui/buttons/IconTextButton";
import { HelpOverlayFrame } from "../../../ui/overlays/HelpOverlayFrame";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import styles from "./OutfitsPanel.module.css";

/** The saved outfits, to put one on. */
export function OutfitsPanel() {
  // Kept in the component and not in the game state, so each time the panel is mounted the choice
  // starts again with false.
  const [showsEmpty, setShowsEmpty] = useState(false);
  // The selector closes over the switch, so flipping it yields another list on the next render.
  const outfits = useGame(() => outfitsToShow(showsEmpty));
  const canHide = useGame(canHideEmptyOutfits);
  return (
    <HelpOverlayFrame
      label={translateText("Outfits")}
      onBackdropTap={() => closeCard("OutfitsPanel")}
      passTapsThrough
    >
      <div className={styles.outfits}>
        {outfits.map((outfit) => (
          <OutfitCard key={outfit} outfit={outfit} />
        ))}
      </div>
      {canHide && (
        <IconTextButton
          text={translateText("Show unused outfit slots")}
          sign={showsEmpty ? "checked" : "unchecked"}
          textColour="#ff9800"
          className={styles.more}
          onTap={() => setShowsEmpty(!showsEmpty)}
        />
      )}
    </HelpOverlayFrame>
  );
}

/**
 * The index from 0 goes to the rules for loading, comparing and wearing; the number from 1 is for
 * display. Outfit 2, for example, is labelled 3 but worn with wearOutfit(2).
 */
function OutfitCard({ outfit }: { readonly outfit: number }) {
  // The order of these pieces doesn't affect the pictures: each combat slot looks for the first
  // piece of its own equipment type. It does set the order of the names in the label, which has
  // one per line below the outfit's number.
  const pieces = useGame(() => loadOutfitItems(outfit));
  const isCurrent = useGame(() => currentOutfit() === outfit);
  const number = outfit + 1;
  return (
    <button
      type="button"
      className={styles.card}
      style={{ backgroundColor: outfitColour(pieces) }}
      aria-label={[`${translateText("Outfit")} ${number}`, ...pieces.map(getItemDisplayName)].join("\n")}
      aria-current={isCurrent || undefined}
      onClick={() => wearOutfit(outfit)}
    >
      <b className={styles.number}>{number}</b>
      {combatEquipmentSlots.map((slot) => (
        <PiecePicture
          key={slot.id}
          piece={pieces.find((piece) => equipmentTypeOf(piece) === slot.equipmentType)}
          placeholder={slotPlaceholderImage(slot)}
        />
      ))}
    </button>
  );
}

interface PiecePictureProps {
  /**
   * Undefined means that the outfit has nothing for this slot. The prop must still be passed, so a
   * caller can't forget it by accident.
   */
  readonly piece: ItemDefinition | undefined;
  readonly placeholder: string;
}

/**
 * An empty slot is still drawn, with its placeholder and an extra class, so each card has one
 * picture for every combat slot.
 */
function PiecePicture({ piece, placeholder }: PiecePictureProps) {
  return (
    <Picture
      name={piece ? getItemImageFile(piece) : placeholder}
      className={piece ? styles.piece : `${styles.piece} ${styles.none}`}
    />
  );
}
