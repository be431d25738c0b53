import type { ItemId } from "../../../content/items/types";
import { legacyInheritance } from "../../../content/progression/ids";
import { allLegacies } from "../../../content/progression/legacies";
import { nonCombatSkills } from "../../../content/progression/skills";
import { isExpeditionsEchoOpen } from "../../../player/activity/echoPreparation";
import { allInventoryStacks, countItemInInventory } from "../../../player/bags/bags";
import { skillsAtMaxLevel } from "../../../player/levels/levels";
import { isPerkComplete, perkLevel, setPerkLevel } from "../../../player/levels/perks";
import { showMessage } from "../../../state/notices";
import { closeCard, openCard, setOpenCards } from "../../../state/pages/pages";
import { sessionOfGame } from "../../../state/sessionValues";
import { setHasSeenPlayAgainScreen, setSkillLegacyPoints } from "../../../state/values";
import { translateText } from "../../../text/translate";
import { followPerkChange } from "../perkPoints";
import { getStartOverStep, type StartOverStep, setStartOverStep } from "./startOverSteps";

export const mostInheritedStacks = 3;

/** Whether the player can begin the game anew and keep what the run has earned. */
export function startOverAvailable() {
  return skillsAtMaxLevel() && !isExpeditionsEchoOpen();
}

/** What the player had learned before; all others are given back when nothing comes of it. */
const [getLegaciesAtOpen, setLegaciesAtOpen] = sessionOfGame<readonly number[] | undefined>(undefined);

/** The items whose stacks the player wants to keep, in the order in which they were chosen. */
export const [getChosenStacks, setChosenStacks] = sessionOfGame<readonly ItemId[]>([]);

export function openStartOver() {
  setHasSeenPlayAgainScreen(true);
  setLegaciesAtOpen(allLegacies.map(({ id }) => id).filter(isPerkComplete));
  setStartOverStep("overview");
  setChosenStacks([]);
  openCard("PlayAgainScreen");
}

export function canInheritStacks() {
  return perkLevel(legacyInheritance) > 0;
}

function steps(): readonly StartOverStep[] {
  const stacks = canInheritStacks() ? ["stacks" as const] : [];
  return ["overview", "specialize", "legacies", ...stacks, "choices", "last chance"];
}

function stepBeside(change: 1 | -1) {
  const all = steps();
  return all[all.indexOf(getStartOverStep()) + change];
}

/** Goes on to the next panel, whether anything was chosen or not. */
export function confirmStep() {
  setStartOverStep(stepBeside(1) ?? "last chance");
}

/** Goes back to the panel before; from the first one back to the game. */
export function cancelStep() {
  const before = stepBeside(-1);
  if (before) setStartOverStep(before);
  else cancelRestart();
}

/** Gives up starting over. Legacies that were only just learned go; spent skill points stay. */
export function cancelRestart() {
  const learnedBefore = getLegaciesAtOpen();
  for (const { id } of allLegacies) if (learnedBefore?.includes(id) === false) setPerkLevel(id, 0);
  followPerkChange();
  closeCard("PlayAgainScreen");
}

/** The stacks that the player can take along, in the order of the bags. */
export function inheritableStacks() {
  return allInventoryStacks().filter(([, count]) => count > 0);
}

/** What the player takes along. Work goes on meanwhile, so a stack may be larger by now, or gone. */
export function inheritedStacks() {
  if (!canInheritStacks()) return [];
  return getChosenStacks()
    .map((item) => [item, countItemInInventory(item)] as const)
    .filter(([, count]) => count > 0)
    .slice(0, mostInheritedStacks);
}

/** Chooses a stack to keep, or leaves it behind after all. */
export function toggleInheritedStack(item: ItemId) {
  const chosen = inheritedStacks().map(([id]) => id);
  if (chosen.includes(item)) setChosenStacks(chosen.filter((id) => id !== item));
  else if (chosen.length < mostInheritedStacks) setChosenStacks([...chosen, item]);
  else showMessage(translateText("too many items"));
}

/** Loading closes all that is open. What this returns opens the last panel again, with what was chosen. */
export function rememberStartOver() {
  const chosen = getChosenStacks();
  const learnedBefore = getLegaciesAtOpen();
  return () => {
    setChosenStacks(chosen);
    setLegaciesAtOpen(learnedBefore);
    setStartOverStep("last chance");
    setOpenCards([{ name: "PlayAgainScreen" }]);
  };
}

/** Takes back all legacies, those of earlier runs too; their points can be spent anew. */
export function resetAllLegacies() {
  for (const { id } of allLegacies) setPerkLevel(id, 0);
  followPerkChange();
}

export function resetSkillPoints() {
  for (const { id } of nonCombatSkills) setSkillLegacyPoints(id, 0);
}
