import type { CSSProperties } from "react";
import { tones } from "../text/colours";

/** The tones, for style sheets. */
export const toneProperties = Object.fromEntries(
  Object.entries(tones).map(([name, colour]) => [`--${name}`, colour]),
) as CSSProperties;
