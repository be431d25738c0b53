/*
 * Covers items that are read, studied or cleaned: recipe pages, pictures, letters and the secret
 * map. The buttons are built from the bags as they are when the sheet is drawn, while the actions
 * that use an item up look at the bags again at the tap. What is used up goes only once the checks
 * before it have passed.
 */
import { itemForId } from "../../../catalogue/itemLookup";
import { nameOfItem } from "../../../catalogue/itemNames";
import { clarifyingPotion, ichtacasSecret, secretMap } from "../../../content/items/ids";
import type { ItemId, UsableArtItem } from "../../../content/items/types";
import { letterTexts } from "../../../content/town/quests/letters";
import { hasRoomForStacks } from "../../../player/bags/bagRoom";
import { countItemInInventory, inventoryFullText, removeOneFromBags } from "../../../player/bags/bags";
import { showItems } from "../../../player/knowledge/itemAmounts";
import { showMessage } from "../../../state/notices";
import { openCard } from "../../../state/pages/pages";
import { setHasFoundPirateCove, setHasReadIchtacasSecret } from "../../../state/values";
import { formatAbbreviatedCount } from "../../../text/formatNumbers";
import { translateText } from "../../../text/translate";
import { learnRecipe } from "../../progression/learnedRecipes";
import { recipeOfPage } from "../../recipes/recipePages";
import { canActOnSheetItem, stepBackItemSheet } from "../inventoryPage";
import { contentsWaitingIn, leaveContents, takeContents } from "../openContainers";
import { removeSheetStack } from "../sheetStack";
import { rollWoodlandArtReward } from "../woodlandArt";
import type { ActionProvider } from "./actionButton";

function learnRecipeFromSheet(page: ItemId) {
  const recipe = recipeOfPage(page);
  // The order matters: the page is removed last, and only if learnRecipe accepted it, so a refused
  // recipe doesn't cost the page.
  if (recipe && countItemInInventory(page) > 0 && learnRecipe(recipe, true)) removeSheetStack(page, 1);
}

export const recipePageActions: ActionProvider = (itemId) => {
  if (itemForId(itemId)?.kind !== "recipePage" || !canActOnSheetItem(itemId)) return [];
  const run = () => learnRecipeFromSheet(itemId);
  return [{ id: "learnRecipe", label: translateText("Learn recipe"), sign: "learn", run }];
};

/** Brings to light what a picture hides. */
function cleanDocument({ id, useResult }: UsableArtItem) {
  if (countItemInInventory(id) <= 0) return;
  if (countItemInInventory(clarifyingPotion) <= 0) {
    showMessage(translateText("requires clarifying potion"));
    return;
  }
  // The contents are settled before the room check, which needs to know the stacks that would come
  // in. The roll is handed over as a function, so contentsWaitingIn decides whether it runs.
  const contents = contentsWaitingIn(id, () => [
    useResult === "woodlandArtReward" ? rollWoodlandArtReward() : useResult,
  ]);
  if (!hasRoomForStacks(contents)) {
    // Handed over under the same id that contentsWaitingIn is asked with. The potion hasn't been
    // touched yet, so full bags cost none.
    leaveContents(id, contents);
    showMessage(inventoryFullText());
    return;
  }
  // Taken after the room check, so a place freed by the last potion isn't counted as room.
  removeOneFromBags(clarifyingPotion);
  takeContents(id, contents);
  // Each entry is a stack with its item first; the notice names the item of the first stack, and
  // nothing is shown if there is none.
  const found = contents[0]?.[0];
  if (found !== undefined) showItems(1, found, { text: `+1 ${nameOfItem(found)}` });
}

export const documentActions: ActionProvider = (itemId) => {
  const item = itemForId(itemId);
  if (item?.kind !== "art" || !canActOnSheetItem(itemId)) return [];
  const potions = countItemInInventory(clarifyingPotion);
  return [
    {
      id: "cleanDocument",
      label: translateText("Clean document with clarifying potion"),
      image: itemForId(clarifyingPotion)?.imageFile,
      badge: formatAbbreviatedCount(potions),
      disabled: potions <= 0,
      // Runs even when the button is grey, and then tells the player that the potion is missing.
      run: () => cleanDocument(item),
    },
  ];
};

function readLetter(letter: ItemId) {
  if (letter === ichtacasSecret) setHasReadIchtacasSecret(true);
  openCard("LetterOverlay", letter);
}

export const letterActions: ActionProvider = (itemId) => {
  // Doesn't look at the bags or at a pending delete: a letter can be read whenever its sheet is
  // open.
  if (!letterTexts.some(({ item }) => item === itemId)) return [];
  return [
    { id: "readLetter", label: translateText("Read letter"), sign: "read", run: () => readLetter(itemId) },
  ];
};

function studySecretMap() {
  // Removing the map is also the check that one is there; without it nothing is discovered.
  if (!removeOneFromBags(secretMap)) return;
  setHasFoundPirateCove(true);
  showMessage(translateText("Pirate Cove Discovered"), { image: "crossed_swords.png" });
  stepBackItemSheet();
}

export const mapActions: ActionProvider = (itemId) => {
  if (itemId !== secretMap || !canActOnSheetItem(itemId)) return [];
  return [{ id: "studyMap", label: translateText("Study the map"), sign: "map", run: studySecretMap }];
};
