import type { AppState } from "../state/types";
import { cardViews } from "./cardViews";
import { type LateView, lateView } from "./lateView";

const gathering = () => import("../skills/views/gatheringScreens");
const stations = () => import("../skills/views/stationScreens");
const inventory = lateView(
  async () => (await import("../inventory/views/bags/InventoryScreen")).InventoryScreen,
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
  community: lateView(async () => (await import("../skills/views/CommunityScreen")).CommunityScreen),
  inventory,
  debug_items: inventory,
  debug_quests: inventory,
  equipment: lateView(
    async () => (await import("../inventory/views/equipment/EquipmentScreen")).EquipmentScreen,
  ),
  combat: lateView(async () => (await import("../combat/views/CombatScreen")).CombatScreen),
  journal: lateView(async () => (await import("../town/quests/views/JournalPage")).JournalPage),
  home: lateView(async () => (await import("../town/home/views/HomesteadScreen")).HomesteadScreen),
  bloom_festival: lateView(
    async () => (await import("../events/bloom/views/BloomFestivalScreen")).BloomFestivalScreen,
  ),
  bear_game: lateView(async () => (await import("../events/bear/views/BearGameScreen")).BearGameScreen),
  creek_to_coast: lateView(
    async () => (await import("../events/creek/views/CreekToCoastScreen")).CreekToCoastScreen,
  ),
  mountain_expedition: lateView(
    async () => (await import("../events/mountain/views/MountainScreen")).MountainScreen,
  ),
  trading: lateView(async () => (await import("../town/trading/views/TradingScreen")).TradingScreen),
  shop: lateView(async () => (await import("../shell/views/ShopPage")).ShopPage),
};

/**
 * The views of what is opened by its name over a page (`openCard`, `openScreen`). Each module exports a view of the
 * card's name, which takes what the card is about (`state/cards.ts`) and closes itself.
 */
