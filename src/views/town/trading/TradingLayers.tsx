/*
 * Puts up to three overlays over the trading page, each under a condition of its own, so none
 * shuts out another here. Whether one is open is decided by state outside this component: the
 * callbacks change that state, and the overlay goes once its condition no longer holds.
 */
import { dugoutSlot } from "../../../content/inventory/ids";
import { gatheringSkill } from "../../../content/progression/ids";
import { closeChoosers, getSlotWithOpenChooser } from "../../../player/activity/openChooser";
import { skillForId } from "../../../player/levels/skills";
import {
  choosePartnerFromChoices,
  dismissPartnerChoices,
  partnerChoices,
} from "../../../rules/town/trading/dugoutTrips";
import { selectedTrade } from "../../../rules/town/trading/tradeSelection";
import { EquipmentChooser } from "../../../ui/overlays/EquipmentChooser";
import { useGame } from "../../../ui/useGame";
import { PartnerChooser } from "./PartnerChooser";
import { TradePanel } from "./TradePanel";

/** What can lie over the page: the partners to choose from, the player's dugouts, a trade. */
export function TradingLayers() {
  const choices = useGame(partnerChoices);
  // Other slots can have their chooser open too; only the dugout's is drawn here.
  const choosesDugout = useGame(() => getSlotWithOpenChooser() === dugoutSlot);
  // Gives nothing while no trade is selected. Choosing a tile in the list selects one, and
  // cancelling or tapping beside the panel clears it.
  const selection = useGame(selectedTrade);
  return (
    <>
      {choices.length > 0 && (
        <PartnerChooser
          partners={choices}
          onChoose={choosePartnerFromChoices}
          onDismiss={dismissPartnerChoices}
        />
      )}
      {choosesDugout && (
        <EquipmentChooser
          slot={dugoutSlot}
          colour={skillForId(gatheringSkill)?.colour ?? ""}
          spaceBelow={20}
          onEquipped={closeChoosers}
          onClose={closeChoosers}
        />
      )}
      {selection && <TradePanel selection={selection} />}
    </>
  );
}
