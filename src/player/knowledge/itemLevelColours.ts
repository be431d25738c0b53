import { cedarRope } from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import { resourceUnlockLevel } from "./requiredLevels";

interface LevelColours {
  readonly fromLevel: number;
  readonly plain: string;
  /** For a bright ground. */
  readonly muted: string;
  /** For text on a dark ground. */
  readonly bright: string;
}

/** The colours that tell players how far into the game an item stands, the highest first. */
const levelColours: readonly LevelColours[] = [
  { fromLevel: 85, plain: "#ff8800", muted: "#dd7700", bright: "#ff8800" },
  { fromLevel: 70, plain: "#8800ee", muted: "#b95dff", bright: "#aa33ff" },
  { fromLevel: 50, plain: "#4444ff", muted: "#7373fb", bright: "#6666ff" },
  { fromLevel: 30, plain: "#33ff33", muted: "#33bb33", bright: "#33ee33" },
];
const commonColour = "#aaaaaa";

export function itemLevelColour(itemId: ItemId, shade: "plain" | "muted" | "bright" = "plain") {
  const level = itemId === cedarRope ? 50 : resourceUnlockLevel(itemId);
  return levelColours.find(({ fromLevel }) => level >= fromLevel)?.[shade] ?? commonColour;
}

/** The colour in which the item's tile glows; common items have none. */
export function itemLevelGlow(itemId: ItemId) {
  return resourceUnlockLevel(itemId) >= 30 ? itemLevelColour(itemId) : undefined;
}
