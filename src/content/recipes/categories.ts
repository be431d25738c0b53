import { alchemySkill, carpentrySkill, communitySkill, craftingSkill, enchantingSkill } from "../progression/ids";
import type { SkillId } from "../progression/types";
import type { RecipeCategory } from "./types";

/** The groups of each skill's recipes, in the order in which its page goes through them; metals make those of Smithing. */
export const recipeCategories: { readonly [skill: SkillId]: readonly RecipeCategory[] } = {
  [craftingSkill]: [
    { id: "containers", label: "containers", caption: "Containers", picture: "satchel.png" },
    { id: "jewelry", label: "jewelry", caption: "Jewelry", picture: "turquoise_ring.png" },
    { id: "tools", label: "tools", caption: "Tools", picture: "copper_axe.png" },
  ],
  [alchemySkill]: [
    { id: "combat", label: "Combat Potions", caption: "Combat", picture: "knife1.png" },
    { id: "skills", label: "Non-Combat Potions", caption: "Skills", picture: "twig.png" },
  ],
  [carpentrySkill]: [
    { id: "building", label: "building", caption: "building", picture: "hemlock_board.png" },
    { id: "boxes", label: "boxes", caption: "boxes", picture: "box.png" },
    { id: "furniture", label: "furniture", caption: "furniture", picture: "furniture.png" },
  ],
  [enchantingSkill]: [
    { id: "offering", label: "offering", caption: "Offerings", picture: "offering.png" },
    { id: "enchant", label: "enchant", caption: "Enchants", picture: "enchanting_icon_smaller.png" },
    { id: "token", label: "token", caption: "Tokens", picture: "token_icon.png" },
  ],
  [communitySkill]: [
    {
      id: "infrastructure",
      label: "infrastructure",
      caption: "Infrastructure",
      picture: "infrastructure_icon.png",
    },
    { id: "mentoring", label: "mentoring", caption: "Mentoring", picture: "mentoring_icon.png" },
    { id: "events", label: "events", caption: "Events", picture: "events_icon.png" },
  ],
};
