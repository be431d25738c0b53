import { artTable } from "./art";
import { bagTable } from "./bags";
import { barTable } from "./bars";
import { bedTable } from "./beds";
import { boxTable } from "./boxes";
import { combatDropTable } from "./combatDrops";
import { combatPotionTable } from "./combatPotions";
import { combatTokenTable } from "./combatTokens";
import { communityEventTable } from "./communityEvents";
import { containerTable } from "./containers";
import { coreTable } from "./cores";
import { craftedMaterialTable } from "./craftedMaterials";
import { dugoutTable } from "./dugouts";
import { enchantmentTable } from "./enchantments";
import { foodTable } from "./food";
import { forageTable } from "./forage";
import { foundArmourTable } from "./foundArmour";
import { fruitTable } from "./fruits";
import { furnitureTable } from "./furniture";
import { gunTable } from "./guns";
import { houseTable } from "./houses";
import { keepsakeTable } from "./keepsakes";
import { knowledgeTable } from "./knowledge";
import { logTable } from "./logs";
import { naturalFindTable } from "./naturalFinds";
import { minedTable } from "./oresAndGems";
import { outfitTable } from "./outfits";
import { rawFishTable } from "./rawFish";
import { recipePageTable } from "./recipePages";
import { ringTable } from "./rings";
import { skillClothingTable } from "./skillClothing";
import { skillPotionTable } from "./skillPotions";
import { smithedArmourTable } from "./smithedArmour";
import { specialConsumableTable } from "./specialConsumables";
import { specialGearTable } from "./specialGear";
import { spiceTable } from "./spices";
import { syrupTable } from "./syrups";
import { tomeTable } from "./tomes";
import { toolHeadTable } from "./toolHeads";
import { toolTable } from "./tools";
import { townBuildingTable } from "./townBuildings";
import { unfinishedTable } from "./unfinished";
import { weaponTable } from "./weapons";
import { workingArmsTable } from "./workingArms";
import { writTable } from "./writs";

/** Every table of items, mentees aside. */
export const itemTables = [
  logTable,
  minedTable,
  barTable,
  toolHeadTable,
  rawFishTable,
  forageTable,
  craftedMaterialTable,
  coreTable,
  combatDropTable,
  naturalFindTable,
  keepsakeTable,
  foodTable,
  fruitTable,
  spiceTable,
  syrupTable,
  skillPotionTable,
  combatPotionTable,
  specialConsumableTable,
  writTable,
  tomeTable,
  weaponTable,
  smithedArmourTable,
  foundArmourTable,
  outfitTable,
  ringTable,
  workingArmsTable,
  specialGearTable,
  toolTable,
  skillClothingTable,
  furnitureTable,
  bedTable,
  houseTable,
  dugoutTable,
  gunTable,
  enchantmentTable,
  combatTokenTable,
  knowledgeTable,
  recipePageTable,
  unfinishedTable,
  artTable,
  containerTable,
  bagTable,
  boxTable,
  townBuildingTable,
  communityEventTable,
];
