import {
  azuriteLantern,
  goldBar,
  goldBody,
  goldBoots,
  goldDagger,
  goldGloves,
  goldHelm,
  goldLegs,
  goldShield,
  goldSword,
  redFirDugout,
} from "../items/ids";
import type { ItemId } from "../items/types";
import {
  legacyArithmometer,
  legacyBuildingCodes,
  legacyCanning,
  legacyElectricity,
  legacyGoldRush,
  legacyHomesteading,
  legacyHydraulicMining,
  legacyInheritance,
  legacyRotaryPress,
  legacySawmill,
  legacySteamboats,
  legacyTelegraph,
} from "./ids";
import type { Perk } from "./types";

/** Bonuses that a player keeps over all later runs. */
export const allLegacies: readonly Perk[] = [
  {
    id: legacyElectricity,
    title: "Electricity",
    iconKey: "generator",
    description: "Get 5x more when producing oil\n\nStart with 500 Oil + an {}",
    namedItems: [azuriteLantern],
    colour: "#0cadb6",
  },
  {
    id: legacySteamboats,
    title: "Steamboats",
    iconKey: "steamboat",
    description: "Fishing is 30% faster\n\nAll dugout spots start with a {}",
    namedItems: [redFirDugout],
    colour: "#0015ff",
  },
  {
    id: legacyGoldRush,
    title: "Gold Rush",
    iconKey: "gold-rush",
    description:
      "Gold Ore, Bar, and Armor start unlocked\n\nDiscover Gold Dagger & Sword\n\nGold items creation time -1s\n\nGold Bar worth 10x more",
    colour: "#8c8500",
  },
  { id: legacyInheritance, title: "Inheritance", iconKey: "inheritance", description: "Keep 3 item stacks", colour: "#c300ff" },
  {
    id: legacySawmill,
    title: "Sawmill",
    iconKey: "sawmill",
    description: "Cut wood at 50% speed while doing something else",
    colour: "#a86d01",
  },
  { id: legacyCanning, title: "Canning", iconKey: "canned-food", description: "Food heals 2x more health", colour: "#c31313" },
  {
    id: legacyRotaryPress,
    title: "Rotary Press",
    iconKey: "printing",
    description: "Trading partners sell XP\n\nGives 1,000 XP\nCosts 10 Rare Shells\n20 in stock",
    colour: "#0da405",
  },
  {
    id: legacyHydraulicMining,
    title: "Hydraulic Mining",
    iconKey: "power-washing",
    description: "Get double resources from Mining",
    colour: "#007bff",
  },
  {
    id: legacyHomesteading,
    title: "Homesteading",
    iconKey: "house",
    description:
      "Start with an Elderwood Lodge, an Elderwood Bed, 4 Red Fir Chairs, 4 Maple Tables, a Large Bag in every bag spot, and 99 Apple Pies",
    colour: "#8a0188",
  },
  {
    id: legacyBuildingCodes,
    title: "Building Codes",
    iconKey: "sketch",
    description: "All Community buildings start with the first level completed\n\nGain double resources while mentoring",
    colour: "#00934e",
  },
  {
    id: legacyTelegraph,
    title: "Telegraph",
    iconKey: "telegraph",
    description:
      "Raise base Critical Strike chance to 50%\n\nNew Weapon Enchant\n(Level 33)\n\nForest Force: while using this weapon all enemies have +1 Forest value",
    colour: "#b14700",
  },
  {
    id: legacyArithmometer,
    title: "Arithmometer",
    iconKey: "optimization",
    description: "Mastery Potions and Mini Mastery Potions grant 100% more XP\n\nStart with 10 Mini Mastery Potions",
    colour: "#a38201",
  },
];

/** What the legacy Gold Rush makes quicker. */
export const goldBarAndArmorItems: readonly ItemId[] = [
  goldBar,
  goldGloves,
  goldBoots,
  goldHelm,
  goldShield,
  goldLegs,
  goldBody,
  goldDagger,
  goldSword,
];
