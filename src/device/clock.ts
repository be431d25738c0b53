export interface Clock {
  /** Milliseconds since the epoch. */
  now(): number;
  /** How long the game has been open, in milliseconds. The time that the phone sleeps mostly doesn't count. */
  openFor(): number;
}

export const minuteMillis = 60_000;
export const hourMillis = 60 * minuteMillis;
export const dayMillis = 24 * hourMillis;
