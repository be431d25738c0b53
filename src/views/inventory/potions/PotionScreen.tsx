/*
 * Shows the potions that match the chosen filter in the chosen order, or a short text if there are
 * none, with the buttons for filter, sorting and syrup below. The buttons don't touch the list
 * themselves: they change the filter or the sort order in the rules, and shownPotions gives the
 * result back to the screen.
 */
import {
  cyclePotionSortOrder,
  getPotionFilter,
  setPotionFilter,
  shownPotions,
} from "../../../rules/inventory/potionScreen";
import { closeCard } from "../../../state/pages/pages";
import { getPotionSortIndex } from "../../../state/values";
import { translateText } from "../../../text/translate";
import { LabeledIconButton } from "../../../ui/buttons/LabeledIconButton";
import { HelpOverlayFrame } from "../../../ui/overlays/HelpOverlayFrame";
import type { SignName } from "../../../ui/pictures/signs";
import { useGame } from "../../../ui/useGame";
import styles from "./PotionScreen.module.css";
import { PotionTile } from "./PotionTile";
import { SyrupButton } from "./SyrupButton";

/**
 * The position is the filter's value: a tap stores the index, and the stored number marks the
 * selected button. Reordering these entries would change which filter each button sets.
 */
const filters: readonly { readonly label: string; readonly sign: SignName }[] = [
  { label: "Show all potions", sign: "drink" },
  { label: "Show combat potions", sign: "combat" },
  { label: "Show skill potions", sign: "skills" },
];
/**
 * Indexed by the stored sort order, so there must be one sign for each order, in the same
 * sequence.
 */
const sortSigns: readonly SignName[] = ["inventory", "sortByLevel", "sortByTime"];

/** All potions that the player has or that work: to take, to take again by themselves, to read about. */
export function PotionScreen() {
  const potions = useGame(shownPotions);
  return (
    <HelpOverlayFrame
      label={translateText("Potion Screen")}
      backdropColour="rgb(0 0 0 / 67%)"
      onBackdropTap={() => closeCard("PotionScreen")}
    >
      {potions.length > 0 ? (
        <div className={styles.potions}>
          {potions.map((potion) => (
            <PotionTile key={potion} potion={potion} />
          ))}
        </div>
      ) : (
        <p>{translateText("no potions found")}</p>
      )}
      <PotionButtons />
    </HelpOverlayFrame>
  );
}

/**
 * Stays on the screen even when no potion is found, so the player can leave a filter that has no
 * matches.
 */
function PotionButtons() {
  const filter = useGame(getPotionFilter);
  // The sort button shows the order now in use, not the one that the next tap will bring.
  const order = useGame(getPotionSortIndex);
  return (
    <div className={styles.buttons}>
      <SyrupButton />
      <div className={styles.filters}>
        {filters.map(({ label, sign }, index) => (
          <LabeledIconButton
            key={label}
            label={translateText(label)}
            sign={sign}
            selected={index === filter}
            margins={[0, 0]}
            onTap={() => setPotionFilter(index)}
          />
        ))}
      </div>
      <LabeledIconButton
        label={translateText("Change sort method")}
        sign={sortSigns[order]}
        does={sortSigns[order]}
        margins={[0, 0]}
        onTap={cyclePotionSortOrder}
      />
    </div>
  );
}
