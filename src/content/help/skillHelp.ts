import type { SkillPage } from "../progression/types";

/** What the help button of a skill's page tells about it. */
// biome-ignore format: a skill is one line of a table.
export const skillHelp: Readonly<Record<SkillPage, string>> = {
  woodcutting: "Gather wood for crafting or making fires\n\nEquip an axe to make the work faster",
  mining: "Mine ores for crafting or smelting into armor and weapons.\n\nEquip a pickaxe to make the work faster",
  fishing: "Catch fish to use later in the cooking skill\n\nEquip a spear to make the work faster",
  gathering: "Gather resources to help in other skills\n\nEquip a basket to make the work faster",
  crafting: "Craft tools, jewelry, and containers for your journey",
  smithing: "Use ores to create metal bars. Then turn those metal bars into weapons, armor, and tools",
  cooking: "Cook food to help heal the damages of combat\n\nEquip a spice to make the work faster",
  alchemy: "Create potions to improve your skills or gain powerful effects",
  carpentry: "Create goods from wood!\n\nBox - a container that only stores a certain type of good. Your inventory has room for 4 equipped boxes\n\nHouse - provides room for bags and boxes outside of the inventory\n\nChair/Table - increases XP gain from skills when placed in a home\n\nBed - gives a reward for being offline X hours",
  enchanting: "Create powerful enchants to imbue your weapons and armor!\n\n- Making enchants requires Cores\n\n- Offering a resource transforms it into one or more Cores\n\n- You can offer up to 10 of a resource at a time, but the XP stays the same",
  community: "Participate in the community and reap the rewards!\n\n- Create local infrastructure and enjoy the benefits\n\n- Mentor other town members, converting normal skill XP into community XP and leveling up the town member\n\n- Mentees unlock powerful rewards when trained to level 5\n\n- Host events to bring the community together",
};
