/** What `playSoundEffect` takes: the files below the game's audio folder. */
export const soundOpenChest = "open_chest1.mp3";
/**
 * The name must match the file to the letter, ending included.
 */
export const soundSparkle = "sparkle.mp3";
export const soundLevelUp = "level_up.mp3";
export const soundQuestComplete = "quest_complete.mp3";

// Work
export const soundHit = "hit7.mp3";
export const soundWoodChop = "wood_chop.mp3";
export const soundMining = "mining_sound.mp3";
/**
 * The letters don't follow the file names here: A is splash4.mp3 and B is splash.mp3.
 */
export const soundSplashA = "splash4.mp3";
export const soundSplashB = "splash.mp3";
/**
 * The digit belongs to the file name alone. Code that uses the constant needn't change when
 * another file takes its place.
 */
export const soundGathering = "gathering_sound2.mp3";
export const soundCooking = "cooking_sound1.mp3";
export const soundAlchemy = "alchemy_sound.mp3";
export const soundSmithingA = "smithing_sound_1.mp3";
export const soundSmithingB = "smithing_sound_2.mp3";
export const soundJewelry = "jewelry_sound.mp3";
export const soundTools = "tools_sound.mp3";
export const soundBags = "bags_sound.mp3";
export const soundCarpentry = "carpentry_sound.mp3";
export const soundTwoHammers = "two_hammers.mp3";
export const soundToken = "token_sound2.mp3";

// Combat
export const soundBlockedHit = "blocked_hit.mp3";
/**
 * Each outcome of a blow has its own file, and whoever plays the sound has to choose among them.
 */
export const soundRegularHit = "regular_hit.mp3";
export const soundCriticalHit = "critical_hit.mp3";
export const soundEnemyMiss = "enemy_miss.mp3";
export const soundEnemyHit = "enemy_hit.mp3";
export const soundEnemyCrit = "enemy_crit.mp3";

// Board games
export const soundCoinHeads = "coin_heads1.mp3";
/**
 * Heads and tails differ, as do passing and failing a roll, so the outcome must be known before
 * the sound is picked.
 */
export const soundCoinTails = "coin_tails1.mp3";
export const soundRollPass = "roll_pass.mp3";
export const soundRollFail = "roll_fail.mp3";
