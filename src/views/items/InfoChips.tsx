import type { MouseEvent } from "react";
import type { ItemInfo } from "../../rules/descriptions/itemInfo";
import { showMessage } from "../../state/notices";
import { ChipGroups, type ChipGroupsLook } from "../../ui/pictures/ChipGroups";
import styles from "./InfoChips.module.css";

export interface InfoChipsLook extends ChipGroupsLook {
  readonly noBackground?: boolean;
  /** Space around the chips. */
  readonly padded?: boolean;
}

interface InfoChipsProps extends InfoChipsLook {
  readonly info: ItemInfo;
}

/** What an item gives, at a glance. A tap tells where it can be found, or what a chip means. */
export function InfoChips({ info, ...look }: InfoChipsProps) {
  const { chips, spokenSummary, foundText } = info;
  if (chips.length === 0) return null;
  const labels = chips.flatMap(({ label = [] }) => label);
  const told = foundText || labels.join("\n");
  const className = [styles.chips, look.noBackground && styles.bare, look.padded === false && styles.tight]
    .filter(Boolean)
    .join(" ");
  const groups = <ChipGroups chips={chips} textColour={look.textColour} placeholders={look.placeholders} />;
  if (!told) {
    return (
      <div className={className}>
        {groups}
        <span className="only-spoken">{spokenSummary}</span>
      </div>
    );
  }
  const tell = ({ target }: MouseEvent) => {
    const label = (target as Element).closest<HTMLElement>("[data-label]")?.dataset.label;
    showMessage(label ?? told);
  };
  return (
    <button type="button" className={className} aria-label={spokenSummary || told} onClick={tell}>
      {groups}
    </button>
  );
}
