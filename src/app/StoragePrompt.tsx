import { translateText } from "../text/translate";
import { useGame } from "../ui/useGame";
import styles from "./Prompt.module.css";
import { isNothingKept, setNothingKept } from "./startApp";

/** Whoever lets pages keep nothing can play all the same, and should know what becomes of it. */
export function StoragePrompt() {
  if (!useGame(isNothingKept)) return null;
  return (
    <div className={styles.prompt} role="status">
      <span>{translateText("This browser keeps nothing of the game: it ends when you close the page.")}</span>
      <button type="button" onClick={() => setNothingKept(false)}>
        {translateText("OK")}
      </button>
    </div>
  );
}
