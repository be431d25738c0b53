import type { Sound } from "../sound";

const mostEffectsAtOnce = 3;
/** An effect that comes later than this after its moment would only confuse. */
const longestDelayMillis = 250;
/**
 * A tune lasts a whole number of seconds. Its file has a little more: the end before the start, and
 * the start after the end. So it goes round without a seam wherever a browser cuts the file.
 */
const repeatedSeconds = 0.3;
const fadeSeconds = 0.4;
/** Halves what a tune takes in memory next to the usual 48,000. */
const musicSampleRate = 32_000;
/** The files leave room below full level, for the volumes that the game asks for. */
const overallGain = 2.8;

interface Tune {
  readonly file: string;
  volume: number;
  /** Where to go on after a pause, in seconds. */
  position: number;
  source?: AudioBufferSourceNode;
  output?: GainNode;
  startedAt: number;
}

export class BrowserSound implements Sound {
  private context: AudioContext | undefined;
  private output: GainNode | undefined;
  private readonly effects = new Map<string, Promise<AudioBuffer | undefined>>();
  private readonly playing: AudioBufferSourceNode[] = [];
  private tune: Tune | undefined;
  private tuneBuffer: { readonly file: string; readonly loaded: Promise<AudioBuffer | undefined> } | undefined;
  private isMusicWanted = false;

  constructor() {
    // Browsers keep a page silent until the player has touched it; calls interrupt it again.
    const wake = () => this.wake();
    for (const event of ["pointerup", "keydown"]) addEventListener(event, wake, { capture: true, passive: true });
  }

  prepare(files: readonly string[]) {
    for (const file of files) void this.loadEffect(file);
  }

  playEffect(file: string, volume: number) {
    const asked = performance.now();
    void this.loadEffect(file).then((buffer) => {
      if (buffer && performance.now() - asked <= longestDelayMillis) this.startEffect(buffer, volume);
    });
  }

  playMusic(file: string, volume: number) {
    if (this.tune?.file !== file) {
      this.stopMusic();
      this.tune = { file, volume, position: 0, startedAt: 0 };
    }
    const tune = this.tune as Tune;
    tune.volume = volume;
    this.isMusicWanted = true;
    if (this.context) void this.startMusic(tune);
  }

  pauseMusic() {
    this.isMusicWanted = false;
    const { tune, context } = this;
    if (!tune?.source || !context) return;
    tune.position += context.currentTime - tune.startedAt;
    this.silence(tune);
  }

  stopMusic() {
    this.pauseMusic();
    this.tune = undefined;
  }

  private wake() {
    if (!this.context) {
      // Other apps' music goes on beside the game's.
      const session = (navigator as { audioSession?: { type: string } }).audioSession;
      if (session) session.type = "ambient";
      this.context = new AudioContext({ latencyHint: "interactive" });
      this.output = new GainNode(this.context, { gain: overallGain });
      this.output.connect(this.context.destination);
    }
    if (this.context.state !== "running") void this.context.resume();
    if (this.isMusicWanted && this.tune && !this.tune.source) void this.startMusic(this.tune);
  }

  private async startMusic(tune: Tune) {
    const buffer = await this.loadTune(tune.file);
    const { context, output } = this;
    // The player may have chosen otherwise while the tune was loading.
    if (!buffer || !context || !output || tune.source || this.tune !== tune || !this.isMusicWanted) return;
    const length = Math.floor(buffer.duration);
    tune.source = new AudioBufferSourceNode(context, {
      buffer,
      loop: true,
      loopStart: repeatedSeconds,
      loopEnd: repeatedSeconds + length,
    });
    tune.output = new GainNode(context, { gain: 0 });
    tune.output.gain.setTargetAtTime(tune.volume, context.currentTime, fadeSeconds / 4);
    tune.source.connect(tune.output).connect(output);
    tune.position %= length;
    tune.startedAt = context.currentTime;
    tune.source.start(0, repeatedSeconds + tune.position);
  }

  private silence(tune: Tune) {
    const now = (this.context as AudioContext).currentTime;
    tune.output?.gain.cancelScheduledValues(now).setTargetAtTime(0, now, fadeSeconds / 8);
    tune.source?.stop(now + fadeSeconds);
    tune.source = undefined;
    tune.output = undefined;
  }

  private startEffect(buffer: AudioBuffer, volume: number) {
    const { context, output } = this;
    if (!context || !output || context.state !== "running") return;
    const source = new AudioBufferSourceNode(context, { buffer });
    source.connect(new GainNode(context, { gain: Math.min(1, volume) })).connect(output);
    if (this.playing.length >= mostEffectsAtOnce) this.playing.shift()?.stop();
    this.playing.push(source);
    source.onended = () => {
      const place = this.playing.indexOf(source);
      if (place >= 0) this.playing.splice(place, 1);
    };
    source.start();
  }

  private loadEffect(file: string) {
    const known = this.effects.get(file);
    if (known) return known;
    const loading = load(file).then((buffer) => {
      // Without a connection it may come later.
      if (!buffer) this.effects.delete(file);
      return buffer;
    });
    this.effects.set(file, loading);
    return loading;
  }

  /** Keeps one tune only: decoded, each takes some 40 MB. */
  private loadTune(file: string) {
    if (this.tuneBuffer?.file !== file) this.tuneBuffer = { file, loaded: load(file) };
    const { loaded } = this.tuneBuffer;
    void loaded.then((buffer) => {
      if (!buffer && this.tuneBuffer?.loaded === loaded) this.tuneBuffer = undefined;
    });
    return loaded;
  }
}

async function load(file: string) {
  try {
    const response = await fetch(`${import.meta.env.BASE_URL}assets/${file}`);
    if (!response.ok) return undefined;
    // Decoding needs no leave to play, so it works before the first touch.
    const decoder = new OfflineAudioContext(2, 1, musicSampleRate);
    return await decoder.decodeAudioData(await response.arrayBuffer());
  } catch {
    return undefined;
  }
}
