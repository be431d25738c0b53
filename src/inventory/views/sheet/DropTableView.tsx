/*
 * Shows what a container may drop as a list of rows in an overlay. Tapping a row stores that drop
 * in `chosen`, which lays the item's details and its exact chance over the list; closing the
 * details clears it again. Rows and details both take their colour from `containerDropRarity`, so
 * they agree.
 */
import { type CSSProperties, useState } from "react";
import { itemLevelColour } from "../../../items/itemLevelColours";
import { ItemDetails } from "../../../items/views/ItemDetails";
import { getItemImageFile } from "../../../player/knowledge/itemPictures";
import { itemForId } from "../../../records/itemLookup";
import { getItemDisplayName } from "../../../records/itemNames";
import { setOverlayPage } from "../../../state/pages";
import { translateText } from "../../../text/translate";
import { HelpCard } from "../../../ui/overlays/HelpCard";
import { HelpOverlayFrame } from "../../../ui/overlays/HelpOverlayFrame";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import { chanceText, containerDropRarity, possibleDrops } from "../../dropTable";
import styles from "./DropTableView.module.css";

/**
 * A tuple of item id, count and chance. All three joined make the row's key, so one item can be
 * listed with several counts, but two drops alike in all three would clash.
 */
type Drop = ReturnType<typeof possibleDrops>[number];

/** All that a container can hold, and how rare it is. */
export function DropTableView({ subject: container }: { readonly subject: number }) {
  // Holds the whole drop, not just the item's id, because the details need its chance as well.
  const [chosen, setChosen] = useState<Drop>();
  const drops = useGame(() => possibleDrops(container));
  const item = itemForId(container);
  // An unknown container shows nothing; the hooks above have to run first even so.
  if (!item) return null;
  const name = getItemDisplayName(item);
  return (
    <HelpOverlayFrame
      label={name}
      onBackdropTap={() => setOverlayPage(undefined)}
      extraLayers={
        chosen && (
          <ItemDetails
            item={chosen[0]}
            concealWoodlandArt
            onClose={() => setChosen(undefined)}
            extraContent={<DropChance chance={chosen[2]} />}
          />
        )
      }
    >
      <HelpCard dark title={name} className={styles.card}>
        <div>
          {drops.map((drop) => (
            <ContainerDropRow key={drop.join(" ")} drop={drop} onTap={() => setChosen(drop)} />
          ))}
        </div>
      </HelpCard>
    </HelpOverlayFrame>
  );
}

/**
 * One drop as a button. Its label speaks the count and the rarity word, which the eye gets from
 * the number on the picture and from the coloured bar.
 */
function ContainerDropRow({ drop, onTap }: { readonly drop: Drop; readonly onTap: () => void }) {
  const [id, count, chance] = drop;
  const item = itemForId(id);
  // A drop whose item can't be found is left out of the list, without an error.
  if (!item) return null;
  // `bar` is a fraction of the full height: 0.25 gives a bar of 25%.
  const { word, colour, bar } = containerDropRarity(chance);
  const name = getItemDisplayName(item);
  return (
    <button
      type="button"
      className={styles.row}
      aria-label={`${count} x ${name} (${translateText(word)})`}
      onClick={onTap}
    >
      <span className={styles.barSpace}>
        <span className={styles.bar} style={{ background: colour, height: `${100 * bar}%` }} />
      </span>
      <span className={styles.pictured}>
        <Picture name={getItemImageFile(item)} className={styles.picture} />
        {count > 1 && <span className={styles.count}>{count}</span>}
      </span>
      <span className={styles.name} style={{ "--level": itemLevelColour(id, "bright") } as CSSProperties}>
        {name}
      </span>
    </button>
  );
}

/**
 * The extra part of the item's details: the chance as text, where the row had only a bar and a
 * colour.
 */
function DropChance({ chance }: { readonly chance: number }) {
  return (
    <div className={styles.chance}>
      <span className={styles.chanceTitle} style={{ borderColor: containerDropRarity(chance).colour }}>
        {translateText("Drop Chance")}
      </span>
      {chanceText(chance)}
    </div>
  );
}
