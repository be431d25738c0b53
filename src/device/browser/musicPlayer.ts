import { loadSound } from "./loadSound";

/**
 * A tune lasts a whole number of seconds. Its file has a little more: the tune's end before the start,
 * and its start after the end. So it goes round without a seam wherever a browser cuts the file.
 */
const repeatedSeconds = 0.3;
const fadeSeconds = 0.4;
/** Two thirds of the memory that the usual 48,000 would take. */
const sampleRate = 32_000;

interface Voice {
  readonly source: AudioBufferSourceNode;
  readonly gain: GainNode;
  readonly startedAt: number;
}

/** Plays one tune over and over. */
export class MusicPlayer {
  isWanted = false;
  private file = "";
  private volume = 0;
  /** Where to go on after a pause, in seconds. */
  private position = 0;
  private voice: Voice | undefined;
  private buffer: Promise<AudioBuffer | undefined> | undefined;

  play(file: string, volume: number) {
    if (file !== this.file) {
      this.stop();
      this.file = file;
      this.buffer = undefined;
    }
    this.volume = volume;
    this.isWanted = true;
  }

  /** Sounds as soon as the tune is loaded, unless the player has chosen otherwise by then. */
  async start(output: AudioNode) {
    if (!this.isWanted || this.voice) return;
    this.buffer ??= loadSound(this.file, sampleRate);
    const asked = this.buffer;
    const buffer = await asked;
    if (asked !== this.buffer) return;
    if (!buffer) this.buffer = undefined;
    else if (this.isWanted && !this.voice) this.voice = this.startVoice(buffer, output);
  }

  pause() {
    this.isWanted = false;
    if (!this.voice) return;
    const { source, gain, startedAt } = this.voice;
    const now = source.context.currentTime;
    gain.gain.cancelScheduledValues(now).setTargetAtTime(0, now, fadeSeconds / 4);
    source.stop(now + fadeSeconds);
    this.position += now - startedAt;
    this.voice = undefined;
  }

  stop() {
    this.pause();
    this.position = 0;
  }

  private startVoice(buffer: AudioBuffer, output: AudioNode): Voice {
    const { context } = output;
    const length = Math.floor(buffer.duration);
    const source = new AudioBufferSourceNode(context, {
      buffer,
      loop: true,
      loopStart: repeatedSeconds,
      loopEnd: repeatedSeconds + length,
    });
    const gain = new GainNode(context, { gain: 0 });
    gain.gain.setTargetAtTime(this.volume, context.currentTime, fadeSeconds / 4);
    source.connect(gain).connect(output);
    this.position %= length;
    source.start(0, repeatedSeconds + this.position);
    return { source, gain, startedAt: context.currentTime };
  }
}
