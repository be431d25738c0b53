/*
 * Ties six station pages to one StationScreen. The components take no props and keep no state, so
 * a difference between two stations has to come from the page or from how StationScreen reads it.
 */
import {
  alchemyPage,
  carpentryPage,
  cookingPage,
  craftingPage,
  enchantingPage,
  smithingPage,
} from "../../content/skills/stationPages";
import { StationScreen } from "./StationScreen";

export const SmithingScreen = () => <StationScreen page={smithingPage} />;
export const CookingScreen = () => <StationScreen page={cookingPage} />;
export const AlchemyScreen = () => <StationScreen page={alchemyPage} />;
export const CarpentryScreen = () => <StationScreen page={carpentryPage} />;
export const CraftingScreen = () => <StationScreen page={craftingPage} />;
export const EnchantingScreen = () => <StationScreen page={enchantingPage} />;
