import type { ChipRow, InfoChip } from "../../content/items/infoTable";
import type { ItemDefinition } from "../../content/items/types";
import type { SkillId } from "../../content/progression/types";
import { skillForId } from "../../player/levels/skills";
import { translateText } from "../../text/translate";
import { infoValue } from "./infoValues";
import { passesItemTest } from "./passesItemTest";

/** What one rule has to say about an item. */
export interface InfoPart {
  readonly chips?: readonly InfoChip[];
  /** Lines that say the same to those who can't see the chips. */
  readonly spoken?: readonly string[];
  /** Where the item can be found. */
  readonly places?: readonly string[];
  /** Lines that a tap on the chips tells besides. */
  readonly told?: readonly string[];
}

export interface InfoOptions {
  /** Of gear for fights, the four stats and the speed alone. */
  readonly statsOnly?: boolean;
  readonly showZeroValues?: boolean;
  /** Adds the item's own skill and the enemies to where it can be found. */
  readonly showSources?: boolean;
  readonly showRequiredLevel?: boolean;
}

export type InfoRule = (item: ItemDefinition, options: InfoOptions) => InfoPart | undefined;

export function chip(value: string | number, image: string, more: Partial<InfoChip> = {}): InfoChip {
  return { value: String(value), image, ...more };
}

export function skillIcon(skill: SkillId) {
  return skillForId(skill)?.iconFile ?? "";
}

/** The chips of all rows that are about the item. */
export function partsOfRows(rows: readonly ChipRow[], item: ItemDefinition): readonly InfoPart[] {
  return rows
    .filter((row) => passesItemTest(item, row))
    .map(({ chips, amount = 0, spoken }) => {
      const told = infoValue(amount, item);
      return {
        chips: chips.map(({ value = "", label, ...look }) => ({
          ...look,
          value: translateText(value, told),
          label: label && translateText(label),
        })),
        spoken: spoken ? [translateText(spoken, told)] : [],
      };
    });
}
