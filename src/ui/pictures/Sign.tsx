import styles from "./Sign.module.css";
import { pointing, type SignName, signs } from "./signs";

interface SignProps {
  readonly name: SignName;
  /** Any CSS length; without one the sign is as tall as the text around it. */
  readonly size?: string;
  readonly className?: string;
}

/** A small drawing in the colour of the text. What it says aloud is up to the button or text around it. */
export function Sign({ name, size, className = "" }: SignProps) {
  return (
    <svg
      className={`${styles.sign} ${pointing.has(name) ? styles.pointing : ""} ${className}`}
      viewBox="0 0 24 24"
      aria-hidden="true"
      style={size ? { width: size, height: size } : undefined}
    >
      <path d={signs[name]} />
    </svg>
  );
}
