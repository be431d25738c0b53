import { useLayoutEffect, useRef, useState } from "react";
import { gatedSpotsButton, normalLocationTiles, openGatedSpots } from "../../rules/combat/locationMap";
import { selectedCombatLocation } from "../../rules/combat/selectedLocation";
import { closeCard, openCard } from "../../state/pages/pages";
import { translateText } from "../../text/translate";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { useGrowingList } from "../../ui/listInParts";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { LockableImage } from "../../ui/pictures/LockableImage";
import { useGame } from "../../ui/useGame";
import { CombatLevelPanel } from "../progression/CombatLevelPanel";
import styles from "./CombatLocationMap.module.css";
import { CombatLocationTile } from "./CombatLocationTile";

/** So many places lie above the chosen one at first, and so many fill the screen. */
const placesAbove = 3;
const placesInSight = 6;

/** All places to fight at that the player's level opens, and the next ones. */
export function CombatLocationMap() {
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
      <Places />
    </HelpOverlayFrame>
  );
}

/** Opens with the chosen place in its middle. */
function Places() {
  const places = useGame(normalLocationTiles);
  const [start] = useState(() =>
    places.findIndex(({ location }) => location.id === selectedCombatLocation().id),
  );
  // The places in sight are there at once, those above and below follow while the player looks.
  const around = useGrowingList(0, 3, places.length);
  const first = Math.max(0, start - placesAbove - around);
  const shown = places.slice(first, Math.max(start + placesAbove + 1, placesInSight) + around);
  const area = useRef<HTMLDivElement>(null);
  const chosen = useRef<HTMLDivElement>(null);
  const chosenTop = useRef<number>(undefined);
  useLayoutEffect(() => {
    if (!area.current || !chosen.current) return;
    const { offsetTop: top } = chosen.current;
    if (chosenTop.current === undefined) chosen.current.scrollIntoView({ block: "center" });
    // What is new above it doesn't move it.
    else area.current.scrollTop += top - chosenTop.current;
    chosenTop.current = top;
  }, [first]);
  return (
    <div className={styles.places} ref={area}>
      <div className={styles.list}>
        {shown.map(({ location, isUnlocked }, place) => (
          <div key={location.id} ref={first + place === start ? chosen : undefined}>
            <CombatLocationTile location={location} isUnlocked={isUnlocked} />
          </div>
        ))}
      </div>
    </div>
  );
}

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
