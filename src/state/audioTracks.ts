import { getUnlockedAudioTrackIds, setUnlockedAudioTrackIds } from "./values";

/** The first track is everybody's. */
export function isAudioTrackUnlocked(track: number) {
  return track === 0 || getUnlockedAudioTrackIds().includes(track);
}

export function unlockAudioTrack(track: number) {
  if (!isAudioTrackUnlocked(track)) setUnlockedAudioTrackIds([...getUnlockedAudioTrackIds(), track]);
}
