// biome-ignore-all format: a record is one line of a table.
import { craftingSkill, enchantingSkill, smithingSkill } from "../progression/ids";
import {
  desertCore, eternalSnowball, forestCore, goldenLetter, goldenLetterBottomHalf, goldenLetterTopHalf, kingsKlaws, kingsKlawsLeftHalf,
  kingsKlawsRightHalf, klyniteSword, macuahuitl, macuahuitlUnfinished, mountainCore, obsidian, oceanCore, ornateKey, ornateLockbox,
  ornateLockboxLocked, prismaticBlade, prismaticBladeUncharged, snowStaff, steadyStaff,
} from "./ids";
import type { ItemTable } from "./itemTable";
import type { UnfinishedItem } from "./types";

/**
 * The row's own item is the piece in hand, `finishCost` lists what is needed besides it, and
 * `result` is what comes out. Two halves name each other, so either can be finished first: the
 * left King's Klaws half needs 1 right half and 10 `klyniteSword`, the right one 1 left half and
 * the same 10. Such a pair is one recipe written twice, so a change to its cost, skills or result
 * has to be made in both rows. `level` is separate from `requiredSkillLevels`: the Macuahuitl has
 * `level` 80 but asks for `craftingSkill` 85. Rows without `requiredSkillLevels` state no skill
 * condition.
 */
export const unfinishedTable: ItemTable<UnfinishedItem> = {
  shared: { kind: "unfinished" },
  rows: [
    { id: goldenLetterBottomHalf, name: "Golden Letter - Bottom Half", imageFile: "golden_letter_bottom.png", worth: 1, level: 1,
      finishCost: [[goldenLetterTopHalf, 1]], result: goldenLetter },
    { id: goldenLetterTopHalf, name: "Golden Letter - Top Half", imageFile: "golden_letter_top.png", worth: 1, level: 1,
      finishCost: [[goldenLetterBottomHalf, 1]], result: goldenLetter },
    { id: ornateKey, name: "Ornate Key", worth: 1, level: 70, finishCost: [[ornateLockboxLocked, 1]], result: ornateLockbox },
    { id: ornateLockboxLocked, name: "Ornate Lockbox - Locked", imageFile: "ornate_lockbox.png", worth: 1, level: 70,
      finishCost: [[ornateKey, 1]], result: ornateLockbox },
    { id: kingsKlawsLeftHalf, name: "King's Klaws - Left Half", imageFile: "kings_klaw_left.png", worth: 100, level: 80,
      requiredSkillLevels: [[smithingSkill, 80], [craftingSkill, 80]],
      finishCost: [[kingsKlawsRightHalf, 1], [klyniteSword, 10]], result: kingsKlaws },
    { id: kingsKlawsRightHalf, name: "King's Klaws - Right Half", imageFile: "kings_klaw_right.png", worth: 100, level: 80,
      requiredSkillLevels: [[smithingSkill, 80], [craftingSkill, 80]],
      finishCost: [[kingsKlawsLeftHalf, 1], [klyniteSword, 10]], result: kingsKlaws },
    { id: macuahuitlUnfinished, name: "Macuahuitl - Unfinished", imageFile: "macuahuitl_blade.png", worth: 40_000, level: 80,
      requiredSkillLevels: [[craftingSkill, 85]], finishCost: [[obsidian, 18]], result: macuahuitl },
    { id: prismaticBladeUncharged, name: "Prismatic Blade - Uncharged", worth: 7500, level: 70,
      requiredSkillLevels: [[enchantingSkill, 75]],
      finishCost: [[desertCore, 20], [oceanCore, 20], [mountainCore, 20], [forestCore, 20]], result: prismaticBlade },
    { id: eternalSnowball, name: "Eternal Snowball", worth: 7500, level: 70,
      requiredSkillLevels: [[craftingSkill, 70]], finishCost: [[steadyStaff, 1]], result: snowStaff },
  ],
};
