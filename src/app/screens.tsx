import type { AppState } from "../content/pages";
import { cardViews } from "./cardViews";
import { type LateView, lateView } from "./lateView";

const gathering = () => import("../views/skills/gatheringScreens");
const stations = () => import("../views/skills/stationScreens");
const inventory = lateView(
  async () => (await import("../views/inventory/bags/InventoryScreen")).InventoryScreen,
);

/**
 * What the body of the game shows for each page. A page takes no properties: it asks the rules for what it shows, and
 * leaves by `selectPage` or `dismissAll`.
 */
export const pageScreens: { readonly [Page in AppState]: LateView } = {
  woodcutting: lateView(async () => (await gathering()).WoodcuttingScreen),
  mining: lateView(async () => (await gathering()).MiningScreen),
  fishing: lateView(async () => (await gathering()).FishingScreen),
  gathering: lateView(async () => (await gathering()).ForagingScreen),
  smithing: lateView(async () => (await stations()).SmithingScreen),
  cooking: lateView(async () => (await stations()).CookingScreen),
  alchemy: lateView(async () => (await stations()).AlchemyScreen),
  carpentry: lateView(async () => (await stations()).CarpentryScreen),
  crafting: lateView(async () => (await stations()).CraftingScreen),
  enchanting: lateView(async () => (await stations()).EnchantingScreen),
  community: lateView(async () => (await import("../views/skills/CommunityScreen")).CommunityScreen),
  inventory,
  debug_items: inventory,
  debug_quests: inventory,
  equipment: lateView(
    async () => (await import("../views/inventory/equipment/EquipmentScreen")).EquipmentScreen,
  ),
  combat: lateView(async () => (await import("../views/combat/CombatScreen")).CombatScreen),
  journal: lateView(async () => (await import("../views/town/quests/JournalPage")).JournalPage),
  home: lateView(async () => (await import("../views/town/home/HomesteadScreen")).HomesteadScreen),
  bloom_festival: lateView(
    async () => (await import("../views/events/bloom/BloomFestivalScreen")).BloomFestivalScreen,
  ),
  bear_game: lateView(async () => (await import("../views/events/bear/BearGameScreen")).BearGameScreen),
  creek_to_coast: lateView(
    async () => (await import("../views/events/creek/CreekToCoastScreen")).CreekToCoastScreen,
  ),
  mountain_expedition: lateView(
    async () => (await import("../views/events/mountain/MountainScreen")).MountainScreen,
  ),
  trading: lateView(async () => (await import("../views/town/trading/TradingScreen")).TradingScreen),
  shop: lateView(async () => (await import("../views/shop/ShopPage")).ShopPage),
};

/**
 * The views of what is opened by its name over a page (`openCard`, `openScreen`). Each module exports a view of the
 * card's name, which takes what the card is about (`state/cards.ts`) and closes itself.
 */
