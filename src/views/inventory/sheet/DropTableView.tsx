/*
 * Lists what one container can drop, a row for each drop that has an item, and lays the details of
 * a tapped drop over the list. The tapped drop is held in local state, so closing the details just
 * clears that state and leaves the list as it was, while a tap on the backdrop closes the whole
 * card by its name. Rows and details get their colour from the same chance through
 * `containerDropRarity`, so the two agree.
 */
import { useState } from "react";
import { itemForId } from "../../../catalogue/itemLookup";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import type { ItemId } from "../../../content/items/types";
import { getItemImageFile } from "../../../player/knowledge/itemPictures";
import { containerDropRarity, dropChanceText, possibleDrops } from "../../../rules/inventory/dropTable";
import { closeCard } from "../../../state/pages/pages";
import { HelpCard } from "../../../ui/overlays/HelpCard";
import { HelpOverlayFrame } from "../../../ui/overlays/HelpOverlayFrame";
import { useGame } from "../../../ui/useGame";
import { ItemDetails } from "../../items/ItemDetails";
import { DropChance, DropRow } from "./DropRow";
import styles from "./DropTableView.module.css";

/**
 * A tuple read by position: item id, count, chance. The details above the list take places 0 and 2
 * directly, so a change of order in `possibleDrops` must be followed there too.
 */
type Drop = ReturnType<typeof possibleDrops>[number];

/** All that a container can hold, and how rare it is. */
export function DropTableView({ subject: container }: { readonly subject: ItemId }) {
  const [chosen, setChosen] = useState<Drop>();
  const drops = useGame(() => possibleDrops(container));
  const item = itemForId(container);
  // Must stay below the hooks, since React needs the same hooks in the same order at each render.
  if (!item) return null;
  const name = getItemDisplayName(item);
  return (
    <HelpOverlayFrame
      label={name}
      onBackdropTap={() => closeCard("DropTableView")}
      extraLayers={
        chosen && (
          <ItemDetails
            item={chosen[0]}
            concealWoodlandArt
            onClose={() => setChosen(undefined)}
            extraContent={
              <DropChance colour={containerDropRarity(chosen[2]).colour} chance={dropChanceText(chosen[2])} />
            }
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
 * A drop whose id leads to no item gives no row, but the rest of the list still shows.
 */
function ContainerDropRow({ drop, onTap }: { readonly drop: Drop; readonly onTap: () => void }) {
  const [id, count, chance] = drop;
  const item = itemForId(id);
  if (!item) return null;
  return (
    <DropRow
      picture={getItemImageFile(item)}
      name={getItemDisplayName(item)}
      item={id}
      count={count}
      rarity={containerDropRarity(chance)}
      onTap={onTap}
    />
  );
}
