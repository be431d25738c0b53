// biome-ignore-all format: a recipe is one line of a table.

import {
  azuriteAdzeHead, azuriteAxeHead, azuriteBar, azuriteBody, azuriteBoots, azuriteDagger, azuriteGloves, azuriteHelm, azuriteLantern,
  azuriteLegs, azuriteOre, azuritePickaxeHead, azuriteShield, azuriteSpearHead, azuriteSword, basaltAdzeHead, basaltAxeHead, basaltBar,
  basaltBody, basaltBoots, basaltDagger, basaltGloves, basaltHelm, basaltLantern, basaltLegs, basaltOre, basaltPickaxeHead, basaltShield,
  basaltSpearHead, basaltSword, copperAdzeHead, copperAxeHead, copperBar, copperBody, copperBoots, copperDagger, copperGloves, copperHelm,
  copperLantern, copperLegs, copperOre, copperPickaxeHead, copperShield, copperSpearHead, copperSword, goldBar, goldBody, goldBoots,
  goldDagger, goldGloves, goldHelm, goldLegs, goldOre, goldShield, goldSword, ironAdzeHead, ironAxeHead, ironBar, ironBody, ironBoots,
  ironDagger, ironGloves, ironHelm, ironLantern, ironLegs, ironOre, ironPickaxeHead, ironShield, ironSpearHead, ironSword, klyniteAdzeHead,
  klyniteAxeHead, klyniteBar, klyniteBody, klyniteBoots, klyniteDagger, klyniteGloves, klyniteHelm, klyniteLantern, klyniteLegs, klyniteOre,
  klynitePickaxeHead, klyniteShield, klyniteSpearHead, klyniteSword, silverBar, silverBody, silverBoots, silverGloves, silverHelm,
  silverLegs, silverOre, silverShield,
} from "../items/ids";
import type { ItemId } from "../items/types";
import type { RecipeDefinition } from "./types";

/**
 * Smelting is the first step of each metal: one ore gives one bar, with no fuel or second input.
 * The pieces below take bars only, so their bar count is also their cost in ore.
 */
export const copperBarRecipe: RecipeDefinition = { inputs: [[copperOre, 1]], outputs: [[copperBar, 1]] };
/**
 * The cheapest piece of a metal, at a single bar.
 */
export const copperDaggerRecipe: RecipeDefinition = { inputs: [[copperBar, 1]], outputs: [[copperDagger, 1]] };
/**
 * Besides being a product, the gloves are an input of copperGolemTokenRecipe in enchanting.ts.
 * Raising the 2 bars here raises the price of that token too.
 */
export const copperGlovesRecipe: RecipeDefinition = { inputs: [[copperBar, 2]], outputs: [[copperGloves, 1]] };
export const copperBootsRecipe: RecipeDefinition = { inputs: [[copperBar, 2]], outputs: [[copperBoots, 1]] };
/**
 * Makes a head, not a finished axe. The axe, spear, adze and pickaxe heads cost 2 bars in each
 * metal that has them, so the choice between them is never one of price.
 */
export const copperAxeHeadRecipe: RecipeDefinition = { inputs: [[copperBar, 2]], outputs: [[copperAxeHead, 1]] };
/**
 * Three bars, against one for the dagger. It stands between two heads that cost 2, which shows
 * that the rows are not sorted by cost.
 */
export const copperSwordRecipe: RecipeDefinition = { inputs: [[copperBar, 3]], outputs: [[copperSword, 1]] };
export const copperSpearHeadRecipe: RecipeDefinition = { inputs: [[copperBar, 2]], outputs: [[copperSpearHead, 1]] };
export const copperAdzeHeadRecipe: RecipeDefinition = { inputs: [[copperBar, 2]], outputs: [[copperAdzeHead, 1]] };
export const copperPickaxeHeadRecipe: RecipeDefinition = { inputs: [[copperBar, 2]], outputs: [[copperPickaxeHead, 1]] };
/**
 * Armour rises from 2 bars for gloves and boots to 3 for the helm, 4 for shield and legs, and 5
 * for the body.
 */
export const copperHelmRecipe: RecipeDefinition = { inputs: [[copperBar, 3]], outputs: [[copperHelm, 1]] };
export const copperShieldRecipe: RecipeDefinition = { inputs: [[copperBar, 4]], outputs: [[copperShield, 1]] };
export const copperLegsRecipe: RecipeDefinition = { inputs: [[copperBar, 4]], outputs: [[copperLegs, 1]] };
/**
 * The dearest piece of the metal. A full set of gloves, boots, helm, shield, legs and body takes 2
 * + 2 + 3 + 4 + 4 + 5 = 20 bars.
 */
