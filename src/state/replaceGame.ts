import { loadAllState, presentOpening, withPlayPaused } from "./gameLoop";
import { session } from "./sessionValues";
import { copyOfAllValues, everythingWritten, replaceAllValues, resumeWriting, suspendWriting } from "./store";

let lastWork: Promise<unknown> = Promise.resolve();
let openingOfWork = presentOpening();

/** Does one work after the other; a game that was opened anew doesn't wait for those that were begun before. */
function inTurn<Result>(work: () => Result | Promise<Result>): Promise<Result> {
  if (openingOfWork !== presentOpening()) lastWork = Promise.resolve();
  openingOfWork = presentOpening();
  const done = lastWork.then(work);
  lastWork = done.catch(() => {});
  return done;
}

/** Rises when another game takes the place of the running one; what a screen remembers ends with its game. */
export const [getGameNumber, setGameNumber] = session(1);

/**
 * Puts another game in place of the running one, and says whether that is on disk now. If not,
 * the running game goes on as it was. Nothing plays meanwhile, and a second call waits for the first.
 */
export function replaceGame(putOther: () => void | Promise<void>): Promise<boolean> {
  return inTurn(() => withPlayPaused(() => tryToReplaceGame(putOther)));
}

/**
 * Does something with the running game that takes several turns, and lets no other one take its place
 * meanwhile. Nothing is done when another one has already, so that it was not meant.
 */
export function whileGameStays<Result>(work: () => Promise<Result>): Promise<Result | undefined> {
  const meant = getGameNumber();
  return inTurn(() => (getGameNumber() === meant ? work() : undefined));
}

async function tryToReplaceGame(putOther: () => void | Promise<void>) {
  const previous = copyOfAllValues();
  const openedAs = presentOpening();
  try {
    await withDiskHeld(putOther);
    await everythingWritten();
  } catch (error) {
    console.error("Import Error: ", error);
    if (openedAs !== presentOpening()) return false;
    replaceAllValues(previous);
    loadAllState();
    return false;
  }
  setGameNumber(getGameNumber() + 1);
  return true;
}

/** The disk keeps the old game until the other one is complete. */
async function withDiskHeld(work: () => void | Promise<void>) {
  suspendWriting();
  try {
    await work();
  } finally {
    resumeWriting();
  }
}
