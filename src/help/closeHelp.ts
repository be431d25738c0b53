import { closeCard } from "../shell/pages";
import {
  setHasSeenBoxHelp,
  setHasSeenCombatLevelOverlay,
  setHasSeenCommunityHelp,
  setHasSeenExpeditionsEndFoundOverlay,
  setHasSeenMakeMoreBagsOverlay,
  setHasSeenNewSilverOreHelp,
  setHasSeenOfferingHelp,
  setHasSeenPassiveProgressOverlay,
  setHasSeenTeachingsHelpOverlay,
  setHasSeenTokenHelp,
  setHasSeenToolsHelp,
} from "../state/values";

const marksOfHelps = {
  BoxHelpOverlay: setHasSeenBoxHelp,
  CombatLevelOverlay: setHasSeenCombatLevelOverlay,
  CombatTokenHelpOverlay: setHasSeenTokenHelp,
  CommunityHelpOverlay: setHasSeenCommunityHelp,
  ExpeditionsEndFoundNotice: setHasSeenExpeditionsEndFoundOverlay,
  MakeMoreBagsOverlay: setHasSeenMakeMoreBagsOverlay,
  NewSilverOreOverlay: setHasSeenNewSilverOreHelp,
  OfferingHelpOverlay: setHasSeenOfferingHelp,
  PassiveProgressOverlay: setHasSeenPassiveProgressOverlay,
  TeachingsHelpOverlay: setHasSeenTeachingsHelpOverlay,
  ToolsHelpOverlay: setHasSeenToolsHelp,
};

/** The player has read it: it never comes by itself again. */
export function finishHelp(name: keyof typeof marksOfHelps) {
  marksOfHelps[name](true);
  closeCard(name);
}
