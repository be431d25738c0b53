/** What players and those who help them call this release. */
export { version as appVersion } from "../../package.json";

/** Rises by one with each release. */
export const buildNumber = 1;
