/*
 * Puts together the help card of a page from one of two sources: a page listed in
 * `destinationHelp` gets a destination tile, any other the name, icon and text of its skill.
 */
import { type DestinationHelp, destinationHelp, type PageWithHelp } from "../../content/help/destinationHelp";
import { skillHelp } from "../../content/help/skillHelp";
import { skillWithPage } from "../../player/levels/skills";
import { setHasSeenAHelpScreen, setHasSeenTradeScreenHelp } from "../../state/values";
import { translateText } from "../../text/translate";
import { buildDestinationTile } from "./buildDestinationTile";

/**
 * The answer narrows the type both ways, so what is left after it can index `skillHelp`.
 */
function isDestination(page: PageWithHelp): page is keyof typeof destinationHelp {
  return page in destinationHelp;
}

/** What the help button of a page shows, in the player's language. */
export function screenHelpOf(page: PageWithHelp): DestinationHelp {
  if (isDestination(page)) return buildDestinationTile(page);
  const skill = skillWithPage(page);
  return {
    title: translateText(skill?.name ?? ""),
    picture: skill?.iconFile,
    text: translateText(skillHelp[page]),
  };
}

export function markScreenHelpSeen(page: PageWithHelp) {
  setHasSeenAHelpScreen(true);
  // Trading has a flag of its own besides the general one.
  if (page === "trading") setHasSeenTradeScreenHelp(true);
}
