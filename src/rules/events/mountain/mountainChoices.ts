/*
 * Turns a dealt mountain event into the choices a player gets, and describes the expedition to the
 * shared event code as a `ChoiceBoard`. An event carries a kind id, which finds the static
 * definition, and the flags flipped for it when it was dealt. `offeredChoices` filters and raises
 * choices by those flags alone; `mountainChoices` starts from that list and works in the effects
 * of the selected team members. Both keep the same order and length, so an index into one also
 * fits the other.
 */
import { nameOfItem } from "../../../catalogue/itemNames";
import { mountainExpeditionEvent } from "../../../content/events/ids";
import {
  crevasseEvent,
  goodWeatherEvent,
  teamMemberDario,
  teamMemberLeon,
  teamMemberMarie,
  teamMemberMateo,
  teamMemberOliver,
} from "../../../content/events/mountain/ids";
import { mountainEvents } from "../../../content/events/mountain/mountainEvents";
import type { MountainChoice, MountainEventKind } from "../../../content/events/mountain/types";
import type { EventChoice } from "../../../content/events/types";
import { snowCoin, yetiToken } from "../../../content/items/ids";
import type { ItemAmount } from "../../../content/items/types";
import { healthSkill } from "../../../content/progression/ids";
import { gearRegionTotals } from "../../../player/fight/effectiveEnemyStats";
import { skillDisplayName } from "../../../player/levels/skills";
import { getMountainEnergy } from "../../../state/values";
import { translateText } from "../../../text/translate";
import type { ChoiceBoard } from "../eventChoices";
import { isTeamMemberSelected } from "../seasonalEvents";
import { addMountainEnergy, addMountainHealth, addSnowCoins } from "./mountainStrength";

/** An event as it was dealt. */
export interface MountainEvent {
  readonly kind: number;
  /** Nothing for a flag that its kind doesn't read. */
  readonly flags: readonly (boolean | undefined)[];
}

/**
 * Gives undefined for an id that no definition has; callers turn that into an empty title or an
 * empty list of choices.
 */
export function mountainEventKind(id: number): MountainEventKind | undefined {
  return mountainEvents.find((kind) => kind.id === id);
}

/** In the player's language. */
export function mountainEventTitle(id: number) {
  const kind = mountainEventKind(id);
  return kind ? translateText(kind.title) : "";
}

export function isInMountainTeam(member: number) {
  return isTeamMemberSelected(mountainExpeditionEvent, member);
}

/**
 * Names are functions so that they are put into words when asked for, not once while the module
 * loads. Energy alone has `held` and `tooLittle`: what is in hand, and the words for having too
 * little of it.
 */
export const mountainBoard: ChoiceBoard = {
  event: mountainExpeditionEvent,
  words: {
    health: {
      name: () => skillDisplayName(healthSkill),
      picture: "hp_icon.png",
      change: addMountainHealth,
    },
    energy: {
      name: () => translateText("Energy"),
      picture: "energy.png",
      change: addMountainEnergy,
      held: getMountainEnergy,
      tooLittle: () => translateText("not enough energy"),
    },
    snowCoins: {
      name: () => nameOfItem(snowCoin),
      picture: "snow_coin.png",
      change: addSnowCoins,
    },
  },
  coinSources: {
    mountainGear: {
      name: () => translateText("Mountain Bonus"),
      picture: "mountain_icon.png",
      count: () => gearRegionTotals().mountain,
    },
  },
  extraCoins: mountainTokenBonus,
  knowsRaisedBars: () => isInMountainTeam(teamMemberMateo),
};

/**
 * Stays a function declaration, because `mountainBoard` above already refers to it while the
 * module loads.
 */
export function mountainTokenBonus() {
  return isInMountainTeam(teamMemberMarie) ? 1 : 0;
}

/** Hidden flips decide what is offered and what is harder than usual. */
function withFlags({ flags }: MountainEvent, choice: MountainChoice): EventChoice {
  const { raise, raisedWithout } = choice;
  // A choice needs both a `raise` and the index of the flag that governs it; otherwise it goes
  // through untouched.
  if (!raise || raisedWithout === undefined) return choice;
  // Only an explicit false raises the bar. With `raisedWithout` 1, flags [true, false] raise it,
  // while [true, true] and an empty list don't. The spread makes copies, so the shared definitions
  // stay unchanged.
  return { ...choice, raise: { ...raise, isRaised: flags[raisedWithout] === false } };
}

/** What can be chosen on a triangle, in order. */
export function offeredChoices(event: MountainEvent): readonly EventChoice[] {
  return (mountainEventKind(event.kind)?.choices ?? [])
    .filter(({ onlyWhen }) => !onlyWhen || (event.flags[onlyWhen[0]] ?? true) === onlyWhen[1])
    .map((choice) => withFlags(event, choice));
}

/** Yeti Tokens that the team brings home from one fight. */
export function yetiTokenReward(base: number) {
  return isInMountainTeam(teamMemberOliver) ? base + 5 : base;
}

/**
 * Takes the damage as a positive number: 30 becomes 20 with Dario in the team.
 */
export function crevasseDamage(base: number) {
  return isInMountainTeam(teamMemberDario) ? base - 10 : base;
}

function withMoreTokens([item, amount]: ItemAmount): ItemAmount {
  return [item, item === yetiToken ? yetiTokenReward(amount) : amount];
}

/** The choices as the team makes them. */
export function mountainChoices(event: MountainEvent): readonly EventChoice[] {
  const choices = offeredChoices(event);
  if (event.kind === crevasseEvent) {
    // Losses are stored as negative health, so the sign is turned twice: -30 becomes 30, then 20
    // with Dario, then -20. This relies on each choice of a crevasse having a number as its
    // failing health.
    return choices.map(({ fail, ...choice }) => ({
      ...choice,
      fail: { health: -crevasseDamage(-Number(fail?.health)) },
    }));
  }
  if (event.kind === goodWeatherEvent && isInMountainTeam(teamMemberLeon)) {
    return choices.map((choice) => ({ ...choice, afterwards: { health: 5 } }));
  }
  return choices.map((choice) => {
    // `items` can also be absent or something other than a list; such choices are returned as they
    // are.
    const items = choice.pass?.items;
    return typeof items === "object" ? { ...choice, pass: { items: items.map(withMoreTokens) } } : choice;
  });
}
