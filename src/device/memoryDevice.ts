import { seededChance } from "./chance";
import type { Clock } from "./clock";
import { MemoryCodeScanner } from "./codeScanner";
import type { Device } from "./device";
import { MemoryDeviceInfo } from "./deviceInfo";
import { MemoryFilePicker } from "./filePicker";
import { SharingRecorder } from "./fileSharing";
import { MemoryFiles, type StoredText } from "./files";
import { MemoryLinks } from "./links";
import { MemoryNetworkTime } from "./networkTime";
import { MemoryNotifications } from "./notifications";
import { MemoryReports } from "./reports";
import { MemorySavedGames } from "./savedGames";
import { onlyWindow } from "./soleWindow";
import { RecordedSound } from "./sound";
import { MemoryStorage, type StoredValue } from "./storage";
import { MemoryStoreReview } from "./storeReview";
import { MemoryTideService } from "./tideService";
import type { Timers } from "./timers";
import { MemoryTranslationFiles } from "./translationFiles";
import { ManualVisibility } from "./visibility";

interface PendingTimer {
  due: number;
  readonly period?: number;
  readonly run: () => void;
}

/** A clock that moves only when told to, running the timers that fall due on the way. */
export class ManualTime implements Clock, Timers {
  private readonly pending = new Set<PendingTimer>();
  private openedMillis: number;

  constructor(private millis: number) {
    this.openedMillis = millis;
  }

  now = () => this.millis;

  openFor = () => this.millis - this.openedMillis;

  after(delayMillis: number, run: () => void) {
    return this.add({ due: this.millis + Math.max(0, delayMillis), run });
  }

  every(periodMillis: number, run: () => void) {
    return this.add({ due: this.millis + periodMillis, period: periodMillis, run });
  }

  advance(millis: number) {
    const end = this.millis + millis;
    for (;;) {
      const next = this.firstDueBy(end);
      if (!next) break;
      this.millis = Math.max(this.millis, next.due);
      if (next.period) next.due += next.period;
      else this.pending.delete(next);
      next.run();
    }
    this.millis = end;
  }

  /** Moves the clock without running anything, as for a phone that sleeps. */
  sleep(millis: number) {
    this.millis += millis;
    this.openedMillis += millis;
    for (const timer of this.pending) timer.due = Math.max(timer.due, this.millis);
  }

  /** Sets the clock, as a player can; timers take as long as before. */
  setClock(millis: number) {
    for (const timer of this.pending) timer.due += millis - this.millis;
    this.openedMillis += millis - this.millis;
    this.millis = millis;
  }

  private add(timer: PendingTimer) {
    this.pending.add(timer);
    return () => {
      this.pending.delete(timer);
    };
  }

  private firstDueBy(end: number) {
    let first: PendingTimer | undefined;
    for (const timer of this.pending) {
      if (timer.due <= end && (!first || timer.due < first.due)) first = timer;
    }
    return first;
  }
}

export interface MemoryDevice extends Device {
  readonly time: ManualTime;
  readonly storage: MemoryStorage;
  readonly files: MemoryFiles;
  readonly copies: MemoryFiles;
  readonly visibility: ManualVisibility;
  readonly sound: RecordedSound;
  readonly fileSharing: SharingRecorder;
  readonly filePicker: MemoryFilePicker;
  readonly savedGames: MemorySavedGames;
  readonly networkTime: MemoryNetworkTime;
  readonly tideService: MemoryTideService;
  readonly notifications: MemoryNotifications;
  readonly links: MemoryLinks;
  readonly reports: MemoryReports;
  readonly codeScanner: MemoryCodeScanner;
  readonly translationFiles: MemoryTranslationFiles;
  readonly storeReview: MemoryStoreReview;
}

/** A whole device in memory, for tests, the console and the bench. */
export function memoryDevice({
  at = Date.UTC(2026, 0, 5, 12),
  seed = 1,
  values = new Map<string, StoredValue>(),
  texts = new Map<string, StoredText>(),
  copies = new Map<string, StoredText>(),
} = {}): MemoryDevice {
  const time = new ManualTime(at);
  return {
    time,
    clock: time,
    timers: time,
    chance: seededChance(seed),
    storage: new MemoryStorage(values),
    files: new MemoryFiles(time.now, texts),
    copies: new MemoryFiles(time.now, copies),
    visibility: new ManualVisibility(),
    soleWindow: onlyWindow,
    sound: new RecordedSound(),
    info: new MemoryDeviceInfo(),
    fileSharing: new SharingRecorder(),
    filePicker: new MemoryFilePicker(),
    savedGames: new MemorySavedGames(time.now),
    networkTime: new MemoryNetworkTime(),
    tideService: new MemoryTideService(),
    notifications: new MemoryNotifications(),
    links: new MemoryLinks(),
    reports: new MemoryReports(),
    codeScanner: new MemoryCodeScanner(),
    translationFiles: new MemoryTranslationFiles(),
    storeReview: new MemoryStoreReview(),
  };
}
