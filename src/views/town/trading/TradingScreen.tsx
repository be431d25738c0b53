/*
 * Puts the trading page together from its header, partner, purse, list, controls and overlays. The
 * parts get no props: each reads the game for itself, so they can be moved or changed one at a
 * time. Only the partner's colour is shared from here, through the style variable --partner, which
 * everything inside the page inherits.
 */
import type { CSSProperties } from "react";
import { openScreenHelp } from "../../../rules/help/openScreenHelp";
import { currentTradingPartner } from "../../../rules/town/trading/tradeOffers";
import { getHasSeenTradeScreenHelp } from "../../../state/values";
import { translateText } from "../../../text/translate";
import { PageHeader } from "../../../ui/bars/PageHeader";
import { useGame } from "../../../ui/useGame";
import { PartnerBox } from "./PartnerBox";
import { Purse } from "./Purse";
import { TradeList } from "./TradeList";
import { TradingControls } from "./TradingControls";
import { TradingLayers } from "./TradingLayers";
import styles from "./TradingScreen.module.css";

/** Who is in town, what can be bought and sold there, and the way to whoever comes next. */
export function TradingScreen() {
  const { color } = useGame(currentTradingPartner);
  // Until the help has been seen, the header is told to glow.
  const hasSeenHelp = useGame(getHasSeenTradeScreenHelp);
  return (
    <div className={styles.screen} style={{ "--partner": color } as CSSProperties}>
      <PageHeader
        title={translateText("Trading")}
        colour="#180044"
        forceGlow={!hasSeenHelp}
        onHelp={() => openScreenHelp("trading")}
      />
      <PartnerBox />
      <Purse />
      <TradeList />
      <TradingControls />
      <TradingLayers />
    </div>
  );
}
