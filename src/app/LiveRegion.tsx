import { useGame } from "../ui/useGame";
import { getAnnouncement } from "./noticeBoard";

/** Tells screen readers what the game says, without interrupting them. */
export function LiveRegion() {
  const { text, place } = useGame(getAnnouncement);
  return (
    <div className="only-spoken" aria-live="polite">
      <span key={place}>{text}</span>
    </div>
  );
}
