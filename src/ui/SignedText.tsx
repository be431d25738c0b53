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
  const [start, ...rest] = text.split(signHere);
  return [
    start,
    ...rest.flatMap((part, index) => {
      const sign = signs[index];
      return sign ? [<Sign key={sign} name={sign} />, part] : part;
    }),
  ];
}
