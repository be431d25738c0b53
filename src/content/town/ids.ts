/** The town's projects; the number ends the key of a project's points. */
export const infrastructureTownHall = 0;
export const infrastructureRoads = 1;
export const infrastructureSchool = 2;
export const infrastructureDock = 3;
export const infrastructureInn = 4;
export const infrastructureLibrary = 5;
export const infrastructureWeir = 6;
export const infrastructureBank = 7;

/**
 * These numbers start again from 0, apart from the projects above, so a bare number does not tell
 * which list it belongs to: 2 is infrastructureSchool there and tradePartnerShadowBroker here.
 */
export const tradePartnerInrigas = 0;
export const tradePartnerQwintif = 1;
export const tradePartnerShadowBroker = 2;
export const tradePartnerDeviaran = 3;
export const tradePartnerMapuKitan = 4;
export const tradePartnerLerico = 5;
export const tradePartnerBothad = 6;
export const tradePartnerBraiqCrax = 7;
export const tradePartnerWaroon = 8;
