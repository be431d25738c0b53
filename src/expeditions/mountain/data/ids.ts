/** The team of the mountain expedition; a team is stored by these numbers. */
export const teamMemberMargaret = 0;
export const teamMemberDario = 1;
export const teamMemberMountainPilar = 2;
export const teamMemberOliver = 3;
export const teamMemberMateo = 4;
export const teamMemberDahlia = 5;
export const teamMemberLeon = 6;
export const teamMemberMarie = 7;
