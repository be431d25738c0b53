import { skillOfPage } from "../navigation/navigation";
import { isTutorialUnderWay } from "../player/knowledge/tutorialStep";
import { ShortMessageView } from "../ui/overlays/ShortMessageView";
import { useGame } from "../ui/useGame";
import { getShownMessage } from "./noticeBoard";

/** In the lesson, Cora talks before the picture. */
const isSceneFree = () => skillOfPage() !== undefined && !isTutorialUnderWay();

interface MessagesProps {
  /** Those that tell of gains lie on the page, all others over everything else. */
  readonly ofGains?: boolean;
}

/** The short message that has its place here, while there is one. */
export function Messages({ ofGains = false }: MessagesProps) {
  const message = useGame(getShownMessage);
  const inScene = useGame(isSceneFree);
  if (!message || (message.isGain ?? false) !== ofGains) return null;
  const { place, text, colour, image, scale } = message;
  return <ShortMessageView key={place} {...{ text, colour, image, scale, inScene }} />;
}
