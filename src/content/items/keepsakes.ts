// biome-ignore-all format: a record is one line of a table.

import {
  aCowsPoem, ancientCoin, anOldJobPosting, bookOfMastery, captainsPendant, dreamCrystal, fishingTrophy, goldenLetter, hiddenAgenda,
  ichtacasSecret, orcDirective, pieCrust, royalCloth, secretMap, shoppingList, snowCoin, springCoin, summerCoin, tidekeeper,
  vanguardsValorItem, virginiasDress, wavesongKey, workOrder,
} from "./ids";
import type { ItemTable } from "./itemTable";
import type { PlainItem } from "./types";

/** Coins, documents, keys and trophies. */
export const keepsakeTable: ItemTable<PlainItem> = {
  shared: { kind: "plain" },
  rows: [
    { id: ancientCoin, name: "Ancient Coin", worth: 5000, level: 88 },
    { id: snowCoin, name: "Snow Coin", worth: 420, level: 50 },
    { id: springCoin, name: "Spring Coin", worth: 420, level: 50 },
    { id: summerCoin, name: "Summer Coin", worth: 420, level: 50 },
    { id: orcDirective, name: "Orc Directive", worth: 1, level: 30 },
    { id: goldenLetter, name: "Golden Letter", worth: 1, level: 50 },
    { id: hiddenAgenda, name: "Hidden Agenda", worth: 1, level: 70 },
    { id: secretMap, name: "Secret Map", worth: 1, level: 50 },
    { id: shoppingList, name: "Shopping List", imageFile: "document.png", worth: 600, level: 1 },
    { id: aCowsPoem, name: "A Cow's Poem", imageFile: "document.png", worth: 600, level: 1 },
    { id: anOldJobPosting, name: "An Old Job Posting", imageFile: "document.png", worth: 600, level: 1 },
    { id: ichtacasSecret, name: "Ichtaca's Secret", worth: 20_000, level: 85 },
    { id: workOrder, name: "Work Order", worth: 1000, level: 30 },
    { id: bookOfMastery, name: "Book of Mastery", worth: 25_000, level: 99 },
    { id: captainsPendant, name: "Captain's Pendant", worth: 1, level: 55 },
    { id: wavesongKey, name: "Wavesong Key", worth: 1, level: 70 },
    { id: virginiasDress, name: "Virginia's Dress", worth: 60, level: 60 },
    { id: royalCloth, name: "Royal Cloth", worth: 5000, level: 70 },
    { id: pieCrust, name: "Pie Crust", worth: 250, level: 1 },
    { id: dreamCrystal, name: "Dream Crystal", worth: 200, level: 70 },
    { id: fishingTrophy, name: "Fishing Trophy", worth: 25_000, level: 70 },
    { id: tidekeeper, name: "Tidekeeper", worth: 200_000, level: 90 },
    { id: vanguardsValorItem, name: "Vanguard's Valor", worth: 2500, level: 80 },
  ],
};
