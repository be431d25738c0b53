import { Sign } from "../../ui/pictures/Sign";
import styles from "./RatingStar.module.css";

interface RatingStarProps {
  /** The star's place in its row, from 1 on. */
  readonly position: number;
  /** How many of the row are reached. */
  readonly count: number;
}

/** One star of a row that is filled up to a count. The row says the count aloud. */
export function RatingStar({ position, count }: RatingStarProps) {
  return (
    <span className={styles.star} aria-hidden>
      {count >= position && <Sign name="star" className={styles.filled} />}
      <Sign name="emptyStar" className={styles.outline} />
    </span>
  );
}
