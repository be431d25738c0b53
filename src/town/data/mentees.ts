/*
 * Holds the fixed list of villagers whom the player can mentor, one for each of ten skills. It is
 * plain data without logic: ids and skills come from the shared id modules, and lookups elsewhere
 * search the list by its fields.
 */
import {
  menteeCatarina,
  menteeDahlia,
  menteeDario,
  menteeLeif,
  menteeLeon,
  menteeMateo,
  menteePilar,
  menteeSarah,
  menteeTala,
  menteeWilliam,
} from "../../items/data/ids";
import {
  alchemySkill,
  carpentrySkill,
  cookingSkill,
  craftingSkill,
  enchantingSkill,
  fishingSkill,
  gatheringSkill,
  miningSkill,
  smithingSkill,
  woodcuttingSkill,
} from "../../progression/data/ids";
import type { MenteeDefinition } from "../types";

/**
 * No skill appears twice, and a search by skill that stops at its first match relies on that.
 * Picture numbers follow neither the order of the list nor that of the skills, so a new entry
 * needs its own unused number. All begin with the same level and worth.
 */
export const allMentees: readonly MenteeDefinition[] = [
  { id: menteeCatarina, kind: "mentee", name: "Catarina", imageFile: "mentee_1.png", worth: 1, level: 1, skill: woodcuttingSkill },
  { id: menteeDario, kind: "mentee", name: "Dario", imageFile: "mentee_7.png", worth: 1, level: 1, skill: miningSkill },
  { id: menteePilar, kind: "mentee", name: "Pilar", imageFile: "mentee_2.png", worth: 1, level: 1, skill: fishingSkill },
  { id: menteeWilliam, kind: "mentee", name: "William", imageFile: "mentee_9.png", worth: 1, level: 1, skill: gatheringSkill },
  { id: menteeMateo, kind: "mentee", name: "Mateo", imageFile: "mentee_5.png", worth: 1, level: 1, skill: craftingSkill },
  { id: menteeSarah, kind: "mentee", name: "Sarah", imageFile: "mentee_3.png", worth: 1, level: 1, skill: smithingSkill },
  { id: menteeLeon, kind: "mentee", name: "Leon", imageFile: "mentee_8.png", worth: 1, level: 1, skill: cookingSkill },
  { id: menteeDahlia, kind: "mentee", name: "Dahlia", imageFile: "mentee_4.png", worth: 1, level: 1, skill: alchemySkill },
  { id: menteeTala, kind: "mentee", name: "Tala", imageFile: "mentee_0.png", worth: 1, level: 1, skill: carpentrySkill },
  { id: menteeLeif, kind: "mentee", name: "Leif", imageFile: "mentee_6.png", worth: 1, level: 1, skill: enchantingSkill },
];
