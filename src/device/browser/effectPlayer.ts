import { loadSound } from "./loadSound";

const mostAtOnce = 3;
/** An effect that comes later than this after its moment would only confuse. */
const longestDelayMillis = 250;

export class EffectPlayer {
  private readonly loaded = new Map<string, Promise<AudioBuffer | undefined>>();
  private readonly playing = new Set<AudioBufferSourceNode>();

  /** One after the other, so that the game itself can start meanwhile. */
  async prepare(files: readonly string[]) {
    for (const file of files) await this.load(file);
  }

  async play(file: string, volume: number, output: AudioNode | undefined) {
    const asked = performance.now();
    const buffer = await this.load(file);
    if (!buffer || !output || performance.now() - asked > longestDelayMillis) return;
    const [oldest] = this.playing;
    if (oldest && this.playing.size >= mostAtOnce) oldest.stop();
    const source = new AudioBufferSourceNode(output.context, { buffer });
    source.connect(new GainNode(output.context, { gain: Math.min(1, volume) })).connect(output);
    source.onended = () => this.playing.delete(source);
    this.playing.add(source);
    source.start();
  }

  stop() {
    for (const source of this.playing) source.stop();
  }

  private load(file: string) {
    const known = this.loaded.get(file);
    if (known) return known;
    const loading = loadSound(file, 44_100).then((buffer) => {
      // What couldn't be loaded is tried again the next time.
      if (!buffer) this.loaded.delete(file);
      return buffer;
    });
    this.loaded.set(file, loading);
    return loading;
  }
}