export const namedViews = cardViews({
  // Combat
  CombatLocationMap: () => import("../views/combat/CombatLocationMap"),
  DefeatDialog: () => import("../views/combat/DefeatDialog"),
  EnemyInfoView: () => import("../views/combat/EnemyInfoView"),
  GatedCombatSpots: () => import("../views/combat/GatedCombatSpots"),

  // Items, bags and gear
  DropTableView: () => import("../views/inventory/sheet/DropTableView"),
  EnchantItemScreen: () => import("../views/inventory/sheet/EnchantItemScreen"),
  FoodChooser: () => import("../views/inventory/equipment/FoodChooser"),
  GearChooser: () => import("../views/inventory/equipment/GearChooser"),
  ItemDetailsCard: () => import("../views/items/ItemDetailsCard"),
  OutfitsPanel: () => import("../views/inventory/equipment/OutfitsPanel"),
  PotionScreen: () => import("../views/items/PotionScreen"),
  StorageScreen: () => import("../views/inventory/storage/StorageScreen"),
  SyrupChooser: () => import("../views/items/SyrupChooser"),

  // Levels, teachings and runs
  ArborionRewardsScreen: () => import("../views/progression/ArborionRewardsScreen"),
  DiscoveriesScreen: () => import("../views/progression/DiscoveriesScreen"),
  LegacyChoiceScreen: () => import("../views/progression/startOver/LegacyChoiceScreen"),
  LegacyIntroduction: () => import("../views/progression/startOver/LegacyIntroduction"),
  LevelUpDialog: () => import("../views/progression/LevelUpDialog"),
  NewPetNotice: () => import("../views/progression/NewPetNotice"),
  PerkDetailPopup: () => import("../views/progression/PerkDetailPopup"),
  PetsScreen: () => import("../views/progression/PetsScreen"),
  PlayAgainScreen: () => import("../views/progression/startOver/PlayAgainScreen"),
  RunHistoryScreen: () => import("../views/progression/startOver/RunHistoryScreen"),
  SkillsProgressOverlay: () => import("../views/progression/SkillsProgressOverlay"),
  TeachingsView: () => import("../views/progression/TeachingsView"),

  // Town
  BankScreen: () => import("../views/town/BankScreen"),
  DeepWaterUnlockedNotice: () => import("../views/help/DeepWaterUnlockedNotice"),
  DelegateWorkScreen: () => import("../views/town/mentoring/DelegateWorkScreen"),
  DestinationPopup: () => import("../views/town/DestinationPopup"),
  DiscoveryNoteOverlay: () => import("../views/help/DiscoveryNoteOverlay"),
  DugoutCollectionScreen: () => import("../views/town/trading/DugoutCollectionScreen"),
  DugoutSpotsScreen: () => import("../views/town/trading/DugoutSpotsScreen"),
  JournalEntryView: () => import("../views/town/quests/JournalEntryView"),
  LetterOverlay: () => import("../views/town/LetterView"),
  TownHallVoteScreen: () => import("../views/town/TownHallVoteScreen"),

  // Expeditions and seasonal events
  BloomFlowerGuide: () => import("../views/events/bloom/BloomFlowerGuide"),
  BloomHelpOverlay: () => import("../views/events/bloom/BloomHelpOverlay"),
  CreekToCoastHelpOverlay: () => import("../views/events/creek/CreekToCoastHelpOverlay"),
  EchoHelpOverlay: () => import("../views/echo/EchoHelpOverlay"),
  EchoRunEndOverlay: () => import("../views/echo/EchoRunEndOverlay"),
  EchoScreen: () => import("../views/echo/EchoScreen"),
  EchoStatusBar: () => import("../views/echo/EchoStatusBar"),
  MountainEventGuide: () => import("../views/events/mountain/MountainEventGuide"),
  MountainHelpOverlay: () => import("../views/events/mountain/MountainHelpOverlay"),
  RiverEventGuide: () => import("../views/events/creek/RiverEventGuide"),
  SeasonalEventsScreen: () => import("../views/events/SeasonalEventsScreen"),
  TeamMemberCard: () => import("../views/events/TeamMemberCard"),
  TideHelpView: () => import("../views/tides/TideHelpView"),

  // Helps
  ArborionHelpOverlay: () => import("../views/help/ArborionHelpOverlay"),
  AudioTrackUnlockedNotice: () => import("../views/help/AudioTrackUnlockedNotice"),
  BetaThanksOverlay: () => import("../views/help/BetaThanksOverlay"),
  BoxHelpOverlay: () => import("../views/help/BoxHelpOverlay"),
  CombatHelpOverlay: () => import("../views/help/CombatHelpOverlay"),
  CombatLevelOverlay: () => import("../views/help/CombatLevelOverlay"),
  CombatStatsOverlay: () => import("../views/help/CombatStatsOverlay"),
  CombatTokenHelpOverlay: () => import("../views/help/CombatTokenHelpOverlay"),
  CommunityHelpOverlay: () => import("../views/help/CommunityHelpOverlay"),
  CriticalStrikesCard: () => import("../views/help/CriticalStrikesCard"),
  EchoUnlockedNotice: () => import("../views/help/EchoUnlockedNotice"),
  ExpeditionsEndFoundNotice: () => import("../views/help/ExpeditionsEndFoundNotice"),
  GoldItemsNotice: () => import("../views/help/GoldItemsNotice"),
  HelpScreensMenu: () => import("../views/help/HelpScreensMenu"),
  ItemNoteOverlay: () => import("../views/help/ItemNoteOverlay"),
  HomeScreenOverlay: () => import("../views/help/HomeScreenOverlay"),
  MakeMoreBagsOverlay: () => import("../views/help/MakeMoreBagsOverlay"),
  MentoringHelpOverlay: () => import("../views/help/MentoringHelpOverlay"),
  NewSilverOreOverlay: () => import("../views/help/NewSilverOreOverlay"),
  OfferingHelpOverlay: () => import("../views/help/OfferingHelpOverlay"),
  PassiveProgressOverlay: () => import("../views/help/PassiveProgressOverlay"),
  RegionComparisonOverlay: () => import("../views/help/RegionComparisonOverlay"),
  ScreenHelpOverlay: () => import("../views/help/ScreenHelpOverlay"),
  ScreenReaderNoteOverlay: () => import("../views/help/ScreenReaderNoteOverlay"),
  StatsScreenHelpOverlay: () => import("../views/help/StatsScreenHelpOverlay"),
  SwitcherButtonHelpOverlay: () => import("../views/help/SwitcherButtonHelpOverlay"),
  TeachingsHelpOverlay: () => import("../views/help/TeachingsHelpOverlay"),
  TomesCard: () => import("../views/help/TomesCard"),
  ToolsHelpOverlay: () => import("../views/help/ToolsHelpOverlay"),

  // Settings, saves and what the game tells by itself
  CreditsScreen: () => import("../views/settings/CreditsScreen"),
  FeedbackSheet: () => import("../views/settings/FeedbackSheet"),
  GiftReceivePanel: () => import("../views/shop/GiftReceivePanel"),
  GiftSharePage: () => import("../views/shop/GiftSharePage"),
  LanguageDialog: () => import("../views/settings/LanguageDialog"),
  MailErrorOverlay: () => import("../views/settings/MailErrorOverlay"),
  MoreSettingsPage: () => import("../views/settings/MoreSettingsPage"),
  MusicTrackChooser: () => import("../views/settings/MusicTrackChooser"),
  NotificationSettingsPage: () => import("../views/settings/notifications/NotificationSettingsPage"),
  OfflineReportScreen: () => import("../views/away/OfflineReportScreen"),
  SavedGamesScreen: () => import("../views/saves/SavedGamesScreen"),
  SaveFilesScreen: () => import("../views/saves/SaveFilesScreen"),
  SettingsMenu: () => import("../views/settings/SettingsMenu"),
});
