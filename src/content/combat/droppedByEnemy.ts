import {
  baguette,
  captainsPendant,
  goldenLetterBottomHalf,
  goldenLetterTopHalf,
  orcDirective,
  ornateKey,
  ornateLockboxLocked,
  virginiasDress,
} from "../items/ids";
import type { ItemId } from "../items/types";
import { aurumLordEnemy, captainIzzyEnemy, highCouncilorEnemy, orcLeaderEnemy, raccoonEnemy, shadowThiefEnemy } from "./ids";
import type { EnemyId } from "./types";

/** Things whose sheet tells who left them behind. */
export const droppedByEnemy: ReadonlyMap<ItemId, EnemyId> = new Map([
  [baguette, raccoonEnemy],
  [virginiasDress, shadowThiefEnemy],
  [orcDirective, orcLeaderEnemy],
  [goldenLetterTopHalf, aurumLordEnemy],
  [goldenLetterBottomHalf, aurumLordEnemy],
  [captainsPendant, captainIzzyEnemy],
  [ornateKey, highCouncilorEnemy],
  [ornateLockboxLocked, highCouncilorEnemy],
]);
