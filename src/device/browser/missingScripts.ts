declare global {
  interface Window {
    /** Stands in the page itself, which needs it when not even the game's first script arrives. */
    readonly allScriptsAnswer?: () => Promise<void>;
  }
}

/** Whether a script didn't arrive; one that fails while it runs is another matter. */
export function isMissingScript(error: unknown) {
  // "Failed to fetch dynamically imported module", "Importing a module script failed" and the like.
  return error instanceof Error && /\bmodule\b/i.test(error.message);
}

export async function scriptsAnswer() {
  await window.allScriptsAnswer?.();
}
