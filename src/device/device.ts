import type { Chance } from "./chance";
import type { Clock } from "./clock";
import type { CodeScanner } from "./codeScanner";
import type { DeviceInfo } from "./deviceInfo";
import type { FilePicker } from "./filePicker";
import type { FileSharing } from "./fileSharing";
import type { FileFolder } from "./files";
import type { Links } from "./links";
import type { NetworkTime } from "./networkTime";
import type { Notifications } from "./notifications";
import type { Reports } from "./reports";
import type { SavedGames } from "./savedGames";
import type { SoleWindow } from "./soleWindow";
import type { Sound } from "./sound";
import type { KeyValueStorage } from "./storage";
import type { StoreReview } from "./storeReview";
import type { TideService } from "./tideService";
import type { Timers } from "./timers";
import type { TranslationFiles } from "./translationFiles";
import type { Visibility } from "./visibility";

/** Everything that the game asks of the phone. */
export interface Device {
  readonly clock: Clock;
  readonly timers: Timers;
  readonly chance: Chance;
  readonly storage: KeyValueStorage;
  readonly files: FileFolder;
  /** A second place for the most precious files, which outlives damage to the first. It is small. */
  readonly copies: FileFolder;
  readonly visibility: Visibility;
  readonly soleWindow: SoleWindow;
  readonly sound: Sound;
  readonly info: DeviceInfo;
  readonly fileSharing: FileSharing;
  readonly filePicker: FilePicker;
  readonly savedGames: SavedGames;
  readonly networkTime: NetworkTime;
  readonly tideService: TideService;
  readonly notifications: Notifications;
  readonly links: Links;
  readonly reports: Reports;
  readonly codeScanner: CodeScanner;
  readonly translationFiles: TranslationFiles;
  readonly storeReview: StoreReview;
}

/** The device in use. Whoever starts the game installs one first. */
export let device: Device;

export function installDevice(next: Device) {
  device = next;
}
