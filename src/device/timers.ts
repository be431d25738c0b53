/** Ends a timer; ending it twice does no harm. */
export type StopTimer = () => void;

export interface Timers {
  after(delayMillis: number, run: () => void): StopTimer;
  every(periodMillis: number, run: () => void): StopTimer;
}
