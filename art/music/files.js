/** Which piece is heard in each file. @type {Record<string, string>} */
export const files = {
  "audio/main_music.mp3": "mainTheme",
  "audio/bear_song.mp3": "bearSong",
  "audio/expeditions_elegy.mp3": "explorersAnthem",
  "audio/dawn_of_victory.mp3": "dawnOfVictory",
  "audio/history_again.mp3": "historyAgain",
};
