import { copperGolemEnemy } from "../content/combat/ids";
import type { EnemyId } from "../content/combat/types";
import { bookOfMastery, hemlockLogs, tidekeeper } from "../content/items/ids";
import type { ItemId } from "../content/items/types";
import { attackSkill, legacyElectricity, woodcuttingSkill } from "../content/progression/ids";
import { levelXpTable } from "../content/progression/levelXp";
import type { SkillId } from "../content/progression/types";
import { translateText } from "../text/translate";
import { putValue, readValue } from "./store";
import { bool, boolOf, idList, int, intOf, list, optionalInt, optionalIntOf, optionalList, optionalListOf, optionalText, optionalTextOf, text } from "./valueFields";
import { busy, busyBetween, givenBackByEcho, keptAcrossRuns, keptWithItem, ofDevice, ofEachTick, removed, startTime, stays, type ValueOptions } from "./valueTable";

/*
 * Every saved value of the game, a line each: its key, what an absent key means, and what a new run and a
 * wholly new game do with it (`stays`, `removed`, `keptAcrossRuns` …: `valueTable.ts` says what each means).
 * Times are milliseconds since the epoch.
 * A value "Of" is one for each skill, bag, enemy …; its identifier follows the key.
 */

// Run and clock
export const [getGameStartMillis, setGameStartMillis] = int("gameStartMillis", 0, startTime(removed));
export const [getGameCompletedMillis, setGameCompletedMillis] = optionalInt("gameCompletedMillis", removed);
export const [getNumTimesRestartedGame, setNumTimesRestartedGame] = int("numTimesRestartedGame", 0, keptAcrossRuns);
export const [getRunSummary, setRunSummary] = optionalTextOf("RunData", keptAcrossRuns);
export const [getFirstOpenBuildNumber, setFirstOpenBuildNumber] = int("firstOpenBuildNumber", 0, stays);
export const [getStartGameMillis, setStartGameMillis] = optionalInt("StartGameMillis", stays);
export const [getLastInteractionMillis, setLastInteractionMillis] = optionalInt("LastInteractionMillis", startTime(ofEachTick(stays)));
export const [getLastOpenThroughMainMillis, setLastOpenThroughMainMillis] = optionalInt("lastOpenThroughMainMillis", ofDevice);
export const [getStartUnderWay, setStartUnderWay] = bool("startUnderWay", false, ofDevice);
export const [getTimeOffsetSeconds, setTimeOffsetSeconds] = int("timeOffsetSeconds", 0, ofDevice);
export const [getTimeTravelSeconds, setTimeTravelSeconds] = int("timeTravelSeconds", 0, removed);
export const [getTimeNotFoundCount, setTimeNotFoundCount] = int("timeNotFoundCount", 0, ofDevice);
export const [getHasSeenSplashScreen, setHasSeenSplashScreen] = bool("HasSeenSplashScreen", false, ofDevice);
export const [getHasAgreedToTerms, setHasAgreedToTerms] = bool("HasAgreedToTerms", false, ofDevice);
export const [getShowedLanguageSelectionOnStartup, setShowedLanguageSelectionOnStartup] = bool("showedLanguageSelectionOnStartup", false, ofDevice);
export const [getLocale, setLocale] = optionalText("locale", ofDevice);

// Saves and cloud
export const [getCurrentSaveName, setCurrentSaveName] = optionalText("currentSaveName", keptAcrossRuns);
export const [getLastCloudSaveMillis, setLastCloudSaveMillis] = optionalInt("lastCloudSaveMillis", ofDevice);
export const [getStoredCloudSaveDeviceName, setStoredCloudSaveDeviceName] = optionalTextOf("deviceNameForCloudSave", ofDevice);
export const [getOneHourBackupMillis, setOneHourBackupMillis] = int("oneHourBackupMillis", 0, ofDevice);
export const [getOneDayBackupMillis, setOneDayBackupMillis] = int("oneDayBackupMillis", 0, ofDevice);
export const [getTwoDayBackupMillis, setTwoDayBackupMillis] = int("twoDayBackupMillis", 0, ofDevice);
export const [getThreeDayBackupMillis, setThreeDayBackupMillis] = int("threeDayBackupMillis", 0, ofDevice);
export const [getFiveDayBackupMillis, setFiveDayBackupMillis] = int("fiveDayBackupMillis", 0, ofDevice);
export const [getSevenDayBackupMillis, setSevenDayBackupMillis] = int("sevenDayBackupMillis", 0, ofDevice);
export const [getFourteenDayBackupMillis, setFourteenDayBackupMillis] = int("fourteenDayBackupMillis", 0, ofDevice);

