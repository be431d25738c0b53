/*
 * Lists the items gained while the player was away, in a dialog that is drawn only if there are
 * any. The summary comes from offlineProgress, and the button hands over to closeOfflineReport
 * there.
 */
import { itemForId } from "../../items/itemLookup";
import { formatDurationCompact } from "../../text/formatDurations";
import { formatNumberForLocale } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { useGame } from "../../ui/useGame";
import { closeOfflineReport, getOfflineSummary } from "../offlineProgress";
import styles from "./OfflineReportScreen.module.css";

/** Tells once what the time away has brought. */
export function OfflineReportScreen() {
  const { elapsedMs, itemsGained } = useGame(getOfflineSummary);
  // Time away alone opens nothing: without gains the elapsed time isn't shown either. Otherwise
  // each entry becomes a row keyed by its item id, and an id that itemForId doesn't find still
  // gets its row and count.
  if (itemsGained.size === 0) return null;
  return (
    <div className={styles.page} role="dialog" aria-label={translateText("Welcome back!")}>
      <div className={styles.card}>
        <h2>{translateText("Welcome back!")}</h2>
        <p>{formatDurationCompact(elapsedMs)}</p>
        <ul className={styles.gains}>
          {[...itemsGained].map(([itemId, count]) => (
            <li key={itemId}>
              {translateText(itemForId(itemId)?.name ?? "")} + {formatNumberForLocale(count)}
            </li>
          ))}
        </ul>
        <button type="button" className={styles.close} onClick={closeOfflineReport}>
          {translateText("Continue")}
        </button>
      </div>
    </div>
  );
}
