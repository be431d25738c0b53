/*
 * Turns the present state of the game into planned notifications, one function for each kind, with
 * the fixed ids 0 to 5. Each function works out a delay, from the estimates or from timers, and
 * hands it with translated texts to `scheduleNotification`. That one drops a delay that is
 * undefined, zero, negative or infinite, so the functions pass such values on instead of checking
 * them. Nothing is remembered here between calls: a plan is only as fresh as the last call.
 */
import { itemForId } from "../../../catalogue/itemLookup";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import { bedSlot, dugoutSlot } from "../../../content/inventory/ids";
import { communitySkill } from "../../../content/progression/ids";
import { levelXpTable } from "../../../content/progression/levelXp";
import type { SkillId } from "../../../content/progression/types";
import { fishingSpots, gatheringSpots, miningSpots, woodcuttingSpots } from "../../../content/skills/spots";
import { townPlaces } from "../../../content/skills/stations";
import { minuteMillis } from "../../../device/clock";
import {
  activeSpot,
  isCombatLocation,
  isCommunityPlaySelected,
  isGatheringPlace,
  isStation,
} from "../../../player/activity/activeSpot";
import { getRecipeOutputs } from "../../../player/knowledge/recipeAmounts";
import { spotRequiredLevel } from "../../../player/knowledge/requiredLevels";
import { levelForXp, xpForNextLevel } from "../../../player/levels/levels";
import { skillDisplayName, skillForId } from "../../../player/levels/skills";
import { simulationAwareNowMillis } from "../../../state/gameClock";
import { getEquippedItemId, getSelectedCombatType, getSkillXp } from "../../../state/values";
import { translateText } from "../../../text/translate";
import { dreamChestColour } from "../../descriptions/dreamChestColour";
import { spotsToChoose } from "../../skills/page/spotsToChoose";
import { remainingDugoutRestMillis } from "../../town/trading/dugoutTrips";
import { tradingPartnerEndMillis } from "../../town/trading/tradingPartnerRotation";
import { estimateDefeatMillis } from "./defeatEstimate";
import { estimateActivityFinishMillis, millisUntilXp, recipeAtWork } from "./notificationEstimates";
import { scheduleNotification } from "./notificationSchedule";

/**
 * A skill that isn't found gets the fallback colour.
 */
function colourOf(skill: SkillId) {
  return skillForId(skill)?.colour ?? "#338855";
}

/**
 * Fighting is left out, since its end is foretold by `notifyCombatDefeat`. The call is made even
 * when the work has no end of its own: the estimate is then 0 and nothing gets planned.
 */
export function notifyActivityFinished() {
  const spot = activeSpot();
  if (!spot || isCombatLocation(spot)) return;
  // Work at a town place is announced under the community skill, whatever skill the place itself
  // carries.
  const skill = townPlaces.includes(spot.id) ? communitySkill : spot.skill;
  // Only a station has a product, the first output of its recipe. For a gathering place, or a
  // recipe without a known output, the text falls back to the name of the spot.
  const product = isStation(spot) ? itemForId(getRecipeOutputs(recipeAtWork(spot))[0]?.[0]) : undefined;
  scheduleNotification({
    id: 0,
    title: translateText("{} finished!", skillDisplayName(skill)),
    body: translateText(
      "Progress completed: {}",
      product ? getItemDisplayName(product) : translateText(spot.name),
    ),
    delayMillis: estimateActivityFinishMillis(),
    colour: colourOf(skill),
    channelName: translateText("Resources Depleted"),
    channelDescription: translateText(
      "Notify when Crafting, Smithing, Cooking, Alchemy, or Carpentry is finished.",
    ),
  });
}

/**
 * Each list is recognised by the skill of its first spot, so a list must not mix skills.
 */
const gatheringPlaces = [woodcuttingSpots, miningSpots, fishingSpots, gatheringSpots];

/**
 * Foretells when the running work brings enough XP for a place of the same skill that is still
 * closed.
 */
