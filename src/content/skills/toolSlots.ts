/*
 * Pairs each tool slot with the sentences shown for it, whether a tool is worn, none is worn or
 * none is held. The gathering pages use the axe, pickaxe, spear and basket; cooking uses the spice
 * and carpentry the adze. In worn, the first {} stands for the tool and the second for its bonus
 * in percent, so their order must stay. The line break at its start sets it below any text before
 * it.
 */
import { adzeSlot, axeSlot, basketSlot, pickaxeSlot, spearSlot, spiceSlot } from "../inventory/ids";
import type { ToolSlot } from "./types";

/** What makes the work of a skill faster once it is worn. */
export const axeToolSlot: ToolSlot = {
  slot: axeSlot,
  noneWorn: "No Axe",
  noneHeld: "no axes in inventory",
  change: "Change equipped axe.",
  worn: "\nCurrent axe: {}\nBonus speed: {}%",
};

export const pickaxeToolSlot: ToolSlot = {
  slot: pickaxeSlot,
  noneWorn: "No Pickaxe",
  noneHeld: "no pickaxes in inventory",
  change: "Change equipped pickaxe.",
  worn: "\nCurrent pickaxe: {}\nBonus speed: {}%",
};

export const spearToolSlot: ToolSlot = {
  slot: spearSlot,
  noneWorn: "No spear",
  noneHeld: "no spears in inventory",
  change: "Change equipped spear.",
  worn: "\nCurrent spear: {}\nBonus speed: {}%",
};

export const basketToolSlot: ToolSlot = {
  slot: basketSlot,
  noneWorn: "No basket",
  noneHeld: "no baskets in inventory",
  change: "Change equipped basket.",
  worn: "\nCurrent basket: {}\nBonus speed: {}%",
};

export const spiceToolSlot: ToolSlot = {
  slot: spiceSlot,
  noneWorn: "No Spice",
  noneHeld: "no spices in inventory",
  change: "Change equipped spice.",
  worn: "\nCurrent spice: {}\nBonus speed: {}%",
};

export const adzeToolSlot: ToolSlot = {
  slot: adzeSlot,
  noneWorn: "No Adze",
  noneHeld: "no adzes in inventory",
  change: "Change equipped adze.",
  worn: "\nCurrent adze: {}\nBonus speed: {}%",
};
