/*
 * Checks what a defeated enemy gives under different gear, potions and quests. Drops are random,
 * so most tests gather the results of many defeats with gainsOf and look for certain ones among
 * them. The weights behind the draw are exact and are compared directly. Gear put on within a test
 * stays on until something else takes its slot, so later expectations build on earlier lines.
 */
import { beforeEach, expect, test } from "vitest";
import { combatLocationById } from "../../catalogue/enemies";
import { enchantedItemId } from "../../catalogue/itemMatches";
import {
  cowEnemy,
  deepForestLocation,
  hayloftLocation,
  krakalakenEnemy,
  octopusEnemy,
  orcWorkerEnemy,
  raccoonEnemy,
  woodSpriteEnemy,
} from "../../content/combat/ids";
import type { EnemyId } from "../../content/combat/types";
import { glovesSlot, helmSlot, weaponSlot } from "../../content/inventory/ids";
import {
  alchemistsMask,
  baguette,
  bluegill,
  ceremonialSword,
  cleaver,
  cookedBluegill,
  cookedSteak,
  copperBar,
  copperDagger,
  enchantGlovesAlchemyDrops,
  enchantGlovesCookedFood,
  enchantHelmSpiceLover,
  enchantWeaponBarBreaker,
  headhunterPotion,
  ironGloves,
  ironHelm,
  ironSword,
  orcEar,
  potionOfProvenance,
  prospectorsPotion,
  spiceCadet,
  steak,
  venom,
} from "../../content/items/ids";
import { woodlandArtItems } from "../../content/items/itemSets";
import type { ItemId } from "../../content/items/types";
import { healthSkill } from "../../content/progression/ids";
import { questRowdyRaccoons } from "../../content/town/quests/ids";
import { memoryDevice } from "../../device/memoryDevice";
import { addItemStackToInventory, removeOneFromBags } from "../../player/bags/bags";
import { applyPotionDose } from "../../player/effects/effects";
import { activePotions } from "../../player/effects/runningEffects";
import { weightedEnemies } from "../../player/fight/enemyChoice";
import { markQuestCompleted } from "../../player/knowledge/questProgress";
import { xpForFractionalLevel } from "../../player/levels/levels";
import { simulationAwareNowMillis } from "../../state/gameClock";
import { setEquippedItemId, setSkillXp } from "../../state/values";
import { openGame } from "../engine";
import { combatDropGains, weightedDrops } from "./combatDrops";

beforeEach(() => openGame(memoryDevice()));

/** Everything different that many defeats of an enemy bring. */
function gainsOf(enemy: EnemyId) {
  const gains = new Set<string>();
  // One defeat becomes one string, with its gains in order and joined by spaces, so two venoms at
  // once differ from one venom. The set keeps each such string once. An expectation that something
  // is missing rests on 400 tries being enough to meet it.
  for (let defeat = 0; defeat < 400; defeat += 1) {
    const gain = combatDropGains(hayloftLocation, enemy);
    if (gain.length > 0) gains.add(gain.map(([item, count]) => `${item}x${count}`).join(" "));
  }
  return gains;
}

function wearEnchanted(slot: number, enchantment: ItemId, piece: ItemId) {
  setEquippedItemId(slot, enchantedItemId(enchantment, piece));
}

