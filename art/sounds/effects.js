import {
  anvil,
  brightNote,
  bubble,
  chime,
  coin,
  creak,
  crumbs,
  dullNote,
  hiss,
  metal,
  rustle,
  shimmer,
  sizzle,
  splash,
  stroke,
  thump,
  tune,
  whoosh,
  wood,
} from "./materials.js";
import { decay, filtered, layer, mix, noise, shaped, struck, swell, tone } from "./synth.js";

/**
 * Every sound of the game: the volume at which the game plays it, how much louder than the others it
 * shall be heard (in decibels), and what is heard.
 * @type {Record<string, { volume: number, accent?: number, make: () => Float32Array }>}
 */
export const effects = {
  // Work
  "hit7.mp3": {
    volume: 0.2,
    accent: -5,
    make: () => mix([0, 1, wood(240, 0.09, 3)], [0, 0.5, thump(150, 0.08, 4)]),
  },
  "wood_chop.mp3": {
    volume: 0.75,
    make: () =>
      mix(
        [0, 0.9, wood(205, 0.2, 5)],
        [0, 0.8, thump(125, 0.13, 6)],
        [0.004, 0.14, metal(1650, 0.16, 7)],
        [0.05, 0.3, crumbs(0.2, 9, 1500, 8)],
      ),
  },
  "mining_sound.mp3": {
    volume: 0.5,
    make: () =>
      mix(
        [0, 0.8, metal(2150, 0.34, 9)],
        [0, 0.7, shaped(filtered("band", noise(0.12, 10), 1200, 0.7), decay(0.001, 0.09))],
        [0, 0.5, thump(170, 0.08, 11)],
        [0.07, 0.45, crumbs(0.32, 18, 2100, 12)],
      ),
  },
  "splash4.mp3": {
    volume: 0.5,
    make: () =>
      mix(
        [0, 0.9, splash(0.42, 1500, 13)],
        [0.01, 0.8, thump(190, 0.1, 14)],
        [0.17, 0.55, splash(0.34, 2000, 15)],
      ),
  },
  "splash.mp3": {
    volume: 0.5,
    make: () =>
      mix([0, 0.9, bubble(330, 0.13)], [0.02, 0.55, splash(0.42, 1200, 16)], [0.12, 0.4, bubble(560, 0.08)]),
  },
  "gathering_sound2.mp3": {
    volume: 0.5,
    make: () =>
      mix(
        [0, 0.8, rustle(0.2, 3600, 17)],
        [0.15, 0.6, struck([760, 1, 0.05], [1490, 0.7, 0.035], [2600, 0.4, 0.02])],
        [0.16, 1, rustle(0.26, 4600, 18)],
      ),
  },
  "cooking_sound1.mp3": {
    volume: 1,
    make: () => mix([0, 0.3, metal(940, 0.22, 19)], [0.05, 1, sizzle(0.85, 20)]),
  },
  "alchemy_sound.mp3": {
    volume: 1,
    make: () =>
      mix(
        [0, 0.3, struck([2310, 1, 0.4], [4120, 0.5, 0.25], [6350, 0.25, 0.12])],
        ...[0.1, 0.19, 0.27, 0.36, 0.43, 0.53].map((at, index) => {
          const pitch = [330, 410, 370, 500, 450, 640][index];
          return layer(at, 0.8, bubble(pitch, 0.1));
        }),
      ),
  },
  "smithing_sound_1.mp3": {
    volume: 0.5,
    make: () => mix([0, 1, anvil(1120, 0.7, 21)], [0.16, 0.2, shaped(hiss(0.6, 22), swell(0.6, 0.2))]),
  },
  "smithing_sound_2.mp3": {
    volume: 0.5,
    make: () => mix([0, 0.75, anvil(1340, 0.4, 23)], [0.2, 1, anvil(1260, 0.65, 24)]),
  },
  "jewelry_sound.mp3": {
    volume: 1,
    make: () =>
      mix(
        [0, 0.35, stroke(0.13, 5200, 130, 25)],
        [0.14, 0.6, chime(2093, 0.4)],
        [0.22, 0.5, chime(2637, 0.4)],
        [0.31, 0.6, chime(3136, 0.6)],
      ),
  },
  "tools_sound.mp3": {
    volume: 1,
    make: () =>
      mix(
        [0, 0.7, stroke(0.22, 3400, 95, 26)],
        [0.25, 0.7, wood(420, 0.12, 27)],
        [0.25, 0.3, metal(1500, 0.25, 28)],
      ),
  },
  "bags_sound.mp3": {
    volume: 0.5,
    make: () =>
      mix(
        [0, 0.8, stroke(0.16, 900, 38, 29)],
        [0.17, 0.7, stroke(0.14, 1150, 45, 30)],
        [0.34, 0.8, thump(130, 0.1, 31)],
      ),
  },
  "carpentry_sound.mp3": {
    volume: 0.75,
    make: () => mix([0, 0.8, stroke(0.24, 1700, 62, 32)], [0.27, 1, stroke(0.27, 2100, 70, 33)]),
  },
  "two_hammers.mp3": {
    volume: 0.75,
    make: () =>
      mix(
        [0, 0.8, wood(300, 0.13, 34)],
        [0, 0.2, metal(2500, 0.12, 35)],
        [0.17, 1, wood(355, 0.15, 36)],
        [0.17, 0.22, metal(2900, 0.12, 37)],
      ),
  },
  "token_sound2.mp3": {
    volume: 0.75,
    make: () =>
      mix(
        [0, 0.5, whoosh(0.45, 700, 4200, 38)],
        ...[880, 1175, 1319, 1760, 2349].map((pitch, index) => {
          return layer(0.05 + index * 0.06, 0.3, shimmer(pitch, 0.7));
        }),
      ),
  },

  // Chests, levels and quests
  "open_chest1.mp3": {
    volume: 1,
    make: () =>
      mix(
        [0, 0.6, metal(1250, 0.1, 39)],
        [0.05, 0.5, creak(0.3, 40)],
        [0.34, 0.6, wood(190, 0.14, 41)],
        [0.38, 0.35, chime(1568, 0.6)],
        [0.46, 0.35, chime(2349, 0.7)],
      ),
  },
  "sparkle.mp3": { volume: 1, make: () => tune(chime, 0.055, 0.5, [2093, 2637, 3136, 4186]) },
  "level_up.mp3": { volume: 0.5, accent: 2, make: () => tune(brightNote, 0.1, 1, [523, 659, 784, 1047]) },
  "quest_complete.mp3": {
    volume: 0.5,
    accent: 2,
    make: () =>
      mix(
        [0, 1, tune(brightNote, 0.13, 0.7, [392, 523, 659])],
        [0.45, 0.7, brightNote(523, 1.5)],
        [0.45, 0.7, brightNote(659, 1.5)],
        [0.45, 0.9, brightNote(784, 1.5)],
        [0.6, 0.35, chime(2093, 1)],
      ),
  },

  // Combat
  "blocked_hit.mp3": {
    volume: 0.4,
    accent: -2,
    make: () =>
      mix(
        [0, 0.5, whoosh(0.14, 900, 2200, 42)],
        [0.11, 0.5, metal(720, 0.2, 43)],
        [0.11, 0.7, wood(260, 0.1, 44)],
      ),
  },
  "regular_hit.mp3": {
    volume: 0.4,
    make: () =>
      mix(
        [0, 0.5, whoosh(0.1, 1200, 3200, 45)],
        [0.07, 1, thump(150, 0.15, 46)],
        [0.07, 0.3, crumbs(0.05, 6, 1800, 47)],
      ),
  },
  "critical_hit.mp3": {
    volume: 1,
    accent: 3,
    make: () =>
      mix(
        [0, 0.5, whoosh(0.12, 900, 4200, 48)],
        [0.09, 1.2, thump(125, 0.26, 49)],
        [0.09, 0.45, metal(1480, 0.55, 50)],
        [0.09, 0.8, shaped(filtered("low", noise(0.25, 51), 2600), decay(0.001, 0.16))],
      ),
  },
  "enemy_miss.mp3": { volume: 0.25, accent: -4, make: () => whoosh(0.26, 1500, 420, 52) },
  "enemy_hit.mp3": {
    volume: 0.4,
    make: () => mix([0, 1, thump(135, 0.17, 53)], [0, 0.6, wood(210, 0.1, 54)]),
  },
  "enemy_crit.mp3": {
    volume: 0.5,
    accent: 3,
    make: () =>
      mix(
        [0, 1, thump(105, 0.34, 55)],
        [0, 0.6, wood(165, 0.16, 58)],
        [
          0,
          0.9,
          shaped(
            filtered("low", noise(0.3, 56), (time) => 2200 * Math.exp(-time * 9) + 200),
            decay(0.001, 0.25),
          ),
        ],
        [0.05, 0.5, tone(0.4, (time) => 190 - 210 * time, decay(0.02, 0.35))],
      ),
  },

  // Board games
  "coin_heads1.mp3": { volume: 1, accent: -2, make: () => coin(3150, 0.6) },
  "coin_tails1.mp3": {
    volume: 1,
    accent: -2,
    make: () => mix([0, 0.6, coin(2250, 0.28)], [0.005, 0.5, wood(330, 0.07, 57)]),
  },
  "roll_pass.mp3": { volume: 1, accent: 1, make: () => tune(brightNote, 0.12, 0.8, [587, 784, 1175]) },
  "roll_fail.mp3": { volume: 1, make: () => tune(dullNote, 0.17, 0.45, [311, 233]) },
};
