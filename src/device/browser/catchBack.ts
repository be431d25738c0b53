/** Marks the entry that the page keeps in the history to lose. */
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

/** Some browsers only know the way back through the history. */
function catchByHistory(answer: () => void) {
  window.addEventListener("popstate", onPop);
  if (history.state !== ownEntry) history.pushState(ownEntry, "");
  answerPop = answer;
  return () => {
    answerPop = undefined;
  };
}

function onPop() {
  // Forward again, into the entry.
  if (history.state === ownEntry) return;
  const answer = answerPop;
  answerPop = undefined;
  // What the entry was kept for is closed by now: the player wants to leave.
  if (answer) answer();
  else history.back();
}
