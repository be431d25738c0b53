/*
 * Explains in an overlay, region by region, which skill is compared with the enemy's and what
 * falling short costs. The blocks are built from allRegions, so a region added there appears here
 * without further work.
 */
import { allRegions } from "../../content/progression/regions";
import { skillDisplayName } from "../../player/levels/skills";
import { closeCard } from "../../state/pages/pages";
import { withinSentence } from "../../text/names";
import { translateText } from "../../text/translate";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { ExplainerBlocks } from "./ExplainerBlocks";

export function RegionComparisonOverlay() {
  // Each block's name serves twice: as a heading for ExplainerBlocks and as a part of the
  // overlay's label below.
  const blocks = allRegions.map((region) => {
    const name = translateText(region.name);
    // The skill's name stands in the middle of the sentence, hence the pass through withinSentence
    // before it fills the second gap.
    const skill = withinSentence(skillDisplayName(region.skill));
    const text = translateText("{} value lower than the enemy's ➜ enemy {} +50%", name, skill);
    return { name, picture: region.badgeImage, colour: region.colour, text };
  });
  return (
    <HelpOverlayFrame
      label={blocks.map(({ name }) => name).join(", ")}
      onBackdropTap={() => closeCard("RegionComparisonOverlay")}
      passTapsThrough
    >
      <ExplainerBlocks blocks={blocks} />
    </HelpOverlayFrame>
  );
}