test("gloves cook drops and double what alchemists need, blades cut more steaks and break gear into bars", () => {
  expect(gainsOf(cowEnemy)).toContain(`${steak}x1`);
  setEquippedItemId(weaponSlot, cleaver);
  // The steak itself and two more from the cleaver make three.
  expect(gainsOf(cowEnemy)).toContain(`${steak}x1 ${steak}x1 ${steak}x1`);
  wearEnchanted(glovesSlot, enchantGlovesCookedFood, ironGloves);
  // The cleaver is still in hand. Cooking comes before its extra cuts, so all three steaks arrive
  // cooked.
  expect(gainsOf(cowEnemy)).toContain(`${cookedSteak}x1 ${cookedSteak}x1 ${cookedSteak}x1`);
  expect(gainsOf(octopusEnemy)).toContain(`${cookedBluegill}x1`);
  wearEnchanted(glovesSlot, enchantGlovesAlchemyDrops, ironGloves);
  // The new gloves replace the cooking ones: venom comes twice, while the bluegill stays raw and
  // single.
  expect([...gainsOf(octopusEnemy)]).toEqual(
    expect.arrayContaining([`${venom}x1 ${venom}x1`, `${bluegill}x1`]),
  );
  wearEnchanted(weaponSlot, enchantWeaponBarBreaker, ironSword);
  const orcGains = [...gainsOf(orcWorkerEnemy)].join();
  expect(orcGains).toContain(`${copperBar}x`);
  // Bars take the place of the dagger they were made into. The ear below comes through whole, as
  // no smithing recipe leads to it.
  expect(orcGains).not.toContain(`${copperDagger}x`);
  expect(orcGains).toContain(`${orcEar}x`);
});

test("a spice is eaten at once, and each one adds to the one before", () => {
  wearEnchanted(helmSlot, enchantHelmSpiceLover, ironHelm);
  // The gains are ignored here; what counts is the doses that the defeats leave running.
  for (let defeat = 0; defeat < 100; defeat += 1) combatDropGains(hayloftLocation, woodSpriteEnemy);
  expect(activePotions().filter((item) => item === spiceCadet).length).toBeGreaterThan(1);
});

test("woodland art is any of the five pieces", () => {
  // Three rounds of 400 make it likely that more than two of the five pieces turn up. A piece that
  // came along with another gain isn't counted, since the whole string has to match.
  const art = [...gainsOf(woodSpriteEnemy), ...gainsOf(woodSpriteEnemy), ...gainsOf(woodSpriteEnemy)];
  const found = woodlandArtItems.filter((item) => art.includes(`${item}x1`));
  expect(found.length).toBeGreaterThan(2);
});

test("a raccoon has a baguette only while its quest is open and the player has none", () => {
  const hasBaguette = () => [...gainsOf(raccoonEnemy)].some((gain) => gain.includes(`${baguette}x1`));
  expect(hasBaguette()).toBe(false);
  // The raccoon's quest opens with the Health level, so the baguette appears from here on.
  setSkillXp(healthSkill, xpForFractionalLevel(99));
  expect(hasBaguette()).toBe(true);
  addItemStackToInventory([baguette, 1]);
  expect(hasBaguette()).toBe(false);
  // The baguette has to go first, or owning it would explain the last result as well as the
  // completed quest does.
  removeOneFromBags(baguette);
  markQuestCompleted(questRowdyRaccoons);
  expect(hasBaguette()).toBe(false);
});

test("potions and blades bring out rare drops, common drops and rare enemies", () => {
  const nowMillis = simulationAwareNowMillis();
  const weights = () => weightedDrops(krakalakenEnemy).map(([, weight]) => weight);
  expect(weights()).toEqual([1, 14, 16, 20, 30]);
  applyPotionDose(prospectorsPotion, nowMillis);
  setEquippedItemId(weaponSlot, ceremonialSword);
  // The potion doubles the rarest weight and the sword adds a quarter: 1 × 2 × 1.25 = 2.5. The
  // middle weights stay as they are.
  expect(weights()).toEqual([2.5, 14, 16, 20, 30]);
  applyPotionDose(potionOfProvenance, nowMillis);
  // The second potion doubles just the most common weight, from 30 to 60, and leaves the 2.5
  // alone.
  expect(weights()).toEqual([2.5, 14, 16, 20, 60]);

  const forest = combatLocationById(deepForestLocation);
  const enemyWeights = () => forest && weightedEnemies(forest).map(([, weight]) => weight);
  applyPotionDose(headhunterPotion, nowMillis);
  expect(enemyWeights()).toEqual([900, 900, 900, 900, 10]);
  setEquippedItemId(helmSlot, alchemistsMask);
  // The mask doubles the weight of the rare enemy, from 10 to 20, while the common ones keep
  // theirs.
  expect(enemyWeights()).toEqual([900, 900, 900, 900, 20]);
});
