import {
  basaltBody,
  basaltBoots,
  basaltGloves,
  basaltHelm,
  basaltLegs,
  basaltShield,
  coho,
  ginger,
  ironBody,
  ironBoots,
  ironGloves,
  ironHelm,
  ironLegs,
  ironShield,
  klyniteBar,
  redFirLogs,
  truffle,
} from "../../content/items/ids";
import { biomeCoreItems } from "../../content/items/itemSets";
import type { ItemAmount, ItemId } from "../../content/items/types";
import {
  echoPerkArmoredAdvantage,
  echoPerkBasicBundle,
  echoPerkFourCores,
  echoPerkPrivateChef,
} from "../../content/progression/ids";
import { addItemStackToInventory } from "../../player/bags/bags";
import { getUpgradeCurrentValue, perkLevel } from "../../player/levels/perks";
import { putOnAsGift } from "./echoGear";

/** What Armored Advantage puts on at its levels. */
const armour: readonly (readonly ItemId[])[] = [
  [ironHelm, ironBody, ironShield, ironGloves, ironLegs, ironBoots],
  [basaltHelm, basaltBody, basaltShield, basaltGloves, basaltLegs, basaltBoots],
];

const basicBundle: readonly ItemAmount[] = [
  [coho, 10],
  [ginger, 5],
  [redFirLogs, 3],
  [klyniteBar, 1],
];

function bagItemsOfPerks(): readonly ItemAmount[] {
  const truffles = getUpgradeCurrentValue(echoPerkPrivateChef);
  return [
    ...(truffles > 0 ? [[truffle, truffles] as const] : []),
    ...(perkLevel(echoPerkBasicBundle) > 0 ? basicBundle : []),
    ...(perkLevel(echoPerkFourCores) > 0 ? biomeCoreItems.map((core) => [core, 1] as const) : []),
  ];
}

/** Hands out what echo perks give at the start of a run. */
export function giveEchoStartingItems() {
  for (const piece of armour[perkLevel(echoPerkArmoredAdvantage) - 1] ?? []) putOnAsGift(piece);
  for (const stack of bagItemsOfPerks()) addItemStackToInventory(stack);
}
