// biome-ignore-all format: each mentee is a paragraph.
import {
  applePie, azuriteBoots, azuriteGloves, azuriteSpear, basaltBoots, basaltGloves, basaltSpear, basicWeaponPoison, bass, batRay, blackberry,
  blackRose, bloodroot, blueberry, blueElfin, bluegill, blueOrchid, bolete, bullTrout, camasBulb, catfish, cattail, cedarRing, chanterelle,
  cherryCobbler, chinook, citron, coho, cookedBass, cookedBatRay, cookedBluegill, cookedBullTrout, cookedCatfish, cookedChinook, cookedCod,
  cookedCoho, cookedGeoduck, cookedGrunion, cookedHalibut, cookedLamprey, cookedLingcod, cookedMackerel, cookedOolichan, cookedSteelhead,
  cookedSturgeon, cookedSunfish, cookedSwordfish, cookedTentacle, cookedTuna, cookedWalleye, copperBoots, copperGloves, copperSpear,
  elderwoodRing, fishingPotion, gatheringPotion, ginger, goldBoots, goldGloves, goldRing, grasshopper, halibut, hazelnut, hemlockRing,
  ironBoots, ironGloves, ironSpear, klyniteBoots, klyniteGloves, klyniteSpear, lamprey, lilac, lingcod, mackerel, majorAttackPotion,
  majorDefencePotion, majorStrengthPotion, mandrake, mapleRing, menteeCatarina, menteeDahlia, menteeDario, menteeLeif, menteeLeon,
  menteeMateo, menteePilar, menteeSarah, menteeTala, menteeWilliam, minerDefencePotion, miningPotion, minorAttackPotion,
  minorStrengthPotion, muscaria, oakRing, redFirRing, steelhead, sturgeon, sunfish, swordfish, truffle, tuna, ultraAttackPotion,
  ultraDefencePotion, ultraStrengthPotion, walleye, weaponPoison, woodcuttingPotion,
} from "../../items/ids";
import { combatTokenItems, furnitureAndBedItems, logItemsSet, oreItems } from "../../items/itemSets";
import {
  alchemySkill, carpentrySkill, cookingSkill, craftingSkill, enchantingSkill, fishingSkill, gatheringSkill, miningSkill, smithingSkill,
  woodcuttingSkill,
} from "../../progression/ids";
import type { MenteeDefinition } from "./types";

/**
 * Each skill occurs once here, so a search by skill finds at most one mentee. Logs, ores,
 * furniture and combat tokens come from shared item lists, and a change there reaches the mentee
 * too; the other lists are written out, so a new fish, for example, has to be added to Pilar by
 * hand. Despite its name, logItemsSet must be an array, as mentoringItems asks for one. Only Sarah
 * has items that depend on a known recipe: goldBoots and goldGloves stay out of her main list. The
 * number in imageFile does not follow the order: Dario is second but has mentee_7.png.
 */
export const allMentees: readonly MenteeDefinition[] = [
  { id: menteeCatarina, kind: "mentee", name: "Catarina", imageFile: "mentee_1.png", worth: 1, level: 1, skill: woodcuttingSkill, mentoringItems: logItemsSet },
  { id: menteeDario, kind: "mentee", name: "Dario", imageFile: "mentee_7.png", worth: 1, level: 1, skill: miningSkill, mentoringItems: oreItems },
  { id: menteePilar, kind: "mentee", name: "Pilar", imageFile: "mentee_2.png", worth: 1, level: 1, skill: fishingSkill,
    mentoringItems: [
      bluegill, sunfish, bass, catfish, bullTrout, coho, walleye, sturgeon, mackerel, halibut, swordfish, lamprey, steelhead, chinook,
      lingcod, batRay, tuna,
    ],
  },
  { id: menteeWilliam, kind: "mentee", name: "William", imageFile: "mentee_9.png", worth: 1, level: 1, skill: gatheringSkill,
    mentoringItems: [
      bloodroot, blackberry, camasBulb, cattail, lilac, hazelnut, grasshopper, chanterelle, blueberry, citron, ginger, blueOrchid, muscaria,
      bolete, blueElfin, blackRose, mandrake, truffle,
    ],
  },
  { id: menteeMateo, kind: "mentee", name: "Mateo", imageFile: "mentee_5.png", worth: 1, level: 1, skill: craftingSkill,
    mentoringItems: [
      hemlockRing, redFirRing, oakRing, mapleRing, cedarRing, elderwoodRing, goldRing, copperSpear, ironSpear, azuriteSpear, basaltSpear,
      klyniteSpear,
    ],
  },
  { id: menteeSarah, kind: "mentee", name: "Sarah", imageFile: "mentee_3.png", worth: 1, level: 1, skill: smithingSkill,
    mentoringItems: [
      copperBoots, ironBoots, azuriteBoots, basaltBoots, klyniteBoots, copperGloves, ironGloves, azuriteGloves, basaltGloves, klyniteGloves,
    ],
    mentoringItemsOnceLearned: [goldBoots, goldGloves],
  },
  { id: menteeLeon, kind: "mentee", name: "Leon", imageFile: "mentee_8.png", worth: 1, level: 1, skill: cookingSkill,
    mentoringItems: [
      cookedBluegill, cookedSunfish, cookedBass, cookedCatfish, cookedBullTrout, cookedCoho, cookedWalleye, cookedSturgeon, cookedCod,
      cookedMackerel, cookedHalibut, cookedSwordfish, cookedLamprey, cookedSteelhead, cookedChinook, cookedLingcod, cookedBatRay,
      cookedTuna, cherryCobbler, applePie, cookedTentacle, cookedOolichan, cookedGeoduck, cookedGrunion,
    ],
  },
  { id: menteeDahlia, kind: "mentee", name: "Dahlia", imageFile: "mentee_4.png", worth: 1, level: 1, skill: alchemySkill,
    mentoringItems: [
      minorAttackPotion, minorStrengthPotion, minerDefencePotion, majorAttackPotion, majorStrengthPotion, majorDefencePotion,
      ultraAttackPotion, ultraStrengthPotion, ultraDefencePotion, basicWeaponPoison, weaponPoison, woodcuttingPotion, miningPotion,
      fishingPotion, gatheringPotion,
    ],
  },
  { id: menteeTala, kind: "mentee", name: "Tala", imageFile: "mentee_0.png", worth: 1, level: 1, skill: carpentrySkill, mentoringItems: furnitureAndBedItems },
  { id: menteeLeif, kind: "mentee", name: "Leif", imageFile: "mentee_6.png", worth: 1, level: 1, skill: enchantingSkill, mentoringItems: combatTokenItems },
];
