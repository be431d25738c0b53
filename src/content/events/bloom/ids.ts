/** The team of the bloom festival; a team is stored by these numbers. */
export const bloomTeamJoseph = 0;
export const bloomTeamSarah = 1;
export const bloomTeamTala = 2;
export const bloomTeamElijah = 3;
export const bloomTeamLeif = 4;
export const bloomTeamCatarina = 5;
export const bloomTeamCora = 6;
export const bloomTeamWilliam = 7;
