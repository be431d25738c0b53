import { musicTrackBearSong, musicTrackDawnOfVictory, musicTrackExplorersAnthem, musicTrackHistoryAgain, musicTrackMainTheme } from "./ids";
import type { MusicTrack } from "./types";

/** In the order in which the player chooses among them. */
export const musicTracks: readonly MusicTrack[] = [
  {
    id: musicTrackMainTheme,
    title: "Main Theme",
    file: "audio/main_music.mp3",
    seconds: 160,
    volume: 1,
    colour: "#4caf50",
    lightShade: "#004b00",
    darkShade: "#001900",
  },
  {
    id: musicTrackBearSong,
    title: "Bear Song",
    file: "audio/bear_song.mp3",
    seconds: 154,
    volume: 0.6,
    colour: "#795548",
    lightShade: "#472316",
    darkShade: "#150000",
  },
  {
    id: musicTrackExplorersAnthem,
    title: "Explorer's Anthem",
    file: "audio/expeditions_elegy.mp3",
    seconds: 160,
    volume: 0.2,
    colour: "#2196f3",
    lightShade: "#00328f",
    darkShade: "#00005d",
  },
  {
    id: musicTrackDawnOfVictory,
    title: "Dawn of Victory",
    file: "audio/dawn_of_victory.mp3",
    seconds: 149,
    volume: 0.25,
    colour: "#9c27b0",
    lightShade: "#38004c",
    darkShade: "#1f0033",
  },
  {
    id: musicTrackHistoryAgain,
    title: "History Again",
    file: "audio/history_again.mp3",
    seconds: 159,
    volume: 0.2,
    colour: "#ff9800",
    lightShade: "#9b3400",
    darkShade: "#370000",
  },
];
