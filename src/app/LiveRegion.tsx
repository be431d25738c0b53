import { useGame } from "../ui/useGame";
import { getAnnouncement } from "./noticeBoard";

/** Tells screen readers what the game says, without interrupting them. */
export function LiveRegion() {
  return (
    <div className="only-spoken" aria-live="polite">
      {useGame(getAnnouncement)}
    </div>
  );
}
