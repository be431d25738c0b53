import { type CSSProperties, useRef, useState } from "react";
import { isTossing } from "../../../events/coinToss";
import { mountainExpeditionEvent } from "../../../events/data/ids";
import { selectedTeam } from "../../../events/seasonalEvents";
import { openTeamMemberPage } from "../../../events/teamMembers";
import { skillDisplayName } from "../../../player/levels/skills";
import { healthSkill } from "../../../progression/data/ids";
import { setMoreMenuOpen } from "../../../state/pages";
import { getMountainEnergy, getMountainHealth } from "../../../state/values";
import { contrastingShade } from "../../../text/colours";
import { translateText } from "../../../text/translate";
import { CountingNumber } from "../../../ui/CountingNumber";
import { ConfirmCancelDialog } from "../../../ui/overlays/ConfirmCancelDialog";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import { endMountainExpedition } from "../mountainExpedition";
import { coldDamagePerMove } from "../mountainStrength";
import styles from "./MountainPanels.module.css";
import { panelColour } from "./mountainColours";

const border = { "--border": contrastingShade(panelColour) } as CSSProperties;

/** The way out of the run, the peak and what a move costs. */
export function ClimbPanel({ peakIndex }: { readonly peakIndex: number }) {
  const [isAsking, setIsAsking] = useState(false);
  return (
    <div className={styles.left} style={border}>
      <button
        type="button"
        className={`${styles.panel} ${styles.cancel}`}
        aria-label={translateText("Cancel Expedition?")}
        onClick={() => setIsAsking(true)}
      >
        <Picture name="pixel_x.png" className={styles.cross} />
      </button>
      <PeakInfoBox peakIndex={peakIndex} />
      {isAsking && (
        <ConfirmCancelDialog
          title={translateText("End Expedition?")}
          onConfirm={() => {
            setMoreMenuOpen(false);
            setIsAsking(false);
            endMountainExpedition();
          }}
          onCancel={() => setIsAsking(false)}
        />
      )}
    </div>
  );
}

function PeakInfoBox({ peakIndex }: { readonly peakIndex: number }) {
  const cost = useGame(coldDamagePerMove);
  const label = translateText(
    "Peak #{}\nMove Cost: {} {}",
    peakIndex + 1,
    cost,
    skillDisplayName(healthSkill),
  );
  return (
    <div className={`${styles.panel} ${styles.lines}`} role="img" aria-label={label}>
      <span className={styles.line}>
        <Picture name="triangle.png" className={styles.sign} />
        {peakIndex + 1}
      </span>
      <span className={styles.line}>
        <Picture name="hp_icon.png" className={styles.sign} />
        <span className={styles.loss}>-{cost}</span>
      </span>
    </div>
  );
}

/** Who climbs, and how strong they are; a toss hides it, so that it can't give the result away. */
export function TeamPanel({ isLost }: { readonly isLost: boolean }) {
  const isHidden = useGame(() => isTossing(mountainExpeditionEvent));
  const team = useGame(() => selectedTeam(mountainExpeditionEvent));
  return (
    <div className={styles.right} style={border} data-hidden={isHidden || undefined}>
      {team.length > 0 && (
        <div className={styles.team}>
          {team
            .toSorted((one, other) => one.hireCost - other.hireCost)
            .map(({ id, name, faceImage }) => (
              <button
                key={id}
                type="button"
                className={`${styles.panel} ${styles.face}`}
                aria-label={translateText(name)}
                onClick={() => openTeamMemberPage(mountainExpeditionEvent, id)}
              >
                <Picture name={faceImage} className={styles.facePicture} />
              </button>
            ))}
        </div>
      )}
      <Strength isHidden={isHidden} isLost={isLost} />
    </div>
  );
}

function Strength({ isHidden, isLost }: { readonly isHidden: boolean; readonly isLost: boolean }) {
  const health = useGame(getMountainHealth);
  const energy = useGame(getMountainEnergy);
  // After a toss both count from what the player has last seen.
  const seen = useRef({ health, energy });
  if (isLost) seen.current = { ...seen.current, health: 0 };
  else if (!isHidden) seen.current = { health, energy };
  const shown = seen.current;
  return (
    <div
      className={`${styles.panel} ${styles.lines}`}
      role="img"
      aria-label={translateText("Health: {}\nEnergy: {}", shown.health, shown.energy)}
    >
      <span className={styles.line}>
        <Picture name="hp_icon.png" className={styles.sign} />
        <CountingNumber value={shown.health} />
      </span>
      <span className={styles.line}>
        <Picture name="energy.png" className={styles.sign} />
        <CountingNumber value={shown.energy} />
      </span>
    </div>
  );
}
