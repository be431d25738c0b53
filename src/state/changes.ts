let revision = 0;
let conditions = 0;
let watchersWillHear = false;
let watchersRest = false;
const watchers = new Set<() => void>();

/** Rises with every change; views compare it to know when to look again. */
export function storeRevision() {
  return revision;
}

export function watchStore(changed: () => void) {
  watchers.add(changed);
  return () => {
    watchers.delete(changed);
  };
}

export function markChanged() {
  revision += 1;
  if (!watchersRest) tellWatchers();
}

/** Spares the views every step of a long work; `tellWatchers` lets them look all the same. */
export function letWatchersRest(rest: boolean) {
  watchersRest = rest;
  tellWatchers();
}

export function tellWatchers() {
  if (watchersWillHear || watchers.size === 0) return;
  watchersWillHear = true;
  queueMicrotask(() => {
    watchersWillHear = false;
    for (const changed of watchers) changed();
  });
}

/**
 * How often something has changed that speeds, levels or bonuses depend on: gear, effects, perks, a new level.
 * It stays when only stacks, experience or health change.
 */
export function conditionChanges() {
  return conditions;
}

/** For what `putValue` can't see: another effect, the first or the last of an item in the bags. */
export function conditionsChanged() {
  conditions += 1;
}
