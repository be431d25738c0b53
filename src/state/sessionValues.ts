import { markChanged } from "./changes";

type SessionField<Value> = readonly [get: () => Value, set: (value: Value) => void];

/** A value that nobody keeps and that belongs to the window, whichever game it shows. */
export function session<Value>(initial: Value): SessionField<Value> {
  let current = initial;
  return [
    () => current,
    (value) => {
      if (Object.is(current, value)) return;
      current = value;
      markChanged();
    },
  ];
}

const forgetters: (() => void)[] = [];

/** A value that nobody keeps and that ends with its game, when another one takes its place. */
export function sessionOfGame<Value>(initial: Value): SessionField<Value> {
  const [get, set] = session(initial);
  forgetters.push(() => set(initial));
  return [get, set];
}

export function forgetSessionOfGame() {
  for (const forget of forgetters) forget();
}

const forgettersAtEcho: (() => void)[] = [];

/**
 * What the player has chosen among the things in the bags, or is asked about them. It also ends when an echo run
 * begins or ends: other bags are in use then, and the same item there isn't what the player meant.
 */
export function sessionUntilEcho<Value>(initial: Value): SessionField<Value> {
  const [get, set] = sessionOfGame(initial);
  forgettersAtEcho.push(() => set(initial));
  return [get, set];
}

export function forgetSessionAtEcho() {
  for (const forget of forgettersAtEcho) forget();
}
