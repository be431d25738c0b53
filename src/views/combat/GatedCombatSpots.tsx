/*
 * Lists the combat locations that gatedCombatSpots yields as tiles in an overlay, which a tap on
 * the backdrop closes.
 */
import { gatedCombatSpots } from "../../rules/combat/locationMap";
import { closeCard } from "../../state/pages/pages";
import { translateText } from "../../text/translate";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { useGame } from "../../ui/useGame";
import styles from "./CombatLocationMap.module.css";
import { CombatLocationTile } from "./CombatLocationTile";

/** The places that something else than the player's level opens. */
export function GatedCombatSpots() {
  // The tiles below are marked as unlocked without any check here, so what gatedCombatSpots
  // returns must already be limited to open places. The location id is the key and has to be
  // unique in that list.
  const places = useGame(gatedCombatSpots);
  return (
    <HelpOverlayFrame
      label={translateText("Gated combat spots")}
      onBackdropTap={() => closeCard("GatedCombatSpots")}
    >
      <div className={styles.list}>
        {places.map((location) => (
          <CombatLocationTile key={location.id} location={location} isUnlocked />
        ))}
      </div>
    </HelpOverlayFrame>
  );
}
