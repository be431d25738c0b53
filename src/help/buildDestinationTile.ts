import { autoEatHealthPercent } from "../combat/food";
import { totalExplorersMarksEarned } from "../player/knowledge/questProgress";
import { translateText } from "../text/translate";
import { type DestinationHelp, destinationHelp, teachingsHelpText } from "./data/destinationHelp";

const marksForTeachings = 3;

/** What the help of a page without a skill shows, in the player's language. */
export function buildDestinationTile(page: keyof typeof destinationHelp): DestinationHelp {
  const help = destinationHelp[page];
  const text = translateText(help.text, ...(page === "combat" ? [autoEatHealthPercent] : []));
  const tellsOfTeachings = page === "journal" && totalExplorersMarksEarned() >= marksForTeachings;
  return {
    ...help,
    title: translateText(help.title),
    text: tellsOfTeachings ? text + translateText(teachingsHelpText) : text,
  };
}
