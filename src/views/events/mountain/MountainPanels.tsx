/*
 * Draws the two corner panels that lie over the mountain board: on the left the way to cancel, the
 * peak's number and the price of a move, on the right the chosen team with its health and energy.
 * The numbers are read from the game through useGame, while the peak and whether the climb is lost
 * come in as props from the screen. Strength alone remembers something between renders, namely the
 * health and energy that the player last saw.
 */
import { type CSSProperties, useRef } from "react";
import { mountainExpeditionEvent } from "../../../content/events/ids";
import { healthSkill } from "../../../content/progression/ids";
import { skillDisplayName } from "../../../player/levels/skills";
import { isTossing } from "../../../rules/events/coinToss";
import { endMountainExpedition } from "../../../rules/events/mountain/mountainExpedition";
import { coldDamagePerMove } from "../../../rules/events/mountain/mountainStrength";
import { selectedTeam } from "../../../rules/events/seasonalEvents";
import { openTeamMemberPage } from "../../../rules/events/teamMembers";
import { getMountainEnergy, getMountainHealth } from "../../../state/values";
import { contrastingShade } from "../../../text/colours";
import { translateText } from "../../../text/translate";
import { CountingNumber } from "../../../ui/CountingNumber";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import { BoardCorner } from "../BoardCorner";
import { EndEventButton } from "../EndEventButton";
import styles from "./MountainPanels.module.css";
import { panelColour } from "./mountainColours";

/**
 * The cast is needed because CSSProperties doesn't know custom properties such as --border. Both
 * corners share this one object.
 */
const border = { "--border": contrastingShade(panelColour) } as CSSProperties;

interface ClimbPanelProps {
  readonly peakIndex: number;
  /**
   * Once the climb is lost, the cancel button is hidden by visibility and not left out, so it
   * can't be tapped but keeps its room and the peak box below doesn't jump.
   */
  readonly isLost: boolean;
}

/** The way out of the run, the peak and what a move costs. */
export function ClimbPanel({ peakIndex, isLost }: ClimbPanelProps) {
  return (
    <BoardCorner edge="top" side="left" style={border}>
      <EndEventButton
        label={translateText("Cancel Expedition?")}
        question={translateText("End Expedition?")}
        className={`${styles.panel} ${styles.cancel}`}
        style={{ visibility: isLost ? "hidden" : undefined }}
        onEnd={endMountainExpedition}
      />
      <PeakInfoBox peakIndex={peakIndex} />
    </BoardCorner>
  );
}

/**
 * The index counts from 0 and the player from 1, so index 2 is shown and spoken as peak 3. As an
 * image with a label, the box is read out as one sentence instead of loose signs and numbers.
 */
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
  // The faces go from the cheapest hire to the dearest: costs of 300, 100 and 200 are shown as
  // 100, 200, 300. toSorted makes a copy, so the team's own array keeps its order.
  const team = useGame(() => selectedTeam(mountainExpeditionEvent));
  return (
    <BoardCorner edge="top" side="right" style={border} isHidden={isHidden}>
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
    </BoardCorner>
  );
}

function Strength({ isHidden, isLost }: { readonly isHidden: boolean; readonly isLost: boolean }) {
  const health = useGame(getMountainHealth);
  const energy = useGame(getMountainEnergy);
  // After a toss both count from what the player has last seen.
  const seen = useRef({ health, energy });
  // The loss is tested first, so health drops to 0 even during a toss, and energy stays as last
  // seen. Otherwise a toss leaves the ref alone: if 30 health was seen and the state already says
  // 24, a render during the toss still gets 30, and the first one after it gets 24.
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
