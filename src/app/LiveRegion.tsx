import { useGame } from "../ui/useGame";
import { getAnnouncements } from "./noticeBoard";

/** Tells screen readers what the game says, without interrupting them. */
export function LiveRegion() {
  return (
    <div className="only-spoken" aria-live="polite">
      {useGame(getAnnouncements).map(({ text, place }) => (
        <div key={place}>{text}</div>
      ))}
    </div>
  );
}
