import { findRecipeByOutput } from "../../catalogue/recipeLookup";
import { musicTrackDawnOfVictory } from "../../content/audio/ids";
import { arborionEnemy, kopiaklahsEnemy, krakalakenEnemy } from "../../content/combat/ids";
import type { EnemyId } from "../../content/combat/types";
import { cookedTentacle, tomeOfDarkness } from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import { activeCombatSpot, setActiveSpot } from "../../player/activity/activeSpot";
import { bagsHoldItem, removeOneFromBags } from "../../player/bags/bags";
import { effectiveEnemyStats } from "../../player/fight/effectiveEnemyStats";
import { isItemEquipped } from "../../player/gear/equipmentSlots";
import {
  getStoredEnemyKills,
  getTomeOfDarknessCharges,
  setStoredEnemyKills,
  setTomeOfDarknessCharges,
} from "../../state/values";
import { announceAudioTrack } from "../audio/music";
import { countEchoDefeat } from "../echo/echoProgress";
import { learnRecipe } from "../progression/learnedRecipes";
import { tellOfLast } from "../skills/missingSupplies";
import { noteArborionTime } from "./arborionTimes";
import { conjureTokenForEnemy } from "./conjureTokens";

const mostCharges = 100;
const healthForACharge = 5;

export function countEnemyKill(enemy: EnemyId) {
  setStoredEnemyKills(enemy, (getStoredEnemyKills(enemy) ?? 0) + 1);
  if (enemy === kopiaklahsEnemy) announceAudioTrack(musicTrackDawnOfVictory);
}

function chargeTomeOfDarkness(enemy: EnemyId) {
  const charges =
    getTomeOfDarknessCharges() + Math.trunc(effectiveEnemyStats(enemy).health / healthForACharge);
  setTomeOfDarknessCharges(Math.min(Math.max(0, charges), mostCharges));
}

/** Takes the token that summoned the enemy. Without another one the fight is over. */
function useConjureToken(token: ItemId, afterMillis: number) {
  removeOneFromBags(token);
  if (bagsHoldItem(token) || !activeCombatSpot()) return;
  setActiveSpot(undefined);
  tellOfLast(token, afterMillis);
}

interface KillOptions {
  /** How long the player reads of the drops before anything else is told. */
  readonly afterMillis: number;
}

/** What a defeat brings about besides the drops. */
export function applyKillEffects(enemy: EnemyId, { afterMillis }: KillOptions) {
  if (isItemEquipped(tomeOfDarkness)) chargeTomeOfDarkness(enemy);
  const token = conjureTokenForEnemy(enemy);
  if (token !== undefined) useConjureToken(token, afterMillis);
  const recipe = enemy === krakalakenEnemy ? findRecipeByOutput(cookedTentacle) : undefined;
  if (recipe) learnRecipe(recipe, false);
  countEchoDefeat(enemy);
  if (enemy !== arborionEnemy) return;
  setActiveSpot(undefined);
  noteArborionTime();
}
