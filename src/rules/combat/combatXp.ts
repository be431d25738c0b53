/*
 * Turns the damage of a blow into XP and tells the player of the levels it brings. Levels are read
 * before and after the grant, and only a rise in the chosen style is announced. A rise in combat
 * level that comes with it may also name a newly opened place.
 */
import { combatLocations } from "../../content/combat/locations";
import type { EnemyId } from "../../content/combat/types";
import { healthSkill } from "../../content/progression/ids";
import { getCombatLevel } from "../../player/levels/combatLevel";
import { learnedSkillLevel } from "../../player/levels/levels";
import { skillForId } from "../../player/levels/skills";
import { grantSkillXp } from "../../player/levels/xp";
import { isAway } from "../../state/eventQueue";
import { showMessage } from "../../state/notices";
import { tones } from "../../text/colours";
import { translateText } from "../../text/translate";
import { announceLevelUp } from "../progression/levelUps";
import { selectedCombatStyle } from "./combatStyle";
import { combatXp } from "./damage";
import { playerAgainst } from "./playerInFight";

const unlockMessageDelay = 2000;

/** Damage trains Health, and the chosen style three times as much. */
export function grantCombatXp(damage: number, enemy: EnemyId) {
  // For 10 damage against an enemy 5 levels above, the factor is 1.05: Health gets 10.5 rounded up
  // to 11, the style 31.5 rounded up to 32.
  const { health, style } = combatXp(damage, playerAgainst(enemy).levelsAbove);
  grantSkillXp(healthSkill, health);
  grantSkillXp(selectedCombatStyle(), style);
}

/** Names the place that a new combat level opens. */
function announceLocation(level: number) {
  // Only a place that requires exactly this level is named; without one there is no message.
  const location = combatLocations.find(({ requiredCombatLevel }) => requiredCombatLevel === level);
  if (!location) return;
  showMessage(translateText("{} Unlocked", translateText(location.name)), {
    colour: tones.good,
    scale: 0.75,
    image: "crossed_swords.png",
    afterMillis: unlockMessageDelay,
    success: "opening",
  });
}

/** Grants the XP of a blow and tells of the level that it leads to. */
export function announceCombatLevelUp(damage: number, enemy: EnemyId) {
  const skill = skillForId(selectedCombatStyle());
  // While the player is away the XP is granted all the same, just without messages.
  if (isAway() || !skill) {
    grantCombatXp(damage, enemy);
    return;
  }
  // A function, because the level has to be read again after the grant.
  const level = () => learnedSkillLevel(skill.id);
  const [levelBefore, combatLevelBefore] = [level(), getCombatLevel()];
  grantCombatXp(damage, enemy);
  if (level() <= levelBefore) return;
  announceLevelUp(skill);
  if (getCombatLevel() > combatLevelBefore) announceLocation(getCombatLevel());
}
