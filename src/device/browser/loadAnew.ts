const pageKey = "osrel-wilds-page";

let playersPage: (() => string) | undefined;
let isUnderWay = false;

/** From now on the game goes on where the player is, whenever its page has to be loaded anew. */
export function followPlayer(currentPage: () => string) {
  playersPage = currentPage;
}

/** Whether this page makes way for a new one: what it still does is no part of the game any more. */
export function isLoadingAnew() {
  return isUnderWay;
}

/** Loads the game anew, which then goes on where the player is. */
export function loadAnew() {
  if (isUnderWay) return;
  isUnderWay = true;
  try {
    // One that hasn't come so far leaves the next one what it was told itself.
    if (playersPage) sessionStorage.setItem(pageKey, playersPage());
  } catch {
    // This page may keep nothing.
  }
  // A tap would only seem to count.
  document.body.inert = true;
  // A phone lets a page out of sight load nothing.
  if (document.hidden) document.addEventListener("visibilitychange", reload, { once: true });
  else reload();
}

function reload() {
  window.location.reload();
}

/** Each time anew: the player may have left again before the new page had come. */
export function loadAnewAfterBack() {
  isUnderWay = false;
  loadAnew();
}

/** The page at which the game goes on, if it was loaded anew; asked only once. */
export function takePageToGoOn() {
  try {
    const page = sessionStorage.getItem(pageKey);
    sessionStorage.removeItem(pageKey);
    return page || undefined;
  } catch {
    return undefined;
  }
}
