import type { ItemAmount } from "../items/types";

/** A project of the town; its tiers are the town buildings among the items. */
export interface TownInfrastructure {
  readonly id: number;
  readonly name: string;
  /** The picture before the first tier is built. */
  readonly image: string;
}

export interface TradingPartner {
  readonly id: number;
  readonly name: string;
  readonly faceImage: string;
  readonly color: string;
  /** The item that teaches what the partner knows. */
  readonly knowledgeItem: number;
  /** Goods of which a new set of offers may hold one. */
  readonly specialGoods: readonly number[];
}

export interface TradeOffer {
  /** What the player gets. */
  readonly goods: ItemAmount;
  /** What the player hands over. */
  readonly cost: ItemAmount;
}
