export interface MusicTrack {
  readonly id: number;
  readonly title: string;
  /** Names the files in which its parts lie. */
  readonly file: string;
  readonly seconds: number;
  /** 0 to 1; each tune is recorded so loud that all sound alike at these volumes. */
  readonly volume: number;
  readonly colour: string;
  readonly lightShade: string;
  readonly darkShade: string;
}