// Activity and stations
export const [getActiveSpotId, setActiveSpotId] = optionalInt("ActiveSpotId", removed);
export const [getActiveSpotName, setActiveSpotName] = optionalText("ActiveSpot", removed);
/** When the running action began; in a fight, when the fight did. */
export const [getActiveSpotStartMillis, setActiveSpotStartMillis] = int("ActiveSpotStartMillis", 0, startTime(busy(removed)));
/** How long the running action takes; absent before the first one, and in older saves. */
export const [getActiveSpotActionMillis, setActiveSpotActionMillis] = int("ActiveSpotActionMillis", 0, busy(removed));
export const [getHowManyLeftToMakeX, setHowManyLeftToMakeX] = int("howManyLeftToMakeX", -1, busy(removed));
export const [getLastPlayButtonPressedSkillId, setLastPlayButtonPressedSkillId] = int<SkillId>("lastPlayButtonPressedSkillId", woodcuttingSkill, stays);
export const [getSelectedWoodcuttingSpotIndex, setSelectedWoodcuttingSpotIndex] = int("SelectedWoodcuttingSpotIndex", 0, givenBackByEcho(removed));
export const [getSelectedMiningSpotIndex, setSelectedMiningSpotIndex] = int("SelectedMiningSpotIndex", 0, givenBackByEcho(removed));
export const [getSelectedFishingSpotIndex, setSelectedFishingSpotIndex] = int("SelectedFishingSpotIndex", 0, givenBackByEcho(removed));
export const [getSelectedGatheringSpotIndex, setSelectedGatheringSpotIndex] = int("SelectedGatheringSpotIndex", 0, givenBackByEcho(removed));
export const [getSelectedCraftingRecipe, setSelectedCraftingRecipe] = optionalInt<ItemId>("SelectedCraftingRecipe", givenBackByEcho(removed));
export const [getSelectedSmithingRecipe, setSelectedSmithingRecipe] = optionalInt<ItemId>("SelectedSmithingRecipe", givenBackByEcho(removed));
export const [getSelectedCookingRecipe, setSelectedCookingRecipe] = optionalInt<ItemId>("SelectedCookingRecipe", givenBackByEcho(removed));
export const [getSelectedAlchemyRecipe, setSelectedAlchemyRecipe] = optionalInt<ItemId>("SelectedAlchemyRecipe", givenBackByEcho(removed));
export const [getSelectedCarpentryRecipe, setSelectedCarpentryRecipe] = optionalInt<ItemId>("SelectedCarpentryRecipe", givenBackByEcho(removed));
export const [getSelectedEnchantingRecipe, setSelectedEnchantingRecipe] = optionalInt<ItemId>("SelectedEnchantingRecipe", givenBackByEcho(removed));
export const [getSelectedCommunityRecipe, setSelectedCommunityRecipe] = optionalInt<ItemId>("SelectedCommunityRecipe", givenBackByEcho(removed));
export const [getActiveRecipeSpotReagent, setActiveRecipeSpotReagent] = optionalInt<ItemId>("ActiveRecipeSpotReagent", removed);
export const [getActiveRecipeSpotProduct, setActiveRecipeSpotProduct] = optionalInt<ItemId>("ActiveRecipeSpotProduct", removed);
export const [getActiveOfferingAmount, setActiveOfferingAmount] = optionalInt("ActiveOfferingAmount", removed);
export const [getSelectedSmithingLogId, setSelectedSmithingLogId] = optionalInt<ItemId>("SelectedSmithingLogId", givenBackByEcho(removed));
export const [getSelectedCookingLogId, setSelectedCookingLogId] = optionalInt<ItemId>("SelectedCookingLogId", givenBackByEcho(removed));
export const [getActiveSmithingLogId, setActiveSmithingLogId] = optionalInt<ItemId>("ActiveSmithingLogId", removed);
export const [getActiveCookingLogId, setActiveCookingLogId] = optionalInt<ItemId>("ActiveCookingLogId", removed);
export const [getSmithingLogStartMillis, setSmithingLogStartMillis] = optionalInt("SmithingLogStartMillis", startTime(busy(removed)));
export const [getCookingLogStartMillis, setCookingLogStartMillis] = optionalInt("CookingLogStartMillis", startTime(busy(removed)));
/** How long the burning log was lit for; absent in older saves. */
export const [getSmithingLogMillis, setSmithingLogMillis] = int("SmithingLogMillis", 0, busy(removed));
export const [getCookingLogMillis, setCookingLogMillis] = int("CookingLogMillis", 0, busy(removed));
export const [getNumToOffer, setNumToOffer] = int("numToOffer", 1, givenBackByEcho(stays));
export const [getSelectedOfferingResourceId, setSelectedOfferingResourceId] = optionalInt<ItemId>("selectedOfferingResourceId", givenBackByEcho(removed));
export const [getSawmillSelectedLogId, setSawmillSelectedLogId] = int<ItemId>("sawmillSelectedLogId", hemlockLogs, stays);
export const [getSawmillLastCollectionMillis, setSawmillLastCollectionMillis] = int("sawmillLastCollectionMillis", 0, startTime(stays));
export const [getMapleSapLastCollectionMillis, setMapleSapLastCollectionMillis] = int("mapleSapLastCollectionMillis", 0, startTime(stays));
export const [getCollectGrunionsWhenAvailable, setCollectGrunionsWhenAvailable] = bool("collectGrunionsWhenAvailable", false, stays);
export const [getStoredWeirDayUses, setStoredWeirDayUses] = optionalText("WeirDayUseCount", busy(stays));
export const [getStoredOrchardDayUses, setStoredOrchardDayUses] = optionalText("OrchardDayUseCount", busy(stays));
export const [getOverflowingVialsPotionCount, setOverflowingVialsPotionCount] = int("OverflowingVialsPotionCount", 0, busy(stays));
export const [getNumBluegillCooked, setNumBluegillCooked] = int("numBluegillCooked", 0, busy(removed));
export const [getEventLastCompletedMillis, setEventLastCompletedMillis] = optionalIntOf<ItemId>("EventLastCompletedMillis", startTime(removed));
export const [getRecipeLearned, setRecipeLearned] = boolOf("RecipeUnlocked", false, removed);

