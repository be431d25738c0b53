/** Rises by one with each release. */
export const buildNumber = 1;
