import type { ItemAmount, ItemId } from "../items/types";

/**
 * What one action consumes and yields. The first output is the product: its identifier ends the key of a
 * learned recipe. Recipes have no identifier of their own; they are compared as objects.
 */
export interface RecipeDefinition {
  readonly inputs: readonly ItemAmount[];
  readonly outputs: readonly ItemAmount[];
  /** False for a recipe that has to be learned; true where nothing is said. */
  readonly availableByDefault?: boolean;
}

/* The groups in which the screens of the production skills show their recipes. */
export type CraftType = "containers" | "jewelry" | "tools";
export type CarpentryType = "building" | "boxes" | "furniture";
export type EnchantingType = "offering" | "enchant" | "token";
export type AlchemyType = "combat" | "skills";
export type CommunityType = "infrastructure" | "events" | "mentoring";

/** One group of a skill's recipes, as its page and the menu of recipes show it. */
export interface RecipeCategory {
  /** At the forge, the bar of the metal. */
  readonly id: CraftType | CarpentryType | EnchantingType | AlchemyType | CommunityType | ItemId;
  readonly label: string;
  /** Stands under the page's tab. */
  readonly caption: string;
  readonly picture: string;
}
