import type { EnemyId } from "../content/combat/types";
import type { SeasonalEventId } from "../content/events/types";
import type { PageWithHelp } from "../content/help/destinationHelp";
import type { EquipmentType, ItemId } from "../content/items/types";
import type { SkillId } from "../content/progression/types";

/** What the card of an item shows besides what the item does. */
export interface ItemCardOptions {
  /** All places where it can be found. */
  readonly showSources?: boolean;
  readonly showRequiredLevel?: boolean;
  /** A button that takes the player to where it is got. */
  readonly offerGoToLocation?: boolean;
  /** How many the bags hold. */
  readonly showInventoryCount?: boolean;
}

/** Something that isn't an item, with the way there. */
export interface Destination {
  /** In the player's language. */
  readonly title: string;
  readonly image: string;
  readonly combatLocation?: number;
  /** Whom to call, where enemies have to be called. */
  readonly enemy?: EnemyId;
  readonly isBearGame?: boolean;
}

type Nothing = undefined;
type MenteeId = ItemId;
type PetId = ItemId;
type PartnerId = number;
type PerkId = number;
type QuestId = number;
type TrackId = number;

/** All that is opened by its name over a page, and what each is about. `app/screens.tsx` names the views. */
export interface CardSubjects {
  // Combat
  ArborionHelpOverlay: Nothing;
  CombatHelpOverlay: Nothing;
  CombatLocationMap: Nothing;
  DefeatDialog: Nothing;
  EnemyInfoView: EnemyId;
  GatedCombatSpots: Nothing;

  // Items, bags and gear
  DropTableView: ItemId;
  EnchantItemScreen: ItemId;
  FoodChooser: Nothing;
  GearChooser: EquipmentType;
  ItemDetailsCard: ItemCardOptions & { readonly item: ItemId | PetId };
  OutfitsPanel: Nothing;
  PotionScreen: Nothing;
  StorageScreen: Nothing;
  SyrupChooser: Nothing;

  // Levels, teachings and runs
  ArborionRewardsScreen: Nothing;
  DiscoveriesScreen: Nothing;
  LegacyChoiceScreen: Nothing;
  LegacyIntroduction: Nothing;
  LevelUpDialog: SkillId;
  NewPetNotice: PetId;
  PerkDetailPopup: PerkId;
  PetsScreen: Nothing;
  PlayAgainScreen: Nothing;
  RunHistoryScreen: Nothing;
  SkillsProgressOverlay: Nothing;
  TeachingsView: Nothing;

  // Town
  BankScreen: Nothing;
  DeepWaterUnlockedNotice: Nothing;
  DelegateWorkScreen: Nothing;
  DestinationPopup: Destination;
  DiscoveryNoteOverlay: MenteeId;
  DugoutCollectionScreen: Nothing;
  DugoutSpotsScreen: PartnerId;
  JournalEntryView: QuestId;
  LetterOverlay: ItemId;
  TownHallVoteScreen: Nothing;

  // Expeditions and seasonal events
  BloomFlowerGuide: Nothing;
  BloomHelpOverlay: Nothing;
  CreekToCoastHelpOverlay: Nothing;
  EchoHelpOverlay: Nothing;
  EchoRunEndOverlay: Nothing;
  /** A run that is begun from the map also chooses the place. */
  EchoScreen: "map" | Nothing;
  EchoStatusBar: Nothing;
  /** What can be chosen where the team stands on the mountain. */
  MountainEventGuide: Nothing;
  MountainHelpOverlay: Nothing;
  /** What can be chosen where the team stands on the river. */
  RiverEventGuide: Nothing;
  SeasonalEventsScreen: Nothing;
  /** Members are counted anew within each event. */
  TeamMemberCard: { readonly event: SeasonalEventId; readonly member: number };
  TideHelpView: "speedBonus" | "highness";

  // Helps
  AudioTrackUnlockedNotice: TrackId;
  BetaThanksOverlay: Nothing;
  BoxHelpOverlay: Nothing;
  CombatLevelOverlay: Nothing;
  CombatStatsOverlay: Nothing;
  CombatTokenHelpOverlay: Nothing;
  CommunityHelpOverlay: Nothing;
  CriticalStrikesCard: Nothing;
  EchoUnlockedNotice: Nothing;
  ExpeditionsEndFoundNotice: Nothing;
  GoldItemsNotice: Nothing;
  HelpScreensMenu: Nothing;
  HomeScreenOverlay: Nothing;
  /** Why a soft metal makes no weapons or tools; the item is its bar. */
  ItemNoteOverlay: ItemId;
  MakeMoreBagsOverlay: Nothing;
  MentoringHelpOverlay: Nothing;
  NewSilverOreOverlay: Nothing;
  OfferingHelpOverlay: Nothing;
  PassiveProgressOverlay: Nothing;
  RegionComparisonOverlay: Nothing;
  ScreenHelpOverlay: PageWithHelp;
  ScreenReaderNoteOverlay: Nothing;
  StatsScreenHelpOverlay: Nothing;
  SwitcherButtonHelpOverlay: Nothing;
  TeachingsHelpOverlay: Nothing;
  TomesCard: Nothing;
  ToolsHelpOverlay: Nothing;

  // Settings, saves and what the game tells by itself
  CreditsScreen: Nothing;
  FeedbackSheet: Nothing;
  GiftReceivePanel: Nothing;
  GiftSharePage: Nothing;
  LanguageDialog: Nothing;
  MailErrorOverlay: Nothing;
  MoreSettingsPage: Nothing;
  MusicTrackChooser: Nothing;
  NotificationSettingsPage: Nothing;
  OfflineReportScreen: Nothing;
  SavedGamesScreen: Nothing;
  SaveFilesScreen: Nothing;
  SettingsMenu: Nothing;
}

export type CardName = keyof CardSubjects;

/** The cards that can be opened without saying what they are about. */
export type PlainCardName = {
  [Name in CardName]: undefined extends CardSubjects[Name] ? Name : never;
}[CardName];

/** A card, and what it is about. */
export type ScreenCall = {
  [Name in CardName]: undefined extends CardSubjects[Name]
    ? { readonly name: Name; readonly subject?: CardSubjects[Name] }
    : { readonly name: Name; readonly subject: CardSubjects[Name] };
}[CardName];

/** What has to be said besides a card's name. */
export type About<Name extends CardName> = [Name] extends [PlainCardName]
  ? [subject?: CardSubjects[Name]]
  : [subject: CardSubjects[Name]];
