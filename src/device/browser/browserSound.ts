import type { Sound, Tune } from "../sound";
import { EffectPlayer } from "./effectPlayer";
import { isIPhone } from "./iphone";
import { MusicPlayer } from "./musicPlayer";

/** The files leave room below full level, for the volumes that the game asks for. */
const overallGain = 2.8;
/** So long whatever still sounds has to fade out. */
const fadeMillis = 500;

export class BrowserSound implements Sound {
  private output: GainNode | undefined;
  private readonly effects = new EffectPlayer();
  private readonly music = new MusicPlayer();
  private isSilent = false;
  /** Whether the phone has taken the sound away while the player was looking: it must not play into a call. */
  private isInCall = false;

  constructor() {
    // An `AudioContext` stays suspended until the first tap or key; every browser takes a click for one.
    for (const event of ["click", "keydown"]) {
      addEventListener(event, () => this.wake(), { capture: true });
    }
    // An iPhone interrupts a page that is left, too. Back on it, only the game itself can end that.
    document.addEventListener("visibilitychange", () => {
      this.isInCall = false;
    });
  }

  prepare(files: readonly string[]) {
    // The first tap would otherwise have to wait for `new AudioContext`. On an iPhone one that was made before any tap can
    // stay dead after a call, and a new one is there at once.
    if (!isIPhone && !this.isSilent) this.output ??= createOutput();
    void this.effects.prepare(files);
  }

  playEffect(file: string, volume: number) {
    // A sound that was due just after the player left.
    if (document.hidden) return;
    // Those started in a context that doesn't run all play at once when it does.
    if (this.context?.state === "running") void this.effects.play(file, volume, this.output);
    else if (this.context?.state === "suspended") this.resume();
  }

  playMusic(tune: Tune) {
    this.music.play(tune);
    if (this.output) this.wake();
  }

  pauseMusic() {
    this.music.pause();
    this.restSoon();
  }

  stopMusic() {
    this.music.stop();
  }

  setSilent(isSilent: boolean) {
    const isSwitchedOn = this.isSilent && !isSilent;
    this.isSilent = isSilent;
    if (isSilent) this.restSoon();
    else if (this.output || isSwitchedOn) this.wake();
  }

  private get context() {
    return this.output?.context as AudioContext | undefined;
  }

  private wake() {
    if (document.hidden || this.isSilent || this.isInCall) return;
    this.output ??= createOutput();
    if (!this.output || !this.context) return;
    this.context.onstatechange = () => this.followPhone();
    if (this.context.state !== "running") this.resume();
    this.music.start(this.output);
  }

  /** Where the phone refuses, the next tap asks again. */
  private resume() {
    this.context?.resume().catch(() => {});
  }

  /** A call interrupts an iPhone's context. Afterwards it runs again by itself, or only waits to be resumed. */
  private followPhone() {
    this.isInCall = this.context?.state === "interrupted" && !document.hidden;
    this.wake();
  }

  /** With a running `AudioContext` a phone mixes silence, and never puts a page that was left to sleep. */
  private restSoon() {
    this.effects.stop();
    setTimeout(() => {
      const isLeft = document.hidden && !this.music.isWanted;
      if (isLeft || this.isSilent) void this.context?.suspend();
    }, fadeMillis);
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
