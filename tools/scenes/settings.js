import { tap } from "../browser/tap.js";

/** @typedef {import("./scenes.js").Scene} Scene */

/** @param {...string} names What to tap in the settings menu. */
const inSettings = (...names) => tap("Show More Options", "Settings Menu", ...names);

/** What only players see who have come a long way. @param {import("../browser/preparedGame.js").Game} game */
function comeALongWay(game) {
  for (const { id } of game.allSkills) game.setSkillXp(id, 20_000_000);
  for (const { id } of game.musicTracks) game.unlockAudioTrack(id);
  game.setCompletedQuestIds([game.questWorkingWood, game.questAStrongerCore, game.questTradingTroubles]);
  game.setNumTimesRestartedGame(1);
  game.skipFirstHelps();
}

/** @type {Record<string, Scene>} */
export const settingsScenes = {
  settings: { open: inSettings() },
  "settings-late": { prepare: comeALongWay, open: inSettings() },
  "settings-music": { prepare: comeALongWay, open: inSettings("Change Music") },
  "settings-notifications": { prepare: comeALongWay, open: inSettings("Notifications") },
  "settings-feedback": { open: inSettings("Feedback") },
  "settings-more": { open: inSettings("More Settings") },
  "settings-language": { open: inSettings("More Settings", "Language - Change the language") },
  "settings-code": { open: inSettings("More Settings", "Show QR Code - It's a secret") },
  "settings-credits": { open: inSettings("More Settings", "Attributions") },
};
