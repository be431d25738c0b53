/** The camera, looking for QR codes. */
export interface CodeScanner {
  /**
   * Shows in `view` what the camera sees and hands over the text of each code in sight until the returned
   * function is called. Fails when there is no camera or the player doesn't allow its use.
   */
  scan(view: HTMLVideoElement, found: (text: string) => void): Promise<() => void>;
}

/** Sees what a test holds before it. */
export class MemoryCodeScanner implements CodeScanner {
  private readonly watchers = new Set<(text: string) => void>();

  async scan(_view: unknown, found: (text: string) => void) {
    this.watchers.add(found);
    return () => {
      this.watchers.delete(found);
    };
  }

  holdUp(text: string) {
    for (const found of this.watchers) found(text);
  }
}
