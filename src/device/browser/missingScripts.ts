declare global {
  interface Window {
    /** Stands in the page itself, which needs it when not even the game's first script arrives. */
    readonly allScriptsAnswer?: (named?: string) => Promise<void>;
    /** Begins to fetch what the game itself needs, scripts and styles; does nothing in development. */
    readonly fetchGame?: () => void;
  }
}

/** Whether a script didn't arrive; one that fails while it runs is another matter. */
export function isMissingScript(error: unknown) {
  // "Failed to fetch dynamically imported module", "Importing a module script failed" and the like; WebKit says
  // "'text/html' is not a valid JavaScript MIME type" where a host gives a page instead.
  return error instanceof Error && /\bmodule\b|MIME type/i.test(error.message);
}

/** Ends once all that the page names can be had, or what of it the selector means. */
export async function scriptsAnswer(named?: string) {
  await window.allScriptsAnswer?.(named);
}
