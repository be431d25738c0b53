import { tap } from "../browser/tap.js";

/** @typedef {import("../browser/preparedGame.js").Game} Game */
/** @typedef {import("playwright-core").Page} Page */

/** The names of the partners, for whoever comes to town. @typedef {string} PartnerName */

/**
 * Somebody whom the traders know, with a full purse, in the company of one of them.
 * @param {Game} game
 * @param {PartnerName} name
 */
export function meetPartner(game, name, level = 62) {
  game.skipFirstHelps();
  game.reachLevel(level, ...game.allSkills.map((/** @type {{ id: number }} */ { id }) => id));
  game.setCurrentPlayerHealth(game.maxPlayerHealth());
  game.setCompletedQuestIds([game.questTradingTroubles]);
  game.putBag(0, game.hugeBag, [
    [game.rareShell, 1480],
    [game.ancientCoin, 12],
    [game.hemlockLogs, 84_210],
    [game.bluegill, 300],
    [game.cookedCoho, 1250],
    [game.azuriteSword, 3],
    [game.goldBar, 2480],
    [game.mackerel, 6],
    [game.desertCore, 17],
    [game.cedarDugout, 2],
    [game.redFirDugout, 4],
  ]);
  const partner = game.allTradePartners.find((/** @type {{ name: string }} */ one) => one.name === name);
  game.callTradingPartner(partner, game.device.clock.now() - 2 * 3_600_000);
}

/** With dugouts for all of a partner's spots, and on trips. @param {Game} game @param {PartnerName} name */
export function lendDugouts(game, name, level = 62) {
  for (const slots of Object.values(game.partnerDugouts)) {
    for (const slot of /** @type {number[]} */ (slots)) game.setEquippedItemId(slot, game.cedarDugout);
  }
  game.setEquippedItemId(game.dugoutSlot, game.cedarDugout);
  meetPartner(game, name, level);
}

/** Every partner was here, with all special goods. @param {Game} game */
export function knowAllPartners(game) {
  lendDugouts(game, "Bothad");
  game.setSeenTradePartnerIds(game.allTradePartners.map((/** @type {{ id: number }} */ { id }) => id));
  game.setSeenItemIds(
    game.allTradePartners.flatMap((/** @type {{ specialGoods: number[] }} */ one) => one.specialGoods),
  );
}

/** Nothing but a single shell. @param {Game} game */
export function ownNothing(game) {
  meetPartner(game, "Waroon");
  game.putBag(0, game.hugeBag, [[game.rareShell, 1]]);
}

/** @param {...(string | RegExp)} names */
const toTrading = (...names) => tap("Skills Menu", "Trading", ...names);

const modeSwitch = "Switch between buying and selling";

/** Trading, for `npm run shots`. */
export const tradingScenes = {
  "trading-page": { prepare: (/** @type {Game} */ game) => meetPartner(game, "Waroon"), open: toTrading() },
  "trading-potions": {
    prepare: (/** @type {Game} */ game) => lendDugouts(game, "Inrigas", 99),
    open: toTrading(),
  },
  "trading-broker": {
    prepare: (/** @type {Game} */ game) => lendDugouts(game, "Shadow Broker", 99),
    open: toTrading(),
  },
  "trading-selling": {
    prepare: (/** @type {Game} */ game) => meetPartner(game, "Mapu Kitan"),
    open: toTrading(modeSwitch),
  },
  "trading-nothing": { prepare: ownNothing, open: toTrading(modeSwitch) },
  "trading-poor": { prepare: ownNothing, open: toTrading() },
  "trading-assistive": {
    prepare: (/** @type {Game} */ game) => {
      meetPartner(game, "Deviaran");
      game.setAssistiveMode(true);
    },
    open: toTrading(),
  },
  "trading-panel": {
    prepare: (/** @type {Game} */ game) => meetPartner(game, "Qwintif"),
    open: toTrading(/^Oil: trader has/, "increment trade amounts"),
  },
  "trading-panel-long": {
    prepare: (/** @type {Game} */ game) => meetPartner(game, "Shadow Broker"),
    open: toTrading(/^Royal Chest: /),
  },
  "trading-panel-sale": {
    prepare: (/** @type {Game} */ game) => meetPartner(game, "Qwintif"),
    open: toTrading(modeSwitch, /^Gold Bar: /, "set trade amounts to maximum"),
  },
  "trading-panel-dugout": {
    prepare: (/** @type {Game} */ game) => meetPartner(game, "Qwintif"),
    open: toTrading(modeSwitch, /^Cedar Dugout: /),
  },
  "trading-partners": {
    prepare: (/** @type {Game} */ game) => lendDugouts(game, "Bothad"),
    open: toTrading("Use a dugout"),
  },
  "trading-partners-goods": {
    prepare: (/** @type {Game} */ game) => lendDugouts(game, "Bothad"),
    open: toTrading("Use a dugout", "Show items"),
  },
  "trading-spots": {
    prepare: (/** @type {Game} */ game) => {
      meetPartner(game, "Mapu Kitan");
      game.setEquippedItemId(game.mapuKitanFirstDugoutSlot, game.cedarDugout);
    },
    open: toTrading("Dugout screen"),
  },
  "trading-spots-choice": {
    prepare: (/** @type {Game} */ game) => meetPartner(game, "Mapu Kitan"),
    open: toTrading("Dugout screen", /^Dugout Spot 1/),
  },
  "trading-spots-full": {
    prepare: (/** @type {Game} */ game) => lendDugouts(game, "Shadow Broker"),
    open: toTrading("Dugout screen"),
  },
  "trading-addresses": { prepare: knowAllPartners, open: toTrading("Open address book") },
};
