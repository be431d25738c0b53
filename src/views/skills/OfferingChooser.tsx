/*
 * Shows an overlay with a tile for each thing that can be offered, and a last tile that opens the
 * help. The list comes from offeringsToChoose; each tile finds its own item, compares itself with
 * the selected offering and passes a tap on to chooseOffering. A tap on the backdrop calls
 * toggleOfferingChooser, the same function that the offering box of the page calls.
 */
import { itemForId } from "../../catalogue/itemLookup";
import { getItemDisplayName } from "../../catalogue/itemNames";
import { normalCore, strongCore, weakCore } from "../../content/items/ids";
import type { ItemAmount } from "../../content/items/types";
import { enchantingSkill } from "../../content/progression/ids";
import { offeringCoreYield } from "../../player/activity/offerings";
import { getItemImageFile } from "../../player/knowledge/itemPictures";
import { skillForId } from "../../player/levels/skills";
import {
  chooseOffering,
  offeringsToChoose,
  offeringYieldText,
  toggleOfferingChooser,
} from "../../rules/skills/page/chooseOffering";
import { selectedOffering } from "../../rules/skills/page/shownRecipes";
import { showMessage } from "../../state/notices";
import { openCard } from "../../state/pages/pages";
import { countMagnitudeColour } from "../../text/colours";
import { formatAbbreviatedCount } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { ChooserTile } from "../../ui/overlays/ChooserPanel";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { Picture } from "../../ui/pictures/Picture";
import { useGame } from "../../ui/useGame";
import styles from "./OfferingChooser.module.css";

/**
 * Small pictures by core id. A core that isn't listed here gets an empty picture name from the
 * fallback where the tiles draw it, so a new kind of core needs an entry.
 */
const corePictures: { readonly [core: number]: string } = {
  [weakCore]: "weak_core_small.png",
  [normalCore]: "normal_core_small.png",
  [strongCore]: "strong_core_small.png",
};

/** All that the bags hold to offer, with the cores that one of each yields. */
export function OfferingChooser() {
  // Pairs of item id and amount held. The key of a tile joins the id with the index, so two
  // entries of the same item still get different keys.
  const offerings = useGame(offeringsToChoose);
  // Serves both as the label of the frame and as its heading.
  const title = translateText("Choose an offering");
  return (
    <HelpOverlayFrame label={title} backdropColour="rgb(0 0 0 / 67%)" onBackdropTap={toggleOfferingChooser}>
      <div className={styles.panel}>
        <h2 className={styles.title}>{title}</h2>
        <div className={styles.tiles}>
          {offerings.map((amount, index) => (
            <OfferingTile key={`${amount[0]} ${index}`} amount={amount} />
          ))}
          <ChooserTile
            label={translateText("open offering help")}
            colour="#252525"
            onTap={() => openCard("OfferingHelpOverlay")}
          >
            <Picture name="question_mark.png" className={styles.help} />
          </ChooserTile>
        </div>
      </div>
    </HelpOverlayFrame>
  );
}

/**
 * The pictures of cores are drawn one by one, not as a number: a yield of two weak cores and one
 * normal core is spread by flatMap into weak, weak, normal, and so gives three pictures. The yield
 * is asked for a single item, however many are held.
 */
function OfferingTile({ amount: [id, held] }: { readonly amount: ItemAmount }) {
  // Each tile reads the selection for itself. The hook stands before the early return below, since
  // React needs the same hooks in the same order at every render.
  const isSelected = useGame(() => selectedOffering() === id);
  const item = itemForId(id);
  if (!item) return null;
  const name = getItemDisplayName(item);
  // The abbreviated text is for showing and speaking; the colour of the count is worked out from
  // the full number.
  const count = formatAbbreviatedCount(held);
  return (
    <ChooserTile
      label={translateText("{}\nOffering gives: {}\nYou have: {}", name, offeringYieldText(id), count)}
      colour={skillForId(enchantingSkill)?.colour ?? ""}
      selected={isSelected}
      onTap={() => chooseOffering(id)}
      onLongPress={() => showMessage(name)}
    >
      <Picture name={getItemImageFile(item)} className={styles.picture} />
      <span className={styles.count} style={{ color: countMagnitudeColour(held) }}>
        {count}
      </span>
      <span className={styles.cores}>
        {offeringCoreYield([id, 1])
          .flatMap(([core, number]) => Array.from({ length: number }, () => core))
          .map((core, index) => (
            <Picture key={index} name={corePictures[core] ?? ""} className={styles.core} />
          ))}
      </span>
    </ChooserTile>
  );
}
