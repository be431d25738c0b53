import { useEffect, useState } from "react";
import { device } from "../device/device";
import { useGame } from "../ui/useGame";
import { getAnnouncements } from "./noticeBoard";

/** Screen readers pass over what stands in a region from its beginning. */
const emptyMillis = 500;
/** What was said before is old when the region opens. */
const newsMillis = 3000;

function oldAnnouncements() {
  const nowMillis = device.clock.now();
  return getAnnouncements().filter(({ millis }) => Math.abs(nowMillis - millis) >= newsMillis);
}

/** Tells screen readers what the game says, without interrupting them. */
export function LiveRegion() {
  const announcements = useGame(getAnnouncements);
  const [old] = useState(oldAnnouncements);
  const [isOpen, setOpen] = useState(false);
  useEffect(() => device.timers.after(emptyMillis, () => setOpen(true)), []);
  const news = isOpen ? announcements.filter((one) => !old.includes(one)) : [];
  return (
    <div className="only-spoken" aria-live="polite">
      {news.map(({ text, place }) => (
        <div key={place}>{text}</div>
      ))}
    </div>
  );
}
