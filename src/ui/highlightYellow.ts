/** The colour of everything that wants the player's eye. */
export const highlightYellow = "#ffff00";
