import type { ItemAmount, ItemId, MenteeItem } from "../items/types";
import type { SkillId } from "../progression/types";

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

/** A villager whom the player trains in one skill. */
export interface MenteeDefinition extends MenteeItem {
  readonly skill: SkillId;
  /** The items in which the player can mentor them. */
  readonly mentoringItems: readonly ItemId[];
  /** More of them, each from the moment when the player knows its recipe. */
  readonly mentoringItemsOnceLearned?: readonly ItemId[];
}
