import { AudioTrackUnlockedNotice } from "./AudioTrackUnlockedNotice";
import { BetaThanksOverlay } from "./BetaThanksOverlay";
import { BoxHelpOverlay } from "./BoxHelpOverlay";
import { CombatLevelOverlay } from "./CombatLevelOverlay";
import { CombatStatsOverlay } from "./CombatStatsOverlay";
import { CombatTokenHelpOverlay } from "./CombatTokenHelpOverlay";
import { CommunityHelpOverlay } from "./CommunityHelpOverlay";
import { CriticalStrikesCard } from "./CriticalStrikesCard";
import { EchoUnlockedNotice } from "./EchoUnlockedNotice";
import { ExpeditionsEndFoundNotice } from "./ExpeditionsEndFoundNotice";
import { GoldItemsNotice } from "./GoldItemsNotice";
import { HelpScreensMenu } from "./HelpScreensMenu";
import { ItemNoteOverlay } from "./ItemNoteOverlay";
import { MakeMoreBagsOverlay } from "./MakeMoreBagsOverlay";
import { NewSilverOreOverlay } from "./NewSilverOreOverlay";
import { OfferingHelpOverlay } from "./OfferingHelpOverlay";
import { PassiveProgressOverlay } from "./PassiveProgressOverlay";
import { RegionComparisonOverlay } from "./RegionComparisonOverlay";
import { ScreenHelpOverlay } from "./ScreenHelpOverlay";
import { StatsScreenHelpOverlay } from "./StatsScreenHelpOverlay";
import { SwitcherButtonHelpOverlay } from "./SwitcherButtonHelpOverlay";
import { TeachingsHelpOverlay } from "./TeachingsHelpOverlay";
import { ToolsHelpOverlay } from "./ToolsHelpOverlay";

/** The cards of this room, each by the name that opens it. */
export const helpCards = {
  AudioTrackUnlockedNotice,
  BetaThanksOverlay,
  BoxHelpOverlay,
  CombatLevelOverlay,
  CombatStatsOverlay,
  CombatTokenHelpOverlay,
  CommunityHelpOverlay,
  CriticalStrikesCard,
  EchoUnlockedNotice,
  ExpeditionsEndFoundNotice,
  GoldItemsNotice,
  HelpScreensMenu,
  ItemNoteOverlay,
  MakeMoreBagsOverlay,
  NewSilverOreOverlay,
  OfferingHelpOverlay,
  PassiveProgressOverlay,
  RegionComparisonOverlay,
  ScreenHelpOverlay,
  StatsScreenHelpOverlay,
  SwitcherButtonHelpOverlay,
  TeachingsHelpOverlay,
  ToolsHelpOverlay,
};
