import { Sign } from "./pictures/Sign";
import type { SignName } from "./pictures/signs";

/** Stands in a text for a sign: `translateText("Click the {} on any page", signHere)`. */
export const signHere = "\uFFFC";

interface SignedTextProps {
  /** In the player's language already. */
  readonly text: string;
  /** In the order in which the English text names them. */
  readonly signs: readonly SignName[];
}

/** A text that shows the sign of a button where it speaks of it. */
export function SignedText({ text, signs }: SignedTextProps) {
  // A bracket stays with its sign: between a letter and a picture, browsers begin a new line.
  return text.split(/([(（]?\uFFFC)/).map((part, index) => {
    const sign = signs[(index - 1) / 2];
    if (!sign) return part;
    return (
      <span key={sign} style={{ whiteSpace: "nowrap" }}>
        {part.slice(0, -1)}
        <Sign name={sign} />
      </span>
    );
  });
}
