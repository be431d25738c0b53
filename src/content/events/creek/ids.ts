/** The team of the river race; a team is stored by these numbers. */
export const teamMemberQwintif = 0;
export const teamMemberMapuKitan = 1;
export const teamMemberCatarina = 2;
export const teamMemberLerico = 3;
export const teamMemberWaroon = 4;
export const teamMemberBraiqCrax = 5;
export const teamMemberRiverPilar = 6;
export const teamMemberJoseph = 7;

/** What a space is made of; a board is stored with these numbers and those of the events. */
export const terrainWater = 0;
export const terrainSnow = 1;
export const terrainRock = 2;
export const terrainOcean = 3;
export const terrainDirt = 4;
export const terrainSand = 5;
export const terrainTrees = 6;
export const terrainNone = 7;

/** What can await the team on a space. */
export const noRiverEvent = 0;
export const rapidsEvent = 1;
export const waterfallEvent = 2;
export const tallTreeEvent = 3;
export const shortcutEvent = 4;
export const foragingEvent = 5;
export const riverCaveEvent = 6;
export const wildlifeEvent = 7;
export const treasureChestEvent = 8;
export const tradingPostEvent = 9;
export const oceanEvent = 10;

/** What the team can take along, and what it can make of that. */
export const raceBasket = 0;
export const raceQuilt = 1;
export const raceTorch = 2;
export const raceHourglass = 3;
export const raceAcorn = 4;
export const racePie = 5;
export const raceTreasureNotes = 6;
export const raceTinyIdol = 7;
export const raceWoodenKey = 8;
export const raceBalloon = 9;
export const raceComradery = 10;
export const raceTreasureMap = 11;

/** What wildlife lends the team. */
export const blessingBear = 0;
export const blessingEagle = 1;
export const blessingSalmon = 2;