// Skills
/** Legacies stand last in the range that all perks share. */
const legaciesKeptAcrossRuns: ValueOptions = { isRemoved: (game, perk) => perk < legacyElectricity || !game.keepProgressAcrossRuns };
export const [getSkillXp, setSkillXp] = intOf<SkillId>("Skill", 0, busyBetween(levelXpTable, removed));
export const [getSkillLegacyPoints, setSkillLegacyPoints] = intOf<SkillId>("SkillLegacy", 0, keptAcrossRuns);
export const [getStoredPerkLevel, setStoredPerkLevel] = intOf("Teaching", 0, legaciesKeptAcrossRuns);
export const [getCostToResetTeachings, setCostToResetTeachings] = int("costToResetTeachings", 1, removed);
export const [getBedRewardLevelOutstanding, setBedRewardLevelOutstanding] = int("bedRewardLevelOutstanding", 0, removed);

// Bags and inventory
export const [getStoredBagItemId, setStoredBagItemId] = optionalIntOf<number, ItemId>("Bag", removed);
export const [getStoredBagContents, setStoredBagContents] = optionalListOf("BagContents", busy(removed));
export const [getStoredBagFilter, setStoredBagFilter] = intOf("BagContentsFilterIndex", 0, stays);
export const [getRecentItemIds, setRecentItemIds] = idList<ItemId>("Last30ItemIdsAddedToInventory", busy(stays));
export const [getPlaceholderResourceIds, setPlaceholderResourceIds] = idList<ItemId>("PlaceholderResourceIds", busy(stays));
export const [getSoldResourceIds, setSoldResourceIds] = idList<ItemId>("SoldResourceIds", removed);
export const [getSeenItemIds, setSeenItemIds] = idList<ItemId>("seenItems", busy(stays));
export const [getInventorySortIndex, setInventorySortIndex] = int("inventorySortIndex", 0, stays);
export const [getInventorySelectedBagIndex, setInventorySelectedBagIndex] = int("inventorySelectedBagIndex", 0, stays);
export const [getShowContentsInStorage, setShowContentsInStorage] = bool("showContentsInStorage", true, stays);
export const [getUseNextFoodFromFoodBox, setUseNextFoodFromFoodBox] = bool("useNextFoodFromFoodBox", false, stays);
export const [getPotionSortIndex, setPotionSortIndex] = int("potionSortIndex", 0, stays);
export const [getPotionOfChoiceResourceId, setPotionOfChoiceResourceId] = optionalInt<ItemId>("potionOfChoiceResourceId", stays);

// Equipment and outfits
export const [getEquippedItemId, setEquippedItemId] = optionalIntOf<number, ItemId>("EquipmentSpot", removed);
export const [getEquippedFood, setEquippedFood] = optionalInt<ItemId>("EquippedFood", removed);
export const [getStoredOutfitItems, setStoredOutfitItems] = optionalListOf("OutfitItems", removed);
export const [getCurrentOutfitId, setCurrentOutfitId] = int("currentOutfitId", 0, givenBackByEcho(removed));
export const [getShowStatsOnEquipmentScreen, setShowStatsOnEquipmentScreen] = bool("ShowStatsOnEquipmentScreen", true, stays);
export const [getWeaponInFront, setWeaponInFront] = bool("weaponInFront", true, stays);
export const [getGunsUnlocked, setGunsUnlocked] = bool("gunsUnlocked", false, stays);

