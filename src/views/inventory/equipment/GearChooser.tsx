/*
 * Lays out the player's pieces of one equipment type as tiles, either as rows with stats or as a
 * grid of pictures. The chooser gathers the pieces and their stats, works out the widest value of
 * each stat column and hands both to the tiles. One stored setting picks the layout, and the
 * button at the bottom flips it. A tap on a tile chooses the piece, while a long press opens its
 * item card. A tap on the backdrop closes the chooser.
 */
import type { CSSProperties } from "react";
import { useId } from "react";
import { getEnchantmentOfItem } from "../../../catalogue/enchantedGear";
import { isEnchantedItemId } from "../../../catalogue/itemMatches";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import type { EquipmentType, ItemDefinition } from "../../../content/items/types";
import { wornPieces } from "../../../player/gear/equipmentSlots";
import { itemLevelColour } from "../../../player/knowledge/itemLevelColours";
import { getItemImageFile } from "../../../player/knowledge/itemPictures";
import { itemInfo } from "../../../rules/descriptions/itemInfo";
import { chooseGear, gearChoices } from "../../../rules/inventory/gearChoice";
import { openItemCard } from "../../../state/pages/openItemCard";
import { closeCard } from "../../../state/pages/pages";
import { getShowStatsOnEquipmentScreen, setShowStatsOnEquipmentScreen } from "../../../state/values";
import { translateText } from "../../../text/translate";
import { IconTextButton } from "../../../ui/buttons/IconTextButton";
import { useLongPress } from "../../../ui/buttons/useLongPress";
import { WithLongPressButton } from "../../../ui/buttons/WithLongPressButton";
import { HelpOverlayFrame } from "../../../ui/overlays/HelpOverlayFrame";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import { InfoChips } from "../../items/InfoChips";
import styles from "./GearChooser.module.css";

/** The player's pieces of one type: as a list with what each is good for, or as pictures alone. */
export function GearChooser({ subject: type }: { readonly subject: EquipmentType }) {
  // The selector closes over the type, so the list follows the subject that the card was opened
  // with.
  const pieces = useGame(() => gearChoices(type));
  const showsStats = useGame(getShowStatsOnEquipmentScreen);
  // The stats are worked out in both layouts, because the widest values are taken from all rows.
  // The grid differs just in that its tiles get no info, and PieceTile takes that as the sign to
  // draw the picture alone.
  const rows = useGame(() => pieces.map((piece) => ({ piece, info: plainInfo(piece) })));
  const widest = widestValues(rows.map(({ info }) => info));
  return (
    <HelpOverlayFrame
      label={translateText("Equipment")}
      backdropColour="rgb(0 0 0 / 50%)"
      onBackdropTap={() => closeCard("GearChooser")}
      passTapsThrough
    >
      <div className={showsStats ? styles.list : styles.grid}>
        {rows.map(({ piece, info }) => (
          <PieceTile key={piece.id} piece={piece} info={showsStats ? info : undefined} widest={widest} />
        ))}
      </div>
      <IconTextButton
        text={translateText(showsStats ? "Stop showing stats" : "Show stats")}
        sign={showsStats ? "tiles" : "list"}
        className={styles.mode}
        onTap={() => setShowStatsOnEquipmentScreen(!showsStats)}
      />
    </HelpOverlayFrame>
  );
}

/**
 * Derived from itemInfo, so a change in what that function returns shows up here as a type error
 * instead of drifting apart.
 */
type Info = ReturnType<typeof itemInfo>;

/** What the chips tell on a tap is left out: a tap on the tile chooses the piece. */
function plainInfo(piece: ItemDefinition): Info {
  // Zero values are asked for as well, so a piece without a bonus can still fill its place in a
  // column.
  const info = itemInfo(piece, { statsOnly: true, showZeroValues: true });
  // Builds new objects and leaves those from itemInfo untouched. Pulling out the label under
  // another name is what drops it from the rest of the chip.
  return { ...info, foundText: "", chips: info.chips.map(({ label: _label, ...chip }) => chip) };
}

/** The longest value of each column, so that the numbers of all pieces stand below one another. */
function widestValues(infos: readonly Info[]) {
  // Indexed by column number. A column that no chip uses stays a hole, which is why the length
  // check below reads it with a fallback of 0.
  const widest: string[] = [];
  for (const { column, value } of infos.flatMap(({ chips }) => chips)) {
    // Length is counted in characters, and a tie keeps the earlier value. If column 1 holds "5",
    // "12" and "-3", then "5" beats the empty start, "12" beats "5", and "-3" changes nothing, so
    // "12" remains. Chips without a column take no part.
    if (column !== undefined && value.length > (widest[column]?.length ?? 0)) widest[column] = value;
  }
  return widest;
}

interface PieceTileProps {
  readonly piece: ItemDefinition;
  /** Left out where the picture stands alone. */
  readonly info: Info | undefined;
  /**
   * One text per column, shared by all tiles and passed to the chips as placeholders. It has to
   * come from the whole list, since a tile can't know how wide its neighbours' numbers are.
   */
  readonly widest: readonly string[];
}

function PieceTile({ piece, info, widest }: PieceTileProps) {
  // Compares ids, so a piece counts as worn if any slot holds an item with the same id.
  const isWorn = useGame(() => wornPieces().some(({ item }) => item.id === piece.id));
  // An id of its own for each tile, so that aria-describedby points to the stats of this button
  // and not to those of another. Without info there is no stats element, and the attribute is left
  // out too.
  const stats = useId();
  const showDetails = () => openItemCard(piece.id);
  // The same action serves the long press and the separate button around the tile. These handlers
  // are spread last on the button, so one with the same name as an earlier prop would replace it.
  const longPress = useLongPress(showDetails);
  const name = getItemDisplayName(piece);
  return (
    <WithLongPressButton label={name} onLongPress={showDetails}>
      <button
        type="button"
        className={info ? styles.row : styles.cell}
        style={
          {
            "--level": itemLevelColour(piece.id),
            "--bright": itemLevelColour(piece.id, "bright"),
          } as CSSProperties
        }
        aria-label={name}
        aria-current={isWorn || undefined}
        aria-describedby={info && stats}
        onClick={() => chooseGear(piece.id)}
        {...longPress}
      >
        <PiecePicture piece={piece} />
        {info && <span className={styles.name}>{name}</span>}
        {info && (
          <span id={stats} className={styles.stats}>
            <InfoChips info={info} placeholders={widest} noBackground padded={false} />
          </span>
        )}
        {info?.hasDetails && <span className={styles.more} />}
      </button>
    </WithLongPressButton>
  );
}

function PiecePicture({ piece }: { readonly piece: ItemDefinition }) {
  const picture = useGame(() => getItemImageFile(piece));
  // The enchantment is asked for just when the id is that of an enchanted item. Otherwise it stays
  // undefined and no second picture is laid over the first.
  const enchantment = isEnchantedItemId(piece.id) ? getEnchantmentOfItem(piece) : undefined;
  return (
    <span className={styles.pictures}>
      <Picture name={picture} className={styles.picture} />
      {enchantment && <Picture name={enchantment.imageFile} className={styles.enchantment} />}
    </span>
  );
}
