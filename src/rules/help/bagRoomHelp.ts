/*
 * Words and colours the hints about room in the bags, reading the bags and the Crafting level anew
 * at each call.
 */
import { smallBag } from "../../content/items/ids";
import { craftingSkill } from "../../content/progression/ids";
import { bagInSlot, bagsInUse } from "../../player/bags/bagContents";
import { freeInventorySlots } from "../../player/bags/bagRoom";
import { activeBagSlots } from "../../player/bags/bagSlots";
import { isBagFull } from "../../player/bags/bags";
import { resourceUnlockLevel } from "../../player/knowledge/requiredLevels";
import { effectiveSkillLevel } from "../../player/levels/effectiveSkillLevel";
import { tones } from "../../text/colours";
import { translateText } from "../../text/translate";

export const fewFreeSlots = 5;

/** How many stacks the first bag holds, and how many it can hold. */
export function firstBagFillText() {
  // Without an active slot, slot 0 is asked; without a bag there the text is "0 / 0".
  const bag = bagInSlot(activeBagSlots()[0]?.id ?? 0);
  return `${bag?.stacks.size ?? 0} / ${bag?.kind.slots ?? 0}`;
}

export function freeSlotsColour() {
  const free = freeInventorySlots();
  // Six free slots or more are grey, one to five fair, none bad.
  if (free > fewFreeSlots) return "#dddddd";
  return free > 0 ? tones.fair : tones.bad;
}

export function bagRoomText() {
  // One bag with room is enough for "almost full"; with no bags in use, every holds and the text
  // says full.
  return translateText(bagsInUse().every(isBagFull) ? "Inventory is full!" : "Inventory is almost full!");
}

export function moreBagsText() {
  const level = resourceUnlockLevel(smallBag);
  const isTooEarly = effectiveSkillLevel(craftingSkill) < level;
  // The braces take the second text, which is empty once the level is reached.
  return translateText(
    "You can have up to 4 Bags equipped at once. Create new Bags with the Crafting skill.{}",
    isTooEarly ? translateText("\n\nThe first Bag unlocks at level {}.", level) : "",
  );
}
