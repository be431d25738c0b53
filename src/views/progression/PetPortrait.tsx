/*
 * Draws a pet from numbered pictures that share a stem: a single frame at rest, frames 0 to 2 back
 * and forth once petted.
 */
import { pictureStem } from "../../catalogue/pictureStem";
import { petHelio } from "../../content/progression/ids";
import type { Pet } from "../../content/progression/types";
import { areFriendsPetted } from "../../rules/progression/petting";
import { Picture } from "../../ui/pictures/Picture";
import { PictureFrames } from "../../ui/pictures/PictureFrames";
import { useGame } from "../../ui/useGame";

interface PetPortraitProps {
  readonly pet: Pet;
  readonly className?: string;
}

/** A pet rests until it is petted; then it moves, and all others with it. */
export function PetPortrait({ pet, className }: PetPortraitProps) {
  const isPetted = useGame(areFriendsPetted);
  // Cuts off the last character, the frame's digit: "fox1" becomes "fox", ready for another digit.
  // A stem must therefore end in exactly one digit.
  const stem = pictureStem(pet.imageFile).slice(0, -1);
  // The frame at rest is 1, but 0 for petHelio.
  if (!isPetted) return <Picture name={`${stem}${pet.id === petHelio ? 0 : 1}`} className={className} />;
  return (
    <PictureFrames
      pictures={[0, 1, 2].map((frame) => `${stem}${frame}`)}
      order="back and forth"
      className={className}
    />
  );
}
