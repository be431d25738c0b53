/** The team of the river race; a team is stored by these numbers. */
export const teamMemberQwintif = 0;
export const teamMemberMapuKitan = 1;
export const teamMemberCatarina = 2;
export const teamMemberLerico = 3;
export const teamMemberWaroon = 4;
export const teamMemberBraiqCrax = 5;
export const teamMemberRiverPilar = 6;
export const teamMemberJoseph = 7;
