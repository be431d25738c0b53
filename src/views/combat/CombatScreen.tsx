/*
 * Puts together the combat page for the selected place: the scene and stats of the enemy, the
 * timers, weapon and style, the controls, tomes and health. The page reads the selected place and
 * passes it to the scene and the stats line; the other parts take no place from it. Which tome
 * slot has its chooser open is kept in shared game state, so the chooser at the end of the page
 * can follow it without a link to the slot views.
 */
import { useRef } from "react";
import { combatLocationById } from "../../catalogue/enemies";
import type { CombatLocation } from "../../content/combat/types";
import { firstTomeSlot, secondTomeSlot } from "../../content/inventory/ids";
import { getSlotWithOpenChooser, setSlotWithOpenChooser } from "../../player/activity/openChooser";
import { isTutorialUnderWay } from "../../player/knowledge/tutorialStep";
import { isDeepWaterNew } from "../../rules/combat/isDeepWaterNew";
import { isFightShown, selectedCombatLocation, toggleCombat } from "../../rules/combat/selectedLocation";
import { openWithFirstHelp } from "../../rules/help/firstHelps";
import { openScreenHelp } from "../../rules/help/openScreenHelp";
import { getHasSeenCombatHelp } from "../../state/values";
import { tones } from "../../text/colours";
import { translateText } from "../../text/translate";
import { PageHeader } from "../../ui/bars/PageHeader";
import { EquipmentChooser } from "../../ui/overlays/EquipmentChooser";
import { useGame } from "../../ui/useGame";
import { ActivityControlBar } from "../skills/ActivityControlBar";
import styles from "./CombatScreen.module.css";
import { CombatStyleChooser } from "./CombatStyleChooser";
import { EnemyScene } from "./EnemyScene";
import { EnemyStatsLine } from "./EnemyStatsLine";
import { EnemyTimerRow, PlayerTimerRow } from "./FightTimerRow";
import { HealthButton } from "./HealthButton";
import { TomeSlotView } from "./TomeSlotView";
import { WeaponPanel } from "./WeaponPanel";

/** The page of fights: one place, who stands there, and what the player has against it. */
export function CombatScreen() {
  // Watches the identifier, a plain value that stays equal until another place is selected, and
  // looks the place up from it below.
  const id = useGame(() => selectedCombatLocation().id);
  // The help button glows until this becomes true.
  const hasSeenHelp = useGame(getHasSeenCombatHelp);
  // While the tutorial leads the player, the header gets no help action.
  const isLed = useGame(isTutorialUnderWay);
  // Marks the row with the fight controls and tomes, so that the chooser can be placed above it.
  const controls = useRef<HTMLDivElement>(null);
  // The cast rests on the identifier coming from the selected place itself, so the lookup is
  // expected to find it.
  const location = combatLocationById(id) as CombatLocation;
  return (
    <div className={styles.page}>
      <PageHeader
        title={translateText(location.name)}
        forceGlow={!hasSeenHelp}
        onHelp={isLed ? undefined : () => openScreenHelp("combat")}
      />
      <div className={styles.rows}>
        <EnemyScene location={location} />
        <EnemyStatsLine location={location} />
        <div className={styles.timers}>
          <PlayerTimerRow />
          <EnemyTimerRow />
        </div>
        <div className={styles.row}>
          <WeaponPanel />
          <CombatStyleChooser />
        </div>
        <div className={styles.row} ref={controls}>
          <FightControls />
          <div className={styles.tomes}>
            <TomeSlotView slot={firstTomeSlot} />
            <TomeSlotView slot={secondTomeSlot} />
          </div>
        </div>
        <div className={styles.health}>
          <HealthButton />
        </div>
      </div>
      <TomeChooser above={controls} />
    </div>
  );
}

const colour = "#e69f00";

/**
 * Starting and stopping share one toggle, and isRunning decides which of them the bar offers. The
 * button for choosing a place is highlighted while Deep Water is new; otherwise highlightChooser
 * is false. Choosing goes through openWithFirstHelp, which gets the map along with the card that
 * explains the Combat Level.
 */
function FightControls() {
  const isRunning = useGame(isFightShown);
  const isNew = useGame(isDeepWaterNew);
  return (
    <ActivityControlBar
      colour={colour}
      running={isRunning}
      startLabel="Start combat"
      stopLabel="Stop combat"
      chooserLabel="Choose combat spot"
      fixedHeight={false}
      noLeftInset
      neverShowCount
      highlightChooser={isNew && tones.news}
      onStart={toggleCombat}
      onChoose={() => openWithFirstHelp("CombatLocationMap", "CombatLevelOverlay")}
    />
  );
}

/**
 * The type of above is taken from EquipmentChooser, to which it is passed on unchanged.
 */
function TomeChooser({ above }: Pick<Parameters<typeof EquipmentChooser>[0], "above">) {
  const slot = useGame(getSlotWithOpenChooser);
  // The open slot may be one that has nothing to do with tomes, or undefined if none is open; this
  // page shows a chooser for neither.
  if (slot !== firstTomeSlot && slot !== secondTomeSlot) return null;
  // Clearing the slot is what closes the chooser, both after equipping a tome and on leaving
  // without one.
  const close = () => setSlotWithOpenChooser(undefined);
  return <EquipmentChooser slot={slot} colour="#444444" onEquipped={close} onClose={close} above={above} />;
}
