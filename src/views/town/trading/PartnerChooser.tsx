import { type CSSProperties, useState } from "react";
import { itemForId } from "../../../catalogue/itemLookup";
import type { TradingPartner } from "../../../content/town/trading/types";
import { usualGoodsOf } from "../../../rules/town/trading/dugoutTrips";
import { partnerCategoryText } from "../../../rules/town/trading/partnerCategory";
import { translateText } from "../../../text/translate";
import { IconTextButton } from "../../../ui/buttons/IconTextButton";
import { fittingSize } from "../../../ui/fittingSize";
import { HelpCard } from "../../../ui/overlays/HelpCard";
import { HelpOverlayFrame } from "../../../ui/overlays/HelpOverlayFrame";
import { Picture } from "../../../ui/pictures/Picture";
import styles from "./PartnerChooser.module.css";

interface PartnerChooserProps {
  readonly partners: readonly TradingPartner[];
  readonly onChoose: (partner: TradingPartner) => void;
  readonly onDismiss: () => void;
}

/** Asks who is to come, after a dugout was used. */
export function PartnerChooser({ partners, onChoose, onDismiss }: PartnerChooserProps) {
  const [showsItems, setShowsItems] = useState(false);
  const title = translateText("Choose a new partner:");
  return (
    <HelpOverlayFrame label={title} onBackdropTap={onDismiss}>
      <HelpCard title={title} dark className={styles.card}>
        <ul className={styles.partners}>
          {partners.map((partner) => (
            <li key={partner.id}>
              <button
                type="button"
                className={styles.partner}
                style={{ "--partner": partner.color } as CSSProperties}
                aria-label={`${translateText(partner.name)}. ${partnerCategoryText(partner)}`}
                onClick={() => onChoose(partner)}
              >
                <span className={styles.picture}>
                  <Picture
                    name={partner.faceImage}
                    className={showsItems ? `${styles.face} ${styles.faint}` : styles.face}
                  />
                  {showsItems && <UsualGoods partner={partner} />}
                </span>
                <span
                  className={styles.category}
                  style={{
                    fontSize: `min(3.6 * var(--w), ${fittingSize(12.5, 25, partnerCategoryText(partner))})`,
                  }}
                >
                  {partnerCategoryText(partner)}
                </span>
              </button>
            </li>
          ))}
        </ul>
      </HelpCard>
      <IconTextButton
        className={styles.items}
        sign={showsItems ? "hidden" : "shown"}
        text={translateText("Show items")}
        does={showsItems ? "hide" : "show"}
        onTap={() => setShowsItems(!showsItems)}
      />
    </HelpOverlayFrame>
  );
}

function UsualGoods({ partner }: { readonly partner: TradingPartner }) {
  return (
    <span className={styles.goods}>
      {usualGoodsOf(partner).map((good) => (
        <Picture key={good} name={itemForId(good)?.imageFile ?? ""} className={styles.good} />
      ))}
    </span>
  );
}
