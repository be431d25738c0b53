import { allEffectConsumables } from "../../items/data/gearSets";
import { spiceCadet } from "../../items/data/ids";
import { conditionsChanged } from "../../state/store";
import { getStoredActivePotions, setStoredActivePotions } from "../../state/values";
import { decodedLists, parseWholeNumber } from "../../state/valueTable";

/** A consumable whose effect runs, and since when. */
export interface RunningEffect {
  readonly itemId: number;
  readonly startMillis: number;
  /** As it is stored: there can be many, and the list changes often. */
  readonly text: string;
}

/**
 * The effect of which several can run at once. In some fights each defeat adds one, so what is kept while
 * conditions hold must not ask for it: the level of Attack is worked out at each blow.
 */
export const stackingEffect = spiceCadet;

/** Each of those that stack up lasts a minute, so no game comes near; a file can claim any number. */
const mostEffects = 500;

const entrySeparator = "``";

export function startedEffect(itemId: number, startMillis: number): RunningEffect {
  return { itemId, startMillis, text: itemId + entrySeparator + startMillis };
}

const decodedEffects = decodedLists<readonly RunningEffect[]>((texts) =>
  texts
    .slice(0, mostEffects)
    .map((text) => text.split(entrySeparator).map(parseWholeNumber))
    .map(([itemId = -1, startMillis = -1]) => startedEffect(itemId, startMillis))
    .filter(({ itemId, startMillis }) => allEffectConsumables.includes(itemId) && startMillis >= 1),
);

/** Every effect that runs, in the order of the set of all consumables. An item that stacks up is there more than once. */
export function runningEffects(): readonly RunningEffect[] {
  return decodedEffects.of(getStoredActivePotions());
}

let places: ReadonlyMap<number, number> | undefined;

function placeOf({ itemId }: RunningEffect) {
  places ??= new Map(allEffectConsumables.map((item, index) => [item, index]));
  return places.get(itemId) ?? -1;
}

function idsOfConditions(effects: readonly RunningEffect[]) {
  return effects.filter(({ itemId }) => itemId !== stackingEffect).map(({ itemId }) => itemId);
}

/** Says whether others run now than before: what is merely taken anew changes nothing else. */
export function setRunningEffects(effects: readonly RunningEffect[]): boolean {
  const inOrder = [...effects].sort((one, other) => placeOf(one) - placeOf(other));
  const texts = inOrder.map(({ text }) => text);
  const before = idsOfConditions(runningEffects());
  const after = idsOfConditions(inOrder);
  decodedEffects.note(texts, inOrder);
  setStoredActivePotions(texts);
  const isSame = before.length === after.length && before.every((itemId, index) => itemId === after[index]);
  if (!isSame) conditionsChanged();
  return !isSame;
}

/** The items whose effects run, as often as they do. */
export function activePotions(): readonly number[] {
  return runningEffects().map(({ itemId }) => itemId);
}

export function isEffectRunning(itemId: number) {
  return runningEffects().some((effect) => effect.itemId === itemId);
}

/** When the effect began; of an item that stacks up, when the oldest one did. */
export function effectStartMillis(itemId: number): number | undefined {
  return runningEffects().find((effect) => effect.itemId === itemId)?.startMillis;
}
