export interface Clock {
  /** Milliseconds since the epoch. */
  now(): number;
}

export const minuteMillis = 60_000;
export const hourMillis = 60 * minuteMillis;
export const dayMillis = 24 * hourMillis;
