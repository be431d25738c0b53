import {
  musicTrackBearSong,
  musicTrackDawnOfVictory,
  musicTrackExplorersAnthem,
  musicTrackHistoryAgain,
  musicTrackMainTheme,
} from "../../content/audio/ids";
import { musicTracks } from "../../content/audio/musicTracks";
import type { MusicTrack } from "../../content/audio/types";
import { kopiaklahsEnemy } from "../../content/combat/ids";
import { device } from "../../device/device";
import { openScreen, showMessage } from "../../state/notices";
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
} from "../../state/values";
import { translateText } from "../../text/translate";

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

/** Lets the phone sound as the player wants it: at each start and return, and when a switch was turned over. */
export function resumeSound() {
  device.sound.setSilent(!getFxVolumeOn() && !getMusicVolumeOn());
  if (getMusicVolumeOn()) device.sound.playMusic(selectedMusicTrack());
  else device.sound.stopMusic();
}

export function selectMusicTrack(track: MusicTrack) {
  setMusicVolumeOn(true);
  setSelectedAudioTrackId(track.id);
  showMessage(translateText("Now Playing: {}", translateText(track.title)));
  device.sound.stopMusic();
  resumeSound();
}

export function toggleMusic() {
  setMusicVolumeOn(!getMusicVolumeOn());
  resumeSound();
  showMessage(translateText(getMusicVolumeOn() ? "Music: ON" : "Music: OFF"));
}

export function toggleSoundEffects() {
  setFxVolumeOn(!getFxVolumeOn());
  resumeSound();
  showMessage(translateText("Sound Effects: {}", translateText(getFxVolumeOn() ? "ON" : "OFF")));
}

/** The one switch of the start screen turns each of the two over. */
export function toggleAllSound() {
  setFxVolumeOn(!getFxVolumeOn());
  setMusicVolumeOn(!getMusicVolumeOn());
  resumeSound();
}
