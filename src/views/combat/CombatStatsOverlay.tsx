import { combatExplanations } from "../../content/combat/combatExplanations";
import { skillForId } from "../../player/levels/skills";
import { closeCard } from "../../state/pages/pages";
import { translateText } from "../../text/translate";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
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
