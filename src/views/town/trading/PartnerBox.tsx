import { useState } from "react";
import { partnerDugouts } from "../../../content/town/trading/dugoutSpots";
import type { TradingPartner } from "../../../content/town/trading/types";
import { areDugoutsUnlocked } from "../../../player/gear/dugouts";
import { equipmentSlotImage } from "../../../rules/inventory/powerItems";
import { currentTradingPartner } from "../../../rules/town/trading/tradeOffers";
import { partnerVisit, tradingPartnerEndMillis } from "../../../rules/town/trading/tradingPartnerRotation";
import { simulationAwareNowMillis } from "../../../state/gameClock";
import { openCard } from "../../../state/pages/pages";
import { formatDurationCompact, formatDurationWords } from "../../../text/formatDurations";
import { translateText } from "../../../text/translate";
import { LabeledIconButton } from "../../../ui/buttons/LabeledIconButton";
import { fittingSize } from "../../../ui/fittingSize";
import { messagesRiseHere } from "../../../ui/overlays/messageSpot";
import { Picture } from "../../../ui/pictures/Picture";
import { useClock } from "../../../ui/useClock";
import { useGame } from "../../../ui/useGame";
import styles from "./PartnerBox.module.css";

function remainingMillis() {
  return Math.max(0, tradingPartnerEndMillis() - simulationAwareNowMillis());
}

/** Who trades at present, and for how long. */
export function PartnerBox() {
  const name = translateText(useGame(currentTradingPartner).name);
  const remaining = useClock(() => formatDurationCompact(remainingMillis()));
  const spoken = useClock(() => formatDurationWords(remainingMillis(), { showSeconds: false }));
  const hasDugouts = useGame(areDugoutsUnlocked);
  return (
    <section className={styles.box} {...messagesRiseHere}>
      <p className="only-spoken">
        {translateText("Current trading partner. {}. Partner will change in {}.", name, spoken)}
      </p>
      <Visitors />
      <span className={styles.time} aria-hidden>
        {remaining}
      </span>
      {hasDugouts && <DugoutSpotsButton />}
    </section>
  );
}

/** When somebody comes, who was there leaves first. */
function Visitors() {
  const partner = useGame(currentTradingPartner);
  const visit = useGame(partnerVisit);
  const [shown, setShown] = useState<{ visit: string; partner: TradingPartner; last?: TradingPartner }>({
    visit,
    partner,
  });
  if (shown.visit !== visit) setShown({ visit, partner, last: shown.partner });
  return (
    <span className={styles.stage} aria-hidden>
      {shown.last && (
        <Visitor
          key={`last ${visit}`}
          partner={shown.last}
          move="leaves"
          onGone={() => setShown({ visit, partner })}
        />
      )}
      <Visitor key={visit} partner={partner} move={shown.last && "comes"} />
    </span>
  );
}

interface VisitorProps {
  readonly partner: TradingPartner;
  readonly move?: "comes" | "leaves";
  readonly onGone?: () => void;
}

function Visitor({ partner, move, onGone }: VisitorProps) {
  const name = translateText(partner.name);
  return (
    <span className={styles.visitor} data-move={move} onAnimationEnd={onGone}>
      <Picture name={partner.faceImage} className={styles.face} />
      <span className={styles.name} style={{ fontSize: fittingSize(20, 43, name) }}>
        {name}
      </span>
    </span>
  );
}

/** Leads to the places for dugouts that the partner has. */
function DugoutSpotsButton() {
  const { id, color } = useGame(currentTradingPartner);
  const picture = useGame(() => equipmentSlotImage(partnerDugouts[id]?.[0] ?? 0));
  return (
    <span className={styles.dugout}>
      <LabeledIconButton
        label={translateText("Dugout screen")}
        borderColour={color}
        margins={[0, 0]}
        onTap={() => openCard("DugoutSpotsScreen", id)}
      >
        <Picture name={picture} className={styles.dugoutPicture} />
      </LabeledIconButton>
    </span>
  );
}
