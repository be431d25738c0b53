import type { CSSProperties } from "react";
import { gatheringSkill } from "../../../content/progression/ids";
import { allTradePartners } from "../../../content/town/trading/partners";
import type { TradingPartner } from "../../../content/town/trading/types";
import { closeChoosers, getSlotWithOpenChooser } from "../../../player/activity/openChooser";
import { skillForId } from "../../../player/levels/skills";
import { equipmentSlotImage } from "../../../rules/inventory/powerItems";
import {
  dugoutNameIn,
  dugoutSpots,
  onDugoutSpotTap,
  spotBonusText,
} from "../../../rules/town/trading/dugoutSpots";
import { dugoutBonusGoodsFactor, dugoutRareGoodsChance } from "../../../rules/town/trading/rollTrades";
import { showMessage } from "../../../state/notices";
import { closeCard } from "../../../state/pages/pages";
import { percentText } from "../../../text/formatNumbers";
import { translateText } from "../../../text/translate";
import { LabeledIconButton } from "../../../ui/buttons/LabeledIconButton";
import { CountingNumber } from "../../../ui/CountingNumber";
import { EquipmentChooser } from "../../../ui/overlays/EquipmentChooser";
import { HelpCard } from "../../../ui/overlays/HelpCard";
import { HelpOverlayFrame } from "../../../ui/overlays/HelpOverlayFrame";
import { LockableImage } from "../../../ui/pictures/LockableImage";
import { Picture } from "../../../ui/pictures/Picture";
import { Sign } from "../../../ui/pictures/Sign";
import { useGame } from "../../../ui/useGame";
import styles from "./DugoutSpotsScreen.module.css";

/** The places for dugouts of the partner for whom it was opened, whoever comes meanwhile. */
export function DugoutSpotsScreen({ subject }: { readonly subject: number }) {
  const partner = allTradePartners.find(({ id }) => id === subject);
  return partner ? <Spots partner={partner} /> : null;
}

function close() {
  closeChoosers();
  closeCard("DugoutSpotsScreen");
}

function Spots({ partner }: { readonly partner: TradingPartner }) {
  const spots = useGame(() => dugoutSpots(partner));
  const chosen = useGame(getSlotWithOpenChooser);
  const name = translateText(partner.name);
  const heading = translateText("Dugout bonuses for {} trading partner", name);
  return (
    <HelpOverlayFrame
      label={heading}
      onBackdropTap={close}
      extraLayers={
        spots.some(({ slot }) => slot === chosen) && (
          <EquipmentChooser
            slot={chosen as number}
            colour={skillForId(gatheringSkill)?.colour ?? ""}
            spaceBelow={20}
            onEquipped={closeChoosers}
            onClose={closeChoosers}
          />
        )
      }
    >
      <HelpCard dark className={styles.card}>
        <h2 className={styles.heading} aria-label={heading}>
          <span className={styles.subject}>{translateText("Partner Bonuses")}</span>
          {name}
        </h2>
        <hr className={styles.bar} style={{ background: partner.color }} />
        <ol className={styles.spots} style={{ "--partner": partner.color } as CSSProperties}>
          {spots.map(({ slot, isChangeable, isFilled }, index) => (
            <li key={slot} className={styles.spot} data-open={isChangeable || undefined}>
              <LabeledIconButton
                label={translateText(
                  "Dugout Spot {}. Current dugout. {}. Tap to change.",
                  index + 1,
                  dugoutNameIn(slot) ?? translateText("None¦dugout"),
                )}
                glowColour={isChangeable ? partner.color : undefined}
                glowStrength={0.6}
                pressedColour={skillForId(gatheringSkill)?.colour}
                scale={1.35}
                margins={[0, 0]}
                onTap={() => onDugoutSpotTap(slot, isChangeable)}
                onLongPress={() => onDugoutSpotTap(slot, isChangeable, true)}
              >
                {isChangeable || isFilled ? (
                  <Picture name={equipmentSlotImage(slot)} className={styles.dugout} />
                ) : (
                  <Sign name="lock" className={styles.lock} />
                )}
              </LabeledIconButton>
              <LockableImage locked={!isFilled || !isChangeable}>
                <p className={styles.bonus}>
                  <span className="only-spoken">
                    {translateText(
                      "Dugout spot {}. Current bonus. {}",
                      index + 1,
                      spotBonusText(index, slot),
                    )}
                  </span>
                  <span aria-hidden>{spotBonusText(index, slot)}</span>
                </p>
              </LockableImage>
            </li>
          ))}
        </ol>
        <Totals partner={partner} />
      </HelpCard>
    </HelpOverlayFrame>
  );
}

function Totals({ partner }: { readonly partner: TradingPartner }) {
  const moreGoods = useGame(() => Math.round(100 * dugoutBonusGoodsFactor(partner)));
  const rareGoods = useGame(() => Math.round(100 * dugoutRareGoodsChance(partner)));
  return (
    <div className={styles.totals}>
      <Total percent={moreGoods} picture="capacity_icon.png" text={translateText("% bonus goods")} />
      <Total
        percent={rareGoods}
        picture="rare_capacity_icon.png"
        text={translateText("% chance rare goods")}
      />
    </div>
  );
}

interface TotalProps {
  readonly percent: number;
  readonly picture: string;
  readonly text: string;
}

function Total({ percent, picture, text }: TotalProps) {
  return (
    <button
      type="button"
      className={styles.total}
      data-some={percent > 0 || undefined}
      aria-label={`+${percent}${text}`}
      onClick={() => showMessage(text)}
    >
      <span>
        +<CountingNumber value={percent} format={percentText} />
      </span>
      <Picture name={picture} className={styles.totalPicture} />
    </button>
  );
}