export const copperBodyRecipe: RecipeDefinition = { inputs: [[copperBar, 5]], outputs: [[copperBody, 1]] };
/**
 * With the lantern the thirteen copper pieces come to 35 bars, and so to 35 copperOre, for one of
 * each.
 */
export const copperLanternRecipe: RecipeDefinition = { inputs: [[copperBar, 3]], outputs: [[copperLantern, 1]] };

/**
 * Pairs with copperBar in smithingTiers at the end. A row declared above but left out here is not
 * reached through that table, so add it in both places.
 */
export const copperSmithingRecipes: readonly RecipeDefinition[] = [
  copperBarRecipe, copperDaggerRecipe, copperGlovesRecipe, copperBootsRecipe, copperAxeHeadRecipe, copperSwordRecipe, copperSpearHeadRecipe,
  copperAdzeHeadRecipe, copperPickaxeHeadRecipe, copperHelmRecipe, copperShieldRecipe, copperLegsRecipe, copperBodyRecipe,
  copperLanternRecipe,
];

/**
 * Iron repeats the copper rows with the same counts. Nothing ties the metals together in code, so
 * a change of price meant for all of them has to be made in each block.
 */
export const ironBarRecipe: RecipeDefinition = { inputs: [[ironOre, 1]], outputs: [[ironBar, 1]] };
export const ironDaggerRecipe: RecipeDefinition = { inputs: [[ironBar, 1]], outputs: [[ironDagger, 1]] };
export const ironGlovesRecipe: RecipeDefinition = { inputs: [[ironBar, 2]], outputs: [[ironGloves, 1]] };
export const ironBootsRecipe: RecipeDefinition = { inputs: [[ironBar, 2]], outputs: [[ironBoots, 1]] };
export const ironAxeHeadRecipe: RecipeDefinition = { inputs: [[ironBar, 2]], outputs: [[ironAxeHead, 1]] };
/**
 * The bar count is what the recipe takes, whatever the metal: an iron sword needs 3 bars just as a
 * copper one does. Any difference between metals has to come from elsewhere, not from these
 * amounts.
 */
export const ironSwordRecipe: RecipeDefinition = { inputs: [[ironBar, 3]], outputs: [[ironSword, 1]] };
export const ironSpearHeadRecipe: RecipeDefinition = { inputs: [[ironBar, 2]], outputs: [[ironSpearHead, 1]] };
export const ironAdzeHeadRecipe: RecipeDefinition = { inputs: [[ironBar, 2]], outputs: [[ironAdzeHead, 1]] };
export const ironPickaxeHeadRecipe: RecipeDefinition = { inputs: [[ironBar, 2]], outputs: [[ironPickaxeHead, 1]] };
export const ironHelmRecipe: RecipeDefinition = { inputs: [[ironBar, 3]], outputs: [[ironHelm, 1]] };
/**
 * Shield and legs share the same input, 4 ironBar, so only the product tells these two rows apart.
 */
export const ironShieldRecipe: RecipeDefinition = { inputs: [[ironBar, 4]], outputs: [[ironShield, 1]] };
export const ironLegsRecipe: RecipeDefinition = { inputs: [[ironBar, 4]], outputs: [[ironLegs, 1]] };
export const ironBodyRecipe: RecipeDefinition = { inputs: [[ironBar, 5]], outputs: [[ironBody, 1]] };
export const ironLanternRecipe: RecipeDefinition = { inputs: [[ironBar, 3]], outputs: [[ironLantern, 1]] };

/**
 * Same fourteen rows as copper, in the same order, with the bar first.
 */
export const ironSmithingRecipes: readonly RecipeDefinition[] = [
  ironBarRecipe, ironDaggerRecipe, ironGlovesRecipe, ironBootsRecipe, ironAxeHeadRecipe, ironSwordRecipe, ironSpearHeadRecipe,
  ironAdzeHeadRecipe, ironPickaxeHeadRecipe, ironHelmRecipe, ironShieldRecipe, ironLegsRecipe, ironBodyRecipe, ironLanternRecipe,
];

/**
 * Silver has the bar and six armour pieces. There is no dagger, sword, tool head or lantern, so
 * code that walks the metals must not expect the same pieces in each.
 */
export const silverBarRecipe: RecipeDefinition = { inputs: [[silverOre, 1]], outputs: [[silverBar, 1]] };
export const silverGlovesRecipe: RecipeDefinition = { inputs: [[silverBar, 2]], outputs: [[silverGloves, 1]] };
export const silverBootsRecipe: RecipeDefinition = { inputs: [[silverBar, 2]], outputs: [[silverBoots, 1]] };
/**
 * The armour counts match the other metals, 3 bars for a helm, even though the rows between them
 * are absent.
 */
