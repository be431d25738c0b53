import { rustyTreasures } from "../items/containerFinds";
import { carePackage, rustyLockbox } from "../items/ids";
import type { ItemId } from "../items/types";

/** What ethereals buy. An offer without an item is a perk point. */
export interface EchoShopOffer {
  readonly item?: ItemId;
  readonly price: number;
  readonly notes: readonly string[];
  /** The rare finds in it. */
  readonly rewards?: readonly ItemId[];
}

export const mostPerkPoints = 10;

export const perkPointOffer: EchoShopOffer = { price: 200, notes: ["Improve future runs", "(max 10)"] };

export const echoShopOffers: readonly EchoShopOffer[] = [
  { item: carePackage, price: 100, notes: ["Bonus resources"] },
  perkPointOffer,
  { item: rustyLockbox, price: 250, notes: [], rewards: rustyTreasures },
];
