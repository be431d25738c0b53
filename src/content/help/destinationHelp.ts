import type { AppState } from "../pages";
import type { SkillPage } from "../progression/types";

/** What the help button of a page tells about it. */
export interface DestinationHelp {
  readonly title: string;
  /** The sign of the page, or a picture of its own. */
  readonly sign?: "trading" | "homestead" | "shop" | "journal" | "inventory" | "equipment";
  readonly picture?: string;
  readonly vectorImage?: string;
  readonly text: string;
}

// biome-ignore format: a page is a few lines of a table.
export const destinationHelp = {
  trading: {
    title: "Trading", sign: "trading",
    text: "Buy and sell resources with various trading partners.\n\n- Partners change every 8 hours\n\n- Tap the button below to switch between buying and selling",
  },
  home: {
    title: "Home", sign: "homestead",
    text: "A cozy place to find comfort and warmth!\n\nTap the House button to open storage. Inside storage, you can swap containers by tapping them",
  },
  shop: {
    title: "Shop", sign: "shop",
    text: "A free potion waits here every 20 hours. If you come later, you get one for each 20 hours.\n\n- Long tap the offer to switch between big and small potions",
  },
  journal: {
    title: "Journal", sign: "journal",
    text: "Earn Explorer's Marks and other rewards by completing quests.\n\n",
  },
  inventory: {
    title: "Inventory", sign: "inventory",
    text: "Tap - Select an item\nLong Tap - Enter multi-select mode\nTap + Drag - Reorder items",
  },
  equipment: {
    title: "Equipment", sign: "equipment",
    text: "Equip gear to better your stats and give other bonuses as well",
  },
  combat: {
    title: "Combat", picture: "crossed_swords.png",
    text: "Do battle with your enemies, and gain experience in the selected combat skill.\n\n - Equipped food will be eaten automatically at {}% health\n\n - If you are defeated, combat will stop. There is no other penalty",
  },
  bear_game: {
    title: "Bear Game", vectorImage: "grizzly-bear.svg",
    text: "In this 2-player game, one player plays as the bear and the other plays as the hunters.\n\nEach turn, a player must move one piece to an adjoining space.\n\nThe goal of the hunters is to completely surrounded the bear leaving no route for escape.\n\nIf the bear makes it to 40 moves without being surrounded, the bear wins.\n\nIn single-player mode, you will play as the hunters.",
  },
} satisfies { readonly [Page in AppState]?: DestinationHelp };

/** The pages that have a help. */
export type PageWithHelp = SkillPage | keyof typeof destinationHelp;

/** Follows in the journal's help once there is something to spend marks on. */
export const teachingsHelpText = "Explorer's Marks can be spent on Teachings in the Teachings menu.";
