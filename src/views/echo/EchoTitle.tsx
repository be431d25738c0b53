/*
 * Draws the translated echo name as a heading between two skulls; without the ruled prop the
 * data-ruled attribute is left off altogether.
 */
import { translateText } from "../../text/translate";
import { Picture } from "../../ui/pictures/Picture";
import styles from "./EchoTitle.module.css";

/** Heads the expedition's page and cards. */
export function EchoTitle({ ruled = false }: { readonly ruled?: boolean }) {
  return (
    <h2 className={styles.title} data-ruled={ruled || undefined}>
      <Picture name="skull.png" className={styles.skull} />
      {translateText("Expedition's Echo")}
      <Picture name="skull.png" className={styles.skull} />
    </h2>
  );
}
