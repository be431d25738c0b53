export interface NetworkTime {
  /** Network time minus the device's, in milliseconds; fails when no server answers. */
  offsetMillis(): Promise<number>;
}

export class MemoryNetworkTime implements NetworkTime {
  offset: number | undefined;

  async offsetMillis() {
    if (this.offset === undefined) throw new Error("No time server answers.");
    return this.offset;
  }
}