// Consumables and timed effects
export const [getStoredActivePotions, setStoredActivePotions] = list("ActivePotions", startTime(busy(removed)));
/** A mark on a potion that is taken again when it ends, under its English name; older games wrote the translated one. */
export const getRetakesPotion = (name: string) => [name, translateText(name)].map(readValue).find((mark) => typeof mark === "boolean") ?? false;
export const setRetakesPotion = (name: string, retakes: boolean) => putValue(name, retakes);
export const [getMapleSyrupPotionIds, setMapleSyrupPotionIds] = idList<ItemId>("MapleSyrupPotionIds", removed);
export const [getBlueberrySyrupPotionIds, setBlueberrySyrupPotionIds] = idList<ItemId>("BlueberrySyrupPotionIds", removed);
export const [getCamasSyrupPotionIds, setCamasSyrupPotionIds] = idList<ItemId>("CamasSyrupPotionIds", removed);
export const [getBlackberrySyrupPotionIds, setBlackberrySyrupPotionIds] = idList<ItemId>("BlackberrySyrupPotionIds", removed);
export const [getFirstTidekeeperPearlId, setFirstTidekeeperPearlId] = optionalInt<ItemId>("firstTidekeeperPearlId", keptWithItem(tidekeeper));
export const [getSecondTidekeeperPearlId, setSecondTidekeeperPearlId] = optionalInt<ItemId>("secondTidekeeperPearlId", keptWithItem(tidekeeper));
export const [getThirdTidekeeperPearlId, setThirdTidekeeperPearlId] = optionalInt<ItemId>("thirdTidekeeperPearlId", keptWithItem(tidekeeper));
export const [getLastTidekeeperMillis, setLastTidekeeperMillis] = int("lastTidekeeperMillis", 0, startTime(removed));
export const [getStoredWritTimes, setStoredWritTimes] = list("LastWritMillis", startTime(removed));
export const [getBookOfMasteryWritIds, setBookOfMasteryWritIds] = idList<ItemId>("BookOfMasteryWritIds", keptWithItem(bookOfMastery));
export const [getTomeOfDarknessCharges, setTomeOfDarknessCharges] = int("tomeOfDarknessCharges", 0, busy(removed));
export const [getShowAltImagesForSkillPotions, setShowAltImagesForSkillPotions] = bool("showAltImagesForSkillPotions", false, stays);
export const [getFreePotionCount, setFreePotionCount] = int("FreePotionCount", 0, stays);
export const [getLastFreePotionTime, setLastFreePotionTime] = int("LastFreePotionTime", 0, startTime(stays));
export const [getLastFreePotionTimes, setLastFreePotionTimes] = idList("LastFreePotionTimes", startTime(stays));
export const [getRewardAsMiniMasteryPotions, setRewardAsMiniMasteryPotions] = bool("adFreeRewardAsMiniMasteryPotions", false, stays);
export const [getLastPaddleUseMillis, setLastPaddleUseMillis] = int("lastPaddleUseMillis", 0, startTime(stays));

// Combat
export const [getCurrentPlayerHealth, setCurrentPlayerHealth] = int("CurrentPlayerHealth", 10, busy(removed));
export const [getSelectedCombatType, setSelectedCombatType] = int<SkillId>("SelectedCombatType", attackSkill, givenBackByEcho(removed));
export const [getSelectedCombatSpotId, setSelectedCombatSpotId] = optionalInt("SelectedCombatSpotId", givenBackByEcho(removed));
export const [getCombatSpotEnemyId, setCombatSpotEnemyId] = optionalIntOf<number, EnemyId>("CombatSpotEnemy", busy(removed));
export const [getCombatSpotEnemyHealth, setCombatSpotEnemyHealth] = optionalIntOf("CombatSpotEnemy", busy(removed), "health");
export const [getCombatSpotEnemyFullHealth, setCombatSpotEnemyFullHealth] = optionalIntOf("CombatSpotEnemy", busy(removed), "fullHealth");
export const [getStoredEnemyKills, setStoredEnemyKills] = optionalIntOf<EnemyId>("EnemyCount", busy(removed));
export const [getSelectedConjuredCombatEnemyId, setSelectedConjuredCombatEnemyId] = int<EnemyId>("selectedConjuredCombatEnemyId", copperGolemEnemy, givenBackByEcho(stays));
export const [getFloodbringerHitCount, setFloodbringerHitCount] = int("floodbringerHitCount", 0, busy(stays));
export const [getHasFoundPirateCove, setHasFoundPirateCove] = bool("HasFoundPirateCove", false, removed);
export const [getHasFoundExpeditionsEnd, setHasFoundExpeditionsEnd] = bool("HasFoundExpeditionsEnd", false, stays);
export const [getHasClickedThroughCombatStyles, setHasClickedThroughCombatStyles] = bool("hasClickedThroughCombatStyles", false, stays);
export const [getHasSeenDeepWater, setHasSeenDeepWater] = bool("hasSeenDeepWater", false, stays);
export const [getHasSeenASpecialCombatSpot, setHasSeenASpecialCombatSpot] = bool("hasSeenASpecialCombatSpot", false, stays);

// Pets, music and Arborion
export const [getUnlockedPetIds, setUnlockedPetIds] = idList<ItemId>("UnlockedPetIds", stays);
export const [getSeenPetIds, setSeenPetIds] = idList<ItemId>("SeenPetIds", stays);
export const [getHasFoundJane, setHasFoundJane] = bool("HasFoundJane", false, stays);
export const [getHasFoundThomas, setHasFoundThomas] = bool("HasFoundThomas", false, stays);
export const [getUnlockedAudioTrackIds, setUnlockedAudioTrackIds] = idList("UnlockedAudioTrackIds", stays);
export const [getSelectedAudioTrackId, setSelectedAudioTrackId] = int("selectedAudioTrackId", 0, stays);
export const [getMusicVolumeOn, setMusicVolumeOn] = bool("MusicVolumeOn", true, ofDevice);
export const [getFxVolumeOn, setFxVolumeOn] = bool("FxVolumeOn", true, ofDevice);
export const [getArborionStartMillis, setArborionStartMillis] = int("arborionStartMillis", 0, removed);
export const [getBestArborionTime, setBestArborionTime] = int("bestArborionTime", 86400000, removed);
export const [getLastArborionTimes, setLastArborionTimes] = idList("LastArborionTimes", stays);
export const [getHasReceivedFirstArborionReward, setHasReceivedFirstArborionReward] = bool("hasReceivedFirstArborionReward", false, stays);