export const namedViews = cardViews({
  // Combat
  CombatLocationMap: () => import("../combat/views/CombatLocationMap"),
  DefeatDialog: () => import("../combat/views/DefeatDialog"),
  EnemyInfoView: () => import("../combat/views/EnemyInfoView"),
  GatedCombatSpots: () => import("../combat/views/GatedCombatSpots"),

  // Items, bags and gear
  DropTableView: () => import("../inventory/views/sheet/DropTableView"),
  EnchantItemScreen: () => import("../inventory/views/sheet/EnchantItemScreen"),
  FoodChooser: () => import("../inventory/views/equipment/FoodChooser"),
  GearChooser: () => import("../inventory/views/equipment/GearChooser"),
  ItemDetailsCard: () => import("../items/views/ItemDetailsCard"),
  OutfitsPanel: () => import("../inventory/views/equipment/OutfitsPanel"),
  PotionScreen: () => import("../items/views/PotionScreen"),
  StorageScreen: () => import("../inventory/views/storage/StorageScreen"),
  SyrupChooser: () => import("../items/views/SyrupChooser"),

  // Levels, teachings and runs
  ArborionRewardsScreen: () => import("../progression/views/ArborionRewardsScreen"),
  DiscoveriesScreen: () => import("../progression/views/DiscoveriesScreen"),
  LegacyChoiceScreen: () => import("../progression/startOver/views/LegacyChoiceScreen"),
  LegacyIntroduction: () => import("../progression/startOver/views/LegacyIntroduction"),
  LevelUpDialog: () => import("../progression/views/LevelUpDialog"),
  NewPetNotice: () => import("../progression/views/NewPetNotice"),
  PerkDetailPopup: () => import("../progression/views/PerkDetailPopup"),
  PetsScreen: () => import("../progression/views/PetsScreen"),
  PlayAgainScreen: () => import("../progression/startOver/views/PlayAgainScreen"),
  RunHistoryScreen: () => import("../progression/startOver/views/RunHistoryScreen"),
  SkillsProgressOverlay: () => import("../progression/views/SkillsProgressOverlay"),
  TeachingsView: () => import("../progression/views/TeachingsView"),

  // Town
  BankScreen: () => import("../town/views/BankScreen"),
  DeepWaterUnlockedNotice: () => import("../help/views/DeepWaterUnlockedNotice"),
  DelegateWorkScreen: () => import("../town/mentoring/views/DelegateWorkScreen"),
  DestinationPopup: () => import("../town/views/DestinationPopup"),
  DiscoveryNoteOverlay: () => import("../help/views/DiscoveryNoteOverlay"),
  DugoutCollectionScreen: () => import("../town/trading/views/DugoutCollectionScreen"),
  DugoutSpotsScreen: () => import("../town/trading/views/DugoutSpotsScreen"),
  JournalEntryView: () => import("../town/quests/views/JournalEntryView"),
  LetterOverlay: () => import("../town/views/LetterView"),
  TownHallVoteScreen: () => import("../town/views/TownHallVoteScreen"),

  // Expeditions and seasonal events
  BloomFlowerGuide: () => import("../events/bloom/views/BloomFlowerGuide"),
  BloomHelpOverlay: () => import("../events/bloom/views/BloomHelpOverlay"),
  CreekToCoastHelpOverlay: () => import("../events/creek/views/CreekToCoastHelpOverlay"),
  EchoHelpOverlay: () => import("../expeditions/echo/views/EchoHelpOverlay"),
  EchoRunEndOverlay: () => import("../expeditions/echo/views/EchoRunEndOverlay"),
  EchoScreen: () => import("../expeditions/echo/views/EchoScreen"),
  EchoStatusBar: () => import("../expeditions/echo/views/EchoStatusBar"),
  MountainEventGuide: () => import("../events/mountain/views/MountainEventGuide"),
  MountainHelpOverlay: () => import("../events/mountain/views/MountainHelpOverlay"),
  RiverEventGuide: () => import("../events/creek/views/RiverEventGuide"),
  SeasonalEventsScreen: () => import("../events/views/SeasonalEventsScreen"),
  TeamMemberCard: () => import("../events/views/TeamMemberCard"),
  TideHelpView: () => import("../events/tides/views/TideHelpView"),

  // Helps
  ArborionHelpOverlay: () => import("../help/views/ArborionHelpOverlay"),
  AudioTrackUnlockedNotice: () => import("../help/views/AudioTrackUnlockedNotice"),
  BetaThanksOverlay: () => import("../help/views/BetaThanksOverlay"),
  BoxHelpOverlay: () => import("../help/views/BoxHelpOverlay"),
  CombatHelpOverlay: () => import("../help/views/CombatHelpOverlay"),
  CombatLevelOverlay: () => import("../help/views/CombatLevelOverlay"),
  CombatStatsOverlay: () => import("../help/views/CombatStatsOverlay"),
  CombatTokenHelpOverlay: () => import("../help/views/CombatTokenHelpOverlay"),
  CommunityHelpOverlay: () => import("../help/views/CommunityHelpOverlay"),
  CriticalStrikesCard: () => import("../help/views/CriticalStrikesCard"),
  EchoUnlockedNotice: () => import("../help/views/EchoUnlockedNotice"),
  ExpeditionsEndFoundNotice: () => import("../help/views/ExpeditionsEndFoundNotice"),
  GoldItemsNotice: () => import("../help/views/GoldItemsNotice"),
  HelpScreensMenu: () => import("../help/views/HelpScreensMenu"),
  ItemNoteOverlay: () => import("../help/views/ItemNoteOverlay"),
  HomeScreenOverlay: () => import("../help/views/HomeScreenOverlay"),
  MakeMoreBagsOverlay: () => import("../help/views/MakeMoreBagsOverlay"),
  MentoringHelpOverlay: () => import("../help/views/MentoringHelpOverlay"),
  NewSilverOreOverlay: () => import("../help/views/NewSilverOreOverlay"),
  OfferingHelpOverlay: () => import("../help/views/OfferingHelpOverlay"),
  PassiveProgressOverlay: () => import("../help/views/PassiveProgressOverlay"),
  RegionComparisonOverlay: () => import("../help/views/RegionComparisonOverlay"),
  ScreenHelpOverlay: () => import("../help/views/ScreenHelpOverlay"),
  ScreenReaderNoteOverlay: () => import("../help/views/ScreenReaderNoteOverlay"),
  StatsScreenHelpOverlay: () => import("../help/views/StatsScreenHelpOverlay"),
  SwitcherButtonHelpOverlay: () => import("../help/views/SwitcherButtonHelpOverlay"),
  TeachingsHelpOverlay: () => import("../help/views/TeachingsHelpOverlay"),
  TomesCard: () => import("../help/views/TomesCard"),
  ToolsHelpOverlay: () => import("../help/views/ToolsHelpOverlay"),

  // Settings, saves and what the game tells by itself
  CreditsScreen: () => import("../shell/views/CreditsScreen"),
  FeedbackSheet: () => import("../shell/views/FeedbackSheet"),
  GiftReceivePanel: () => import("../shell/views/GiftReceivePanel"),
  GiftSharePage: () => import("../shell/views/GiftSharePage"),
  LanguageDialog: () => import("../shell/views/LanguageDialog"),
  MailErrorOverlay: () => import("../shell/views/MailErrorOverlay"),
  MoreSettingsPage: () => import("../shell/views/MoreSettingsPage"),
  MusicTrackChooser: () => import("../shell/views/MusicTrackChooser"),
  NotificationSettingsPage: () => import("../shell/notifications/views/NotificationSettingsPage"),
  OfflineReportScreen: () => import("../away/views/OfflineReportScreen"),
  SavedGamesScreen: () => import("../state/views/SavedGamesScreen"),
  SaveFilesScreen: () => import("../state/views/SaveFilesScreen"),
  SettingsMenu: () => import("../shell/views/SettingsMenu"),
});
