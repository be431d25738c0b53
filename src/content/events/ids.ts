/** Seasons in the order of the year. */
export const seasonSpring = 0;
export const seasonSummer = 1;
export const seasonFall = 2;
export const seasonWinter = 3;

/** Each season has one event. */
export const bloomFestivalEvent = 0;
export const creekToCoastEvent = 1;
export const comingEventuallyEvent = 2;
export const mountainExpeditionEvent = 3;
