import { session } from "./valueTable";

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

/** A view tells that it shows questions now; what it returns tells that it has gone. */
export function showCloudConflicts() {
  canAsk = true;
  return () => {
    canAsk = false;
    answerCloudConflict(undefined);
  };
}

/** Asks one question at a time. Who can't be asked gives no answer. */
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
