/*
 * WebKit freezes a page that the player leaves, to show it again when they come back. Whoever opens the game meanwhile
 * would wait for ever for what that page had begun in the database: all of it ends with the page.
 */

interface Running {
  readonly done: Promise<void>;
  commit(): void;
  abort(): void;
}

const underWay = new Set<Running>();
let isLeft = false;

/**
 * A page whose clock goes on for so long hasn't been left, whatever the browser has said: some phones only lay another
 * app over it.
 */
export const leftAfterMillis = 1000;

/** Whether the page gets no more answers. */
export function isPageLeft() {
  return isLeft;
}

/**
 * To be called for each transaction once its requests are made. What still waits for the page when the player leaves is
 * given up: it is younger than a blink. What is begun at that very moment, as the last write of all, ends without the
 * page if it is wanted.
 */
export function endWithPage(transaction: Running, { isWanted = false } = {}) {
  underWay.add(transaction);
  const forgetIt = () => underWay.delete(transaction);
  transaction.done.then(forgetIt, forgetIt);
  if (!isLeft) return;
  if (isWanted) transaction.commit();
  else transaction.abort();
}

/** The answers to all requests of a transaction, which ends with the page. */
export async function answersOf<const Requests extends readonly unknown[]>(
  transaction: Running,
  requests: Requests,
) {
  endWithPage(transaction);
  const [answers] = await Promise.all([Promise.all(requests), transaction.done]);
  return answers;
}

window.addEventListener("pagehide", ({ persisted }) => {
  isLeft = persisted;
  if (!persisted) return;
  for (const transaction of underWay) {
    try {
      transaction.abort();
    } catch {
      // It has just ended.
    }
  }
  setTimeout(comeBack, leftAfterMillis);
});
window.addEventListener("pageshow", comeBack);

function comeBack() {
  isLeft = false;
}
