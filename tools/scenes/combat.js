import { tap } from "../browser/tap.js";

/** @typedef {import("../browser/preparedGame.js").Game} Game */
/** @typedef {import("playwright-core").Page} Page */

/** @param {Game} game @param {number} level */
function trainFighter(game, level) {
  game.reachLevel(level, game.attackSkill, game.strengthSkill, game.defenceSkill, game.healthSkill);
  game.setCurrentPlayerHealth(game.maxPlayerHealth());
}

/** Somebody with two weapons and food who has never fought. @param {Game} game */
export function prepareFirstFight(game) {
  game.addItemStackToInventory([game.copperSword, 1]);
  game.addItemStackToInventory([game.copperDagger, 1]);
  game.addItemStackToInventory([game.cookedBluegill, 12]);
  game.toggleEquipItem(game.copperSword);
  game.setEquippedFood(game.cookedBluegill);
}

/** A fighter of some weeks at a place, with tomes and food. @param {Game} game @param {number} location @param {number} enemy */
function fightAt(game, location, enemy, level = 42) {
  game.skipFirstHelps();
  trainFighter(game, level);
  game.putBag(0, game.hugeBag, [
    [game.cookedCoho, 12_500],
    [game.cookedBluegill, 140],
    [game.tomeOfFire, 12],
    [game.tomeOfDarkness, 3],
    [game.tomeOfIce, 1],
    [game.copperSword, 1],
  ]);
  game.setEquippedFood(game.cookedCoho);
  const blade = game.enchantedItemId(game.enchantWeaponForestForce, game.klyniteSword);
  game.setEquippedItemId(game.weaponSlot, blade);
  game.setEquippedItemId(game.firstTomeSlot, game.tomeOfFire);
  game.setEquippedItemId(game.secondTomeSlot, game.tomeOfDarkness);
  game.setTomeOfDarknessCharges(60);
  for (const { id } of game.allEnemies.slice(0, 40)) game.setStoredEnemyKills(id, 3);
  const place = game.combatLocationById(location);
  game.setSelectedCombatSpotId(location);
  game.setCurrentEnemy(location, enemy);
  return place;
}

/** Arborion, whom the player has beaten before. @param {Game} game */
export function meetArborion(game) {
  const place = fightAt(game, game.conjuredCombatLocation, game.arborionEnemy, 92);
  game.addItemStackToInventory([game.arborionToken, 7]);
  game.addItemStackToInventory([game.copperGolemToken, 2]);
  game.setSelectedConjuredCombatEnemyId(game.arborionEnemy);
  game.setStoredEnemyKills(game.arborionEnemy, 6);
  game.setLastArborionTimes([48_230, 51_990, 61_040, 99_870, 124_560]);
  game.setBestArborionTime(48_230);
  game.setActiveSpot(place);
}

/** One blow away from a pause. @param {Game} game */
export function meetSpider(game) {
  fightAt(game, game.hayloftLocation, game.spiderEnemy);
}

/** The largest enemy of all. @param {Game} game */
export function meetKopiaklahs(game) {
  fightAt(game, game.throneRoomLocation, game.kopiaklahsEnemy, 92);
}

/** Strong but weak of health, with nothing to eat. @param {Game} game */
function goToThroneUnfed(game) {
  game.skipFirstHelps();
  trainFighter(game, 3);
  game.reachLevel(92, game.attackSkill, game.strengthSkill, game.defenceSkill);
  game.setSelectedCombatSpotId(game.throneRoomLocation);
}

/** @param {Page} page */
async function loseFight(page) {
  await tap("Combat", "Start combat")(page);
  await page.clock.runFor(30_000);
}

/** One whom two regions make stronger, with a weapon made for regions. @param {Game} game */
export function meetTwoRegions(game) {
  const place = fightAt(game, game.deepForestLocation, game.wolfEnemy);
  game.setEquippedItemId(
    game.weaponSlot,
    game.enchantedItemId(game.enchantWeaponForestForce, game.prismaticBlade),
  );
  game.setCurrentEnemy(game.highDesertLocation, game.scorpionEnemy);
  game.setSelectedCombatSpotId(game.highDesertLocation);
  game.setActiveSpot(game.combatLocationById(game.highDesertLocation));
  return place;
}

