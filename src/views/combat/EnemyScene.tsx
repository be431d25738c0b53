import { useEffect, useLayoutEffect, useRef, useState } from "react";
import { enemiesOfLocation, enemyById, enemyImageKey } from "../../catalogue/enemies";
import { itemForId } from "../../catalogue/itemLookup";
import {
  antechamberLocation,
  conjuredCombatLocation,
  deepWaterLocation,
  kopiaklahsEnemy,
  krakalakenEnemy,
  throneRoomLocation,
} from "../../content/combat/ids";
import type { CombatLocation, EnemyDefinition } from "../../content/combat/types";
import { countItemInInventory } from "../../player/bags/bags";
import { currentEnemy, enemyHealth, fullEnemyHealth } from "../../player/fight/currentEnemy";
import { getItemImageFile } from "../../player/knowledge/itemPictures";
import { conjureTokenForEnemy, selectedConjuredEnemy } from "../../rules/combat/conjureTokens";
import { brazierPictures } from "../../rules/combat/defeat";
import { getLastDamageToEnemy } from "../../rules/combat/fightDisplay";
import { isCombatLocationAvailable } from "../../rules/combat/locationAvailability";
import { locationPicture } from "../../rules/combat/locationPictures";
import { isFightShown } from "../../rules/combat/selectedLocation";
import { openCard } from "../../state/pages/pages";
import { formatAbbreviatedCount } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { fittingLineSize } from "../../ui/fittingSize";
import { messagesRiseHere } from "../../ui/overlays/messageSpot";
import { LockableImage } from "../../ui/pictures/LockableImage";
import { Picture, preloadPictures } from "../../ui/pictures/Picture";
import { PictureFrames } from "../../ui/pictures/PictureFrames";
import { isVeryTallScreen } from "../../ui/sizes";
import { useGame } from "../../ui/useGame";
import { ArborionBest, ArborionLast } from "./ArborionTimes";
import { DamageGlow } from "./DamageGlow";
import styles from "./EnemyScene.module.css";
import { FoldingSquares } from "./FoldingSquares";
import { RegionBadges } from "./RegionBadges";

/** How wide the frame is, in percent of the game's; the largest enemies need more room. */
const frameWidths: ReadonlyMap<number, number> = new Map([
  [throneRoomLocation, 65],
  [deepWaterLocation, 60],
  [antechamberLocation, 53],
]);
const usualWidth = 42;

interface EnemySceneProps {
  readonly location: CombatLocation;
}

/** Whoever stands at a place before its picture, with all that belongs to the enemy. */
export function EnemyScene({ location }: EnemySceneProps) {
  useEffect(
    () => preloadPictures(() => [...enemiesOfLocation(location).flatMap(enemyFrames), ...brazierPictures]),
    [location],
  );
  return (
    <div className={styles.scene}>
      <div className={styles.side}>
        <ArborionLast location={location} />
      </div>
      <EnemyFrame location={location} />
      <div className={styles.side}>
        <ArborionBest location={location} />
        <TokenCount location={location} />
      </div>
    </div>
  );
}

/** It lights up when something special hurts the enemy, and tells where the enemy is at home. */
function EnemyFrame({ location }: EnemySceneProps) {
  const width = (frameWidths.get(location.id) ?? usualWidth) + (isVeryTallScreen() ? 10 : 0);
  return (
    <div className={styles.frame} style={{ width: `calc(${width} * var(--w))` }} {...messagesRiseHere}>
      <DamageGlow />
      <EnemyPortrait key={location.id} location={location} room={width - 5} />
      <RegionBadges location={location} />
    </div>
  );
}

function enemyFrames(enemy: EnemyDefinition) {
  return [0, 1, 2].map((frame) => `${enemyImageKey(enemy)}${frame}.png`);
}

interface EnemyPortraitProps extends EnemySceneProps {
  /** For the name, in percent of the game's width. */
  readonly room: number;
}

