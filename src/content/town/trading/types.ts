import type { ItemAmount, ItemId } from "../../items/types";

export interface TradingPartner {
  readonly id: number;
  readonly name: string;
  readonly faceImage: string;
  readonly color: string;
  /** The item that teaches what the partner knows. */
  readonly knowledgeItem: ItemId;
  /** Goods of which a new set of offers may hold one. */
  readonly specialGoods: readonly ItemId[];
  /** The goods that every new set of offers is built from, where they are always the same. */
  readonly goodsPool?: readonly ItemId[];
  /** The price of a good is its worth times this. A later line holds over an earlier one. */
  readonly priceFactors: readonly (readonly [goods: readonly ItemId[], factor: number])[];
  /**
   * How many of a good make one offer, before what dugouts add. A list gives the number by the bar that the
   * good is forged from, else it is 1. A later line holds over an earlier one.
   */
  readonly offerAmounts: readonly (readonly [goods: readonly ItemId[], amount: number | readonly ItemAmount[]])[];
}

export interface TradeOffer {
  /** What the player gets. */
  readonly goods: ItemAmount;
  /** What the player hands over. */
  readonly cost: ItemAmount;
}

/** What a dugout in one of a partner's spots adds, as fractions. */
export interface DugoutSpotBonus {
  /** The chance that the partner is among the choices of a dugout trip. */
  readonly choiceChance?: number;
  readonly moreGoods?: number;
  readonly rareGoodsChance?: number;
}
