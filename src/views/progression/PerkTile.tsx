/*
 * Draws a perk as a button with its icon and level, and leaves it to the caller what a tap does.
 */
import type { CSSProperties } from "react";
import { perkForId, perkLevel, perkLevelCount } from "../../player/levels/perks";
import { darkenColor, lightenColor } from "../../text/colours";
import { translateText } from "../../text/translate";
import { VectorImage } from "../../ui/pictures/VectorImage";
import { useGame } from "../../ui/useGame";
import styles from "./PerkTile.module.css";

interface PerkTileProps {
  /** The perk's identifier. */
  readonly perk: number;
  readonly onTap: () => void;
}

/** A legacy or another perk with its level, in its colour once it has one. */
export function PerkTile({ perk: id, onTap }: PerkTileProps) {
  const level = useGame(() => perkLevel(id));
  const perk = perkForId(id);
  if (!perk) return null;
  // False at level 0, so no colours are set on the element. From level 1 on, the perk's one colour
  // yields a darker ground and a lighter sign.
  const colours = level >= 1 && {
    "--ground": darkenColor(perk.colour, 100),
    "--sign": lightenColor(perk.colour, 150),
  };
  // Level 2 of 5 gives "2 / 5", shown on the tile and read out after the title.
  const levels = `${level} / ${perkLevelCount(id)}`;
  return (
    <button
      type="button"
      className={styles.tile}
      style={colours ? (colours as CSSProperties) : undefined}
      aria-label={`${translateText(perk.title)}\n${levels}`}
      onClick={onTap}
    >
      <VectorImage name={perk.iconKey} className={styles.image} />
      <span className={styles.levels}>{levels}</span>
    </button>
  );
}