export const silverHelmRecipe: RecipeDefinition = { inputs: [[silverBar, 3]], outputs: [[silverHelm, 1]] };
export const silverShieldRecipe: RecipeDefinition = { inputs: [[silverBar, 4]], outputs: [[silverShield, 1]] };
export const silverLegsRecipe: RecipeDefinition = { inputs: [[silverBar, 4]], outputs: [[silverLegs, 1]] };
/**
 * One of each silver piece takes 20 bars, the price of the armour set alone.
 */
export const silverBodyRecipe: RecipeDefinition = { inputs: [[silverBar, 5]], outputs: [[silverBody, 1]] };

/**
 * Seven rows, half the length of the copper list, so a position in one list does not point to the
 * same piece in another.
 */
export const silverSmithingRecipes: readonly RecipeDefinition[] = [
  silverBarRecipe, silverGlovesRecipe, silverBootsRecipe, silverHelmRecipe, silverShieldRecipe, silverLegsRecipe, silverBodyRecipe,
];

/**
 * Azurite returns to the full set of fourteen, bar included.
 */
export const azuriteBarRecipe: RecipeDefinition = { inputs: [[azuriteOre, 1]], outputs: [[azuriteBar, 1]] };
export const azuriteDaggerRecipe: RecipeDefinition = { inputs: [[azuriteBar, 1]], outputs: [[azuriteDagger, 1]] };
/**
 * Also an input of azuriteGolemTokenRecipe, which takes one pair with 20 normalCore. From ore,
 * that token therefore needs 2 azuriteOre.
 */
export const azuriteGlovesRecipe: RecipeDefinition = { inputs: [[azuriteBar, 2]], outputs: [[azuriteGloves, 1]] };
export const azuriteBootsRecipe: RecipeDefinition = { inputs: [[azuriteBar, 2]], outputs: [[azuriteBoots, 1]] };
export const azuriteAxeHeadRecipe: RecipeDefinition = { inputs: [[azuriteBar, 2]], outputs: [[azuriteAxeHead, 1]] };
export const azuriteSwordRecipe: RecipeDefinition = { inputs: [[azuriteBar, 3]], outputs: [[azuriteSword, 1]] };
export const azuriteSpearHeadRecipe: RecipeDefinition = { inputs: [[azuriteBar, 2]], outputs: [[azuriteSpearHead, 1]] };
export const azuriteAdzeHeadRecipe: RecipeDefinition = { inputs: [[azuriteBar, 2]], outputs: [[azuriteAdzeHead, 1]] };
/**
 * A pickaxe head takes 2 bars, one less than the helm that follows it.
 */
export const azuritePickaxeHeadRecipe: RecipeDefinition = { inputs: [[azuriteBar, 2]], outputs: [[azuritePickaxeHead, 1]] };
export const azuriteHelmRecipe: RecipeDefinition = { inputs: [[azuriteBar, 3]], outputs: [[azuriteHelm, 1]] };
export const azuriteShieldRecipe: RecipeDefinition = { inputs: [[azuriteBar, 4]], outputs: [[azuriteShield, 1]] };
export const azuriteLegsRecipe: RecipeDefinition = { inputs: [[azuriteBar, 4]], outputs: [[azuriteLegs, 1]] };
export const azuriteBodyRecipe: RecipeDefinition = { inputs: [[azuriteBar, 5]], outputs: [[azuriteBody, 1]] };
/**
 * Three bars, as for the sword and the helm. Silver and gold have no such row.
 */
export const azuriteLanternRecipe: RecipeDefinition = { inputs: [[azuriteBar, 3]], outputs: [[azuriteLantern, 1]] };

/**
 * Keeps the bar ahead of what is made from it, as the other metal lists do.
 */
export const azuriteSmithingRecipes: readonly RecipeDefinition[] = [
  azuriteBarRecipe, azuriteDaggerRecipe, azuriteGlovesRecipe, azuriteBootsRecipe, azuriteAxeHeadRecipe, azuriteSwordRecipe,
  azuriteSpearHeadRecipe, azuriteAdzeHeadRecipe, azuritePickaxeHeadRecipe, azuriteHelmRecipe, azuriteShieldRecipe, azuriteLegsRecipe,
  azuriteBodyRecipe, azuriteLanternRecipe,
];

/**
 * Carries no availableByDefault: false, unlike every other gold row. Smelting is open from the
 * start while the pieces made from the bar are not.
 */
