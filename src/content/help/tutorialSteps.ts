/** The way from the first story to the first bag, in this order. */
export const tutorialSteps = [
  "unstarted",
  "prologue0",
  "prologue1",
  "prologue2",
  "select_skills_menu",
  "select_crafting_skill",
  "cycle_to_containers",
  "open_item_menu",
  "select_bag",
  "craft_bag",
  "select_inventory",
  "select_bag_in_inventory",
  "equip_bag",
  "epilogue",
  "completed",
] as const;
