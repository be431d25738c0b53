/** What a player tells the makers of the game. */
export interface Report {
  /** Tells reports of one player apart; it says nothing about who they are. */
  readonly id: number;
  readonly comment: string;
  readonly screenshot?: Blob;
}

export interface Reports {
  /** Whether this build has anybody to send reports to. */
  readonly hasRecipient: boolean;
  /** Fails when the report hasn't arrived. */
  send(report: Report): Promise<void>;
  /** Adds one to a number of the recipient's; nothing comes of it when it can't. */
  count(name: string): void;
  /** The game as the player sees it, without what is marked as left out. */
  takeScreenshot(): Promise<Blob | undefined>;
}

export const leftOutOfScreenshot = { "data-left-out-of-screenshot": true };

export class MemoryReports implements Reports {
  readonly sent: Report[] = [];
  readonly counted: string[] = [];
  hasRecipient = true;

  async send(report: Report) {
    this.sent.push(report);
  }

  count(name: string) {
    this.counted.push(name);
  }

  takeScreenshot = async () => new Blob(["picture"], { type: "image/png" });
}
