import { useGame } from "../ui/useGame";
import styles from "./Messages.module.css";
import { getShownMessage } from "./noticeBoard";

/** The short message over the page. The live region says it, so it is hidden from readers here. */
export function Messages() {
  const message = useGame(getShownMessage);
  if (!message) return null;
  return (
    <p className={styles.message} style={{ color: message.colour }} aria-hidden>
      {message.text}
    </p>
  );
}
