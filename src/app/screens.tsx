import type { ComponentType } from "react";
import { OfflineReportScreen } from "../away/views/OfflineReportScreen";
import { TideHelpView } from "../events/tides/views/TideHelpView";
import { TeamMemberCard } from "../events/views/TeamMemberCard";
import { helpCards } from "../help/views/helpCards";
import { InventoryScreen } from "../inventory/views/bags/InventoryScreen";
import { EquipmentScreen } from "../inventory/views/equipment/EquipmentScreen";
import { FoodChooser } from "../inventory/views/equipment/FoodChooser";
import { GearChooser } from "../inventory/views/equipment/GearChooser";
import { OutfitsPanel } from "../inventory/views/equipment/OutfitsPanel";
import { DropTableView } from "../inventory/views/sheet/DropTableView";
import { EnchantItemScreen } from "../inventory/views/sheet/EnchantItemScreen";
import { StorageScreen } from "../inventory/views/storage/StorageScreen";
import { OpenedItemCard } from "../items/views/ItemDetailsCard";
import { PotionScreen } from "../items/views/PotionScreen";
import { SyrupChooser } from "../items/views/SyrupButton";
import { LevelUpDialog } from "../progression/views/LevelUpDialog";
import { NotificationSettingsPage } from "../shell/notifications/views/NotificationSettingsPage";
import { CreditsScreen } from "../shell/views/CreditsScreen";
import { FeedbackSheet } from "../shell/views/FeedbackSheet";
import { GiftReceivePanel } from "../shell/views/GiftReceivePanel";
import { GiftSharePage } from "../shell/views/GiftSharePage";
import { LanguageCard } from "../shell/views/LanguageDialog";
import { MailErrorOverlay } from "../shell/views/MailErrorOverlay";
import { MoreSettingsPage } from "../shell/views/MoreSettingsPage";
import { MusicTrackChooser } from "../shell/views/MusicTrackChooser";
import { SettingsMenu } from "../shell/views/SettingsMenu";
import { ShopPage } from "../shell/views/ShopPage";
import {
  FishingScreen,
  ForagingScreen,
  MiningScreen,
  WoodcuttingScreen,
} from "../skills/views/gatheringScreens";
import {
  AlchemyScreen,
  CarpentryScreen,
  CookingScreen,
  CraftingScreen,
  EnchantingScreen,
  SmithingScreen,
} from "../skills/views/stationScreens";
import type { CardName, CardSubjects } from "../state/cards";
import type { AppState } from "../state/types";
import { SavedGamesScreen } from "../state/views/SavedGamesScreen";
import { SaveFilesCard } from "../state/views/SaveFilesScreen";
import { LetterOverlay } from "../town/views/LetterView";

/**
 * What the body of the game shows for each page. A page without a line tells that it is still to come.
 * A page takes no properties: it asks the rules for what it shows, and leaves by `selectPage` or `dismissAll`.
 */
export const pageScreens: { readonly [Page in AppState]?: ComponentType } = {
  woodcutting: WoodcuttingScreen,
  mining: MiningScreen,
  fishing: FishingScreen,
  gathering: ForagingScreen,
  smithing: SmithingScreen,
  cooking: CookingScreen,
  alchemy: AlchemyScreen,
  carpentry: CarpentryScreen,
  crafting: CraftingScreen,
  enchanting: EnchantingScreen,
  inventory: InventoryScreen,
  debug_items: InventoryScreen,
  debug_quests: InventoryScreen,
  equipment: EquipmentScreen,
  shop: ShopPage,
};

/**
 * The views of what is opened by its name over a page: cards (`openCard`, `announceCard`, `openScreen`) and
 * overlay pages (`setOverlayPage`). Each takes what it is about, and closes itself.
 */
export const namedViews: {
  readonly [Name in CardName]?: ComponentType<{ readonly subject: CardSubjects[Name] }>;
} = {
  ...helpCards,
  CreditsScreen,
  DropTableView,
  EnchantItemScreen,
  FeedbackSheet,
  FoodChooser,
  GearChooser,
  GiftReceivePanel,
  GiftSharePage,
  ItemDetailsCard: OpenedItemCard,
  LanguageDialog: LanguageCard,
  LetterOverlay,
  LevelUpDialog,
  MailErrorOverlay,
  MoreSettingsPage,
  MusicTrackChooser,
  NotificationSettingsPage,
  OfflineReportScreen,
  OutfitsPanel,
  PotionScreen,
  SavedGamesScreen,
  SaveFilesScreen: SaveFilesCard,
  SettingsMenu,
  StorageScreen,
  SyrupChooser,
  TeamMemberCard,
  TideHelpView,
};
