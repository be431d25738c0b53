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

/** The team of the bloom festival. Each event counts its members from 0, and stores a team by these numbers. */
export const bloomTeamJoseph = 0;
export const bloomTeamSarah = 1;
export const bloomTeamTala = 2;
export const bloomTeamElijah = 3;
export const bloomTeamLeif = 4;
export const bloomTeamCatarina = 5;
export const bloomTeamCora = 6;
export const bloomTeamWilliam = 7;