// Town, trading, quests and mentoring
export const [getCompletedQuestIds, setCompletedQuestIds] = idList("CompletedQuestIds", removed);
export const [getViewedQuestIds, setViewedQuestIds] = idList("ViewedQuestIds", removed);
export const [getCurrentTradePartnerId, setCurrentTradePartnerId] = optionalInt("CurrentTradePartnerId", stays);
export const [getPartnerStartMillis, setPartnerStartMillis] = int("PartnerStartMillis", 0, startTime(removed));
export const [getStoredPartnerTrades, setStoredPartnerTrades] = list("PartnerTrades", stays);
export const [getSeenTradePartnerIds, setSeenTradePartnerIds] = idList("seenTradePartners", stays);
export const [getTradePartnerChoiceIds, setTradePartnerChoiceIds] = idList("TradePartnerChoiceIds", stays);
export const [getTradeSortOrderIndex, setTradeSortOrderIndex] = int("tradeSortOrderIndex", 0, stays);
export const [getPrefersToBuyAll, setPrefersToBuyAll] = bool("prefersToBuyAll", false, stays);
export const [getBankPayoutResourceId, setBankPayoutResourceId] = optionalInt<ItemId>("bankPayoutResourceId", removed);
export const [getBankPayoutAmount, setBankPayoutAmount] = int("bankPayoutAmount", 0, stays);
export const [getLastBankPayoutDay, setLastBankPayoutDay] = int("lastBankPayoutDay", 0, stays);
export const [getDugoutsAdded, setDugoutsAdded] = bool("DugoutsAdded", false, stays);
export const [getLastDugoutUseMillis, setLastDugoutUseMillis] = int("lastDugoutUseMillis", 0, startTime(removed));
export const [getStoredTownHallVotes, setStoredTownHallVotes] = list("TownHallVotes", removed);
export const [getInfrastructureProgress, setInfrastructureProgress] = intOf("Infrastructure", 0, busyBetween(levelXpTable, removed));
export const [getMenteeXp, setMenteeXp] = intOf<ItemId>("Mentee", 0, busyBetween(levelXpTable, removed));
export const [getMenteeWorkOrderResourceId, setMenteeWorkOrderResourceId] = optionalIntOf<ItemId, ItemId>("MenteeWorkOrderResourceId", removed);
export const [getMenteeWorkOrderAmount, setMenteeWorkOrderAmount] = optionalIntOf<ItemId>("MenteeWorkOrderAmount", removed);
export const [getMenteeWorkOrderStartMillis, setMenteeWorkOrderStartMillis] = optionalIntOf<ItemId>("MenteeWorkOrderStartMillis", startTime(removed));
export const [getMenteeNumWorkOrders, setMenteeNumWorkOrders] = optionalIntOf<ItemId>("MenteeNumWorkOrders", removed);
export const [getHasReadIchtacasSecret, setHasReadIchtacasSecret] = bool("hasReadIchtacasSecret", false, removed);

// Mountain expedition and expedition's echo
export const [getMountainExpeditionStarted, setMountainExpeditionStarted] = bool("mountainExpeditionStarted", false, busy(removed));
export const [getMountainHealth, setMountainHealth] = int("MountainExpeditionHealth", 0, busy(removed));
export const [getMountainEnergy, setMountainEnergy] = int("MountainExpeditionEnergy", 0, busy(removed));
export const [getStoredPeakIndex, setStoredPeakIndex] = int("MountainExpeditionPeakIndex", 0, busy(removed));
export const [getHasChosenMountainExpeditionPerk, setHasChosenMountainExpeditionPerk] = bool("hasChosenMountainExpeditionPerk", false, busy(removed));
export const [getStoredCurrentTriangle, setStoredCurrentTriangle] = optionalText("CurrentTriangle", busy(stays));
export const [getStoredVisitedTriangles, setStoredVisitedTriangles] = list("VisitedTriangles", busy(stays));
/** By row and place in it, both counted from 0: "03". */
export const [getStoredTriangle, setStoredTriangle] = optionalTextOf("Triangle", busy(stays));
export const [getSelectedMountainTeamMemberIds, setSelectedMountainTeamMemberIds] = idList("SelectedTeamMemberIds", removed);
export const [getNumSnowCoins, setNumSnowCoins] = int("numSnowCoins", 0, removed);
export const [getHasUnlockedExpeditionsEcho, setHasUnlockedExpeditionsEcho] = bool("HasUnlockedExpeditionsEcho", false, removed);
export const [getExpeditionsEchoStartMillis, setExpeditionsEchoStartMillis] = optionalInt("ExpeditionsEchoStartMillis", startTime(removed));
export const [getExpeditionsEchoEnemyIndex, setExpeditionsEchoEnemyIndex] = int("ExpeditionsEchoEnemyIndex", 0, busy(removed));
export const [getBestExpeditionsEchoEnemyIndex, setBestExpeditionsEchoEnemyIndex] = int("BestExpeditionsEchoEnemyIndex", 0, busy(stays));
export const [getNumExpeditionsEchoEthereals, setNumExpeditionsEchoEthereals] = int("NumExpeditionsEchoEthereals", 0, busy(removed));
export const [isEchoRunEnded, setEchoRunEnded] = bool("ExpeditionsEchoRunEnded", false, removed);
export const [getNumPerkPoints, setNumPerkPoints] = int("NumPerkPoints", 0, removed);
export const [getExpeditionsEchoHealthStorage, setExpeditionsEchoHealthStorage] = optionalInt("ExpeditionsEchoHealthStorage", stays);
export const [getExpeditionsEchoFoodStorage, setExpeditionsEchoFoodStorage] = optionalInt<ItemId>("ExpeditionsEchoFoodStorage", stays);
export const [getExpeditionsEchoGearStorage, setExpeditionsEchoGearStorage] = idList<ItemId>("ExpeditionsEchoGearStorage", stays);
export const [getStoredEchoItemsSold, setStoredEchoItemsSold] = list("ExpeditionsEchoItemsSold", stays);
/** Absent when an earlier version began the run: then these places stay as they are. */
export const [getStoredEchoSupplies, setStoredEchoSupplies] = optionalList("ExpeditionsEchoSupplies", removed);
export const [getStoredEchoChoices, setStoredEchoChoices] = list("ExpeditionsEchoChoices", removed);

