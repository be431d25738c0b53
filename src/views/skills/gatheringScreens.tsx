/*
 * Binds each of four pages to the shared GatheringScreen, so these components differ only in the
 * page handed over and hold no state.
 */
import { fishingPage, gatheringPage, miningPage, woodcuttingPage } from "../../content/skills/gatheringPages";
import { GatheringScreen } from "./GatheringScreen";

export const WoodcuttingScreen = () => <GatheringScreen page={woodcuttingPage} />;
export const MiningScreen = () => <GatheringScreen page={miningPage} />;
export const FishingScreen = () => <GatheringScreen page={fishingPage} />;
export const ForagingScreen = () => <GatheringScreen page={gatheringPage} />;
