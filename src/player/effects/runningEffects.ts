import { allEffectConsumables } from "../../items/data/gearSets";
import { conditionsChanged } from "../../state/store";
import { getStoredActivePotions, setStoredActivePotions } from "../../state/values";
import { decodedLists, parseWholeNumber } from "../../state/valueTable";

/** A consumable whose effect runs, and since when. */
export interface RunningEffect {
  readonly itemId: number;
  readonly startMillis: number;
}

const entrySeparator = "``";
const decodedEffects = decodedLists<readonly RunningEffect[]>((texts) =>
  texts
    .map((text) => text.split(entrySeparator).map(parseWholeNumber))
    .map(([itemId = -1, startMillis = -1]) => ({ itemId, startMillis }))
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

/** Says whether others run now than before: what is merely taken anew changes nothing else. */
export function setRunningEffects(effects: readonly RunningEffect[]): boolean {
  const inOrder = [...effects].sort((one, other) => placeOf(one) - placeOf(other));
  const texts = inOrder.map(({ itemId, startMillis }) => itemId + entrySeparator + startMillis);
  const before = runningEffects();
  decodedEffects.note(texts, inOrder);
  setStoredActivePotions(texts);
  const isSame =
    before.length === inOrder.length &&
    before.every(({ itemId }, index) => itemId === inOrder[index]?.itemId);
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
