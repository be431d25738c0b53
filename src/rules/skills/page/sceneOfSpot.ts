import { fishingSkill } from "../../../content/progression/ids";
import {
  elderwoodSpot,
  klyniteSpot,
  mistyMireSpot,
  pechughBayGatheringSpot,
} from "../../../content/skills/ids";
import type { BirdColourWeights, FishingSpot } from "../../../content/skills/types";
import type { GatheringPlace } from "../../../player/activity/activeSpot";

/** Places on land whose pictures move; all water does. */
const movingPlaces = [elderwoodSpot, klyniteSpot, pechughBayGatheringSpot];
const birdsOverLand: BirdColourWeights = { black: 1, brown: 1 };

/** The picture of a place where nothing moves but its birds and lights. */
export function stillPicture({ id, imageKey }: GatheringPlace) {
  return id === mistyMireSpot ? `${imageKey}1` : imageKey;
}

/** The frames of a picture that moves. */
export function movingPictures({ id, skill, imageKey }: GatheringPlace) {
  const moves = skill === fishingSkill || movingPlaces.includes(id);
  // Anglers and gatherers share the bay, but not what lies on its shore.
  const key = id === pechughBayGatheringSpot ? `${imageKey}_shore` : imageKey;
  return moves ? [0, 1, 2].map((frame) => `${key}${frame}`) : undefined;
}

function isFishingSpot(spot: GatheringPlace): spot is FishingSpot {
  return "birdColours" in spot;
}

/** Which birds cross the picture, and how much of it, in percent of the frame's height. */
export function birdsOver(spot: GatheringPlace) {
  return isFishingSpot(spot)
    ? { colours: spot.birdColours, extents: [27.6, 32.5] as const }
    : { colours: birdsOverLand };
}

/** All that the pictures of these places are made of, and the birds over them. */
export function picturesOfScenes(spots: readonly GatheringPlace[]) {
  const birds = ["black", "brown", "white"].flatMap((colour) =>
    [0, 1, 2].map((frame) => `${colour}_bird_right${frame}`),
  );
  return [...spots.flatMap((spot) => movingPictures(spot) ?? stillPicture(spot)), ...birds];
}
