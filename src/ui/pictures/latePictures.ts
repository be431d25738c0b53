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
    const hasAnswered = waiting.size === 0 || (await askFor(address, waiting));
    awaited.delete(address);
    if (hasAnswered) continue;
    // The last in line next time: the others needn't wait for a file that never comes.
    awaited.set(address, waiting);
    return;
  }
}

/** Others may begin to wait for the picture meanwhile. */
async function askFor(address: string, waiting: ReadonlySet<() => void>) {
  try {
    const answer = await fetch(address);
    await answer.blob();
    // One that isn't drawn yet stays a tile.
    if (answer.ok) for (const arrived of waiting) arrived();
    return answer.status < 500;
  } catch {
    return false;
  }
}
