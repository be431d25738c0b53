/*
 * Draws the card on which the player picks a place to fight, with the combat level and the way to
 * the gated places above a list of tiles. The places and the chosen one are read from the game
 * through `useGame`. Each tile sits in a wrapper that can scroll itself into view, and only the
 * wrapper of the chosen place does so.
 */
import { type ReactNode, useLayoutEffect, useRef } from "react";
import { CombatLevelPanel } from "../../progression/views/CombatLevelPanel";
import { closeCard, openCard } from "../../state/pages";
import { translateText } from "../../text/translate";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { LockableImage } from "../../ui/pictures/LockableImage";
import { useGame } from "../../ui/useGame";
import { gatedSpotsButton, normalLocationTiles, openGatedSpots } from "../locationMap";
import { selectedCombatLocation } from "../selectedLocation";
import styles from "./CombatLocationMap.module.css";
import { CombatLocationTile } from "./CombatLocationTile";

/** All places to fight at that the player's level opens, and the next ones. */
export function CombatLocationMap() {
  const places = useGame(normalLocationTiles);
  // If the chosen place isn't among the listed ones, no tile matches and the list doesn't scroll.
  const chosen = useGame(() => selectedCombatLocation().id);
  return (
    <HelpOverlayFrame
      label={translateText("Choose combat spot")}
      onBackdropTap={() => closeCard("CombatLocationMap")}
      passTapsThrough
    >
      <div className={styles.header}>
        <CombatLevelPanel onTap={() => openCard("CombatLevelOverlay")} />
        <GatedSpotsButton />
      </div>
      <div className={styles.places}>
        <div className={styles.list}>
          {places.map(({ location, isUnlocked }) => (
            <ScrolledTo key={location.id} isWanted={location.id === chosen}>
              <CombatLocationTile location={location} isUnlocked={isUnlocked} />
            </ScrolledTo>
          ))}
        </div>
      </div>
    </HelpOverlayFrame>
  );
}

interface ScrolledToProps {
  /**
   * Counts at the first render only; later changes move nothing.
   */
  readonly isWanted: boolean;
  readonly children: ReactNode;
}

/** The map opens with the chosen place in its middle. */
function ScrolledTo({ isWanted, children }: ScrolledToProps) {
  const element = useRef<HTMLDivElement>(null);
  // A ref keeps its first value, so choosing another tile while the map is open doesn't make the
  // list jump.
  const wasWanted = useRef(isWanted);
  // A layout effect runs before the browser paints, so the list isn't first seen at its top. The
  // empty dependency list keeps later renders from scrolling it again.
  useLayoutEffect(() => {
    if (wasWanted.current) element.current?.scrollIntoView({ block: "center" });
  }, []);
  return <div ref={element}>{children}</div>;
}

/**
 * Leads to the gated places and draws nothing while `gatedSpotsButton` gives no look. The hook has
 * to stay above the early return, because React needs the same hooks in the same order at each
 * render.
 */
function GatedSpotsButton() {
  const look = useGame(gatedSpotsButton);
  if (!look) return null;
  return (
    <span className={styles.gate}>
      <LockableImage locked={look.isGrey}>
        <LabeledIconButton
          sign="gate"
          label={translateText("Show gated combat spots")}
          glowColour={look.glow}
          glowStrength={0.6}
          margins={[0, 0]}
          onTap={openGatedSpots}
        />
      </LockableImage>
    </span>
  );
}
