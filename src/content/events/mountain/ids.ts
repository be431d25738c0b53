/** The team of the mountain expedition; a team is stored by these numbers. */
export const teamMemberMargaret = 0;
export const teamMemberDario = 1;
export const teamMemberMountainPilar = 2;
export const teamMemberOliver = 3;
export const teamMemberMateo = 4;
export const teamMemberDahlia = 5;
export const teamMemberLeon = 6;
export const teamMemberMarie = 7;

/** What can await the team on a triangle; a board is stored with these numbers. */
export const blizzardEvent = 0;
export const crevasseEvent = 1;
export const yetiEvent = 2;
export const treasureEvent = 3;
export const shelterEvent = 4;
export const mountainCaveEvent = 5;
export const fallingIceEvent = 6;
export const rockslideEvent = 7;
export const berriesEvent = 8;
export const goodWeatherEvent = 9;
