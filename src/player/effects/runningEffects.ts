import { allEffectConsumables } from "../../content/items/gearSets";
import { spiceCadet } from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import { conditionsChanged } from "../../state/changes";
import { parseWholeNumber } from "../../state/valueFields";
import { getStoredActivePotions, setStoredActivePotions } from "../../state/values";

/** A consumable whose effect runs, and since when. */
export interface RunningEffect {
  readonly itemId: ItemId;
  readonly startMillis: number;
}

/**
 * The effect of which several can run at once. In some fights each defeat adds one, so no rule kept by
 * `whileConditionsHold` may ask for it: what it adds to a level is counted at each call.
 */
export const stackingEffect = spiceCadet;

/** Each of those that stack up lasts a minute, so no game comes near, unless its clock was ahead; a file can claim any number. */
export const mostEffects = 500;

const entrySeparator = "``";

/** They live as objects: in some fights each defeat adds one. */
let running: readonly RunningEffect[] = [];

/** For `putValueWhenNeeded`, which does nothing more when it gets the same function again. */
const asTexts = () => running.map(({ itemId, startMillis }) => itemId + entrySeparator + startMillis);

export function loadRunningEffects() {
  running = getStoredActivePotions()
    .slice(0, mostEffects)
    .map((text) => text.split(entrySeparator).map(parseWholeNumber))
    .map(([itemId = -1, startMillis = -1]) => ({ itemId: itemId as ItemId, startMillis }))
    .filter(({ itemId, startMillis }) => allEffectConsumables.includes(itemId) && startMillis >= 1)
    .sort((one, other) => placeOf(one) - placeOf(other));
  conditionsChanged();
}

/** Every effect that runs, in the order of the set of all consumables. An item that stacks up is there more than once. */
export function runningEffects(): readonly RunningEffect[] {
  return running;
}

let places: ReadonlyMap<number, number> | undefined;

function placeOf({ itemId }: RunningEffect) {
  places ??= new Map(allEffectConsumables.map((item, index) => [item, index]));
  return places.get(itemId) ?? -1;
}

/** Whether rules kept by `whileConditionsHold` may ask for it. */
export function isConditionEffect({ itemId }: RunningEffect) {
  return itemId !== stackingEffect;
}

/** The effects with one more, behind those that began before. */
export function withEffect(effects: readonly RunningEffect[], started: RunningEffect) {
  const place = placeOf(started);
  const next = effects.findIndex((effect) => placeOf(effect) > place);
  return effects.toSpliced(next < 0 ? effects.length : next, 0, started);
}

/** Takes effects in their order. Says whether others run now than before: what is merely taken anew changes nothing else. */
export function setRunningEffects(effects: readonly RunningEffect[]): boolean {
  const [before, after] = [running.filter(isConditionEffect), effects.filter(isConditionEffect)];
  running = effects;
  setStoredActivePotions(asTexts);
  const isSame =
    before.length === after.length && before.every(({ itemId }, index) => itemId === after[index]?.itemId);
  if (!isSame) conditionsChanged();
  return !isSame;
}

/** The items whose effects run, as often as they do. */
export function activePotions(): readonly ItemId[] {
  return runningEffects().map(({ itemId }) => itemId);
}

/** How many run of the one that stacks up. */
export function stackedEffects() {
  let count = 0;
  for (const { itemId } of running) if (itemId === stackingEffect) count += 1;
  return count;
}

export function isEffectRunning(itemId: ItemId) {
  return runningEffects().some((effect) => effect.itemId === itemId);
}

/** When the effect began; of an item that stacks up, when the oldest one did. */
export function effectStartMillis(itemId: ItemId): number | undefined {
  return runningEffects().find((effect) => effect.itemId === itemId)?.startMillis;
}