// Creek-to-coast race
export const [getCreekToCoastStarted, setCreekToCoastStarted] = bool("creekToCoastStarted", false, busy(stays));
export const [getCreekToCoastRow, setCreekToCoastRow] = int("creekToCoastRow", 0, busy(stays));
export const [getCreekToCoastDuration, setCreekToCoastDuration] = int("creekToCoastDuration", 0, busy(stays));
export const [getCreekToCoastHighScore, setCreekToCoastHighScore] = int("creekToCoastHighScore", 1000, busy(stays));
export const [getCreekToCoastDugoutHearts, setCreekToCoastDugoutHearts] = int("creekToCoastDugoutHearts", 2, busy(stays));
export const [getCreekToCoastMinimapUnlocked, setCreekToCoastMinimapUnlocked] = bool("creekToCoastMinimapUnlocked", false, busy(stays));
export const [getLastChosenColumn, setLastChosenColumn] = optionalInt("creekToCoastLastChosenColumn", busy(stays));
export const [getRiverRaceWindowStart, setRiverRaceWindowStart] = int("riverRaceWindowStartIndex", 3, busy(stays));
export const [getStoredRiverSpaces, setStoredRiverSpaces] = optionalText("CreekToCoastSpaces", busy(stays));
export const [getStoredPendingMove, setStoredPendingMove] = optionalText("RiverRacePendingMove", busy(stays));
export const [getStoredStorm, setStoredStorm] = optionalTextOf("StormPosition", busy(stays));
export const [getRiverRaceStartingItemIds, setRiverRaceStartingItemIds] = idList("RiverRaceStartingItemIds", busy(stays));
export const [getRiverRaceTraderItemIds, setRiverRaceTraderItemIds] = idList("RiverRaceTraderItemIds", busy(stays));
export const [getNumSalmonBlessings, setNumSalmonBlessings] = int("numSalmonBlessings", 0, busy(stays));
export const [getNumBearBlessings, setNumBearBlessings] = int("numBearBlessings", 0, busy(stays));
export const [getRiverRacePlayedChoice, setRiverRacePlayedChoice] = optionalText("RiverRacePlayedChoice", busy(stays));
export const [getRiverRaceGoodsIds, setRiverRaceGoodsIds] = idList("RiverRaceGoodsIds", busy(stays));
export const [getHasRiverRaceTorchToken, setHasRiverRaceTorchToken] = bool("HasRiverRaceTorchToken", false, busy(stays));
export const [getRiverRaceOnlyWaterSoFar, setRiverRaceOnlyWaterSoFar] = bool("RiverRaceOnlyWaterSoFar", false, busy(stays));
export const [getRiverRaceNoWaterSoFar, setRiverRaceNoWaterSoFar] = bool("RiverRaceNoWaterSoFar", false, busy(stays));
export const [getRiverRaceDugoutLevel, setRiverRaceDugoutLevel] = int("RiverRaceDugoutLevel", 1, busy(stays));
export const [getNumSummerCoins, setNumSummerCoins] = int("numSummerCoins", 0, stays);
export const [getSelectedRiverTeamMemberIds, setSelectedRiverTeamMemberIds] = idList("SelectedRiverTeamMemberIds", stays);
export const [getRiverHatColorIndex, setRiverHatColorIndex] = int("riverHatColorIndex", 0, stays);
export const [getRiverShirtColorIndex, setRiverShirtColorIndex] = int("riverShirtColorIndex", 0, stays);
export const [getRiverShortsColorIndex, setRiverShortsColorIndex] = int("riverShortsColorIndex", 0, stays);
export const [getRiverSandalsColorIndex, setRiverSandalsColorIndex] = int("riverSandalsColorIndex", 0, stays);
export const [getRiverGlovesColorIndex, setRiverGlovesColorIndex] = int("riverGlovesColorIndex", 0, stays);
export const [getHasUnlockedRiverOutfitPink, setHasUnlockedRiverOutfitPink] = bool("hasUnlockedRiverOutfitPink", false, busy(stays));
export const [getHasUnlockedRiverOutfitOrange, setHasUnlockedRiverOutfitOrange] = bool("hasUnlockedRiverOutfitOrange", false, busy(stays));
export const [getHasUnlockedRiverOutfitGreen, setHasUnlockedRiverOutfitGreen] = bool("hasUnlockedRiverOutfitGreen", false, busy(stays));

