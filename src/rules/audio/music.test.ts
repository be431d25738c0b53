/*
 * Checks the music rules against a phone held in memory, whose sound object records the current
 * tune, the number of starts and whether it is silent. Each test opens a new game first, acts
 * through the same functions as the app and then looks at the phone or at the notices. The notices
 * are taken out as they are read, so each expectation covers those since the last reading.
 */
import { beforeEach, expect, test } from "vitest";
import { musicTrackBearSong } from "../../content/audio/ids";
import { musicTracks } from "../../content/audio/musicTracks";
import { kopiaklahsEnemy } from "../../content/combat/ids";
import { type MemoryDevice, memoryDevice } from "../../device/memoryDevice";
import { takeNotices } from "../../state/notices";
import { everythingWritten } from "../../state/store";
import {
  getMusicVolumeOn,
  setNumBearGamesWon,
  setSelectedAudioTrackId,
  setStoredEnemyKills,
} from "../../state/values";
import { openGame } from "../engine";
import { buildSaveDocument, importEncodedSave } from "../saves/saveDocument";
import {
  announceAudioTrack,
  resumeSound,
  selectedMusicTrack,
  selectMusicTrack,
  toggleAllSound,
  toggleMusic,
  toggleSoundEffects,
  unlockAudioTrack,
  unlockEarnedAudioTracks,
  unlockedMusicTracks,
} from "./music";

/**
 * Replaced before each test, so a count such as musicStarts begins anew.
 */
let phone: MemoryDevice;

beforeEach(async () => {
  phone = memoryDevice();
  await openGame(phone);
  // Throws away what opening the game may have announced, so that a test sees only its own
  // notices.
  takeNotices();
});

test("leaving pauses a tune, switching it off or choosing it again starts it anew", () => {
  const bearSong = musicTracks[musicTrackBearSong];
  // A lookup by identifier may give undefined. This narrows the type and fails with a clear
  // message instead of deep inside a later call.
  if (!bearSong) throw new Error("There is no Bear Song.");
  resumeSound();
  phone.sound.pauseMusic();
  resumeSound();
  // Two calls of resumeSound with a pause between them leave the count at 1: the second goes on
  // with the tune.
  expect(phone.sound).toMatchObject({ music: { file: "audio/main_music.mp3", volume: 1 }, musicStarts: 1 });

  toggleMusic();
  resumeSound();
  expect(phone.sound.music).toBeUndefined();

  // Music is off here, so the first choice also has to switch it on. Each choice counts as a
  // start, which takes musicStarts from 1 to 3.
  selectMusicTrack(bearSong);
  selectMusicTrack(bearSong);
  expect(getMusicVolumeOn()).toBe(true);
  expect(phone.sound).toMatchObject({ music: { file: "audio/bear_song.mp3", volume: 0.6 }, musicStarts: 3 });
  expect(takeNotices()).toMatchObject([
    { text: "Music: OFF" },
    { text: "Now Playing: Bear Song" },
    { text: "Now Playing: Bear Song" },
  ]);
});

test("the phone's audio rests while both switches are off, also from a start on, until one is turned on", async () => {
  toggleMusic();
  expect(phone.sound.isSilent).toBe(false);
  toggleSoundEffects();
  expect(phone.sound.isSilent).toBe(true);
  // The switches must be written before the game is opened again, or the second start could read
  // the old ones.
  await everythingWritten();
  // Sets the phone to audible by hand, so that the silence expected below can only come from
  // opening the game.
  phone.sound.setSilent(false);
  await openGame(phone);
  expect(phone.sound.isSilent).toBe(true);
  toggleSoundEffects();
  expect(phone.sound.isSilent).toBe(false);
  // Both switches are off again at this point, so choosing a tune has to bring the sound back by
  // turning the music on.
  toggleSoundEffects();
  selectMusicTrack(selectedMusicTrack());
  expect(phone.sound.isSilent).toBe(false);
  // Turns off the music, the one switch still on. toggleAllSound then starts from full silence and
  // has to bring the main theme back.
  toggleMusic();
  toggleAllSound();
  expect(phone.sound).toMatchObject({ isSilent: false, music: { file: "audio/main_music.mp3" } });
});

test("another game brings its own tune", async () => {
  // The save is made before the Bear Song is chosen, so it still carries the main theme. Importing
  // it must replace the tune that is playing, not just the stored choice.
  const save = buildSaveDocument();
  setSelectedAudioTrackId(musicTrackBearSong);
  resumeSound();
  await importEncodedSave(save);
  expect(phone.sound.music?.file).toBe("audio/main_music.mp3");
});

// Of the two announcements only the first, made while the tune is locked, leaves a notice.
test("an earned tune is announced while it is locked, and never lost", () => {
  announceAudioTrack(musicTrackBearSong);
  unlockAudioTrack(musicTrackBearSong);
  announceAudioTrack(musicTrackBearSong);
  expect(takeNotices()).toMatchObject([{ name: "AudioTrackUnlockedNotice", subject: musicTrackBearSong }]);

  // The Bear Song was unlocked directly above. Going through the earned tunes with these counts
  // has to keep it and the main theme beside Dawn of Victory.
  setNumBearGamesWon(2);
  setStoredEnemyKills(kopiaklahsEnemy, 1);
  unlockEarnedAudioTracks();
  expect(unlockedMusicTracks().map((track) => track.title)).toEqual([
    "Main Theme",
    "Bear Song",
    "Dawn of Victory",
  ]);
});

test("a chosen tune that does not exist is the main theme", () => {
  // The setter takes the unknown identifier as it is, and the fallback happens on reading.
  setSelectedAudioTrackId(99);
  expect(selectedMusicTrack().title).toBe("Main Theme");
});
