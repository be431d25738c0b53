import type { ItemId } from "../../../content/items/types";
import type { GatheringPage } from "../../../content/skills/types";
import { effectiveSkillLevel } from "../../../player/levels/effectiveSkillLevel";
import { resourceLevelAt } from "./spotSummary";
import { isOnSkillPage } from "./spotsToChoose";

/** Something that a higher level will bring. */
export interface Unlock {
  readonly item: ItemId;
  readonly level: number;
}

/** The resource that the player will be able to gather next. */
export function nextGatheringUnlock({ skill, spots }: GatheringPage): Unlock | undefined {
  const level = effectiveSkillLevel(skill);
  return spots
    .filter(isOnSkillPage)
    .flatMap((spot) =>
      ("resource" in spot ? [spot.resource] : spot.resources).map((item) => ({
        item,
        level: resourceLevelAt(spot, item),
      })),
    )
    .filter((unlock) => unlock.level > level)
    .sort((one, other) => one.level - other.level)[0];
}
