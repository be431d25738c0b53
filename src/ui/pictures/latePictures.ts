import { rest } from "../../device/rest";

const pauseMillis = 3000;

/** Pictures that didn't arrive, by their addresses, each with the views that wait for it. */
const awaited = new Map<string, Set<() => void>>();
let isAsking = false;

/** Asks for a picture again until it can be had; ends the waiting when called. */
export function waitForPicture(address: string, arrived: () => void) {
  const waiting = awaited.get(address) ?? new Set();
  awaited.set(address, waiting.add(arrived));
  if (!isAsking) void askAgain();
  return () => {
    waiting.delete(arrived);
  };
}

async function askAgain() {
  isAsking = true;
  while (awaited.size > 0) {
    await rest(pauseMillis);
    await fetchAwaited();
  }
  isAsking = false;
}

async function fetchAwaited() {
  for (const [address, waiting] of [...awaited]) {
    // Others may begin to wait for the picture meanwhile.
    const isThere = waiting.size > 0 && (await canBeHad(address));
    awaited.delete(address);
    if (isThere === undefined) {
      // The last in line next time: the others needn't wait for a file that never comes.
      awaited.set(address, waiting);
      return;
    }
    // One that isn't drawn yet stays a tile.
    if (isThere) for (const arrived of waiting) arrived();
  }
}

/** Nothing while no answer comes. */
async function canBeHad(address: string) {
  try {
    const answer = await fetch(address);
    await answer.blob();
    return answer.status < 500 ? answer.ok : undefined;
  } catch {
    return undefined;
  }
}
