import type { Sound, Tune } from "../sound";
import { EffectPlayer } from "./effectPlayer";
import { MusicPlayer } from "./musicPlayer";

/** The files leave room below full level, for the volumes that the game asks for. */
const overallGain = 2.8;

export class BrowserSound implements Sound {
  private output: GainNode | undefined;
  private readonly effects = new EffectPlayer();
  private readonly music = new MusicPlayer();
  private isSilent = false;

  constructor() {
    // An `AudioContext` stays suspended until the first tap or key, and is suspended again by a phone call.
    for (const event of ["pointerup", "keydown"]) {
      addEventListener(event, () => this.wake(), { capture: true, passive: true });
    }
  }

  prepare(files: readonly string[]) {
    // The first tap would otherwise have to wait for `new AudioContext`. On an iPhone one that was made before any tap can
    // stay dead after a call, and a new one is there at once.
    if (!("audioSession" in navigator)) this.output ??= createOutput();
    // A new one may run at once.
    if (this.isSilent) void (this.output?.context as AudioContext | undefined)?.suspend();
    void this.effects.prepare(files);
  }

  playEffect(file: string, volume: number) {
    // A sound that was due just after the player left must not resume the context.
    if (document.hidden) return;
    const context = this.output?.context as AudioContext | undefined;
    // Sounds started in a context that doesn't run all play at once when it resumes. During a call an iPhone's is
    // "interrupted", and must not be resumed.
    if (context?.state === "running") void this.effects.play(file, volume, this.output);
    else if (context?.state === "suspended") void context.resume();
  }

  playMusic(tune: Tune) {
    this.music.play(tune);
    if (this.output) this.wake();
  }

  pauseMusic() {
    this.music.pause();
    const context = this.output?.context as AudioContext | undefined;
    // With a running `AudioContext` the phone never puts the page to sleep, which drains the battery.
    if (context) setTimeout(() => !this.music.isWanted && document.hidden && context.suspend(), 500);
  }

  stopMusic() {
    this.music.stop();
  }

  setSilent(isSilent: boolean) {
    this.isSilent = isSilent;
    const context = this.output?.context as AudioContext | undefined;
    if (isSilent) void context?.suspend();
    else if (context) this.wake();
  }

  private wake() {
    this.output ??= createOutput();
    if (!this.output) return;
    const context = this.output.context as AudioContext;
    if (this.isSilent) return void context.suspend();
    if (context.state !== "running") void context.resume();
    this.music.start(this.output);
  }
}

/** Nothing on a device that can't sound. */
function createOutput() {
  // Where the browser knows `audioSession`, other apps' music goes on beside the game's.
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
