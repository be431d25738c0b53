/*
 * Offers the pieces that fit one slot as tiles in a small panel and swaps the worn one on a tap.
 * What is offered and what is worn are read through `useGame`, so the component keeps no state of
 * its own. Each piece is told twice, by signs on its tile and by a spoken label; both draw on the
 * same helpers for bonus, count and hours, so that they can't disagree.
 */
import type { RefObject } from "react";
import { equipmentTypeOf, isSkillGear } from "../../catalogue/itemKinds";
import { itemForId } from "../../catalogue/itemLookup";
import { getItemDisplayName } from "../../catalogue/itemNames";
import { handSaw, redFirBoards, sturdyHandSaw } from "../../content/items/ids";
import type { ItemDefinition } from "../../content/items/types";
import { hourMillis } from "../../device/clock";
import { countItemInInventory } from "../../player/bags/bags";
import { toggleEquipItem } from "../../player/gear/equipment";
import { getEffectiveGearBonus } from "../../player/gear/gearBonuses";
import { gearForSlot } from "../../player/gear/ownedGear";
import { getItemImageFile } from "../../player/knowledge/itemPictures";
import { getEquippedItemId } from "../../state/values";
import { formatAbbreviatedCount, formatNumberForLocale, percentText } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { Picture } from "../pictures/Picture";
import { useGame } from "../useGame";
import { ChooserPanel, ChooserTile } from "./ChooserPanel";
import styles from "./EquipmentChooser.module.css";

interface EquipmentChooserProps {
  /**
   * The same number picks the pieces on offer, the one marked as worn and the place where a tap
   * puts its choice.
   */
  readonly slot: number;
  /** The colour of the page's skill. */
  readonly colour: string;
  /** Runs once a piece has been put on or taken off. */
  readonly onEquipped: () => void;
  readonly onClose: () => void;
  /** The part of the page that stays in sight. */
  readonly above?: RefObject<HTMLElement | null>;
  /** In percent of the frame's height, where nothing has to stay in sight. */
  readonly spaceBelow?: number;
}

/**
 * Two pieces get two columns, seven get four and a second row. With none, the 0 that comes out is
 * raised to 1 by `ChooserPanel`.
 */
const mostColumns = 4;

/** The player's items for one slot; a tap puts one in, or takes out what is there. */
export function EquipmentChooser(props: EquipmentChooserProps) {
  const { slot, colour, onEquipped, onClose, above, spaceBelow } = props;
  const offered = useGame(() => gearForSlot(slot));
  const worn = useGame(() => getEquippedItemId(slot));
  return (
    <ChooserPanel
      label={translateText("Equipment")}
      columns={Math.min(mostColumns, offered.length)}
      above={above}
      spaceBelow={spaceBelow}
      onClose={onClose}
    >
      {offered.length === 0 && <p className={styles.none}>{translateText("none in inventory")}</p>}
      {offered.map((item) => (
        <ChooserTile
          key={item.id}
          label={spokenText(item)}
          colour={colour}
          selected={item.id === worn}
          onTap={() => {
            // The toggle comes before the owner's callback, which may rely on it having been
            // called. The panel doesn't close itself here: that is left to the owner.
            toggleEquipItem(item.id, { slot });
            onEquipped();
          }}
        >
          <GearTileContent item={item} />
        </ChooserTile>
      ))}
    </ChooserPanel>
  );
}

function GearTileContent({ item }: { readonly item: ItemDefinition }) {
  const bonus = bonusOf(item);
  // 1, 0 or -1: more XP, no sign at all, or less XP. Gear with a negative second bonus thus shows
  // the lowered XP beside its speed.
  const xpEffect = isSkillGear(item) ? Math.sign(item.secondBonus) : 0;
  return (
    <>
      <Picture
        name={getItemImageFile(item)}
        className={item.kind === "tome" ? `${styles.picture} ${styles.tome}` : styles.picture}
      />
      {bonus && <span className={styles.bonus}>{bonus.text}</span>}
      {isCounted(item) && (
        <span className={styles.count}>{formatAbbreviatedCount(countItemInInventory(item.id))}</span>
      )}
      {xpEffect !== 0 && (
        <Picture name={xpEffect > 0 ? "xp_icon.png" : "xp_icon_down.png"} className={styles.xp} />
      )}
      {item.kind === "bed" && (
        <>
          <Picture name={itemForId(item.rewardContainer)?.imageFile ?? ""} className={styles.reward} />
          <span className={styles.hours}>{bedHours(item.sleepDuration)}</span>
        </>
      )}
      {(item.id === handSaw || item.id === sturdyHandSaw) && (
        <Picture name={itemForId(redFirBoards)?.imageFile ?? ""} className={styles.boards} />
      )}
    </>
  );
}

/** What the piece is good for, as its tile shows it and as a screen reader calls it. */
function bonusOf(item: ItemDefinition) {
  // Syrup is told in seconds and has to leave before the check below, which gives everything but
  // skill gear no bonus.
  if (item.kind === "syrup") {
    const text = `+${translateText("{}s", item.extraSeconds)}`;
    return { text, spoken: text };
  }
  if (!isSkillGear(item)) return undefined;
  // Only a second bonus above 0 takes the place of the speed; at 0 or below the speed is told.
  const givesXp = item.secondBonus > 0;
  // Rounded because fractions aren't exact: 0.07 * 100 gives 7.000000000000001, which has to read
  // as 7.
  const share = Math.round((givesXp ? item.secondBonus : getEffectiveGearBonus(item)) * 100);
  const text = percentText(formatNumberForLocale(share));
  return { text, spoken: translateText(givesXp ? "XP bonus: {}" : "Speed bonus: {}", text) };
}

/** Items that are used up, or that stay in the bags while they are worn. */
function isCounted(item: ItemDefinition) {
  // A piece without an equipment type becomes an empty text, which isn't in the list, and so shows
  // no count.
  return ["tome", "syrup", "spice"].includes(equipmentTypeOf(item) ?? "");
}

/**
 * Hours that have only begun don't count: one and a half times `hourMillis` gives 1.
 */
function bedHours(sleepDuration: number) {
  return translateText("{}h", Math.trunc(sleepDuration / hourMillis));
}

/**
 * Parts that don't apply are undefined or false and drop out before the joining, so no stray full
 * stops are read. The count is part of the label that `watchSecondTaps` compares: if a tap changes
 * it, a quick second tap on the tile is held back.
 */
function spokenText(item: ItemDefinition) {
  const bonus = bonusOf(item);
  return [
    translateText("Equip {}", getItemDisplayName(item)),
    bonus?.spoken,
    item.kind === "bed" && bedHours(item.sleepDuration),
    isCounted(item) &&
      `${translateText("Number in inventory:")} ${formatAbbreviatedCount(countItemInInventory(item.id))}`,
  ]
    .filter(Boolean)
    .join(". ");
}