function EnemyPortrait({ location, room }: EnemyPortraitProps) {
  const present = useGame(() => currentEnemy(location.id));
  const isAvailable = useGame(() => isCombatLocationAvailable(location));
  // The beaten one stays in sight while it sinks.
  const [last, setLast] = useState(present);
  if (present !== undefined && present !== last) setLast(present);
  const enemy = enemyById(last);
  return (
    <>
      <span className={styles.place} data-closed={!isAvailable || undefined}>
        <Picture name={locationPicture(location)} className={styles.landscape} />
      </span>
      {present === undefined && <FoldingSquares location={location.id} />}
      {enemy && (
        <button
          type="button"
          className={styles.portrait}
          data-beaten={present === undefined || undefined}
          disabled={present === undefined}
          onClick={() => openCard("EnemyInfoView", enemy.id)}
        >
          <span className="only-spoken">{translateText("Show drops for:")} </span>
          <LockableImage locked={!isAvailable}>
            <EnemyPicture enemy={enemy} moves={isAvailable} />
          </LockableImage>
          <EnemyName enemy={enemy} room={room} />
        </button>
      )}
      {present !== undefined && <EnemyHealthLine location={location} />}
    </>
  );
}

/** On one line: a second one would take a part of the enemy's height. */
function EnemyName({ enemy, room }: { readonly enemy: EnemyDefinition; readonly room: number }) {
  const name = translateText(enemy.name);
  return (
    <span
      className={styles.name}
      style={{ fontSize: fittingLineSize(17, room, name) }}
      data-plain={enemy.id === kopiaklahsEnemy || undefined}
    >
      {name}
    </span>
  );
}

/** A blow moves the enemy back for a moment. */
function EnemyPicture({ enemy, moves }: { readonly enemy: EnemyDefinition; readonly moves: boolean }) {
  const picture = useRef<HTMLSpanElement>(null);
  const last = useGame(getLastDamageToEnemy);
  const seen = useRef(last);
  useLayoutEffect(() => {
    if (seen.current === last) return;
    seen.current = last;
    if (last.amount > 0 && isFightShown()) recoil(picture.current);
  }, [last]);
  const look = enemy.id === krakalakenEnemy ? `${styles.enemy} ${styles.wide}` : styles.enemy;
  return (
    <span className={look} ref={picture}>
      {moves ? (
        <PictureFrames pictures={enemyFrames(enemy)} order="back and forth" className={styles.picture} />
      ) : (
        <Picture name={`${enemyImageKey(enemy)}1.png`} className={styles.picture} />
      )}
    </span>
  );
}

function recoil(element: HTMLElement | null) {
  if (window.matchMedia("(prefers-reduced-motion: reduce)").matches) return;
  const struck = { transform: "translate(4%, -2%) rotate(4deg)", offset: 0.3 };
  element?.animate([{ transform: "none" }, struck, { transform: "none" }], {
    duration: 260,
    easing: "ease-out",
  });
}

function EnemyHealthLine({ location }: EnemySceneProps) {
  const part = useGame(() => enemyHealth(location.id) / Math.max(1, fullEnemyHealth(location.id)));
  return (
    <span className={styles.health} aria-hidden>
      <span className={styles.healthLeft} data-fill style={{ scale: `${part} 1` }} />
    </span>
  );
}

/** How often the enemy can still be called. */
function TokenCount({ location }: EnemySceneProps) {
  const token = useGame(() => tokenOf(location));
  const count = useGame(() => (token === undefined ? 0 : countItemInInventory(token)));
  const item = itemForId(token);
  return (
    item && (
      <span className={styles.token}>
        <Picture name={getItemImageFile(item)} className={styles.tokenPicture} />
        {formatAbbreviatedCount(count)}
      </span>
    )
  );
}

function tokenOf({ id }: CombatLocation) {
  const enemy = currentEnemy(id) ?? (id === conjuredCombatLocation ? selectedConjuredEnemy() : undefined);
  return enemy === undefined ? undefined : conjureTokenForEnemy(enemy);
}
