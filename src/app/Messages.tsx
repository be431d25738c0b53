import { getShownMessage } from "../state/shownMessage";
import { ShortMessageView } from "../ui/overlays/ShortMessageView";
import { useGame } from "../ui/useGame";

interface MessagesProps {
  /** Those that tell of gains lie on the page, all others over everything else. */
  readonly ofGains?: boolean;
}

/** The short message that has its place here, while there is one. */
export function Messages({ ofGains = false }: MessagesProps) {
  const message = useGame(getShownMessage);
  if (!message || (message.isGain ?? false) !== ofGains) return null;
  const { place, text, colour, image, scale, success, skill } = message;
  return (
    <ShortMessageView key={place} {...{ text, colour, image, scale, success, skill }} ofPage={ofGains} />
  );
}
