// biome-ignore-all format: a record is one line of a table.
import {
  alchemySkill, attackSkill, carpentrySkill, cookingSkill, craftingSkill, defenceSkill, enchantingSkill, fishingSkill, gatheringSkill,
  healthSkill, miningSkill, smithingSkill, strengthSkill, woodcuttingSkill,
} from "../progression/ids";
import {
  bothadKnowledge, braiqCraxKnowledge, deviaranKnowledge, inrigasKnowledge, lericoKnowledge, mapuKitanKnowledge, qwintifKnowledge,
  shadowBrokerKnowledge, waroonKnowledge,
} from "./ids";
import type { ItemTable } from "./itemTable";
import type { KnowledgeItem } from "./types";

/**
 * The fields named in the type are the ones given once in shared, so rows carry only id, name and
 * skills. Each item is therefore worth 5000 and gives 1000 xp per use from level 1. A single skill
 * is still written as a list, as for Mapu Kitan, and "all" takes the place of a list, so code
 * reading skills must handle both forms. A new row also has to join itemSets.knowledgeItems, or
 * the set test fails.
 */
export const knowledgeTable: ItemTable<KnowledgeItem, "worth" | "level" | "xpPerUse"> = {
  shared: { kind: "knowledge", worth: 5000, level: 1, xpPerUse: 1000 },
  rows: [
    { id: waroonKnowledge, name: "Waroon Knowledge", skills: [defenceSkill, healthSkill] },
    { id: braiqCraxKnowledge, name: "Braiq Crax Knowledge", skills: [attackSkill, strengthSkill] },
    { id: bothadKnowledge, name: "Bothad Knowledge", skills: [craftingSkill, carpentrySkill] },
    { id: lericoKnowledge, name: "Lerico Knowledge", skills: [fishingSkill, smithingSkill] },
    { id: mapuKitanKnowledge, name: "Mapu Kitan Knowledge", skills: [gatheringSkill] },
    { id: deviaranKnowledge, name: "Deviaran Knowledge", skills: [craftingSkill, miningSkill] },
    { id: shadowBrokerKnowledge, name: "Shadow Broker Knowledge", skills: "all" },
    { id: qwintifKnowledge, name: "Qwintif Knowledge", skills: [woodcuttingSkill, cookingSkill] },
    { id: inrigasKnowledge, name: "Inrigas Knowledge", skills: [alchemySkill, enchantingSkill] },
  ],
};
