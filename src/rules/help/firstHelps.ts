/*
 * Remembers which helps the player has already been given, and shows such a help on top of a card
 * until it is finished. One table joins the name of each help's card with the getter and setter of
 * its stored value. Opening asks the getter; finishing calls the setter and closes the card, so
 * the same name serves for both the memory and the page.
 */
import type { About, CardName, PlainCardName } from "../../state/pages/cards";
import { closeCard, openCard } from "../../state/pages/pages";
import {
  getHasSeenArborionHelpOverlay,
  getHasSeenBetaThanksOverlay,
  getHasSeenBloomFestivalHelp,
  getHasSeenBoxHelp,
  getHasSeenCombatHelp,
  getHasSeenCombatLevelOverlay,
  getHasSeenCommunityHelp,
  getHasSeenCreekToCoastHelp,
  getHasSeenExpeditionsEchoHelp,
  getHasSeenExpeditionsEndFoundOverlay,
  getHasSeenHomeScreenOverlay,
  getHasSeenMakeMoreBagsOverlay,
  getHasSeenMentoringHelp,
  getHasSeenMountainExpeditionHelp,
  getHasSeenNewSilverOreHelp,
  getHasSeenOfferingHelp,
  getHasSeenPassiveProgressOverlay,
  getHasSeenTeachingsHelpOverlay,
  getHasSeenTokenHelp,
  getHasSeenToolsHelp,
  setHasSeenArborionHelpOverlay,
  setHasSeenBetaThanksOverlay,
  setHasSeenBloomFestivalHelp,
  setHasSeenBoxHelp,
  setHasSeenCombatHelp,
  setHasSeenCombatLevelOverlay,
  setHasSeenCommunityHelp,
  setHasSeenCreekToCoastHelp,
  setHasSeenExpeditionsEchoHelp,
  setHasSeenExpeditionsEndFoundOverlay,
  setHasSeenHomeScreenOverlay,
  setHasSeenMakeMoreBagsOverlay,
  setHasSeenMentoringHelp,
  setHasSeenMountainExpeditionHelp,
  setHasSeenNewSilverOreHelp,
  setHasSeenOfferingHelp,
  setHasSeenPassiveProgressOverlay,
  setHasSeenTeachingsHelpOverlay,
  setHasSeenTokenHelp,
  setHasSeenToolsHelp,
} from "../../state/values";

/**
 * The order matters to the functions below, which take the getter at 0 and the setter at 1.
 */
type SeenValue = readonly [wasSeen: () => boolean, setSeen: (seen: boolean) => void];
/**
 * Keys are optional because not every plain card is a help; a name that is no plain card is
 * refused by the type check.
 */
type SeenValuesOfCards = { readonly [Card in PlainCardName]?: SeenValue };

/** The helps that the game gives once, by the name of their card in `state/pages/cards.ts`, and the value that remembers each. */
export const firstHelps = {
  ArborionHelpOverlay: [getHasSeenArborionHelpOverlay, setHasSeenArborionHelpOverlay],
  BetaThanksOverlay: [getHasSeenBetaThanksOverlay, setHasSeenBetaThanksOverlay],
  BloomHelpOverlay: [getHasSeenBloomFestivalHelp, setHasSeenBloomFestivalHelp],
  BoxHelpOverlay: [getHasSeenBoxHelp, setHasSeenBoxHelp],
  CombatHelpOverlay: [getHasSeenCombatHelp, setHasSeenCombatHelp],
  CombatLevelOverlay: [getHasSeenCombatLevelOverlay, setHasSeenCombatLevelOverlay],
  CombatTokenHelpOverlay: [getHasSeenTokenHelp, setHasSeenTokenHelp],
  CommunityHelpOverlay: [getHasSeenCommunityHelp, setHasSeenCommunityHelp],
  CreekToCoastHelpOverlay: [getHasSeenCreekToCoastHelp, setHasSeenCreekToCoastHelp],
  EchoHelpOverlay: [getHasSeenExpeditionsEchoHelp, setHasSeenExpeditionsEchoHelp],
  ExpeditionsEndFoundNotice: [getHasSeenExpeditionsEndFoundOverlay, setHasSeenExpeditionsEndFoundOverlay],
  HomeScreenOverlay: [getHasSeenHomeScreenOverlay, setHasSeenHomeScreenOverlay],
  MakeMoreBagsOverlay: [getHasSeenMakeMoreBagsOverlay, setHasSeenMakeMoreBagsOverlay],
  MentoringHelpOverlay: [getHasSeenMentoringHelp, setHasSeenMentoringHelp],
  MountainHelpOverlay: [getHasSeenMountainExpeditionHelp, setHasSeenMountainExpeditionHelp],
  NewSilverOreOverlay: [getHasSeenNewSilverOreHelp, setHasSeenNewSilverOreHelp],
  OfferingHelpOverlay: [getHasSeenOfferingHelp, setHasSeenOfferingHelp],
  PassiveProgressOverlay: [getHasSeenPassiveProgressOverlay, setHasSeenPassiveProgressOverlay],
  TeachingsHelpOverlay: [getHasSeenTeachingsHelpOverlay, setHasSeenTeachingsHelpOverlay],
  ToolsHelpOverlay: [getHasSeenToolsHelp, setHasSeenToolsHelp],
} as const satisfies SeenValuesOfCards;

/**
 * Only the names that stand in the table. This works because `satisfies` checks the table without
 * widening its keys to all plain cards.
 */
export type FirstHelpName = keyof typeof firstHelps;

/**
 * Only reads the stored value; asking doesn't count as seeing.
 */
export function wasHelpSeen(name: FirstHelpName) {
  return firstHelps[name][0]();
}

/** The player has read it: it never comes by itself again. */
export function finishHelp(name: FirstHelpName) {
  // This is the only place here that marks a help as seen. A card closed in another way, without
  // this call, leaves the value as it was, and the help comes again.
  firstHelps[name][1](true);
  closeCard(name);
}

/** Opens a card, and on top of it a help, each time until that has been answered. */
export function openWithFirstHelp<Name extends CardName>(
  card: Name,
  help: FirstHelpName,
  ...about: About<Name>
) {
  // The card must be opened first, since the help is to lie on top of it. Whatever the card needs
  // to know is passed on with its own types; the help itself takes nothing.
  openCard(card, ...about);
  if (!wasHelpSeen(help)) openCard(help);
}
