/*
 * Shows a row of badge buttons for the regions that affect the enemy currently at a location. The
 * ids, values and negated flags come from enemyRegions, while names and pictures are looked up in
 * allRegions. A tap hands the region and its negated flag to tellOfRegion.
 */
import type { CombatLocation } from "../../content/combat/types";
import { allRegions } from "../../content/progression/regions";
import { currentEnemy } from "../../player/fight/currentEnemy";
import { enemyRegions, tellOfRegion } from "../../rules/combat/enemyRegions";
import { translateText } from "../../text/translate";
import { greyedOut, LockableImage } from "../../ui/pictures/LockableImage";
import { Picture } from "../../ui/pictures/Picture";
import { useGame } from "../../ui/useGame";
import styles from "./RegionBadges.module.css";

/** The regions that make the enemy stronger, grey where the player's gear prevents it. */
export function RegionBadges({ location }: { readonly location: CombatLocation }) {
  // The enemy is looked up inside the selector, so the badges follow a change of enemy at the same
  // location as well as a change in the regions' values.
  const badges = useGame(() => enemyRegions(currentEnemy(location.id)));
  return (
    <div className={styles.badges}>
      {badges.map(({ id, value, isNegated }) => {
        // An id that isn't in allRegions leaves region undefined, and the badge is left out
        // instead of failing on its name. A number is written only above 1: a value of 2 shows
        // "2", a value of 1 just the picture.
        const region = allRegions.find((one) => one.id === id);
        return (
          region && (
            <button
              key={id}
              type="button"
              className={styles.badge}
              aria-label={greyedOut(translateText("Enemy Biome: {}", translateText(region.name)), isNegated)}
              onClick={() => tellOfRegion(region, isNegated)}
            >
              <LockableImage locked={isNegated} isLabelled>
                <Picture name={region.badgeImage} className={styles.picture} />
              </LockableImage>
              {value > 1 && <b className={styles.value}>{value}</b>}
            </button>
          )
        );
      })}
    </div>
  );
}
