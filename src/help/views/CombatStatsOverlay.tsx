import { skillForId } from "../../progression/skills";
import { closeCard } from "../../shell/pages";
import { translateText } from "../../text/translate";
import { HelpOverlayFrame } from "../../ui/HelpOverlayFrame";
import { combatExplanations } from "../data/combatExplanations";
import { ExplainerBlocks } from "./ExplainerBlocks";

export function CombatStatsOverlay() {
  const blocks = combatExplanations.map(({ skill, text }) => {
    const { name = "", iconFile = "", colour = "" } = skillForId(skill) ?? {};
    return { name: translateText(name), picture: iconFile, colour, text: translateText(text) };
  });
  return (
    <HelpOverlayFrame
      label={translateText("Combat Stats Explained")}
      onBackdropTap={() => closeCard("CombatStatsOverlay")}
      passTapsThrough
    >
      <ExplainerBlocks blocks={blocks} />
    </HelpOverlayFrame>
  );
}
