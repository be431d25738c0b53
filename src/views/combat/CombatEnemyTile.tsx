/*
 * Draws one enemy of a combat place as a small tile with its picture or a question mark, its level
 * and any extra signs. What may be shown is decided beforehand in the EnemyOnMap flags; the tile
 * just follows them. It is a button if the enemy is known or the caller asks for one, and
 * otherwise a plain element with the same content. A separate tile stands in for an enemy that is
 * hidden.
 */
import { enemyById, enemyImageKey } from "../../catalogue/enemies";
import { itemForId } from "../../catalogue/itemLookup";
import { headhunterPotion } from "../../content/items/ids";
import { getItemImageFileWithAlt } from "../../player/knowledge/itemPictures";
import type { EnemyOnMap } from "../../rules/combat/locationMap";
import { enemySecondAction } from "../../rules/combat/mapActions";
import { formatAbbreviatedCount } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { useLongPress } from "../../ui/buttons/useLongPress";
import { WithLongPressButton } from "../../ui/buttons/WithLongPressButton";
import { greyedOut, LockableImage } from "../../ui/pictures/LockableImage";
import { Picture } from "../../ui/pictures/Picture";
import { Sign } from "../../ui/pictures/Sign";
import styles from "./CombatEnemyTile.module.css";

interface CombatEnemyTileProps {
  readonly enemy: EnemyOnMap;
  /**
   * Called by the button form of the tile; the plain form ignores it.
   */
  readonly onTap: () => void;
  /** Can be tapped before the player has ever defeated it. */
  readonly isAlwaysButton: boolean;
}

/** One enemy of a place. A known one tells about itself on a long press; taps go through an unknown one. */
export function CombatEnemyTile({ enemy, onTap, isAlwaysButton }: CombatEnemyTileProps) {
  const { isKnown, isPictured, isGrey, isRare, level } = enemy;
  // Undefined for an unknown enemy, so neither the long press nor its extra button has anything to
  // tell about it.
  const tell = isKnown ? () => enemySecondAction(enemy.enemy) : undefined;
  // Called ahead of the early return below, because hooks have to run on each render, and an enemy
  // may become known while its tile is shown.
  const longPress = useLongPress(tell);
  const name = translateText(enemyById(enemy.enemy)?.name ?? "");
  // An unknown enemy is labelled with a question mark in place of its name and level.
  const label = isKnown ? translateText("{}. Combat Level: {}", name, level) : "?";
  // No button here, so that the tap can reach the place's own button beneath. With isAlwaysButton
  // there may be nothing beneath to choose, and the tile must take the tap itself.
  if (!isKnown && !isAlwaysButton) {
    return (
      <span className={styles.tile} data-rare={isRare || undefined}>
        <TileContent enemy={enemy} />
      </span>
    );
  }
  return (
    <WithLongPressButton
      label={label}
      longPressLabel={translateText("Show drops for: {}", name)}
      onLongPress={tell}
    >
      <button
        type="button"
        className={styles.tile}
        data-rare={isRare || undefined}
        aria-label={greyedOut(label, isPictured && isGrey)}
        onClick={onTap}
        {...longPress}
      >
        <TileContent enemy={enemy} isLabelled />
      </button>
    </WithLongPressButton>
  );
}

/**
 * The inside shared by both forms of the tile. The flags are independent: an enemy can be pictured
 * but grey, or lack a picture and still carry the marker or a token. The level and the token are
 * hidden from screen readers, and isLabelled is set where the surrounding button has a label of
 * its own.
 */
function TileContent({ enemy, isLabelled }: { readonly enemy: EnemyOnMap; readonly isLabelled?: boolean }) {
  const { isKnown, isPictured, isGrey, isRare, isMarked, level, levelColour, token } = enemy;
  const definition = enemyById(enemy.enemy);
  // The potion's picture marks a rare enemy; if the item isn't found, the mark is left out.
  const potion = itemForId(headhunterPotion);
  return (
    <>
      {isPictured && definition ? (
        <LockableImage locked={isGrey} isLabelled={isLabelled}>
          <Picture name={`${enemyImageKey(definition)}1.png`} className={styles.picture} lazy />
        </LockableImage>
      ) : (
        <span className={styles.unknown}>?</span>
      )}
      {isMarked && <Sign name="glasses" className={styles.marker} />}
      {isRare && potion && <Picture name={getItemImageFileWithAlt(potion)} className={styles.potion} />}
      {token && (
        <span className={styles.token} aria-hidden>
          <Picture name={token.picture} className={styles.tokenPicture} />
          {formatAbbreviatedCount(token.count)}
        </span>
      )}
      {isKnown && (
        <span
          className={styles.level}
          data-above={token ? "" : undefined}
          style={{ color: levelColour }}
          aria-hidden
        >
          {level}
        </span>
      )}
    </>
  );
}

/** The hidden Sasquatch, for a player who wears the Rose Tinted Glasses. */
export function HiddenEnemyTile() {
  // The question mark is for the eye, while screen readers get the words instead.
  return (
    <span className={`${styles.tile} ${styles.hidden}`}>
      <span className="only-spoken">{translateText("Hidden enemy")}</span>
      <span className={styles.unknown} aria-hidden>
        ?
      </span>
    </span>
  );
}