// Bloom festival
export const [getBloomFestivalStarted, setBloomFestivalStarted] = bool("bloomFestivalStarted", false, busy(removed));
export const [getNumTurnsRemainingBloomFestival, setNumTurnsRemainingBloomFestival] = int("numTurnsRemainingBloomFestival", 0, busy(removed));
export const [getNumBloomFestivalStars, setNumBloomFestivalStars] = int("numBloomFestivalStars", 0, busy(removed));
export const [getBloomFestivalStarsHighScore, setBloomFestivalStarsHighScore] = int("bloomFestivalStarsHighScore", 0, busy(removed));
export const [getNumBloomFestivalFreeMovesRemaining, setNumBloomFestivalFreeMovesRemaining] = int("numBloomFestivalFreeMovesRemaining", 0, busy(removed));
export const [getNumBloomFestival5StarsRemaining, setNumBloomFestival5StarsRemaining] = int("numBloomFestival5StarsRemaining", 0, busy(removed));
export const [getNumBloomFestivalWiltExtendersRemaining, setNumBloomFestivalWiltExtendersRemaining] = int("numBloomFestivalWiltExtendersRemaining", 0, busy(removed));
export const [getNumBloomFestivalInstantDeathsRemaining, setNumBloomFestivalInstantDeathsRemaining] = int("numBloomFestivalInstantDeathsRemaining", 0, busy(removed));
export const [getNumPoppiesPicked, setNumPoppiesPicked] = int("numPoppiesPicked", 0, busy(removed));
/** Whether the player wants to keep the free start of the perk for later. */
export const [getIsBloomStartPutAway, setIsBloomStartPutAway] = bool("isBloomFestivalStartPutAway", false, busy(removed));
export const [getHasChosenBloomFestivalPerk, setHasChosenBloomFestivalPerk] = bool("hasChosenBloomFestivalPerk", false, busy(removed));
export const [getCurrentBloomBoxId, setCurrentBloomBoxId] = optionalInt("currentBloomBoxId", busy(removed));
export const [getLastFlowerTypeIdForBloomFestival, setLastFlowerTypeIdForBloomFestival] = optionalInt("lastFlowerTypeIdForBloomFestival", busy(removed));
export const [getStoredBloomBoxes, setStoredBloomBoxes] = list("BloomBoxes", busy(removed));
export const [getBloomFestivalPickedFlowerIds, setBloomFestivalPickedFlowerIds] = idList("BloomFestivalPickedFlowerIds", busy(removed));
export const [getSelectedBloomTeamMemberIds, setSelectedBloomTeamMemberIds] = idList("SelectedBloomTeamMemberIds", removed);
export const [getNumSpringCoins, setNumSpringCoins] = int("numSpringCoins", 0, removed);
export const [getShowBloomFestivalActionHelp, setShowBloomFestivalActionHelp] = bool("showBloomFestivalActionHelp", true, stays);

// Bear game and tides
export const [getNumBearGamesWon, setNumBearGamesWon] = int("NumBearGamesWon", 0, removed);
export const [getLastBearGameRewardMillis, setLastBearGameRewardMillis] = int("LastBearGameRewardMillis", 0, startTime(stays));
export const [getPrefersGridLabelsForBearGame, setPrefersGridLabelsForBearGame] = bool("prefersGridLabelsForBearGame", false, stays);
export const [getShowUnactionableSpaces, setShowUnactionableSpaces] = bool("showUnactionableSpaces", true, stays);
export const [getStoredTides, setStoredTides] = optionalList("tideTimesAndHeights", stays);

// Settings and notifications
export const [getShowNotificationForResourceDepleted, setShowNotificationForResourceDepleted] = bool("showNotificationForResourceDepleted", false, ofDevice);
export const [getShowNotificationForLocationUnlocked, setShowNotificationForLocationUnlocked] = bool("showNotificationForLocationUnlocked", false, ofDevice);
export const [getShowNotificationForLevelUp, setShowNotificationForLevelUp] = bool("showNotificationForLevelUp", false, ofDevice);
export const [getShowNotificationForCombatDefeat, setShowNotificationForCombatDefeat] = bool("showNotificationForCombatDefeat", false, ofDevice);
export const [getShowNotificationForNewTradingPartner, setShowNotificationForNewTradingPartner] = bool("showNotificationForNewTradingPartner", false, ofDevice);
export const [getShowNotificationForDreamChest, setShowNotificationForDreamChest] = bool("showNotificationForDreamChest", false, ofDevice);
export const [getShowTimeOfflineInSeconds, setShowTimeOfflineInSeconds] = bool("showTimeOfflineInSeconds", false, ofDevice);
export const [getShowTipsOnOfflineProgressScreen, setShowTipsOnOfflineProgressScreen] = bool("showTipsOnOfflineProgressScreen", true, ofDevice);
export const [getShowTotalXpForSkills, setShowTotalXpForSkills] = bool("showTotalXpForSkills", true, ofDevice);
export const [getShowXpDurationAsAnHour, setShowXpDurationAsAnHour] = bool("showXpDurationAsAnHour", false, ofDevice);
export const [getUseMenuSwitcherForGatheringSkills, setUseMenuSwitcherForGatheringSkills] = bool("useMenuSwitcherForGatheringSkills", false, ofDevice);
/** Lays screens out for screen readers; a page can't find out by itself whether one is in use. */
export const [getAssistiveMode, setAssistiveMode] = bool("assistiveMode", false, ofDevice);

