import { translateText } from "../text/translate";
import { useGame } from "../ui/useGame";
import styles from "./Prompt.module.css";
import { isNothingKept, setNothingKept } from "./startApp";

/** Tells players whose browser keeps nothing that the game ends with the page. */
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
