/*
 * Turns a partner's id into a translated word for its kind of goods, by way of a fixed table.
 */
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
} from "../../../content/town/ids";
import type { TradingPartner } from "../../../content/town/trading/types";
import { translateText } from "../../../text/translate";

/**
 * The values are keys for translation, so changing one here also changes which translation is
 * looked up.
 */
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
  // A partner without an entry still gets a text, "unknown".
  return translateText(categories[id] ?? "unknown");
}
