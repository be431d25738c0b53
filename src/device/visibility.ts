/** Tells when the player leaves the game and comes back. */
export interface Visibility {
  isVisible(): boolean;
  /** Calls `changed` on every change, and once more when the page is closed. */
  watch(changed: (visible: boolean) => void): () => void;
}

export class ManualVisibility implements Visibility {
  private visible = true;
  private readonly watchers = new Set<(visible: boolean) => void>();

  isVisible() {
    return this.visible;
  }

  watch(changed: (visible: boolean) => void) {
    this.watchers.add(changed);
    return () => this.watchers.delete(changed);
  }

  set(visible: boolean) {
    this.visible = visible;
    for (const changed of this.watchers) changed(visible);
  }
}
