export interface LocalNotification {
  /** A later one with the same number takes its place. */
  readonly id: number;
  readonly title: string;
  readonly body: string;
  readonly delayMillis: number;
  /** As "#rrggbb", where the phone has a use for it. */
  readonly colour: string;
  /** What the phone's own settings call this kind and say about it. */
  readonly channelName: string;
  readonly channelDescription: string;
}

/** Tells the player something while the game isn't on the screen. */
export interface Notifications {
  /** This browser has none, whatever its settings say. */
  readonly isMissing?: boolean;
  /** Whether they come after the phone has closed the game, too. */
  readonly outliveGame: boolean;
  /** Whether the player has refused for good: they won't be asked again. */
  isRefused(): boolean;
  /** Asks the player, unless they have answered for good. */
  requestPermission(): Promise<boolean>;
  schedule(notification: LocalNotification): void;
  cancelAll(): void;
  /** Opens the phone's own settings of the game; absent where the game can't. */
  openSystemSettings?(): void;
}

export class MemoryNotifications implements Notifications {
  readonly outliveGame = true;
  isAllowed = true;
  isRefused = () => false;
  readonly scheduled = new Map<number, LocalNotification>();

  async requestPermission() {
    return this.isAllowed;
  }

  schedule(notification: LocalNotification) {
    this.scheduled.set(notification.id, notification);
  }

  cancelAll() {
    this.scheduled.clear();
  }
}
