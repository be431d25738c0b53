/*
 * Draws one combat place as a tile on the map and lets the player choose it. placeOnMap supplies
 * the enemies, level range, colours and glow, and isUnlocked decides between the full tile and one
 * that shows just the level needed. Usually a tap on the tile or on a known enemy chooses the
 * place; at the conjured place there is no such button, and each enemy is chosen by itself. Two
 * places get an extra button of their own among the enemies.
 */
import type { CSSProperties } from "react";
import { conjuredCombatLocation, deepWaterLocation, expeditionsEchoLocation } from "../../content/combat/ids";
import type { CombatLocation } from "../../content/combat/types";
import { communitySkill } from "../../content/progression/ids";
import { skillForId } from "../../player/levels/skills";
import { placeOnMap } from "../../rules/combat/locationMap";
import { locationPicture } from "../../rules/combat/locationPictures";
import { chooseConjuredEnemy } from "../../rules/combat/mapActions";
import { chooseCombatLocation } from "../../rules/combat/selectedLocation";
import { openEchoScreen } from "../../rules/navigation/navigation";
import { openCard } from "../../state/pages/pages";
import { translateText } from "../../text/translate";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { Picture } from "../../ui/pictures/Picture";
import { useGame } from "../../ui/useGame";
import { CombatEnemyTile, HiddenEnemyTile } from "./CombatEnemyTile";
import styles from "./CombatLocationTile.module.css";

interface CombatLocationTileProps {
  readonly location: CombatLocation;
  /**
   * Comes from the caller and isn't worked out here; it hides the name, picture, level numbers and
   * enemies of a locked place.
   */
  readonly isUnlocked: boolean;
}

/**
 * One place on the map, with its enemies. Its own button lies under all else, so that a tap anywhere between the
 * enemies chooses the place.
 */
export function CombatLocationTile({ location, isUnlocked }: CombatLocationTileProps) {
  // Wrapped in a function because placeOnMap needs this tile's location.
  const place = useGame(() => placeOnMap(location));
  // At this place the choice is an opponent and not the place, so the button beneath is left out
  // and unknown enemies can be tapped too.
  const isConjured = location.id === conjuredCombatLocation;
  // Shared by the button beneath and the enemies on it, so both do the same. The void drops
  // whatever the choice returns.
  const choose = () => void chooseCombatLocation(location);
  const name = translateText(location.name);
  const levels = translateText("Combat levels: {} - {}", place.lowest, place.highest);
  const title = isUnlocked ? name : translateText("Locked");
  // For a locked place needing level 20 this reads "Locked. Requires combat level 20". It labels
  // both the section and its button, since the number on the tile is hidden from screen readers.
  const needed = `${title}. ${translateText("Requires combat level {}", location.requiredCombatLevel)}`;
  return (
    <section
      className={styles.tile}
      data-locked={!isUnlocked || undefined}
      data-chosen={place.isChosen || undefined}
      style={{ "--glow": place.glow } as CSSProperties}
      data-glows={place.glow ? "" : undefined}
      // No two places have the same name.
      aria-label={isUnlocked ? name : needed}
    >
      {isUnlocked && <Picture name={locationPicture(location)} className={styles.picture} lazy />}
      {!isConjured && (
        <button
          type="button"
          className={styles.choice}
          aria-current={place.isChosen || undefined}
          aria-label={isUnlocked ? `${name}. ${levels}` : needed}
          onClick={choose}
        />
      )}
      <div className={styles.content}>
        <h2 className={styles.title} style={{ color: place.highestColour }}>
          {title}
        </h2>
        {isConjured && <b className={styles.note}>{translateText("( choose an opponent )")}</b>}
        <LevelRange place={place} isShown={isUnlocked} />
        {isUnlocked ? (
          <div className={styles.enemies}>
            {place.enemies.map((enemy) => (
              <CombatEnemyTile
                key={enemy.enemy}
                enemy={enemy}
                onTap={isConjured ? () => void chooseConjuredEnemy(enemy.enemy) : choose}
                isAlwaysButton={isConjured}
              />
            ))}
            <ExtraButton location={location} />
          </div>
        ) : (
          <span className={styles.needed} aria-hidden>
            <Picture name="crossed_swords.png" className={styles.swords} />
            {location.requiredCombatLevel}
          </span>
        )}
      </div>
      {place.hasHiddenEnemy && <HiddenEnemyTile />}
    </section>
  );
}

interface LevelRangeProps {
  /**
   * Takes its type from placeOnMap, so the two can't drift apart.
   */
  readonly place: ReturnType<typeof placeOnMap>;
  /**
   * False for a locked place, which shows "? - ?" instead of numbers such as "10 - 25". The
   * colours stay, and so still hint at the strength.
   */
  readonly isShown: boolean;
}

/** How strong the enemies are beside the player. */
function LevelRange({ place, isShown }: LevelRangeProps) {
  // The dash takes a colour if both ends share it; between two different colours it keeps the
  // inherited one. The whole range is hidden from screen readers, as the button's label already
  // tells it for an unlocked place.
  const { lowest, highest, lowestColour, highestColour } = place;
  return (
    <span className={styles.levels} aria-hidden>
      <span style={{ color: lowestColour }}>{isShown ? lowest : "?"}</span>
      <span style={{ color: lowestColour === highestColour ? lowestColour : undefined }}> - </span>
      <span style={{ color: highestColour }}>{isShown ? highest : "?"}</span>
    </span>
  );
}

/** The tide decides over Deep Water, and a run of its own over the echo. */
function ExtraButton({ location: { id } }: { readonly location: CombatLocation }) {
  // Rendered within the list of enemies, so a locked place shows neither of the extra buttons.
  if (id === deepWaterLocation) {
    return (
      <LabeledIconButton
        sign="tide"
        label={translateText("show tide data")}
        colour={skillForId(communitySkill)?.colour}
        margins={[0, 0]}
        onTap={() => openCard("TideHelpView", "highness")}
      />
    );
  }
  // All other places end here without an extra button.
  if (id !== expeditionsEchoLocation) return null;
  return (
    <LabeledIconButton
      label={translateText("Expeditions Echo")}
      colour="#252525"
      margins={[0, 0]}
      onTap={() => openEchoScreen("map")}
    >
      <Picture name="pixel_play.png" className={styles.play} />
    </LabeledIconButton>
  );
}
