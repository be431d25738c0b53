import { aCowsPoem, goldenLetter, hiddenAgenda, ichtacasSecret, orcDirective } from "../../items/ids";
import type { Letter } from "./types";

/** In the order in which a journal entry looks for the letter that its quest asks for. */
export const letterTexts: readonly Letter[] = [
  {
    item: aCowsPoem,
    verse: "MOO\n\nMoo moo mooooo\nMoo m'oo mooo\nM'oo moooooo",
  },
  {
    item: orcDirective,
    paragraphs: [
      "REQUIREMENTS FOR TITLE BESTOWMENT",
      "At the end of the recruitment period, collectors with the highest amount of dues collected will be given the following titles:",
      "Top 25% - LORD",
      "Top 10% - BIG LORD",
      "Top   1% - BIG BIG LORD",
    ],
  },
  {
    item: goldenLetter,
    paragraphs: [
      "CONGRATULATIONS",
      "We're not sure how you did it, but after we tallied the numbers... you were the top performing contributer!",
      "It is with great pride that we are hereby authorized to bestow upon you the title of:",
      "BIG BIG LORD JAMES",
      "Congratulations on the promotion. We look forward to seeing if you can do even better next month!",
      "- <i>The High Council</i>",
    ],
  },
  {
    item: hiddenAgenda,
    paragraphs: [
      "High Councilor,",
      "You've done well to acquire such riches following <i>my</i> plan.",
      "Now bring the plunderings to my home at the mountain, and I'll give you your share of the profits.",
      "And maybe this time don't eat all the blueberries before you get here...",
      "- <i>Kopi</i>",
    ],
  },
  {
    item: ichtacasSecret,
    paragraphs: [
      "Atzi,",
      "It's becoming quite clear I'll never make it back to the court of black roses. At the time, I had no choice. It was the weapon or the food, and I would've perished without the food.",
      "But now, in the throes of old age, I'm too frail to make the journey. And I could never wield it like I used to. At my best, I could split a horse in half with one swing!",
      "Find the court of black roses, search the altar, and save the treasure I left behind!",
      "- <i>Ichtaca</i>",
    ],
  },
];
