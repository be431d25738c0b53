/*
 * Maps the item id of a mentee to a titled text for the player. The keys are computed from the
 * same id constants that mentees.ts uses, so a note and its mentee are joined by id alone. The
 * texts are plain strings that set no rule: figures such as the 30 sap, the 10% chance or the 3%
 * speed are typed in by hand and have to be kept in step with the game's rules.
 */
import {
  menteeCatarina,
  menteeDahlia,
  menteeDario,
  menteeLeif,
  menteeMateo,
  menteePilar,
  menteeTala,
  menteeWilliam,
} from "../../items/ids";
import type { ItemId } from "../../items/types";

/**
 * The text holds its paragraphs in one string, parted by a blank line ("\n\n"), so whatever shows
 * it has to keep line breaks. Two mentees, menteeSarah and menteeLeon, have no entry, and a lookup
 * with their ids yields undefined although the index type promises a note.
 */
interface DiscoveryNote {
  readonly title: string;
  readonly text: string;
}

/** What mentees with all stars have found out. Two give an item instead. */
export const discoveryNotes: { readonly [mentee: ItemId]: DiscoveryNote } = {
  [menteeCatarina]: {
    title: "Maple Sap",
    text: "Maple trees produce sap that can be used to make syrup\n\nSap is produced automatically at a rate of 1 per minute\n\nTap the bucket on the Maple Trees page to collect the sap\n\n* Bucket stores a maximum of 30 sap at a time",
  },
  [menteeDario]: {
    title: "Amber",
    text: "Amber is a gemstone formed from fossilized tree resin\n\nIt can be found anywhere gems are found - typically from mining or chests",
  },
  [menteePilar]: {
    title: "Grunion",
    text: "Grunion are small fish that spawn on beaches during high tides\n\nThey can be found by gathering in Pechugh Bay during a high tide\n\nGathering grunions can be turned on or off from the Gathering page",
  },
  [menteeWilliam]: {
    title: "Moonflower",
    text: "Moonflowers are a type of flower that only bloom at night\n\nThey can be found by gathering between the hours of 8pm and 6am\n\nWhen available, each action has a 10% chance to reward a Moonflower",
  },
  [menteeMateo]: {
    title: "Shell Jewellery",
    text: "Shell jewellery is now available in the Crafting skill",
  },
  [menteeDahlia]: {
    title: "Potent Potions",
    text: "Non-combat potions that increase skill levels also increase skill speed by 3%",
  },
  [menteeTala]: {
    title: "Auto-switch Food",
    text: "Food from a Food Box can now be set to be automatically switched\n\nView and manage auto-switch settings from a Food Box in the inventory\n\nWhen food runs out during combat, the next Food Box food will become the active food",
  },
  [menteeLeif]: {
    title: "Timber Dummies",
    text: "Timber Dummies are now available as conjured combatents\n\nCreate Timber Dummy tokens with the Enchanting skill",
  },
};
