import * as items from "../../src/content/items/ids";
import {
  fishingSkill,
  miningSkill,
  smithingSkill,
  woodcuttingSkill,
} from "../../src/content/progression/ids";
import { woodcuttingSpots } from "../../src/content/skills/spots";
import type { GatheringPlace } from "../../src/player/activity/activeSpot";
import { addItemStackToInventory } from "../../src/player/bags/bags";
import { applyPotionDose } from "../../src/player/effects/effects";
import { toggleEquipItem } from "../../src/player/gear/equipment";
import { toggleSkillAction } from "../../src/rules/skills/startWork";
import { simulationAwareNowMillis } from "../../src/state/gameClock";
import { startPlaying } from "../../src/state/gameLoop";
import { setMenteeXp, setPlaceholderResourceIds, setRetakesPotion, setSkillXp } from "../../src/state/values";
import { completeBuilding } from "../../src/testing/testGame";

/** A player who has come some way, so that every view has something to show. */
export function giveTheGalleryItsGame() {
  for (const skill of [woodcuttingSkill, miningSkill, fishingSkill, smithingSkill]) {
    setSkillXp(skill, 60_000);
  }
  setMenteeXp(items.menteeWilliam, 40_000);
  completeBuilding(items.oakLibrary);
  setMenteeXp(items.menteeTala, 900_000);
  addItemStackToInventory([items.copperOre, 700]);
  for (const item of [items.goldBar, items.copperAxe, items.ironAxe, items.azuriteAxe]) {
    addItemStackToInventory([item, 1]);
  }
  toggleEquipItem(items.azuriteAxe);
  toggleSkillAction(woodcuttingSpots[0] as GatheringPlace);
  applyPotionDose(items.hasteTea, simulationAwareNowMillis());
  setRetakesPotion("Haste Tea", true);
  setPlaceholderResourceIds([items.hasteTea, items.azuriteOre]);
  startPlaying();
}
