// biome-ignore-all format: a record is one line of a table.

import {
  amberRing, amberRingRecipeItem, ancientCombatPotion, ancientCombatPotionRecipeItem, barBreakerRecipeItem, calmwaterElixir,
  calmwaterElixirRecipeItem, cookedCamasBulb, cookedCamasBulbRecipeItem, enchantWeaponBarBreaker, enchantWeaponProspectorsPerception,
  etherealElixir, etherealElixirRecipeItem, frostyFocusPotion, frostyFocusPotionRecipeItem, goldBody, goldBodyRecipeItem, goldBoots,
  goldBootsRecipeItem, goldGloves, goldGlovesRecipeItem, goldHelm, goldHelmRecipeItem, goldLegs, goldLegsRecipeItem, goldShield,
  goldShieldRecipeItem, lunarElixir, lunarElixirRecipeItem, potionOfProvenance, potionOfProvenanceRecipeItem, primevalToken,
  primevalTokenRecipeItem, prospectorsPerceptionRecipeItem, prospectorsPotion, prospectorsPotionRecipeItem, reflectingPotion,
  reflectingPotionRecipeItem, soulboundSalve, soulboundSalveRecipeItem,
} from "./ids";
import type { ItemTable } from "./itemTable";
import type { RecipeItem } from "./types";

/**
 * Pages share one picture and level 60, whatever the level of the thing they teach: the Amber Ring
 * is level 52, its page still 60. Worth varies from 100 to 25,000, so it stays in the rows. The
 * page and its product are separate items with separate ids, and product must hold the id of what
 * the recipe makes, which for Prospector's Perception and Bar Breaker is an enchantment. The items
 * test looks up the recipe by that id and wants availableByDefault to be false, so a new page
 * needs a recipe that is locked at the start.
 */
export const recipePageTable: ItemTable<RecipeItem, "imageFile" | "level"> = {
  shared: { kind: "recipePage", imageFile: "recipe_page.png", level: 60 },
  rows: [
    { id: goldGlovesRecipeItem, name: "Gold Gloves - Instructions", worth: 1000, product: goldGloves },
    { id: goldBootsRecipeItem, name: "Gold Boots - Instructions", worth: 1000, product: goldBoots },
    { id: goldHelmRecipeItem, name: "Gold Helm - Instructions", worth: 1000, product: goldHelm },
    { id: goldShieldRecipeItem, name: "Gold Shield - Instructions", worth: 1000, product: goldShield },
    { id: goldLegsRecipeItem, name: "Gold Legs - Instructions", worth: 1000, product: goldLegs },
    { id: goldBodyRecipeItem, name: "Gold Body - Instructions", worth: 1000, product: goldBody },
    { id: cookedCamasBulbRecipeItem, name: "Cooked Camas Bulb - Recipe", worth: 100, product: cookedCamasBulb },
    { id: reflectingPotionRecipeItem, name: "Reflecting Potion - Recipe", worth: 100, product: reflectingPotion },
    { id: potionOfProvenanceRecipeItem, name: "Potion of Provenance - Recipe", worth: 100, product: potionOfProvenance },
    { id: prospectorsPotionRecipeItem, name: "Prospector's Potion - Recipe", worth: 100, product: prospectorsPotion },
    { id: etherealElixirRecipeItem, name: "Ethereal Elixir - Recipe", worth: 100, product: etherealElixir },
    { id: soulboundSalveRecipeItem, name: "Soulbound Salve - Recipe", worth: 100, product: soulboundSalve },
    { id: prospectorsPerceptionRecipeItem, name: "Prospector's Perception - Recipe", worth: 25_000, product: enchantWeaponProspectorsPerception },
    { id: barBreakerRecipeItem, name: "Bar Breaker - Recipe", worth: 3000, product: enchantWeaponBarBreaker },
    { id: lunarElixirRecipeItem, name: "Lunar Elixir - Recipe", worth: 1000, product: lunarElixir },
    { id: primevalTokenRecipeItem, name: "Primeval Token - Recipe", worth: 1000, product: primevalToken },
    { id: amberRingRecipeItem, name: "Amber Ring - Recipe", worth: 1000, product: amberRing },
    { id: ancientCombatPotionRecipeItem, name: "Ancient Combat Potion - Recipe", worth: 1000, product: ancientCombatPotion },
    { id: frostyFocusPotionRecipeItem, name: "Frosty Focus Potion - Recipe", worth: 1000, product: frostyFocusPotion },
    { id: calmwaterElixirRecipeItem, name: "Calmwater Elixir - Recipe", worth: 1000, product: calmwaterElixir },
  ],
};
