export interface MusicTrack {
  readonly id: number;
  readonly title: string;
  readonly file: string;
  /** 0 to 1; each tune is recorded so loud that all sound alike at these volumes. */
  readonly volume: number;
  readonly colour: string;
  readonly lightShade: string;
  readonly darkShade: string;
}
