/*
 * A search input whose text lives in the state of the inventory page: it shows what
 * getInventorySearchText gives, and each change goes back through setInventorySearchText.
 */
import { getInventorySearchText, setInventorySearchText } from "../../../rules/inventory/inventoryPage";
import { translateText } from "../../../text/translate";
import { useGame } from "../../../ui/useGame";
import styles from "./InventorySearchField.module.css";

/** The list below follows every letter. */
export function InventorySearchField() {
  const text = useGame(getInventorySearchText);
  // Enter only takes the focus away, since the text has already been set letter by letter.
  return (
    <input
      type="search"
      className={styles.field}
      aria-label={translateText("search by name")}
      placeholder={translateText("search by name")}
      autoComplete="off"
      enterKeyHint="search"
      value={text}
      onChange={({ target }) => setInventorySearchText(target.value)}
      onKeyDown={({ key, currentTarget }) => key === "Enter" && currentTarget.blur()}
    />
  );
}
