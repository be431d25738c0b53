import type { CSSProperties } from "react";
import { itemForId } from "../../../catalogue/itemLookup";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import type { ItemId } from "../../../content/items/types";
import { allTradePartners } from "../../../content/town/trading/partners";
import type { TradingPartner } from "../../../content/town/trading/types";
import { getItemImageFile } from "../../../player/knowledge/itemPictures";
import { equipmentSlotImage } from "../../../rules/inventory/powerItems";
import { dugoutNameIn, dugoutSpots } from "../../../rules/town/trading/dugoutSpots";
import { openItemCard } from "../../../state/pages/openItemCard";
import { closeCard } from "../../../state/pages/pages";
import { getSeenItemIds, getSeenTradePartnerIds } from "../../../state/values";
import { translateText } from "../../../text/translate";
import { HelpOverlayFrame } from "../../../ui/overlays/HelpOverlayFrame";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import styles from "./DugoutCollectionScreen.module.css";

function knownPartners() {
  const met = getSeenTradePartnerIds();
  return allTradePartners.filter(
    (partner) => met.includes(partner.id) || dugoutSpots(partner).some(({ isFilled }) => isFilled),
  );
}

/** The address book: every partner whom the player has met or lent a dugout. */
export function DugoutCollectionScreen() {
  const partners = useGame(knownPartners);
  return (
    <HelpOverlayFrame
      label={translateText("Address book")}
      onBackdropTap={() => closeCard("DugoutCollectionScreen")}
      passTapsThrough
    >
      <ul className={styles.partners}>
        {partners.map((partner) => (
          <PartnerCard key={partner.id} partner={partner} />
        ))}
      </ul>
    </HelpOverlayFrame>
  );
}

function PartnerCard({ partner }: { readonly partner: TradingPartner }) {
  const spots = useGame(() => dugoutSpots(partner));
  const name = translateText(partner.name);
  const dugouts = spots.map(({ slot }) => dugoutNameIn(slot) ?? translateText("no dugout"));
  return (
    <li className={styles.card} style={{ "--partner": partner.color } as CSSProperties}>
      <p className="only-spoken">{translateText("{}. Equipped dugouts. {}, {}, {}", name, ...dugouts)}</p>
      <Picture name={partner.faceImage} className={styles.face} />
      <div className={styles.details} aria-hidden>
        <span className={styles.name}>{name}</span>
        <span className={styles.dugouts}>
          {spots.map(({ slot }) => (
            <Picture key={slot} name={equipmentSlotImage(slot)} className={styles.dugout} />
          ))}
        </span>
      </div>
      {partner.specialGoods.map((good) => (
        <SpecialGood key={good} item={good} />
      ))}
    </li>
  );
}

/** Shown from the moment when the partner has had it for once. */
function SpecialGood({ item: id }: { readonly item: ItemId }) {
  const isSeen = useGame(() => getSeenItemIds().includes(id));
  const item = itemForId(id);
  if (!item) return null;
  if (!isSeen) {
    return (
      <span className={styles.good}>
        <span className="only-spoken">{translateText("unique item not yet seen")}</span>
      </span>
    );
  }
  return (
    <button
      type="button"
      className={styles.good}
      aria-label={getItemDisplayName(item)}
      onClick={() => openItemCard(id)}
    >
      <Picture name={getItemImageFile(item)} className={styles.goodPicture} />
    </button>
  );
}
