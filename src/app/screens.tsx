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
  home: lateView(async () => (await import("../views/home/HomesteadScreen")).HomesteadScreen),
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
 * card's name, which takes what the card is about (`state/pages/cards.ts`) and closes itself.
 */
export const namedViews = cardViews({
  // Skills
  CommunityHelpOverlay: () => import("../views/skills/CommunityHelpOverlay"),
  NewSilverOreOverlay: () => import("../views/skills/NewSilverOreOverlay"),
  OfferingHelpOverlay: () => import("../views/skills/OfferingHelpOverlay"),
  SwitcherButtonHelpOverlay: () => import("../views/skills/SwitcherButtonHelpOverlay"),
  ToolsHelpOverlay: () => import("../views/skills/ToolsHelpOverlay"),

  // Combat
  ArborionHelpOverlay: () => import("../views/combat/ArborionHelpOverlay"),
  CombatHelpOverlay: () => import("../views/combat/CombatHelpOverlay"),
  CombatLevelOverlay: () => import("../views/combat/CombatLevelOverlay"),
  CombatLocationMap: () => import("../views/combat/CombatLocationMap"),
  CombatStatsOverlay: () => import("../views/combat/CombatStatsOverlay"),
  CombatTokenHelpOverlay: () => import("../views/combat/CombatTokenHelpOverlay"),
  CriticalStrikesCard: () => import("../views/combat/CriticalStrikesCard"),
  DeepWaterUnlockedNotice: () => import("../views/combat/DeepWaterUnlockedNotice"),
  DefeatDialog: () => import("../views/combat/DefeatDialog"),
  EnemyInfoView: () => import("../views/combat/EnemyInfoView"),
  GatedCombatSpots: () => import("../views/combat/GatedCombatSpots"),
  RegionComparisonOverlay: () => import("../views/combat/RegionComparisonOverlay"),
  TomesCard: () => import("../views/combat/TomesCard"),

  // Items, bags and gear
  BoxHelpOverlay: () => import("../views/inventory/bags/BoxHelpOverlay"),
  DropTableView: () => import("../views/inventory/sheet/DropTableView"),
  EnchantItemScreen: () => import("../views/inventory/sheet/EnchantItemScreen"),
  FoodChooser: () => import("../views/inventory/equipment/FoodChooser"),
  GearChooser: () => import("../views/inventory/equipment/GearChooser"),
  GoldItemsNotice: () => import("../views/items/GoldItemsNotice"),
  ItemDetailsCard: () => import("../views/items/ItemDetailsCard"),
  ItemNoteOverlay: () => import("../views/items/ItemNoteOverlay"),
  MakeMoreBagsOverlay: () => import("../views/inventory/bags/MakeMoreBagsOverlay"),
  OutfitsPanel: () => import("../views/inventory/equipment/OutfitsPanel"),
  PotionScreen: () => import("../views/inventory/potions/PotionScreen"),
  StorageScreen: () => import("../views/inventory/storage/StorageScreen"),
  SyrupChooser: () => import("../views/inventory/potions/SyrupChooser"),

  // Levels, teachings and runs
  ArborionRewardsScreen: () => import("../views/progression/ArborionRewardsScreen"),
  LegacyChoiceScreen: () => import("../views/progression/startOver/LegacyChoiceScreen"),
  LegacyIntroduction: () => import("../views/progression/startOver/LegacyIntroduction"),
  LevelUpDialog: () => import("../views/progression/LevelUpDialog"),
  NewPetNotice: () => import("../views/progression/NewPetNotice"),
  PerkDetailPopup: () => import("../views/progression/PerkDetailPopup"),
  PetsScreen: () => import("../views/progression/PetsScreen"),
  PlayAgainScreen: () => import("../views/progression/startOver/PlayAgainScreen"),
  RunHistoryScreen: () => import("../views/progression/startOver/RunHistoryScreen"),
  SkillsProgressOverlay: () => import("../views/progression/SkillsProgressOverlay"),
  StatsScreenHelpOverlay: () => import("../views/progression/StatsScreenHelpOverlay"),
  TeachingsHelpOverlay: () => import("../views/progression/TeachingsHelpOverlay"),
  TeachingsView: () => import("../views/progression/TeachingsView"),

  // Town
  BankScreen: () => import("../views/town/BankScreen"),
  DelegateWorkScreen: () => import("../views/town/mentoring/DelegateWorkScreen"),
  DestinationPopup: () => import("../views/navigation/DestinationPopup"),
  DiscoveriesScreen: () => import("../views/town/mentoring/DiscoveriesScreen"),
  DiscoveryNoteOverlay: () => import("../views/town/mentoring/DiscoveryNoteOverlay"),
  DugoutCollectionScreen: () => import("../views/town/trading/DugoutCollectionScreen"),
  DugoutSpotsScreen: () => import("../views/town/trading/DugoutSpotsScreen"),
  JournalEntryView: () => import("../views/town/quests/JournalEntryView"),
  LetterOverlay: () => import("../views/town/quests/LetterView"),
  MentoringHelpOverlay: () => import("../views/town/mentoring/MentoringHelpOverlay"),
  TownHallVoteScreen: () => import("../views/town/TownHallVoteScreen"),

  // Expeditions and seasonal events
  BloomFlowerGuide: () => import("../views/events/bloom/BloomFlowerGuide"),
  BloomHelpOverlay: () => import("../views/events/bloom/BloomHelpOverlay"),
  CreekToCoastHelpOverlay: () => import("../views/events/creek/CreekToCoastHelpOverlay"),
  EchoHelpOverlay: () => import("../views/echo/EchoHelpOverlay"),
  EchoRunEndOverlay: () => import("../views/echo/EchoRunEndOverlay"),
  EchoScreen: () => import("../views/echo/EchoScreen"),
  EchoStatusBar: () => import("../views/echo/EchoStatusBar"),
  EchoUnlockedNotice: () => import("../views/echo/EchoUnlockedNotice"),
  ExpeditionsEndFoundNotice: () => import("../views/echo/ExpeditionsEndFoundNotice"),
  MountainEventGuide: () => import("../views/events/mountain/MountainEventGuide"),
  MountainHelpOverlay: () => import("../views/events/mountain/MountainHelpOverlay"),
  RiverEventGuide: () => import("../views/events/creek/RiverEventGuide"),
  ScreenReaderNoteOverlay: () => import("../views/events/bear/ScreenReaderNoteOverlay"),
  SeasonalEventsScreen: () => import("../views/events/SeasonalEventsScreen"),
  TeamMemberCard: () => import("../views/events/TeamMemberCard"),
  TideHelpView: () => import("../views/tides/TideHelpView"),

  // What is explained in general
  BetaThanksOverlay: () => import("../views/help/BetaThanksOverlay"),
  HelpScreensMenu: () => import("../views/help/HelpScreensMenu"),
  HomeScreenOverlay: () => import("../views/help/HomeScreenOverlay"),
  ScreenHelpOverlay: () => import("../views/help/ScreenHelpOverlay"),

  // Settings, saves and what the game tells by itself
  AudioTrackUnlockedNotice: () => import("../views/audio/AudioTrackUnlockedNotice"),
  CreditsScreen: () => import("../views/settings/CreditsScreen"),
  FeedbackSheet: () => import("../views/settings/FeedbackSheet"),
  GiftReceivePanel: () => import("../views/shop/GiftReceivePanel"),
  GiftSharePage: () => import("../views/shop/GiftSharePage"),
  LanguageDialog: () => import("../views/settings/LanguageDialog"),
  MailErrorOverlay: () => import("../views/settings/MailErrorOverlay"),
  MoreSettingsPage: () => import("../views/settings/MoreSettingsPage"),
  MusicTrackChooser: () => import("../views/audio/MusicTrackChooser"),
  NotificationSettingsPage: () => import("../views/settings/notifications/NotificationSettingsPage"),
  OfflineReportScreen: () => import("../views/away/OfflineReportScreen"),
  PassiveProgressOverlay: () => import("../views/away/PassiveProgressOverlay"),
  SavedGamesScreen: () => import("../views/saves/SavedGamesScreen"),
  SaveFilesScreen: () => import("../views/saves/SaveFilesScreen"),
  SettingsMenu: () => import("../views/settings/SettingsMenu"),
});
