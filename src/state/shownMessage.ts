import type { SkillId } from "../content/progression/types";
import type { MessageNotice } from "./notices";
import { session } from "./sessionValues";

/** `place` counts messages: the same words are a new message when they are said again. */
export interface Numbered {
  readonly place: number;
}

/** The short message that the player reads at this moment. */
export const [getShownMessage, setShownMessage] = session<(MessageNotice & Numbered) | undefined>(undefined);

/** The number of the message that tells of the skill's new level at this moment, if one does. */
export function celebratedLevel(skill: SkillId) {
  const message = getShownMessage();
  return message?.skill === skill ? message.place : undefined;
}
