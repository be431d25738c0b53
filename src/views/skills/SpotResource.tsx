import { nameOfItem } from "../../catalogue/itemNames";
import type { SkillId } from "../../content/progression/types";
import type { SingleResourceSpot } from "../../content/skills/types";
import { countItemInInventory } from "../../player/bags/bags";
import { skillForId } from "../../player/levels/skills";
import { isSpotReached } from "../../rules/skills/page/isSpotReached";
import { formatNumberForLocale } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { ItemCountChip } from "../../ui/pictures/ItemCountChip";
import { useGame } from "../../ui/useGame";
import { RecipeLine } from "../recipes/RecipeLine";

interface SpotResourceProps {
  readonly spot: SingleResourceSpot;
  /** The skill of the page, where it isn't the place's own. */
  readonly skill?: SkillId;
}

/** What a place yields, with what the player holds of it. */
export function SpotResource({ spot, skill = spot.skill }: SpotResourceProps) {
  const count = useGame(() => countItemInInventory(spot.resource));
  const isOpen = useGame(() => isSpotReached(spot));
  const name = nameOfItem(spot.resource);
  return (
    <RecipeLine
      name={isOpen && name}
      makes={
        <ItemCountChip
          item={spot.resource}
          count={count}
          tileColour={skillForId(skill)?.colour}
          locked={!isOpen}
          upright
          label={translateText("{}. {} in inventory.", name, formatNumberForLocale(count))}
          details={{ showRequiredLevel: true }}
        />
      }
    />
  );
}
