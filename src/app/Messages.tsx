import { ShortMessageView } from "../ui/ShortMessageView";
import { useGame } from "../ui/useGame";
import { getShownMessage } from "./noticeBoard";

/** The short message over everything else. */
export function Messages() {
  const message = useGame(getShownMessage);
  if (!message) return null;
  const { place, text, colour, image, scale } = message;
  return <ShortMessageView key={place} text={text} colour={colour} image={image} scale={scale} />;
}
