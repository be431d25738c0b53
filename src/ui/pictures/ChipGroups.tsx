import type { InfoChip } from "../../content/items/infoTable";
import styles from "./ChipGroups.module.css";
import { Picture } from "./Picture";
import { Sign } from "./Sign";

export interface ChipGroupsLook {
  /** In place of each chip's own colour. */
  readonly textColour?: string;
  /** The longest value of each column, which its chip leaves room for, so that lists of gear line up. */
  readonly placeholders?: readonly string[];
}

interface ChipGroupsProps extends ChipGroupsLook {
  readonly chips: readonly InfoChip[];
}

/** Pictures with a value each, for the eye only: what an item gives. */
export function ChipGroups({ chips, ...look }: ChipGroupsProps) {
  return groupsOf(chips).map((group) => <Group key={keyOf(group)} chips={group} {...look} />);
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

function Group({ chips, textColour, placeholders }: ChipGroupsProps) {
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
