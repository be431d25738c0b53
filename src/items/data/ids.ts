/**
 * Item ids, which must differ because `itemForId` keys its map by them.
 */
export const hugeBag = 177;
export const hemlockLogs = 245;
