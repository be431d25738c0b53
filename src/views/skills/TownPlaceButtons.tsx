import { communitySkill } from "../../content/progression/ids";
import { townOrchardSpot, townWeirSpot } from "../../content/skills/ids";
import { skillForId } from "../../player/levels/skills";
import { orchardRecipe, weirRecipe } from "../../rules/skills/communityRecipes";
import { remainingDailyQuota } from "../../rules/skills/dailyQuotas";
import { pressVoteButton, visitTownPlace } from "../../rules/skills/page/townPage";
import { openBank } from "../../rules/town/bank";
import { todaysTownHallVote } from "../../rules/town/communityShare";
import {
  isHemlockTownHallBuilt,
  isMapleBankBuilt,
  isMapleLibraryBuilt,
  isRedFirWeirBuilt,
} from "../../rules/town/townBuildings";
import { translateText } from "../../text/translate";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { legibleColour } from "../../ui/legibleColour";
import { LockableImage } from "../../ui/pictures/LockableImage";
import type { SignName } from "../../ui/pictures/signs";
import { useGame } from "../../ui/useGame";
import styles from "./TownPlaceButtons.module.css";

interface TownPlace {
  readonly label: string;
  readonly sign: SignName;
  readonly isBuilt: () => boolean;
  /** Whether there is nothing left to do today. The button tells why. */
  readonly isDone?: () => boolean;
  readonly visit: () => void;
}

const townPlaces = {
  vote: {
    label: "open voting menu",
    sign: "vote",
    isBuilt: isHemlockTownHallBuilt,
    isDone: () => todaysTownHallVote() !== undefined,
    visit: pressVoteButton,
  },
  weir: {
    label: "visit the weir",
    sign: "fishing",
    isBuilt: isRedFirWeirBuilt,
    isDone: () => (remainingDailyQuota(townWeirSpot) ?? 0) <= 0,
    visit: () => visitTownPlace(weirRecipe()),
  },
  orchard: {
    label: "visit the orchard",
    sign: "orchard",
    isBuilt: isMapleLibraryBuilt,
    isDone: () => (remainingDailyQuota(townOrchardSpot) ?? 0) <= 0,
    visit: () => visitTownPlace(orchardRecipe()),
  },
  bank: { label: "visit the bank", sign: "bank", isBuilt: isMapleBankBuilt, visit: openBank },
} as const satisfies Readonly<Record<string, TownPlace>>;

interface TownPlaceButtonsProps {
  readonly places: readonly (keyof typeof townPlaces)[];
}

/** The ways to what the town has built, one below the other. Each has its spot, be the others there or not. */
export function TownPlaceButtons({ places }: TownPlaceButtonsProps) {
  return (
    <div className={styles.places}>
      {places.map((name) => (
        <PlaceButton key={name} place={townPlaces[name]} />
      ))}
    </div>
  );
}

function PlaceButton({ place }: { readonly place: TownPlace }) {
  const isBuilt = useGame(place.isBuilt);
  const isDone = useGame(() => place.isDone?.() ?? false);
  if (!isBuilt) return <span />;
  return (
    <LockableImage locked={isDone}>
      <LabeledIconButton
        sign={place.sign}
        label={translateText(place.label)}
        pressedColour={legibleColour(skillForId(communitySkill)?.colour ?? "")}
        margins={[0, 0]}
        onTap={place.visit}
      />
    </LockableImage>
  );
}
