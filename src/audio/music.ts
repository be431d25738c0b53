import { kopiaklahsEnemy } from "../combat/data/ids";
import { device } from "../device/device";
import { openScreen, showMessage } from "../state/notices";
import {
  getBestExpeditionsEchoEnemyIndex,
  getExpeditionsEchoStartMillis,
  getFxVolumeOn,
  getMusicVolumeOn,
  getNumBearGamesWon,
  getNumTimesRestartedGame,
  getSelectedAudioTrackId,
  getStoredEnemyKills,
  getUnlockedAudioTrackIds,
  setFxVolumeOn,
  setMusicVolumeOn,
  setSelectedAudioTrackId,
  setUnlockedAudioTrackIds,
} from "../state/values";
import { translateText } from "../text/translate";
import {
  musicTrackBearSong,
  musicTrackDawnOfVictory,
  musicTrackExplorersAnthem,
  musicTrackHistoryAgain,
  musicTrackMainTheme,
} from "./data/ids";
import { musicTracks } from "./data/musicTracks";
import type { MusicTrack } from "./types";

export function isAudioTrackUnlocked(trackId: number) {
  return trackId === musicTrackMainTheme || getUnlockedAudioTrackIds().includes(trackId);
}

export function unlockAudioTrack(trackId: number) {
  if (!isAudioTrackUnlocked(trackId)) setUnlockedAudioTrackIds([...getUnlockedAudioTrackIds(), trackId]);
}

/** Tells of a tune that the player has just earned, once; closing the notice unlocks it. */
export function announceAudioTrack(trackId: number) {
  if (!isAudioTrackUnlocked(trackId)) openScreen("AudioTrackUnlockedNotice", trackId);
}

/** For a tune whose "AudioTrackUnlockedNotice" was never closed. */
export function unlockEarnedAudioTracks() {
  if (getNumBearGamesWon() > 0) unlockAudioTrack(musicTrackBearSong);
  // While a run is open, its notice is still to come.
  const isRunOver = getExpeditionsEchoStartMillis() === undefined;
  if (isRunOver && getBestExpeditionsEchoEnemyIndex() > 0) unlockAudioTrack(musicTrackExplorersAnthem);
  if ((getStoredEnemyKills(kopiaklahsEnemy) ?? 0) > 0) unlockAudioTrack(musicTrackDawnOfVictory);
  if (getNumTimesRestartedGame() > 0) unlockAudioTrack(musicTrackHistoryAgain);
}

export function unlockedMusicTracks() {
  return musicTracks.filter((track) => isAudioTrackUnlocked(track.id));
}

/** The files of those tunes that the player can't choose yet. */
export function lockedTunes() {
  return musicTracks.filter((track) => !isAudioTrackUnlocked(track.id)).map((track) => track.file);
}

export function selectedMusicTrack() {
  const id = getSelectedAudioTrackId();
  return musicTracks.find((track) => track.id === id) ?? (musicTracks[0] as MusicTrack);
}

export function playSelectedMusic() {
  restWhenSilent();
  device.sound.playMusic(selectedMusicTrack());
}

/** After the player has come back, or another game was loaded. */
export function resumeMusic() {
  restWhenSilent();
  if (getMusicVolumeOn()) playSelectedMusic();
}

export function selectMusicTrack(track: MusicTrack) {
  setMusicVolumeOn(true);
  setSelectedAudioTrackId(track.id);
  showMessage(translateText("Now Playing: {}", translateText(track.title)));
  device.sound.stopMusic();
  playSelectedMusic();
}

function restWhenSilent() {
  device.sound.setSilent(!getFxVolumeOn() && !getMusicVolumeOn());
}

function switchMusic() {
  setMusicVolumeOn(!getMusicVolumeOn());
  if (getMusicVolumeOn()) playSelectedMusic();
  else device.sound.stopMusic();
  restWhenSilent();
}

export function toggleMusic() {
  switchMusic();
  showMessage(translateText(getMusicVolumeOn() ? "Music: ON" : "Music: OFF"));
}

export function toggleSoundEffects() {
  setFxVolumeOn(!getFxVolumeOn());
  restWhenSilent();
  showMessage(translateText("Sound Effects: {}", translateText(getFxVolumeOn() ? "ON" : "OFF")));
}

/** The one switch of the start screen turns each of the two over. */
export function toggleAllSound() {
  setFxVolumeOn(!getFxVolumeOn());
  switchMusic();
}
