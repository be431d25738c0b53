import { closeCard } from "../shell/pages";
import {
  setHasSeenBoxHelp,
  setHasSeenCombatLevelOverlay,
  setHasSeenCommunityHelp,
  setHasSeenExpeditionsEndFoundOverlay,
  setHasSeenPassiveProgressOverlay,
  setHasSeenTeachingsHelpOverlay,
  setHasSeenTokenHelp,
} from "../state/values";

const marksOfHelps = {
  BoxHelpOverlay: setHasSeenBoxHelp,
  CombatLevelOverlay: setHasSeenCombatLevelOverlay,
  CombatTokenHelpOverlay: setHasSeenTokenHelp,
  CommunityHelpOverlay: setHasSeenCommunityHelp,
  ExpeditionsEndFoundNotice: setHasSeenExpeditionsEndFoundOverlay,
  PassiveProgressOverlay: setHasSeenPassiveProgressOverlay,
  TeachingsHelpOverlay: setHasSeenTeachingsHelpOverlay,
};

/** The player has read it: it never comes by itself again. */
export function finishHelp(name: keyof typeof marksOfHelps) {
  marksOfHelps[name](true);
  closeCard(name);
}