export const goldBarRecipe: RecipeDefinition = { inputs: [[goldOre, 1]], outputs: [[goldBar, 1]] };
/**
 * The availability test uses this row as its gold sample: closed in a new game, open after the
 * perks are set.
 */
export const goldDaggerRecipe: RecipeDefinition = { inputs: [[goldBar, 1]], outputs: [[goldDagger, 1]], availableByDefault: false };
export const goldGlovesRecipe: RecipeDefinition = { inputs: [[goldBar, 2]], outputs: [[goldGloves, 1]], availableByDefault: false };
export const goldBootsRecipe: RecipeDefinition = { inputs: [[goldBar, 2]], outputs: [[goldBoots, 1]], availableByDefault: false };
/**
 * Gold places the sword after the boots, with no tool heads around it, but keeps the price of 3
 * bars.
 */
export const goldSwordRecipe: RecipeDefinition = { inputs: [[goldBar, 3]], outputs: [[goldSword, 1]], availableByDefault: false };
export const goldHelmRecipe: RecipeDefinition = { inputs: [[goldBar, 3]], outputs: [[goldHelm, 1]], availableByDefault: false };
export const goldShieldRecipe: RecipeDefinition = { inputs: [[goldBar, 4]], outputs: [[goldShield, 1]], availableByDefault: false };
export const goldLegsRecipe: RecipeDefinition = { inputs: [[goldBar, 4]], outputs: [[goldLegs, 1]], availableByDefault: false };
/**
 * The eight closed pieces take 1 + 2 + 2 + 3 + 3 + 4 + 4 + 5 = 24 goldBar for one of each.
 */
export const goldBodyRecipe: RecipeDefinition = { inputs: [[goldBar, 5]], outputs: [[goldBody, 1]], availableByDefault: false };

/**
 * The availability test expects every row in this list to be open once its perks are set, and
 * counts eight of them as newly opened. Adding or removing a closed gold row changes that count,
 * so the 8 in recipes.test.ts has to follow.
 */
export const goldSmithingRecipes: readonly RecipeDefinition[] = [
  goldBarRecipe, goldDaggerRecipe, goldGlovesRecipe, goldBootsRecipe, goldSwordRecipe, goldHelmRecipe, goldShieldRecipe, goldLegsRecipe,
  goldBodyRecipe,
];

/**
 * Basalt has no closed rows; like copper, it leaves the flag out throughout.
 */
export const basaltBarRecipe: RecipeDefinition = { inputs: [[basaltOre, 1]], outputs: [[basaltBar, 1]] };
export const basaltDaggerRecipe: RecipeDefinition = { inputs: [[basaltBar, 1]], outputs: [[basaltDagger, 1]] };
/**
 * One pair goes into basaltGolemTokenRecipe with 20 strongCore, which makes the gloves worth more
 * than their 2 bars suggest.
 */
export const basaltGlovesRecipe: RecipeDefinition = { inputs: [[basaltBar, 2]], outputs: [[basaltGloves, 1]] };
export const basaltBootsRecipe: RecipeDefinition = { inputs: [[basaltBar, 2]], outputs: [[basaltBoots, 1]] };
export const basaltAxeHeadRecipe: RecipeDefinition = { inputs: [[basaltBar, 2]], outputs: [[basaltAxeHead, 1]] };
export const basaltSwordRecipe: RecipeDefinition = { inputs: [[basaltBar, 3]], outputs: [[basaltSword, 1]] };
export const basaltSpearHeadRecipe: RecipeDefinition = { inputs: [[basaltBar, 2]], outputs: [[basaltSpearHead, 1]] };
export const basaltAdzeHeadRecipe: RecipeDefinition = { inputs: [[basaltBar, 2]], outputs: [[basaltAdzeHead, 1]] };
/**
 * As with the other heads, the product is a part with its own item id, separate from any finished
 * tool.
 */
export const basaltPickaxeHeadRecipe: RecipeDefinition = { inputs: [[basaltBar, 2]], outputs: [[basaltPickaxeHead, 1]] };
export const basaltHelmRecipe: RecipeDefinition = { inputs: [[basaltBar, 3]], outputs: [[basaltHelm, 1]] };
export const basaltShieldRecipe: RecipeDefinition = { inputs: [[basaltBar, 4]], outputs: [[basaltShield, 1]] };
export const basaltLegsRecipe: RecipeDefinition = { inputs: [[basaltBar, 4]], outputs: [[basaltLegs, 1]] };
/**
 * Five bars, so five basaltOre, since the bar recipe gives exactly one bar for one ore.
 */
export const basaltBodyRecipe: RecipeDefinition = { inputs: [[basaltBar, 5]], outputs: [[basaltBody, 1]] };
export const basaltLanternRecipe: RecipeDefinition = { inputs: [[basaltBar, 3]], outputs: [[basaltLantern, 1]] };

