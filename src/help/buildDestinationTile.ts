import { autoEatHealthPercent } from "../combat/food";
import { totalExplorersMarksEarned } from "../player/knowledge/questProgress";
import type { AppState } from "../state/types";
import { translateText } from "../text/translate";
import { type DestinationHelp, destinationHelp, teachingsHelpText } from "./data/destinationHelp";

const marksForTeachings = 3;

/** What a page's help shows, in the player's language; empty for a page without help of its own. */
export function buildDestinationTile(page: AppState): DestinationHelp {
  const help = destinationHelp[page];
  if (!help) return { title: "", text: "" };
  const text = translateText(help.text, ...(page === "combat" ? [autoEatHealthPercent] : []));
  const tellsOfTeachings = page === "journal" && totalExplorersMarksEarned() >= marksForTeachings;
  return {
    ...help,
    title: translateText(help.title),
    text: tellsOfTeachings ? text + translateText(teachingsHelpText) : text,
  };
}
