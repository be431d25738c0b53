import { AudioTrackUnlockedNotice } from "./AudioTrackUnlockedNotice";
import { BetaThanksOverlay } from "./BetaThanksOverlay";
import { BoxHelpOverlay } from "./BoxHelpOverlay";
import { CombatLevelOverlay } from "./CombatLevelOverlay";
import { CombatStatsOverlay } from "./CombatStatsOverlay";
import { CombatTokenHelpOverlay } from "./CombatTokenHelpOverlay";
import { CommunityHelpOverlay } from "./CommunityHelpOverlay";
import { CriticalStrikesCard } from "./CriticalStrikesCard";
import { ExpeditionsEndFoundNotice } from "./ExpeditionsEndFoundNotice";
import { HelpScreensMenu } from "./HelpScreensMenu";
import { PassiveProgressOverlay } from "./PassiveProgressOverlay";
import { RegionComparisonOverlay } from "./RegionComparisonOverlay";
import { ScreenHelpOverlay } from "./ScreenHelpOverlay";
import { TeachingsHelpOverlay } from "./TeachingsHelpOverlay";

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
  ExpeditionsEndFoundNotice,
  HelpScreensMenu,
  PassiveProgressOverlay,
  RegionComparisonOverlay,
  ScreenHelpOverlay,
  TeachingsHelpOverlay,
};
