export interface Tune {
  /** Names the files in which its parts lie. */
  readonly file: string;
  readonly seconds: number;
  /** 0 to 1; each tune is recorded so loud that all sound alike at their volumes. */
  readonly volume: number;
}

/** Plays the files below the game's assets. One that is missing or broken is silent and harms nothing. */
export interface Sound {
  /** Fetches short sounds ahead, so that each comes at its moment. */
  prepare(files: readonly string[]): void;
  playEffect(file: string, volume: number): void;
  /** Plays a tune over and over: from where it was paused, or from its start when it was stopped. */
  playMusic(tune: Tune): void;
  pauseMusic(): void;
  stopMusic(): void;
  /** Whether the player wants to hear nothing at all: then the phone's audio rests. */
  setSilent(isSilent: boolean): void;
}

/** Plays nothing and keeps what it was asked to play. */
export class RecordedSound implements Sound {
  readonly effects: { readonly file: string; readonly volume: number }[] = [];
  music: Tune | undefined;
  isMusicPaused = false;
  isSilent = false;
  /** How often a tune has begun from its start. */
  musicStarts = 0;

  prepare() {}

  playEffect(file: string, volume: number) {
    this.effects.push({ file, volume });
  }

  playMusic(tune: Tune) {
    if (this.music?.file !== tune.file) this.musicStarts += 1;
    this.music = tune;
    this.isMusicPaused = false;
  }

  pauseMusic() {
    this.isMusicPaused = true;
  }

  stopMusic() {
    this.music = undefined;
  }

  setSilent(isSilent: boolean) {
    this.isSilent = isSilent;
  }
}
