import { translateText } from "../../text/translate";
import {
  tradePartnerBothad,
  tradePartnerBraiqCrax,
  tradePartnerDeviaran,
  tradePartnerInrigas,
  tradePartnerLerico,
  tradePartnerMapuKitan,
  tradePartnerQwintif,
  tradePartnerShadowBroker,
  tradePartnerWaroon,
} from "../data/ids";
import type { TradingPartner } from "../types";

const categories: { readonly [partner: number]: string } = {
  [tradePartnerWaroon]: "armor",
  [tradePartnerBraiqCrax]: "weapons",
  [tradePartnerBothad]: "tools",
  [tradePartnerLerico]: "fish",
  [tradePartnerMapuKitan]: "gatherables",
  [tradePartnerDeviaran]: "jewelry",
  [tradePartnerShadowBroker]: "rare goods",
  [tradePartnerQwintif]: "general good",
  [tradePartnerInrigas]: "potions",
};

/** What the partner deals in. */
export function partnerCategoryText({ id }: TradingPartner) {
  return translateText(categories[id] ?? "unknown");
}
