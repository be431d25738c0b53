/** Each place by its name; combat locations follow from 100 on. */
export const hemlockSpot = 0;
export const redFirSpot = 1;
export const oakSpot = 2;
export const mapleSpot = 3;
export const cedarSpot = 4;
export const elderwoodSpot = 5;

/**
 * The numbers run on through all groups: trees 0 to 5, ores 6 to 12, fishing 13 to 19, gathering
 * 20 to 27 and stations 28 to 34. They are the keys of scenesAtWork, so a number used twice would
 * let one place take another's scene. As the first place is 0, a bare truth test cannot tell
 * whether a place is given.
 */
export const copperSpot = 6;
export const ironSpot = 7;
export const silverSpot = 8;
export const azuriteSpot = 9;
export const goldSpot = 10;
export const basaltSpot = 11;
export const klyniteSpot = 12;

export const tenasPondSpot = 13;
export const klipCreekSpot = 14;
export const lemoloRiverSpot = 15;
export const pechughBayFishingSpot = 16;
export const toketieFallsSpot = 17;
export const sandelieStraitSpot = 18;
export const townWeirSpot = 19;

export const klikamukWoodsSpot = 20;
export const nicasClearingSpot = 21;
export const mukraMeadowSpot = 22;
export const delyPlainsSpot = 23;
export const mistyMireSpot = 24;
export const ruinedCourtSpot = 25;
export const pechughBayGatheringSpot = 26;
export const townOrchardSpot = 27;

export const craftCornerStation = 28;
export const forestForgeStation = 29;
export const cooksCampStation = 30;
export const alchemyAnnexStation = 31;
export const buildingBlockStation = 32;
export const enchantEnclaveStation = 33;
export const townCenterStation = 34;
