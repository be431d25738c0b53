/** The `history.state` of the entry that the player's way back removes in place of the page. */
const ownEntry = "open";

let answerPop: (() => void) | undefined;

/** Runs once when the player goes back, in place of leaving the page. The returned function lets them leave again. */
export function catchBack(answer: () => void) {
  return "CloseWatcher" in window ? catchByWatcher(answer) : catchByHistory(answer);
}

function catchByWatcher(answer: () => void) {
  const watcher = new CloseWatcher();
  watcher.onclose = answer;
  return () => watcher.destroy();
}

/** For browsers without `CloseWatcher`. */
function catchByHistory(answer: () => void) {
  window.addEventListener("popstate", onPop);
  if (history.state !== ownEntry) history.pushState(ownEntry, "");
  answerPop = answer;
  return () => {
    answerPop = undefined;
  };
}

function onPop() {
  // The player went forward again, into the entry.
  if (history.state === ownEntry) return;
  const answer = answerPop;
  answerPop = undefined;
  // Without an answer nothing is open any more: the player wants to leave.
  if (answer) answer();
  else history.back();
}