// Tutorial
export const [getStoredTutorialStep, setStoredTutorialStep] = text("Tutorial Step", "TutorialStep.unstarted", stays);

// Help that the player has seen
export const [getHasSeenAHelpScreen, setHasSeenAHelpScreen] = bool("HasSeenAHelpScreen", false, stays);
export const [getHasSeenPassiveProgressOverlay, setHasSeenPassiveProgressOverlay] = bool("HasSeenPassiveProgressOverlay", false, stays);
export const [getHasSeenBetaThanksOverlay, setHasSeenBetaThanksOverlay] = bool("hasSeenBetaThanksOverlay", false, stays);
export const [getHasSeenHomeScreenOverlay, setHasSeenHomeScreenOverlay] = bool("hasSeenHomeScreenOverlay", false, ofDevice);
export const [getHasSeenMakeMoreBagsOverlay, setHasSeenMakeMoreBagsOverlay] = bool("hasSeenMakeMoreBagsOverlay", false, stays);
export const [getHasSeenBoxHelp, setHasSeenBoxHelp] = bool("hasSeenBoxHelp", false, stays);
export const [getHasSeenToolsHelp, setHasSeenToolsHelp] = bool("hasSeenToolsHelp", false, stays);
export const [getHasSeenTokenHelp, setHasSeenTokenHelp] = bool("hasSeenTokenHelp", false, stays);
export const [getHasSeenOfferingHelp, setHasSeenOfferingHelp] = bool("hasSeenOfferingHelp", false, stays);
export const [getHasSeenCommunityHelp, setHasSeenCommunityHelp] = bool("hasSeenCommunityHelp", false, stays);
export const [getHasSeenMentoringHelp, setHasSeenMentoringHelp] = bool("hasSeenMentoringHelp", false, stays);
export const [getHasSeenSwitcherButtonHelp, setHasSeenSwitcherButtonHelp] = bool("hasSeenSwitcherButtonHelp", false, stays);
export const [getHasSeenNewSilverOreHelp, setHasSeenNewSilverOreHelp] = bool("hasSeenNewSilverOreHelp", false, stays);
export const [getHasSeenInventoryCostSwitcher, setHasSeenInventoryCostSwitcher] = bool("hasSeenInventoryCostSwitcher", false, stays);
export const [getHasSeenPotionManager, setHasSeenPotionManager] = bool("hasSeenPotionManager", false, stays);
export const [getHasSeenStatsScreen, setHasSeenStatsScreen] = bool("hasSeenStatsScreen", false, stays);
export const [getHasSeenPlayAgainScreen, setHasSeenPlayAgainScreen] = bool("hasSeenPlayAgainScreen", false, stays);
export const [getHasSeenHomestead, setHasSeenHomestead] = bool("hasSeenHomestead", false, stays);
export const [getHasSeenTradeScreenHelp, setHasSeenTradeScreenHelp] = bool("HasSeenTradeScreenHelp", false, stays);
export const [getHasSeenTeachingsHelpOverlay, setHasSeenTeachingsHelpOverlay] = bool("HasSeenTeachingsHelpOverlay", false, stays);
export const [getHasSeenCombatHelp, setHasSeenCombatHelp] = bool("HasSeenCombatHelp", false, stays);
export const [getHasSeenCombatLevelOverlay, setHasSeenCombatLevelOverlay] = bool("hasSeenCombatLevelOverlay", false, stays);
export const [getHasSeenArborionHelpOverlay, setHasSeenArborionHelpOverlay] = bool("hasSeenArborionHelpOverlay", false, stays);
export const [getHasSeenExpeditionsEchoHelp, setHasSeenExpeditionsEchoHelp] = bool("HasSeenExpeditionsEchoHelp", false, stays);
export const [getHasSeenExpeditionsEndFoundOverlay, setHasSeenExpeditionsEndFoundOverlay] = bool("HasSeenExpeditionsEndFoundOverlay", false, stays);
export const [getHasSeenMountainExpeditionHelp, setHasSeenMountainExpeditionHelp] = bool("hasSeenMountainExpeditionHelp", false, stays);
export const [getHasSeenCreekToCoastHelp, setHasSeenCreekToCoastHelp] = bool("hasSeenCreekToCoastHelp", false, stays);
export const [getHasSeenBloomFestivalHelp, setHasSeenBloomFestivalHelp] = bool("hasSeenBloomFestivalHelp", false, stays);
export const [getHasSeenBearGameScreen, setHasSeenBearGameScreen] = bool("HasSeenBearGameScreen", false, stays);
export const [getShowCreekToCoastActionHelp, setShowCreekToCoastActionHelp] = bool("showCreekToCoastActionHelp", false, stays);