export function notifyLocationUnlocked() {
  const spot = activeSpot();
  // Work for the town earns no XP in the skill that opens places.
  if (!isGatheringPlace(spot) || isCommunityPlaySelected()) return;
  const xp = getSkillXp(spot.skill);
  const places = gatheringPlaces.find(([first]) => first?.skill === spot.skill) ?? [];
  // The first place in the order of `spotsToChoose` that needs more than the present level, which
  // isn't compared with later ones.
  const next = spotsToChoose(places).find((place) => spotRequiredLevel(place) > levelForXp(xp));
  // The table starts with level 1 at index 0, so a place for level 56 is reached with the XP at
  // index 55.
  const target = next && levelXpTable[spotRequiredLevel(next) - 1];
  // Ends here when no closed place is left, or when the table has no entry for its level.
  if (target === undefined) return;
  scheduleNotification({
    id: 1,
    title: translateText("Location Unlocked"),
    body: translateText("New {} location has been unlocked!", skillDisplayName(spot.skill)),
    delayMillis: millisUntilXp(spot, target - xp),
    colour: colourOf(spot.skill),
    channelName: translateText("Location Unlocked"),
    channelDescription: translateText("Notify when a new location is unlocked."),
  });
}

/**
 * In community play both the XP still missing and the XP of each action have to be those of the
 * community skill. That is why `isForTown` chooses the skill and is also passed on to
 * `millisUntilXp`.
 */
export function notifyLevelUp() {
  const spot = activeSpot();
  if (!spot || isCombatLocation(spot)) return;
  const isForTown = isCommunityPlaySelected();
  const skill = isForTown ? communitySkill : spot.skill;
  // Zero or less means that no further level is to be waited for; the delay is then 0, which plans
  // nothing.
  const missing = xpForNextLevel(skill) - getSkillXp(skill);
  scheduleNotification({
    id: 2,
    title: translateText("Level Up!"),
    body: translateText("New {} level achieved!", skillDisplayName(skill)),
    delayMillis: missing > 0 ? millisUntilXp(spot, missing, isForTown) : 0,
    colour: colourOf(skill),
    channelName: translateText("Level Up"),
    channelDescription: translateText("Notify when a new level is unlocked."),
  });
}

/**
 * Needs no check of the spot: without an active combat place the estimate is undefined.
 */
export function notifyCombatDefeat() {
  scheduleNotification({
    id: 3,
    title: translateText("Defeated!"),
    body: translateText("You may have been defeated!"),
    delayMillis: estimateDefeatMillis(),
    colour: colourOf(getSelectedCombatType()),
    channelName: translateText("Defeated"),
    channelDescription: translateText("Notify when you may be defeated."),
  });
}

/** Of the next partner and the next trip the one that comes first; a dugout that waits already keeps both back. */
export function notifyTradingPartner() {
  const nowMillis = simulationAwareNowMillis();
  // Both times are counted from the same `nowMillis`-based present, so they can be compared
  // directly.
  const partner = tradingPartnerEndMillis() - nowMillis;
  const dugout = itemForId(getEquippedItemId(dugoutSlot));
  // Without a dugout the trip equals the partner's time, and the smaller of the two is still the
  // partner's. A dugout with no rest left to report becomes -1, which wins the minimum below and
  // so cancels the whole notification.
  const trip = dugout ? (remainingDugoutRestMillis() ?? -1) : partner;
  // With 6 hours to the partner and 5 to the trip, the trip is announced. When both are equal it
  // is the partner.
  const isTrip = dugout !== undefined && trip < partner;
  scheduleNotification({
    id: 4,
    title: translateText(isTrip ? "Dugout is Ready!" : "New Trading Partner!"),
    body: isTrip
      ? translateText("{} is ready for use!", getItemDisplayName(dugout))
      : translateText("A new Trading Partner is ready to be visited!"),
    delayMillis: Math.min(partner, trip),
    colour: "#88aa88",
    channelName: translateText("Trading Partner"),
    channelDescription: translateText("Notify when a new Trading Partner is available."),
  });
}

/**
 * The delay is the bed's full sleep duration from the moment of the call, plus one minute; time
 * slept before isn't subtracted. A bed of 6 hours gives 21,600,000 + 60,000 = 21,660,000 ms.
 */
export function notifyDreamChest() {
  const bed = itemForId(getEquippedItemId(bedSlot));
  // Covers the empty slot too, and tells the compiler that the fields of a bed can be read below.
  if (bed?.kind !== "bed") return;
  scheduleNotification({
    id: 5,
    title: translateText("New Dream Chest!"),
    body: translateText("A Dream Chest is ready to be opened!"),
    delayMillis: bed.sleepDuration + minuteMillis,
    colour: dreamChestColour(bed.rewardContainer) ?? "#aa00aa",
    channelName: translateText("Dream Chest"),
    channelDescription: translateText("Notify when a new Dream Chest is available."),
  });
}
