import type { ItemId } from "../../../content/items/types";
import { questDialogues } from "../../../content/town/quests/dialogues";
import { letterTexts } from "../../../content/town/quests/letters";
import { translateText } from "../../../text/translate";

/** Texts with several paragraphs are translated as one. */
function joinParagraphs(paragraphs: readonly string[]) {
  return paragraphs.join("\n\n");
}

/** What the villager says, with "<i>" for italic and "<ib>" for bold italic; empty where tasks say it all. */
export function questDialogueText(questId: number) {
  return translateText(joinParagraphs(questDialogues[questId] ?? []));
}

/** What is written on a letter, with "<i>" for italic; nothing for an item that can't be read. */
export function letterText(itemId: ItemId) {
  const letter = letterTexts.find(({ item }) => item === itemId);
  return letter && (letter.verse ?? translateText(joinParagraphs(letter.paragraphs ?? [])));
}

const villagers: { readonly [face: string]: string } = {
  "face_cora.png": "Cora",
  "face_elijah.png": "Elijah",
  "face_emily.png": "Emily",
  "face_joseph.png": "Joseph",
  "face_margaret.png": "Margaret",
  "face_marie.png": "Marie",
  "face_oliver.png": "Oliver",
  "face_virginia.png": "Virginia",
};

/** The villager who asks. */
export function questGiverName(faceImage: string) {
  return translateText(villagers[faceImage] ?? "");
}
