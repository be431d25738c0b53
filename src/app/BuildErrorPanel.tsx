import styles from "./BuildErrorPanel.module.css";

const traceLines = 3;

/** "at draw (main.js:1)" or "draw@main.js:1". Some browsers begin the trace with the message once more. */
const isCall = (line: string) => /^\s*at |@/.test(line);

export function BuildErrorPanel({ error }: { readonly error: Error }) {
  const trace = (error.stack ?? "")
    .split("\n")
    .filter(isCall)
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
