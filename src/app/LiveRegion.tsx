import { useEffect, useState } from "react";
import { device } from "../device/device";
import { useGame } from "../ui/useGame";
import { getAnnouncements } from "./noticeBoard";

/** What stands in a region from its beginning isn't read out: what the first page tells waits for so long. */
const emptyMillis = 500;

/** Tells screen readers what the game says, without interrupting them. */
export function LiveRegion() {
  const announcements = useGame(getAnnouncements);
  const [isKnown, setKnown] = useState(false);
  useEffect(() => device.timers.after(emptyMillis, () => setKnown(true)), []);
  return (
    <div className="only-spoken" aria-live="polite">
      {isKnown && announcements.map(({ text, place }) => <div key={place}>{text}</div>)}
    </div>
  );
}
