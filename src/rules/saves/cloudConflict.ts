import { session } from "../../state/sessionValues";

export interface CloudConflict {
  readonly saveName: string;
  readonly thisDevice: string;
  readonly otherDevice: string;
}

/** What the player wants when another device has saved the slot; nothing leaves all as it is. */
export type ConflictChoice = "download" | "override" | undefined;

/** The question that waits for an answer. */
export const [getCloudConflict, setCloudConflict] = session<CloudConflict | undefined>(undefined);

let canAsk = false;
let answer: (choice: ConflictChoice) => void = () => {};

/** Called by the view that asks; the returned function says that the view has gone. */
export function showCloudConflicts() {
  canAsk = true;
  return () => {
    canAsk = false;
    answerCloudConflict(undefined);
  };
}

/** `undefined` at once when no view can ask, or another question is open. */
export function askCloudConflict(conflict: CloudConflict): Promise<ConflictChoice> {
  if (!canAsk || getCloudConflict()) return Promise.resolve(undefined);
  setCloudConflict(conflict);
  return new Promise((resolve) => {
    answer = resolve;
  });
}

export function answerCloudConflict(choice: ConflictChoice) {
  setCloudConflict(undefined);
  answer(choice);
}
