import type { Sound, Tune } from "../sound";
import { EffectPlayer } from "./effectPlayer";
import { MusicPlayer } from "./musicPlayer";

/** The files leave room below full level, for the volumes that the game asks for. */
const overallGain = 2.8;

export class BrowserSound implements Sound {
  private output: GainNode | undefined;
  private readonly effects = new EffectPlayer();
  private readonly music = new MusicPlayer();

  constructor() {
    // Browsers keep a page silent until the player has touched it, and again after a call.
    for (const event of ["pointerup", "keydown"]) {
      addEventListener(event, () => this.wake(), { capture: true, passive: true });
    }
  }

  prepare(files: readonly string[]) {
    // It stays silent until the first tap, which would otherwise have to wait for it.
    this.output ??= createOutput();
    void this.effects.prepare(files);
  }

  playEffect(file: string, volume: number) {
    // What was due a moment after the player left must not wake the page again.
    if (document.hidden) return;
    const context = this.output?.context as AudioContext | undefined;
    // What a sleeping page is asked to play would all sound at once when it wakes.
    if (context?.state === "suspended") void context.resume();
    else void this.effects.play(file, volume, this.output);
  }

  playMusic(tune: Tune) {
    this.music.play(tune);
    if (this.output) this.wake();
  }

  pauseMusic() {
    this.music.pause();
    const context = this.output?.context as AudioContext | undefined;
    // A page that could still sound is never put to sleep, and would drain the battery.
    if (context) setTimeout(() => !this.music.isWanted && document.hidden && context.suspend(), 500);
  }

  stopMusic() {
    this.music.stop();
  }

  private wake() {
    this.output ??= createOutput();
    if (!this.output) return;
    const context = this.output.context as AudioContext;
    if (context.state !== "running") void context.resume();
    this.music.start(this.output);
  }
}

/** Nothing on a device that can't sound. */
function createOutput() {
  // On phones that ask, other apps' music goes on beside the game's.
  const session = (navigator as { audioSession?: { type: string } }).audioSession;
  if (session) session.type = "ambient";
  try {
    const context = new AudioContext({ latencyHint: "interactive" });
    const output = new GainNode(context, { gain: overallGain });
    output.connect(context.destination);
    return output;
  } catch {
    return undefined;
  }
}