/** Nobody gets there without a potion. @param {Game} game */
function seeClosedPlace(game) {
  fightAt(
    game,
    game.reflectedRealmLocation,
    game.enemiesOfLocation(game.combatLocationById(game.reflectedRealmLocation))[0].id,
    92,
  );
}

/** Every place is open or nearly so. @param {Game} game */
export function knowAllPlaces(game) {
  fightAt(game, game.deepForestLocation, game.wolfEnemy, 72);
  for (const { id } of game.allEnemies) game.setStoredEnemyKills(id, 3);
  game.setHasFoundPirateCove(true);
  game.setHasFoundExpeditionsEnd(true);
  game.setHasSeenASpecialCombatSpot(true);
  game.setHasUnlockedExpeditionsEcho(true);
  game.reachLevel(70, game.enchantingSkill);
  game.setCompletedQuestIds([...game.getCompletedQuestIds(), game.questTheSeasSecret]);
  for (const token of [game.arborionToken, game.copperGolemToken]) game.addItemStackToInventory([token, 12]);
  game.setActiveSpot(game.combatLocationById(game.deepForestLocation));
}

/** Knows all that can be known of the High Councilor. @param {Game} game */
export function knowCouncilor(game) {
  knowAllPlaces(game);
  game.setPerkLevel(game.teachingCombatInsight, 1);
  game.setSelectedCombatSpotId(game.highCouncilLocation);
  game.setCurrentEnemy(game.highCouncilLocation, game.highCouncilorEnemy);
  game.addItemStackToInventory([game.ornateKey, 1]);
}

/** @param {(game: Game) => unknown} prepare @param {...(string | RegExp)} names */
const scene = (prepare, ...names) => ({ prepare, open: tap("Combat", ...names) });

/** The page of fights and all that opens from it, for `npm run shots`. */
export const combatScenes = {
  "combat-first": scene(prepareFirstFight),
  "combat-new": {
    prepare: (/** @type {Game} */ game) => {
      game.skipFirstHelps();
      prepareFirstFight(game);
    },
    open: tap("Combat", "Start combat"),
  },
  "combat-nobody": scene(meetSpider, "Start combat"),
  "combat-kopiaklahs": scene(meetKopiaklahs),
  "combat-arborion": scene(meetArborion),
  "combat-regions": scene(meetTwoRegions),
  "combat-closed": scene(seeClosedPlace),
  "combat-help": scene(meetSpider, "Show Help"),
  "combat-tomes-help": scene(meetSpider, "Show Help", "Tomes"),
  "combat-map": scene(knowAllPlaces, "Choose combat spot"),
  "combat-map-new": {
    prepare: (/** @type {Game} */ game) => game.skipFirstHelps(),
    open: tap("Combat", "Choose combat spot"),
  },
  "combat-gated": scene(knowAllPlaces, "Choose combat spot", "Show gated combat spots"),
  "combat-enemy": scene(knowCouncilor, /^Show drops for:/),
  "combat-drop": scene(knowCouncilor, /^Show drops for:/, /common/),
  "combat-no-drop": scene(meetSpider, /^Show drops for:/, /No drop/),
  "combat-arborion-help": {
    prepare: (/** @type {Game} */ game) => {
      meetArborion(game);
      game.setHasSeenArborionHelpOverlay(false);
    },
    open: async (/** @type {Page} */ page) => {
      await tap("Combat")(page);
      await page.clock.runFor(1500);
    },
  },
  "combat-tomes": {
    prepare: meetKopiaklahs,
    open: async (/** @type {Page} */ page) => {
      await tap("Combat")(page);
      await page.getByRole("button", { name: /^Tome of Fire/ }).click({ button: "right" });
    },
  },
  "combat-defeat": { prepare: goToThroneUnfed, open: loseFight },
  "combat-unfed": {
    prepare: goToThroneUnfed,
    open: async (/** @type {Page} */ page) => {
      await loseFight(page);
      await page.getByRole("dialog", { name: "You were defeated!" }).waitFor();
      await page.keyboard.press("Escape");
      await tap("Skills Menu")(page);
    },
  },
};
