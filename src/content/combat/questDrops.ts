// biome-ignore-all format: a drop is one line of a table.

import {
  baguette, captainsPendant, goldenLetterBottomHalf, goldenLetterTopHalf, orcDirective, ornateKey, ornateLockboxLocked, virginiasDress,
} from "../items/ids";
import type { ItemId } from "../items/types";
import {
  questAntiThiefBrigade, questCancelingTheCouncil, questProblemOrcs, questRowdyRaccoons, questTheLostExpedition,
  questUnmaskingTheManagers,
} from "../town/quests/ids";
import {
  antechamberLocation, aurumArrangementLocation, aurumLordEnemy, banditCampLocation, captainIzzyEnemy, expeditionsEndLocation,
  forgottenChurchLocation, highCouncilLocation, highCouncilorEnemy, orcHideoutLocation, orcLeaderEnemy, pirateCoveLocation, raccoonEnemy,
  reflectedRealmLocation, shadowThiefEnemy, shimmeringCaveLocation, tamahTribesmenLocation, throneRoomLocation,
} from "./ids";
import type { EnemyId } from "./types";

/** What an enemy has for an open quest. Of two items a coin decides which one it could be. */
interface QuestDrop {
  readonly enemy: EnemyId;
  readonly quest: number;
  readonly items: readonly ItemId[];
  /** It drops once in so many defeats. */
  readonly oneIn: number;
}

export const questDrops: readonly QuestDrop[] = [
  { enemy: raccoonEnemy, quest: questRowdyRaccoons, items: [baguette], oneIn: 10 },
  { enemy: shadowThiefEnemy, quest: questAntiThiefBrigade, items: [virginiasDress], oneIn: 10 },
  { enemy: orcLeaderEnemy, quest: questProblemOrcs, items: [orcDirective], oneIn: 5 },
  { enemy: aurumLordEnemy, quest: questUnmaskingTheManagers, items: [goldenLetterBottomHalf, goldenLetterTopHalf], oneIn: 10 },
  { enemy: captainIzzyEnemy, quest: questTheLostExpedition, items: [captainsPendant], oneIn: 15 },
  { enemy: highCouncilorEnemy, quest: questCancelingTheCouncil, items: [ornateKey, ornateLockboxLocked], oneIn: 50 },
];

/** Where enemies carry the map that leads to the pirates. */
export const secretMapLocations: readonly number[] = [
  orcHideoutLocation, banditCampLocation, pirateCoveLocation, aurumArrangementLocation, tamahTribesmenLocation, expeditionsEndLocation,
  forgottenChurchLocation, shimmeringCaveLocation, highCouncilLocation, antechamberLocation, throneRoomLocation, reflectedRealmLocation,
];
