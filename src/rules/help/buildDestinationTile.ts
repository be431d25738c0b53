/*
 * Translates a page's help and completes it with what depends on the game: the percentage for
 * combat, and for the journal a further text from three earned marks on.
 */
import { type DestinationHelp, destinationHelp, teachingsHelpText } from "../../content/help/destinationHelp";
import { totalExplorersMarksEarned } from "../../player/knowledge/questProgress";
import { translateText } from "../../text/translate";
import { autoEatHealthPercent } from "../combat/food";

const marksForTeachings = 3;

/** What the help of a page without a skill shows, in the player's language. */
export function buildDestinationTile(page: keyof typeof destinationHelp): DestinationHelp {
  const help = destinationHelp[page];
  const text = translateText(help.text, ...(page === "combat" ? [autoEatHealthPercent] : []));
  const tellsOfTeachings = page === "journal" && totalExplorersMarksEarned() >= marksForTeachings;
  // The result is a new object, so the shared help table keeps its untranslated texts.
  return {
    ...help,
    title: translateText(help.title),
    text: tellsOfTeachings ? text + translateText(teachingsHelpText) : text,
  };
}
