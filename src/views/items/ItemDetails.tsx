import type { CSSProperties, ReactNode } from "react";
import { itemForId } from "../../catalogue/itemLookup";
import { woodlandArtItems } from "../../content/items/itemSets";
import type { ItemBase, ItemId } from "../../content/items/types";
import { countItemInInventory } from "../../player/bags/bags";
import { itemLevelGlow } from "../../player/knowledge/itemLevelColours";
import { getItemImageFile } from "../../player/knowledge/itemPictures";
import { petForId } from "../../player/levels/pets";
import { itemTitles } from "../../rules/descriptions/itemTitles";
import { goToItemSource, hasItemSource } from "../../rules/navigation/goToItemSource";
import type { ItemCardOptions } from "../../state/pages/cards";
import { countMagnitudeColour, tones } from "../../text/colours";
import { formatNumberForLocale } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { Picture } from "../../ui/pictures/Picture";
import { useGame } from "../../ui/useGame";
import { BulletNote } from "./BulletNote";
import styles from "./ItemDetails.module.css";
import { ItemTileView } from "./ItemTileView";

interface ItemDetailsProps extends ItemCardOptions {
  readonly item: ItemId;
  /** Runs on a tap anywhere, and once the player has gone to where the item is got. */
  readonly onClose: () => void;
  /** What the opener has to add, below all else. */
  readonly extraContent?: ReactNode;
  /** Doesn't tell which piece of woodland art it is. */
  readonly concealWoodlandArt?: boolean;
}

/** All about one item or pet, laid over the page. */
export function ItemDetails(props: ItemDetailsProps) {
  const { item: id, onClose, extraContent, offerGoToLocation = false, concealWoodlandArt = false } = props;
  const canGo = useGame(() => offerGoToLocation && hasItemSource(id));
  const pet = petForId(id);
  const item = pet ?? itemForId(id);
  if (!item) return null;
  const isConcealed = concealWoodlandArt && woodlandArtItems.includes(id);
  const titles = isConcealed ? { name: translateText("Woodland Art") } : itemTitles(item);
  return (
    <HelpOverlayFrame
      label={titles.name}
      backdropColour="rgb(0 0 0 / 85%)"
      onBackdropTap={onClose}
      passTapsThrough
    >
      <div className={styles.content}>
        <Portrait
          item={item}
          titles={titles}
          picture={isConcealed ? "woodland_art.png" : undefined}
          showInventoryCount={props.showInventoryCount}
        />
        {pet ? (
          <BulletNote text={translateText(pet.bonusText)} className={styles.petBonus} />
        ) : (
          <ItemTileView
            item={id}
            showSources={props.showSources}
            showRequiredLevel={props.showRequiredLevel}
          />
        )}
        {canGo && (
          <div className={styles.goThere}>
            <LabeledIconButton
              sign="goThere"
              signColour={tones.good}
              label={translateText("go to item location")}
              onTap={() => {
                if (goToItemSource(id)) onClose();
              }}
            />
          </div>
        )}
        {extraContent}
      </div>
    </HelpOverlayFrame>
  );
}

interface PortraitProps {
  readonly item: ItemBase;
  readonly titles: ReturnType<typeof itemTitles>;
  readonly picture: string | undefined;
  readonly showInventoryCount: boolean | undefined;
}

/** Name and picture, in the light of the item's level. */
function Portrait({ item, titles, picture, showInventoryCount = false }: PortraitProps) {
  const ownPicture = useGame(() => getItemImageFile(item));
  const count = useGame(() => countItemInInventory(item.id));
  const look = {
    "--glow": itemLevelGlow(item.id),
    color: showInventoryCount ? countMagnitudeColour(count) : undefined,
  } as CSSProperties;
  const isBuilding = "kind" in item && item.kind === "townBuilding";
  return (
    <div className={styles.card} style={look}>
      {titles.above && <p className={styles.above}>{titles.above}</p>}
      <h2 className={styles.name}>{titles.name}</h2>
      {titles.below && <p className={styles.below}>{titles.below}</p>}
      <div className={styles.stage}>
        <Picture name={picture ?? ownPicture} className={isBuilding ? styles.building : styles.picture} />
        {showInventoryCount && (
          <span className={styles.count}>
            <span aria-hidden>x {formatNumberForLocale(count)}</span>
            <span className="only-spoken">
              {translateText("Number in inventory: {}", formatNumberForLocale(count))}
            </span>
          </span>
        )}
      </div>
    </div>
  );
}
