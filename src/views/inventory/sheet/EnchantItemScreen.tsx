/*
 * Shows the pieces that an enchantment can go on, and once one is chosen, that piece before and
 * after. The choice isn't held in these components: a tile toggles it in the rules module, and the
 * screen, the tiles and the comparison read it back through `useGame`. Nothing is enchanted by
 * choosing; that is left to the OK button, which hands the enchantment alone to `confirmEnchant`.
 * So the rules module has to know the chosen candidate by itself.
 */
import { applyEnchantment, getEnchantmentOfItem } from "../../../catalogue/enchantedGear";
import { itemForId } from "../../../catalogue/itemLookup";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import type { EnchantmentDefinition, ItemDefinition, ItemId } from "../../../content/items/types";
import { getItemImageFile } from "../../../player/knowledge/itemPictures";
import {
  closeEnchantChooser,
  confirmEnchant,
  type EnchantCandidate,
  enchantCandidates,
  getEnchantCandidate,
  isEnchantCandidateChosen,
  toggleEnchantCandidate,
} from "../../../rules/inventory/enchantItem";
import { translateText } from "../../../text/translate";
import { IconTextButton } from "../../../ui/buttons/IconTextButton";
import { HelpOverlayFrame } from "../../../ui/overlays/HelpOverlayFrame";
import { Picture } from "../../../ui/pictures/Picture";
import { Sign } from "../../../ui/pictures/Sign";
import { useGame } from "../../../ui/useGame";
import { ItemTileView } from "../../items/ItemTileView";
import styles from "./EnchantItemScreen.module.css";

/** Lets the player choose what to enchant, and shows what will come of it. */
export function EnchantItemScreen({ subject }: { readonly subject: ItemId }) {
  const enchantment = itemForId(subject);
  // Undefined while nothing is chosen, and then the comparison is left out. The hook sits inside
  // the call, so this line has to come before the early return below.
  const chosen = itemForId(useGame(getEnchantCandidate)?.itemId);
  // Besides turning away ids that are no enchantment, this check narrows the type, so that
  // `enchantment` can be passed on as an `EnchantmentDefinition`.
  if (enchantment?.kind !== "enchantment") return null;
  const title = translateText("Select an item to enchant:");
  return (
    <HelpOverlayFrame label={title} backdropColour="rgb(0 0 0 / 67%)" onBackdropTap={closeEnchantChooser}>
      <div className={styles.panel}>
        <h2 className={styles.title}>{title}</h2>
        <ItemTileView item={enchantment.id} />
        <Candidates enchantment={enchantment} />
        {chosen && <Comparison enchantment={enchantment} item={chosen} />}
      </div>
      <IconTextButton
        className={styles.ok}
        text={translateText("  OK  ")}
        fontSize={20}
        onTap={() => confirmEnchant(enchantment)}
      />
    </HelpOverlayFrame>
  );
}

/**
 * The key joins the id with `isWorn`, since the same item may be offered twice, once worn and once
 * not. With the id alone those two tiles would share a key.
 */
function Candidates({ enchantment }: { readonly enchantment: EnchantmentDefinition }) {
  const candidates = useGame(() => enchantCandidates(enchantment));
  return (
    <div className={styles.candidates}>
      {candidates.map((candidate) => (
        <CandidateTile key={`${candidate.itemId} ${candidate.isWorn}`} candidate={candidate} />
      ))}
    </div>
  );
}

function CandidateTile({ candidate }: { readonly candidate: EnchantCandidate }) {
  // Asked with the whole candidate and not with its id, so that a worn piece and an equal one that
  // isn't worn can be told apart.
  const isChosen = useGame(() => isEnchantCandidateChosen(candidate));
  const item = itemForId(candidate.itemId);
  if (!item) return null;
  // The enchantment that the piece has already, if there is one; its icon is laid over the picture
  // so that the player sees what is there before choosing.
  const present = getEnchantmentOfItem(item);
  return (
    <button
      type="button"
      className={styles.candidate}
      aria-label={getItemDisplayName(item)}
      aria-pressed={isChosen}
      onClick={() => toggleEnchantCandidate(candidate)}
    >
      <Picture name={getItemImageFile(item)} className={styles.picture} />
      {present && <Picture name={present.iconImage} className={styles.enchantment} />}
      {candidate.isWorn && <Sign name="player" className={styles.worn} />}
    </button>
  );
}

interface ComparisonProps {
  readonly enchantment: EnchantmentDefinition;
  readonly item: ItemDefinition;
}

/** The chosen piece as it is and as it will be. */
function Comparison({ enchantment, item }: ComparisonProps) {
  // The name is spoken once, with "Current selection." before it, and the visible name is hidden
  // from screen readers so that it isn't read twice. The second tile gets the id of what
  // `applyEnchantment` returns, so each enchanted form needs an id of its own that `ItemTileView`
  // can look up.
  const name = getItemDisplayName(item);
  return (
    <div className={styles.comparison}>
      <p className="only-spoken">{`${translateText("Current selection.")} ${name}`}</p>
      <p className={styles.name} aria-hidden>
        {name}
      </p>
      <section aria-label={translateText("Current stats.")}>
        <ItemTileView item={item.id} hideDescription />
      </section>
      <Sign name="down" className={styles.arrow} />
      <section aria-label={translateText("Stats after enchant.")}>
        <ItemTileView item={applyEnchantment(enchantment, item).id} hideDescription />
      </section>
    </div>
  );
}
