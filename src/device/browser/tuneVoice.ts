import type { Tune } from "../sound";
import { loadSound } from "./loadSound";

/**
 * A tune lies in files of so many seconds: to decode it whole stops a slow phone for a second and takes 40 MB, and
 * taps would still notice parts of twice this length.
 */
const partSeconds = 2.5;
/** Each file has a little of what comes before and after its part, wherever a browser cuts it. */
const marginSeconds = 0.2;
/** So long one part passes into the next; nobody hears it, as both have the same to play. */
const joinSeconds = 0.02;
const fadeSeconds = 0.4;
/** So many always wait behind the one that plays. */
const partsWaiting = 2;
/** Two thirds of the memory that the usual 48,000 would take. */
const sampleRate = 32_000;

/** A tune from where it begins to sound until it is paused. */
export class TuneVoice {
  private isOver = false;
  private readonly gain: GainNode;
  private readonly sources = new Set<AudioBufferSourceNode>();
  /** When all parts so far are over, by the clock of the output. */
  private playedUntil = 0;
  private lastPart = Promise.resolve();

  /** @param position the second of the tune up to which parts are lined up, from its start on */
  constructor(
    private readonly tune: Tune,
    private position: number,
    output: AudioNode,
  ) {
    const { context } = output;
    this.gain = new GainNode(context, { gain: 0 });
    this.gain.gain.setTargetAtTime(tune.volume, context.currentTime, fadeSeconds / 4);
    this.gain.connect(output);
    for (let part = 0; part <= partsWaiting; part += 1) this.lineUp();
  }

  /** Fades out, and tells the second of the tune that was reached. */
  end() {
    const now = this.gain.context.currentTime;
    this.isOver = true;
    this.gain.gain.cancelScheduledValues(now).setTargetAtTime(0, now, fadeSeconds / 4);
    for (const source of this.sources) source.stop(now + fadeSeconds);
    const { seconds } = this.tune;
    return (this.position - Math.max(0, this.playedUntil - now) + seconds) % seconds;
  }

  private lineUp() {
    this.lastPart = this.lastPart.then(() => this.playNextPart());
  }

  private async playNextPart() {
    if (this.isOver) return;
    const { file, seconds } = this.tune;
    const part = Math.floor(this.position / partSeconds);
    const buffer = (await loadSound(file.replace(".mp3", `_${part}.mp3`), sampleRate)) ?? silence();
    if (this.isOver) return;
    const end = Math.min((part + 1) * partSeconds, seconds);
    const length = end - this.position;
    const start = Math.max(this.playedUntil, this.gain.context.currentTime);
    this.play(buffer, start, marginSeconds + this.position - part * partSeconds, length);
    this.playedUntil = start + length;
    this.position = end % seconds;
  }

  private play(buffer: AudioBuffer, start: number, offset: number, length: number) {
    const { context } = this.gain;
    const source = new AudioBufferSourceNode(context, { buffer });
    const join = new GainNode(context, { gain: 0 });
    join.gain
      .setValueAtTime(0, start)
      .linearRampToValueAtTime(1, start + joinSeconds)
      .setValueAtTime(1, start + length)
      .linearRampToValueAtTime(0, start + length + joinSeconds);
    source.connect(join).connect(this.gain);
    source.onended = () => {
      this.sources.delete(source);
      this.lineUp();
    };
    this.sources.add(source);
    source.start(start, offset, length + joinSeconds);
  }
}

/** In place of a part that can't be had: the next ones may be there, or the connection may be back by then. */
function silence() {
  return new AudioBuffer({ length: (partSeconds + 2 * marginSeconds) * sampleRate, sampleRate });
}
