/** What players and those who help them call this release. */
export { version as appVersion } from "../../package.json";

/** Rises by one with each release. */
export const buildNumber = 1;

/** A phone whose clock shows an earlier time has lost it, as after a long time without power. */
export const earliestMillis = Date.UTC(2025, 0, 1);
