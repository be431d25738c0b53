import styles from "./Rays.module.css";

/** Rays of light in the colour of the text, that fade towards their ends. One element: a phone draws it at once. */
export function Rays({ className = "" }: { readonly className?: string }) {
  return <span className={`${styles.rays} ${className}`} aria-hidden />;
}
