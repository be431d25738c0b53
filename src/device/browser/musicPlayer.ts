import type { Tune } from "../sound";
import { TuneVoice } from "./tuneVoice";

/** Plays one tune over and over. */
export class MusicPlayer {
  isWanted = false;
  private tune: Tune | undefined;
  /** Where to go on after a pause, in seconds. */
  private position = 0;
  private voice: TuneVoice | undefined;

  play(tune: Tune) {
    if (tune.file !== this.tune?.file) this.stop();
    this.tune = tune;
    this.isWanted = true;
  }

  start(output: AudioNode) {
    if (!this.isWanted || !this.tune || this.voice) return;
    this.voice = new TuneVoice(this.tune, this.position, output);
  }

  pause() {
    this.isWanted = false;
    this.endVoice();
  }

  stop() {
    this.pause();
    this.position = 0;
  }

  private endVoice() {
    if (this.voice) this.position = this.voice.end();
    this.voice = undefined;
  }
}
