import { skillWithPage } from "../player/levels/skills";
import type { AppState } from "../state/types";
import { setHasSeenAHelpScreen, setHasSeenTradeScreenHelp } from "../state/values";
import { translateText } from "../text/translate";
import { buildDestinationTile } from "./buildDestinationTile";
import type { DestinationHelp } from "./data/destinationHelp";
import { skillHelp } from "./data/skillHelp";

/** What the help button of a page shows, in the player's language. */
export function screenHelpOf(page: AppState): DestinationHelp {
  const skill = skillWithPage(page);
  if (!skill) return buildDestinationTile(page);
  return {
    title: translateText(skill.name),
    picture: skill.iconFile,
    text: translateText(skillHelp[skill.page]),
  };
}

export function markScreenHelpSeen(page: AppState) {
  setHasSeenAHelpScreen(true);
  if (page === "trading") setHasSeenTradeScreenHelp(true);
}
