declare global {
  interface Window {
    /** Stands in the page itself, which needs it when not even the game's first script arrives. */
    readonly allScriptsAnswer?: () => Promise<void>;
  }
}

const pageKey = "osrel-wilds-page";

/** Whether a script didn't arrive; one that fails while it runs is another matter. */
export function isMissingScript(error: unknown) {
  // "Failed to fetch dynamically imported module", "Importing a module script failed" and the like.
  return error instanceof Error && /\bmodule\b/i.test(error.message);
}

export async function scriptsAnswer() {
  await window.allScriptsAnswer?.();
}

/** Loads the game anew, which then goes on at this page. */
export function loadAnew(page = "") {
  try {
    sessionStorage.setItem(pageKey, page);
  } catch {
    // This page may keep nothing.
  }
  window.location.reload();
}

/** The page at which the game goes on, if it was loaded anew for it; asked only once. */
export function takePageToGoOn() {
  try {
    const page = sessionStorage.getItem(pageKey);
    sessionStorage.removeItem(pageKey);
    return page || undefined;
  } catch {
    return undefined;
  }
}
