/*
 * Decides what a tome slot shows on the combat page and what pressing or holding it does. Both
 * gestures look at the level lock first, then at the tome in the slot, and end at the same chooser
 * when nothing else applies. No state is kept here: each call reads the equipped item, the charges
 * and the running effect anew, so the picture and the gestures follow the same values.
 */
import { itemForId } from "../../catalogue/itemLookup";
import { getItemDisplayName } from "../../catalogue/itemNames";
import { firstTomeSlot, secondTomeSlot } from "../../content/inventory/ids";
import { tomeOfDarkness } from "../../content/items/ids";
import { toggleSlotChooser } from "../../player/activity/openChooser";
import { countItemInInventory } from "../../player/bags/bags";
import { effectiveEffectDuration } from "../../player/effects/effects";
import { effectStartMillis, isEffectRunning } from "../../player/effects/runningEffects";
import { toggleEquipItem } from "../../player/gear/equipment";
import { gearForSlot } from "../../player/gear/ownedGear";
import { getItemImageFile } from "../../player/knowledge/itemPictures";
import { getCombatLevel } from "../../player/levels/combatLevel";
import { showMessage } from "../../state/notices";
import { getEquippedItemId, getTomeOfDarknessCharges } from "../../state/values";
import { translateText } from "../../text/translate";
import { useConsumableQuickAction } from "./quickActions";

/** The combat level that opens each slot. */
export const tomeSlotLevels: ReadonlyMap<number, number> = new Map([
  [firstTomeSlot, 5],
  [secondTomeSlot, 40],
]);

const mostCharges = 100;

function isLocked(slot: number) {
  // Reaching the level is enough: the first slot is locked at combat level 4 and open at 5. A slot
  // without an entry needs level 0.
  return getCombatLevel() < (tomeSlotLevels.get(slot) ?? 0);
}

function tomeIn(slot: number) {
  // An equipped item of another kind counts as no tome, so callers treat such a slot as empty.
  const item = itemForId(getEquippedItemId(slot));
  return item?.kind === "tome" ? item : undefined;
}

/** Darkness gathers in its tome for everybody to see. */
function pictureOfDarkness() {
  const charges = getTomeOfDarknessCharges();
  // With 100 as the most, 0 to 49 charges give the first picture, 50 to 99 the second, and 100 or
  // more the third.
  if (charges >= mostCharges) return "book_of_darkness2.png";
  return charges < mostCharges / 2 ? "book_of_darkness0.png" : "book_of_darkness1.png";
}

/** All that the combat page shows of a tome slot. */
export function shownTome(slot: number) {
  const tome = tomeIn(slot);
  const startMillis = tome && effectStartMillis(tome.id);
  const isOfDarkness = tome?.id === tomeOfDarkness;
  // Marks are rounded down, so 74 charges light two of the four and only 100 light them all. The
  // start time is compared with undefined, so that a start at 0 would still count as running.
  return {
    isLocked: isLocked(slot),
    name: tome && getItemDisplayName(tome),
    picture: isOfDarkness ? pictureOfDarkness() : tome ? getItemImageFile(tome) : "alpha_tome.png",
    colour: tome?.colour,
    count: tome ? countItemInInventory(tome.id) : 0,
    /** How many of the four marks around the middle one shine. */
    marks: isOfDarkness ? Math.floor((4 * getTomeOfDarknessCharges()) / mostCharges) : undefined,
    running:
      tome && startMillis !== undefined
        ? { startMillis, duration: effectiveEffectDuration(tome.id) }
        : undefined,
  };
}

function refuse(text: string) {
  showMessage(translateText(text));
}

function tellNeededLevel(slot: number) {
  showMessage(translateText("{} required", tomeSlotLevels.get(slot) ?? 0), { image: "crossed_swords.png" });
}

/** Puts the only tome into the slot, or takes it out; lets the player choose among several. */
function chooseTomeForSlot(slot: number) {
  const [tome, ...others] = gearForSlot(slot);
  if (!tome) refuse("no tomes in inventory");
  else if (others.length === 0) toggleEquipItem(tome.id, { slot });
  else toggleSlotChooser(slot);
}

/** Reads the tome in the slot. */
export function pressTomeSlot(slot: number) {
  const tome = tomeIn(slot);
  // The order matters: a tome with copies left is used even while its effect runs. Only when the
  // last copy is gone does a running effect refuse the press, and without one the player may
  // choose another tome.
  if (isLocked(slot)) tellNeededLevel(slot);
  else if (tome && countItemInInventory(tome.id) > 0) useConsumableQuickAction(tome.id);
  else if (tome && isEffectRunning(tome.id)) refuse("tome already active");
  else chooseTomeForSlot(slot);
}

/** Changes the tome in the slot. */
export function holdTomeSlot(slot: number) {
  const tome = tomeIn(slot);
  // Here a running effect refuses the change even if copies are left, unlike on a press.
  if (isLocked(slot)) tellNeededLevel(slot);
  else if (tome && isEffectRunning(tome.id)) refuse("can not swap while active");
  else chooseTomeForSlot(slot);
}
