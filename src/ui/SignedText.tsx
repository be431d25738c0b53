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

/** A sign with the brackets and commas that touch it: between a letter and a picture, browsers begin a new line. */
const signWithMarks = /([\p{Ps}\p{Pi}]*\uFFFC[\p{Pe}\p{Pf}\p{Po}]*)/u;

/** A text that shows the sign of a button where it speaks of it. */
export function SignedText({ text, signs }: SignedTextProps) {
  return text.split(signWithMarks).map((part, index) => {
    const sign = signs[(index - 1) / 2];
    if (!sign) return part;
    const [before, after] = part.split(signHere);
    return (
      <span key={index} style={{ whiteSpace: "nowrap" }}>
        {before}
        <Sign name={sign} />
        {after}
      </span>
    );
  });
}
