import {
  fishingPage,
  gatheringPage,
  miningPage,
  woodcuttingPage,
} from "../../../content/skills/gatheringPages";
import type { GatheringPage } from "../../../content/skills/types";
import { activeSpot, type GatheringPlace } from "../../../player/activity/activeSpot";
import { setSlotWithOpenChooser } from "../../../player/activity/openChooser";
import { skillDisplayName } from "../../../player/levels/skills";
import { announce } from "../../../state/notices";
import { sessionUntilEcho } from "../../../state/sessionValues";
import {
  getSelectedFishingSpotIndex,
  getSelectedGatheringSpotIndex,
  getSelectedMiningSpotIndex,
  getSelectedWoodcuttingSpotIndex,
  setSelectedFishingSpotIndex,
  setSelectedGatheringSpotIndex,
  setSelectedMiningSpotIndex,
  setSelectedWoodcuttingSpotIndex,
} from "../../../state/values";
import { translateText } from "../../../text/translate";

/** Where each page keeps the spot that the player chose last. */
const chosenSpots: ReadonlyMap<GatheringPage, readonly [get: () => number, set: (index: number) => void]> =
  new Map([
    [woodcuttingPage, [getSelectedWoodcuttingSpotIndex, setSelectedWoodcuttingSpotIndex]],
    [miningPage, [getSelectedMiningSpotIndex, setSelectedMiningSpotIndex]],
    [fishingPage, [getSelectedFishingSpotIndex, setSelectedFishingSpotIndex]],
    [gatheringPage, [getSelectedGatheringSpotIndex, setSelectedGatheringSpotIndex]],
  ]);

/** A running spot that pages show although the player chose another one before. */
const [getSpotsAtWork, setSpotsAtWork] = sessionUntilEcho<ReadonlyMap<GatheringPage, number>>(new Map());

/** Where in its list the spot stands that the page shows. */
export function shownSpotIndex(page: GatheringPage) {
  const index = getSpotsAtWork().get(page) ?? chosenSpots.get(page)?.[0]() ?? 0;
  return Math.min(page.spots.length - 1, Math.max(0, index));
}

export function shownSpot(page: GatheringPage) {
  return page.spots[shownSpotIndex(page)] as GatheringPlace;
}

/** The spot of the page where the player works, whichever it shows. */
export function spotAtWork({ spots }: GatheringPage): GatheringPlace | undefined {
  const active = activeSpot();
  return spots.find(({ id }) => id === active?.id);
}

/** A page opens with the spot where the player works, if it is one of its own. */
export function showSpotAtWork(page: GatheringPage) {
  const spot = spotAtWork(page);
  if (spot) setSpotsAtWork(new Map([...getSpotsAtWork(), [page, page.spots.indexOf(spot)]]));
}

/** Makes the page show a spot, now and after the next start. */
export function selectSpot(page: GatheringPage, spot: GatheringPlace) {
  const index = page.spots.indexOf(spot);
  if (index < 0) return;
  setSpotsAtWork(new Map([...getSpotsAtWork()].filter(([other]) => other !== page)));
  chosenSpots.get(page)?.[1](index);
  setSlotWithOpenChooser(undefined);
}

/** Says where the player is now, for those who don't see the picture change. */
export function announceSpot({ skill, name }: GatheringPlace) {
  announce(translateText("Current {} spot, {}", skillDisplayName(skill), translateText(name)));
}