/**
 * The order is that of the declarations, lantern last.
 */
export const basaltSmithingRecipes: readonly RecipeDefinition[] = [
  basaltBarRecipe, basaltDaggerRecipe, basaltGlovesRecipe, basaltBootsRecipe, basaltAxeHeadRecipe, basaltSwordRecipe, basaltSpearHeadRecipe,
  basaltAdzeHeadRecipe, basaltPickaxeHeadRecipe, basaltHelmRecipe, basaltShieldRecipe, basaltLegsRecipe, basaltBodyRecipe,
  basaltLanternRecipe,
];

/**
 * The bar has a second use outside smithing: enchantBodyDamageIRecipe takes one with 10
 * strongCore. A change to this rate reaches that enchantment too.
 */
export const klyniteBarRecipe: RecipeDefinition = { inputs: [[klyniteOre, 1]], outputs: [[klyniteBar, 1]] };
export const klyniteDaggerRecipe: RecipeDefinition = { inputs: [[klyniteBar, 1]], outputs: [[klyniteDagger, 1]] };
export const klyniteGlovesRecipe: RecipeDefinition = { inputs: [[klyniteBar, 2]], outputs: [[klyniteGloves, 1]] };
export const klyniteBootsRecipe: RecipeDefinition = { inputs: [[klyniteBar, 2]], outputs: [[klyniteBoots, 1]] };
export const klyniteAxeHeadRecipe: RecipeDefinition = { inputs: [[klyniteBar, 2]], outputs: [[klyniteAxeHead, 1]] };
/**
 * A dagger and a sword together take 4 klyniteBar, as much as the shield or the legs alone.
 */
export const klyniteSwordRecipe: RecipeDefinition = { inputs: [[klyniteBar, 3]], outputs: [[klyniteSword, 1]] };
export const klyniteSpearHeadRecipe: RecipeDefinition = { inputs: [[klyniteBar, 2]], outputs: [[klyniteSpearHead, 1]] };
export const klyniteAdzeHeadRecipe: RecipeDefinition = { inputs: [[klyniteBar, 2]], outputs: [[klyniteAdzeHead, 1]] };
export const klynitePickaxeHeadRecipe: RecipeDefinition = { inputs: [[klyniteBar, 2]], outputs: [[klynitePickaxeHead, 1]] };
export const klyniteHelmRecipe: RecipeDefinition = { inputs: [[klyniteBar, 3]], outputs: [[klyniteHelm, 1]] };
export const klyniteShieldRecipe: RecipeDefinition = { inputs: [[klyniteBar, 4]], outputs: [[klyniteShield, 1]] };
export const klyniteLegsRecipe: RecipeDefinition = { inputs: [[klyniteBar, 4]], outputs: [[klyniteLegs, 1]] };
/**
 * The body stays at 5 bars in the last metal too, the highest count in any row of these tables.
 */
export const klyniteBodyRecipe: RecipeDefinition = { inputs: [[klyniteBar, 5]], outputs: [[klyniteBody, 1]] };
/**
 * Closes the block at 35 bars for one of each piece, the same sum as copper, iron, azurite and
 * basalt.
 */
export const klyniteLanternRecipe: RecipeDefinition = { inputs: [[klyniteBar, 3]], outputs: [[klyniteLantern, 1]] };

/**
 * The last of the seven lists that smithingTiers joins to their bars. A further metal needs its
 * own list like this one and a line in that table.
 */
export const klyniteSmithingRecipes: readonly RecipeDefinition[] = [
  klyniteBarRecipe, klyniteDaggerRecipe, klyniteGlovesRecipe, klyniteBootsRecipe, klyniteAxeHeadRecipe, klyniteSwordRecipe,
  klyniteSpearHeadRecipe, klyniteAdzeHeadRecipe, klynitePickaxeHeadRecipe, klyniteHelmRecipe, klyniteShieldRecipe, klyniteLegsRecipe,
  klyniteBodyRecipe, klyniteLanternRecipe,
];

/** The recipes of each metal, by its bar. */
export const smithingTiers: readonly (readonly [bar: ItemId, recipes: readonly RecipeDefinition[]])[] = [
  [copperBar, copperSmithingRecipes],
  [ironBar, ironSmithingRecipes],
  [silverBar, silverSmithingRecipes],
  [azuriteBar, azuriteSmithingRecipes],
  [goldBar, goldSmithingRecipes],
  [basaltBar, basaltSmithingRecipes],
  [klyniteBar, klyniteSmithingRecipes],
];
