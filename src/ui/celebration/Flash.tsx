import styles from "./Flash.module.css";

/** A light that runs once along the bar or tile in which it stands. */
export function Flash({ afterMillis = 0 }: { readonly afterMillis?: number }) {
  return (
    <span className={styles.track} aria-hidden>
      <span className={styles.light} style={{ animationDelay: `${afterMillis}ms` }} />
    </span>
  );
}
