import { pictureStem } from "../../../catalogue/pictureStem";
import type { Station } from "../../../content/skills/types";

/** The frames of a place whose picture moves. */
export function sceneFrames({ imageKey }: Station) {
  return [0, 1, 2].map((frame) => `${pictureStem(imageKey)}${frame}`);
}

/** The fire that lies over them; the frame before these shows it when nothing moves. */
export function fireFrames({ imageKey }: Station) {
  return [1, 2, 3].map((frame) => `${pictureStem(imageKey)}_fire${frame}`);
}
