/**
 * Numbers that tell the music tracks apart, so no two may be equal.
 */
export const musicTrackMainTheme = 0;
export const musicTrackBearSong = 1;
export const musicTrackExplorersAnthem = 2;
export const musicTrackDawnOfVictory = 3;
export const musicTrackHistoryAgain = 4;
