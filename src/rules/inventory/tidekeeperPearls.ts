import { nameOfItem } from "../../catalogue/itemNames";
import { blackPearl, pearl, tidekeeper } from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import { waitsForEcho } from "../../player/activity/echoPreparation";
import {
  addOneItemToInventory,
  bagsHoldItem,
  hasInventoryRoomFor,
  inventoryFullText,
  removeOneFromBags,
} from "../../player/bags/bags";
import { showMessage } from "../../state/notices";
import {
  getFirstTidekeeperPearlId,
  getSecondTidekeeperPearlId,
  getThirdTidekeeperPearlId,
  setFirstTidekeeperPearlId,
  setSecondTidekeeperPearlId,
  setThirdTidekeeperPearlId,
} from "../../state/values";
import { translateText } from "../../text/translate";

interface PearlSocket {
  readonly get: () => ItemId | undefined;
  readonly set: (pearl: ItemId | undefined) => void;
}

export const pearlSockets: readonly PearlSocket[] = [
  { get: getFirstTidekeeperPearlId, set: setFirstTidekeeperPearlId },
  { get: getSecondTidekeeperPearlId, set: setSecondTidekeeperPearlId },
  { get: getThirdTidekeeperPearlId, set: setThirdTidekeeperPearlId },
];

/** Puts a pearl from the bags into a socket, or leaves it empty; what was in it goes back to the bags. */
function changePearl({ get, set }: PearlSocket, next?: ItemId): boolean {
  if (waitsForEcho()) return false;
  const previous = get();
  if (previous !== undefined && !hasInventoryRoomFor(previous)) {
    showMessage(inventoryFullText());
    return false;
  }
  if (next !== undefined && !removeOneFromBags(next)) return false;
  set(next);
  if (previous !== undefined) addOneItemToInventory(previous);
  return true;
}

/** The best pearl in the bags goes in, a better one replaces a plain one, else the pearl comes out. */
export function tapPearlSocket(index: number) {
  const socket = pearlSockets[index];
  if (!socket) return;
  const best = [blackPearl, pearl].find((kind) => bagsHoldItem(kind, false));
  const present = socket.get();
  if (present === undefined && best === undefined) showMessage(translateText("no pearls in inventory"));
  else if (present === undefined || (present === pearl && best === blackPearl)) changePearl(socket, best);
  else changePearl(socket);
}

/** The socket that the pearl would go into: an empty one, or for a black one that of a plain pearl. */
export function pearlSocketFor(kind: ItemId) {
  const withPlainPearl = () => pearlSockets.find(({ get }) => get() === pearl);
  return (
    pearlSockets.find(({ get }) => get() === undefined) ??
    (kind === blackPearl ? withPlainPearl() : undefined)
  );
}

export function addPearlText() {
  return translateText("add pearl to {}", nameOfItem(tidekeeper));
}

export function fitPearl(kind: ItemId) {
  const socket = pearlSocketFor(kind);
  if (socket && changePearl(socket, kind)) showMessage(addPearlText());
}
