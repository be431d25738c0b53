import {
  bothadFirstDugoutSlot,
  bothadSecondDugoutSlot,
  bothadThirdDugoutSlot,
  braiqCraxFirstDugoutSlot,
  braiqCraxSecondDugoutSlot,
  braiqCraxThirdDugoutSlot,
  deviaranFirstDugoutSlot,
  deviaranSecondDugoutSlot,
  deviaranThirdDugoutSlot,
  inrigasFirstDugoutSlot,
  inrigasSecondDugoutSlot,
  inrigasThirdDugoutSlot,
  lericoFirstDugoutSlot,
  lericoSecondDugoutSlot,
  lericoThirdDugoutSlot,
  mapuKitanFirstDugoutSlot,
  mapuKitanSecondDugoutSlot,
  mapuKitanThirdDugoutSlot,
  qwintifFirstDugoutSlot,
  qwintifSecondDugoutSlot,
  qwintifThirdDugoutSlot,
  shadowBrokerFirstDugoutSlot,
  shadowBrokerSecondDugoutSlot,
  shadowBrokerThirdDugoutSlot,
  waroonFirstDugoutSlot,
  waroonSecondDugoutSlot,
  waroonThirdDugoutSlot,
} from "../../inventory/ids";
import { cedarDugout, redFirDugout } from "../../items/ids";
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
} from "../ids";
import type { DugoutSpotBonus } from "./types";

/** The equipment slots that hold the dugouts of each trading partner: its first, second and third spot. */
export const partnerDugouts: { readonly [partner: number]: readonly [number, number, number] } = {
  [tradePartnerWaroon]: [waroonFirstDugoutSlot, waroonSecondDugoutSlot, waroonThirdDugoutSlot],
  [tradePartnerBraiqCrax]: [braiqCraxFirstDugoutSlot, braiqCraxSecondDugoutSlot, braiqCraxThirdDugoutSlot],
  [tradePartnerBothad]: [bothadFirstDugoutSlot, bothadSecondDugoutSlot, bothadThirdDugoutSlot],
  [tradePartnerLerico]: [lericoFirstDugoutSlot, lericoSecondDugoutSlot, lericoThirdDugoutSlot],
  [tradePartnerMapuKitan]: [mapuKitanFirstDugoutSlot, mapuKitanSecondDugoutSlot, mapuKitanThirdDugoutSlot],
  [tradePartnerDeviaran]: [deviaranFirstDugoutSlot, deviaranSecondDugoutSlot, deviaranThirdDugoutSlot],
  [tradePartnerShadowBroker]: [shadowBrokerFirstDugoutSlot, shadowBrokerSecondDugoutSlot, shadowBrokerThirdDugoutSlot],
  [tradePartnerQwintif]: [qwintifFirstDugoutSlot, qwintifSecondDugoutSlot, qwintifThirdDugoutSlot],
  [tradePartnerInrigas]: [inrigasFirstDugoutSlot, inrigasSecondDugoutSlot, inrigasThirdDugoutSlot],
};

/** What each kind of dugout adds in the first, second and third spot. */
export const dugoutSpotBonuses: readonly { readonly [dugout: number]: DugoutSpotBonus }[] = [
  { [redFirDugout]: { choiceChance: 0.5 }, [cedarDugout]: { choiceChance: 1 } },
  { [redFirDugout]: { moreGoods: 0.1, rareGoodsChance: 0.05 }, [cedarDugout]: { moreGoods: 0.2, rareGoodsChance: 0.1 } },
  { [redFirDugout]: { moreGoods: 0.15, rareGoodsChance: 0.1 }, [cedarDugout]: { moreGoods: 0.3, rareGoodsChance: 0.15 } },
];
