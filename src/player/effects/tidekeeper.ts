import { blackPearl, pearl } from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import {
  getFirstTidekeeperPearlId,
  getSecondTidekeeperPearlId,
  getThirdTidekeeperPearlId,
} from "../../state/values";

function pearlBonus(item: ItemId | undefined) {
  if (item === pearl) return 0.05;
  return item === blackPearl ? 0.25 : 0;
}

/** The share of time that the pearls in the Tidekeeper save while the Frontier Fastlane runs. */
export function tidekeeperPearlBonus() {
  return (
    pearlBonus(getFirstTidekeeperPearlId()) +
    pearlBonus(getSecondTidekeeperPearlId()) +
    pearlBonus(getThirdTidekeeperPearlId())
  );
}
