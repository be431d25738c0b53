import type { EnemyId } from "../../content/combat/types";
import type { SeasonalEventId } from "../../content/events/types";
import type { PageWithHelp } from "../../content/help/destinationHelp";
import type { EquipmentType, ItemId } from "../../content/items/types";
import type { SkillId } from "../../content/progression/types";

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
  // Skills
  CommunityHelpOverlay: Nothing;
  NewSilverOreOverlay: Nothing;
  OfferingHelpOverlay: Nothing;
  SwitcherButtonHelpOverlay: Nothing;
  ToolsHelpOverlay: Nothing;

  // Combat
  ArborionHelpOverlay: Nothing;
  CombatHelpOverlay: Nothing;
  CombatLevelOverlay: Nothing;
  CombatLocationMap: Nothing;
  CombatStatsOverlay: Nothing;
  CombatTokenHelpOverlay: Nothing;
  CriticalStrikesCard: Nothing;
  DeepWaterUnlockedNotice: Nothing;
  DefeatDialog: Nothing;
  EnemyInfoView: EnemyId;
  GatedCombatSpots: Nothing;
  RegionComparisonOverlay: Nothing;
  TomesCard: Nothing;

  // Items, bags and gear
  BoxHelpOverlay: Nothing;
  DropTableView: ItemId;
  EnchantItemScreen: ItemId;
  FoodChooser: Nothing;
  GearChooser: EquipmentType;
  GoldItemsNotice: Nothing;
  ItemDetailsCard: ItemCardOptions & { readonly item: ItemId | PetId };
  /** Why a soft metal makes no weapons or tools; the item is its bar. */
  ItemNoteOverlay: ItemId;
  MakeMoreBagsOverlay: Nothing;
  OutfitsPanel: Nothing;
  PotionScreen: Nothing;
  StorageScreen: Nothing;
  SyrupChooser: Nothing;

  // Levels, teachings and runs
  ArborionRewardsScreen: Nothing;
  LegacyChoiceScreen: Nothing;
  LegacyIntroduction: Nothing;
  LevelUpDialog: SkillId;
  NewPetNotice: PetId;
  PerkDetailPopup: PerkId;
  PetsScreen: Nothing;
  PlayAgainScreen: Nothing;
  RunHistoryScreen: Nothing;
  SkillsProgressOverlay: Nothing;
  StatsScreenHelpOverlay: Nothing;
  TeachingsHelpOverlay: Nothing;
  TeachingsView: Nothing;

  // Town
  BankScreen: Nothing;
  DelegateWorkScreen: Nothing;
  DestinationPopup: Destination;
  DiscoveriesScreen: Nothing;
  DiscoveryNoteOverlay: MenteeId;
  DugoutCollectionScreen: Nothing;
  DugoutSpotsScreen: PartnerId;
  JournalEntryView: QuestId;
  LetterOverlay: ItemId;
  MentoringHelpOverlay: Nothing;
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
  EchoUnlockedNotice: Nothing;
  ExpeditionsEndFoundNotice: Nothing;
  /** What can be chosen where the team stands on the mountain. */
  MountainEventGuide: Nothing;
  MountainHelpOverlay: Nothing;
  /** What can be chosen where the team stands on the river. */
  RiverEventGuide: Nothing;
  ScreenReaderNoteOverlay: Nothing;
  SeasonalEventsScreen: Nothing;
  /** Members are counted anew within each event. */
  TeamMemberCard: { readonly event: SeasonalEventId; readonly member: number };
  TideHelpView: "speedBonus" | "highness";

  // What is explained in general
  BetaThanksOverlay: Nothing;
  HelpScreensMenu: Nothing;
  HomeScreenOverlay: Nothing;
  ScreenHelpOverlay: PageWithHelp;

  // Settings, saves and what the game tells by itself
  AudioTrackUnlockedNotice: TrackId;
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
  PassiveProgressOverlay: Nothing;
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
