/*
 * Keeps the short-lived state of petting, remembers which pets the player has met, and lists pets
 * for display. Petting sets a flag that a timer clears again, while acquaintance is stored as a
 * list of ids.
 */
import type { ItemId } from "../../content/items/types";
import { teachingBestFriends } from "../../content/progression/ids";
import { allPets } from "../../content/progression/pets";
import type { Pet } from "../../content/progression/types";
import { device } from "../../device/device";
import { isPerkComplete } from "../../player/levels/perks";
import { isPetUnlocked } from "../../player/levels/pets";
import { isSkillUnlocked } from "../../player/levels/skills";
import { showMessage } from "../../state/notices";
import { sessionOfGame } from "../../state/sessionValues";
import { getSeenPetIds, setSeenPetIds } from "../../state/values";
import { translateText } from "../../text/translate";

const pettingMillis = 1800;

/** Whether the pets are being petted, which they like. */
export const [areFriendsPetted, setFriendsPetted] = sessionOfGame(false);

/**
 * Cancels the timer of the latest petting; undefined until the first one.
 */
let stopPetting: (() => void) | undefined;

export function petThePets() {
  showMessage(translateText("*happy pet noises*"));
  setFriendsPetted(true);
  // Without this, an earlier timer would cut a later petting short: petted at 0 and at 1000 ms,
  // the flag would drop at 1800 instead of 2800.
  stopPetting?.();
  stopPetting = device.timers.after(pettingMillis, () => setFriendsPetted(false));
}

/** The player has made its acquaintance. */
export function markPetSeen(pet: ItemId) {
  if (!getSeenPetIds().includes(pet)) setSeenPetIds([...getSeenPetIds(), pet]);
}

/** The pets that the player has, and if wanted those that can be found. */
export function listedPets(showsUnfound: boolean): readonly Pet[] {
  const owned = allPets.filter(({ id }) => isPetUnlocked(id));
  if (!showsUnfound) return owned;
  const missing = allPets.filter(({ id }) => !isPetUnlocked(id));
  // A pet without a skill never passes this, so it stays hidden until it is owned or the teaching
  // is complete.
  const canBeFound = ({ skill }: Pet) => skill !== undefined && isSkillUnlocked(skill);
  const others = isPerkComplete(teachingBestFriends) ? missing.filter((pet) => !canBeFound(pet)) : [];
  return [...owned, ...missing.filter(canBeFound), ...others];
}
