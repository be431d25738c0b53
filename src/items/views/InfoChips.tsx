import type { MouseEvent } from "react";
import { showMessage } from "../../state/notices";
import { Picture } from "../../ui/pictures/Picture";
import { Sign } from "../../ui/pictures/Sign";
import type { InfoChip } from "../infoParts";
import type { ItemInfo } from "../itemInfo";
import styles from "./InfoChips.module.css";

export interface InfoChipsLook {
  /** In place of each chip's own colour. */
  readonly textColour?: string;
  readonly noBackground?: boolean;
  /** Space around the chips. */
  readonly padded?: boolean;
  /** The longest value of each column, which its chip leaves room for, so that lists of gear line up. */
  readonly placeholders?: readonly string[];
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
  const groups = groupsOf(chips).map((group) => <Group key={keyOf(group)} chips={group} {...look} />);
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

/** Chips that tell one thing together. */
function groupsOf(chips: readonly InfoChip[]) {
  const groups: InfoChip[][] = [];
  for (const chip of chips) {
    const last = groups.at(-1);
    if (chip.isJoined && last) last.push(chip);
    else groups.push([chip]);
  }
  return groups;
}

function keyOf(group: readonly InfoChip[]) {
  return group.map(({ image, value }) => image + value).join(" ");
}

function Group({ chips, textColour, placeholders }: InfoChipsLook & { readonly chips: readonly InfoChip[] }) {
  return (
    <span className={styles.group} aria-hidden>
      {chips.map(({ image, value, label, column, sign, tone = "good" }) => (
        <span key={image + value + sign} className={styles.chip} data-label={label}>
          {sign ? (
            <Sign name={sign} className={styles[sign]} />
          ) : (
            <Picture name={image} className={styles.picture} />
          )}
          {value && (
            <span className={`${styles.value} ${styles[tone]}`} style={{ color: textColour }}>
              {value}
              {column !== undefined && placeholders && (
                <span className={styles.placeholder}>{placeholders[column]}</span>
              )}
            </span>
          )}
        </span>
      ))}
    </span>
  );
}
