/*
 * Fixes the numbers by which content tables refer to skills, pets, perks and regions. Skill and
 * pet numbers are cast to `SkillId` and `ItemId`, while perks and regions stay plain numbers. The
 * compiler therefore can't tell a perk from a region: 0 is both `teachingLuckyStrikes` and
 * `regionDesert`.
 */
import type { ItemId } from "../items/types";
import type { SkillId } from "./types";

/**
 * A valid identifier that is falsy, so a missing skill has to be told by comparing with
 * `undefined`. The number is also no position in `allSkills`: this skill is 0 but stands there at
 * index 4, behind the four combat skills.
 */
export const woodcuttingSkill = 0 as SkillId;
export const fishingSkill = 1 as SkillId;
export const miningSkill = 2 as SkillId;
export const smithingSkill = 3 as SkillId;
export const cookingSkill = 4 as SkillId;
export const craftingSkill = 5 as SkillId;
export const alchemySkill = 6 as SkillId;
export const gatheringSkill = 7 as SkillId;
/**
 * The combat skills take 8 to 11, in the middle of the range. A test such as `id < 8` would miss
 * the non-combat skills 12 to 14.
 */
export const attackSkill = 8 as SkillId;
export const strengthSkill = 9 as SkillId;
export const defenceSkill = 10 as SkillId;
export const healthSkill = 11 as SkillId;
export const carpentrySkill = 12 as SkillId;
export const enchantingSkill = 13 as SkillId;
export const communitySkill = 14 as SkillId;

/** Pets are items with negative identifiers, in the order in which screens list them. */
export const petThomas = -1 as ItemId;
export const petJane = -2 as ItemId;
export const petJasper = -3 as ItemId;
export const petWillow = -4 as ItemId;
/**
 * Listing order and number differ here: -10 stands between -4 and -5. Sorting by number would
 * change the order, and a new pet needs an unused number, with -1 to -14 taken.
 */
export const petLuna = -10 as ItemId;
export const petOtto = -5 as ItemId;
export const petBella = -12 as ItemId;
export const petJay = -6 as ItemId;
export const petRufus = -9 as ItemId;
export const petMary = -11 as ItemId;
export const petNewton = -7 as ItemId;
export const petWoody = -8 as ItemId;
export const petEmma = -13 as ItemId;
export const petHelio = -14 as ItemId;

/** Teachings, legacies and echo perks share one range of identifiers, under which their levels are stored. */
export const teachingLuckyStrikes = 0;
export const teachingMeasureTwice = 1;
export const teachingDeftDaggering = 2;
export const teachingHiddenResources = 3;
export const teachingFriendlyFace = 4;
export const teachingOverflowingVials = 5;
export const teachingSkookumSwings = 6;
export const teachingShellHound = 7;
export const teachingShinyObjects = 8;
export const teachingBadApple = 9;
export const teachingToxicPersonality = 10;
export const teachingFriendOfTheFire = 11;
export const teachingBestFriends = 12;
export const teachingTopSecretTools = 13;
export const teachingWellRead = 14;
export const teachingSwiftStylist = 15;
export const teachingCombatInsight = 16;
export const teachingFearlessFighter = 17;
export const teachingHeadStart = 18;
export const teachingCutOnce = 19;
export const teachingTheChosenOne = 20;
export const teachingHealthyAura = 21;
export const teachingAceAngler = 22;
export const teachingAfterglow = 23;
export const teachingGiantSlayer = 24;

/**
 * Legacies start at 2000, clear of teachings (0 to 24) and echo perks (from 1000), because a
 * number used twice would make two perks share one stored level.
 */
export const legacyElectricity = 2000;
export const legacySteamboats = 2001;
export const legacyGoldRush = 2002;
export const legacyInheritance = 2003;
export const legacySawmill = 2004;
export const legacyCanning = 2005;
export const legacyRotaryPress = 2006;
export const legacyHydraulicMining = 2007;
export const legacyHomesteading = 2008;
export const legacyBuildingCodes = 2009;
export const legacyTelegraph = 2010;
export const legacyArithmometer = 2011;

export const echoPerkScoutMaster = 1000;
export const echoPerkHarvestHaste = 1001;
export const echoPerkSwiftStrikes = 1002;
export const echoPerkBotanicalBounty = 1003;
export const echoPerkArmoredAdvantage = 1004;
export const echoPerkDoubleDip = 1005;
export const echoPerkPickyPlundering = 1006;
export const echoPerkSalvagedStrength = 1007;
export const echoPerkStarvingSkeletons = 1008;
export const echoPerkPrivateChef = 1009;
export const echoPerkBasicBundle = 1010;
export const echoPerkFourCores = 1011;

/** Regions in the order in which gear and enemies state their region values. */
export const regionDesert = 0;
/**
 * Also the index of a region value: in a list of four, the second belongs to Ocean. `allRegions`
 * keeps the same order.
 */
export const regionOcean = 1;
export const regionMountain = 2;
export const regionForest = 3;
