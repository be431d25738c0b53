import type { CardName } from "../state/pages/cards";
import { getOpenCards } from "../state/pages/pages";
import { getShownMessage } from "../state/shownMessage";
import { useGame } from "../ui/useGame";
import { ShortMessageView } from "./ShortMessageView";

/** So dark around their panels that nobody can make out what a message of the page says. */
const coveringCards: ReadonlySet<CardName> = new Set([
  "EchoScreen",
  "LegacyChoiceScreen",
  "PlayAgainScreen",
  "TeachingsView",
]);

const isPageCovered = () => getOpenCards().some(({ name }) => coveringCards.has(name));

interface MessagesProps {
  /** Those that tell of gains lie on the page, all others over everything else. */
  readonly ofGains?: boolean;
}

/** The short message that has its place here, while there is one. */
export function Messages({ ofGains = false }: MessagesProps) {
  const message = useGame(getShownMessage);
  const isCovered = useGame(isPageCovered) && ofGains;
  if (!message || (message.isGain ?? false) !== ofGains || isCovered) return null;
  const { place, text, colour, image, chips, scale, success, skill } = message;
  return (
    <ShortMessageView
      key={place}
      {...{ text, colour, image, chips, scale, success, skill }}
      ofPage={ofGains}
    />
  );
}
