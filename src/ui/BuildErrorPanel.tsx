import styles from "./BuildErrorPanel.module.css";

const traceLines = 3;

export function BuildErrorPanel({ error }: { readonly error: Error }) {
  const trace = (error.stack ?? "")
    .split("\n")
    .slice(0, traceLines)
    .join("\n")
    .replaceAll(window.location.origin, "...");
  return (
    <div className={styles.panel} role="alert">
      <p className={styles.message}>{error.message || "  <no message available>"}</p>
      <pre className={styles.trace}>{trace}</pre>
    </div>
  );
}
