/*
 * Draws the sheet of one stack in two modes: looking at it, and confirming that it be deleted. The
 * mode lives in the rules module and is read here by `isDeleteConfirming`; it is passed down to
 * the card, and it swaps the foot with its bin for the two answers. The tutorial narrows the sheet
 * further, as long as its step isn't "completed". The parts read counts, bookmarks and pictures
 * for themselves through `useGame`, so the sheet passes down little more than the item.
 */
import type { CSSProperties } from "react";
import { enemyById } from "../../../catalogue/enemies";
import { isEdible } from "../../../catalogue/itemKinds";
import { itemForId } from "../../../catalogue/itemLookup";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import { droppedByEnemy } from "../../../content/combat/droppedByEnemy";
import { tidekeeper } from "../../../content/items/ids";
import type { ItemDefinition } from "../../../content/items/types";
import { countItemInInventory } from "../../../player/bags/bags";
import { itemLevelColour, itemLevelGlow } from "../../../player/knowledge/itemLevelColours";
import { getItemImageFileWithAlt, hasAltImage } from "../../../player/knowledge/itemPictures";
import { currentTutorialStep } from "../../../player/knowledge/tutorialStep";
import { rarityText } from "../../../rules/descriptions/itemRarity";
import { itemTitles } from "../../../rules/descriptions/itemTitles";
import {
  type ChosenStack,
  canActOnSheetItem,
  isBeginnerView,
  isDeleteConfirming,
  stepBackItemSheet,
} from "../../../rules/inventory/inventoryPage";
import {
  deleteSelectedItems,
  deleteStack,
  isBookmarked,
  toggleBookmark,
} from "../../../rules/inventory/sheetStack";
import { countMagnitudeColour, tones } from "../../../text/colours";
import { formatNumberForLocale, markedNumber } from "../../../text/formatNumbers";
import { translateText } from "../../../text/translate";
import { IconTextButton } from "../../../ui/buttons/IconTextButton";
import { LabeledIconButton } from "../../../ui/buttons/LabeledIconButton";
import { nextStep } from "../../../ui/buttons/nextStep";
import { HelpOverlayFrame } from "../../../ui/overlays/HelpOverlayFrame";
import { Picture } from "../../../ui/pictures/Picture";
import { Sign } from "../../../ui/pictures/Sign";
import { useGame } from "../../../ui/useGame";
import { ItemTileView } from "../../items/ItemTileView";
import styles from "./InventorySheet.module.css";
import { PearlSockets } from "./PearlSockets";
import { SheetActions } from "./SheetActions";
import { CurrentHealth, PotionPictures, RepairCost } from "./SheetExtras";

/** All about one stack, and everything that can be done with it. */
export function InventorySheet({ itemId, slotId }: ChosenStack) {
  const item = itemForId(itemId);
  // While this is true, the sheet drops what would distract from the question: the potion switch,
  // the enemy, the description and the foot. The name, the number and the text of the tile turn to
  // the bad tone.
  const deletes = useGame(isDeleteConfirming);
  // Decides whether the repair cost, or the pearl sockets of the Tidekeeper, are shown. The action
  // buttons don't depend on it here; `SheetActions` gets its own list.
  const canAct = useGame(() => canActOnSheetItem(itemId));
  // During the tutorial a tap on the backdrop doesn't step back, and the foot with bookmark and
  // bin is left out, so the stack can't be deleted from there.
  const isLesson = useGame(() => currentTutorialStep() !== "completed");
  if (!item) return null;
  // Most of the sheet's lookups start from the item, but this one goes from the item id to an
  // enemy id and then to the enemy. With no enemy found, the line "Dropped by:" is left out.
  const enemy = deletes ? undefined : enemyById(droppedByEnemy.get(itemId));
  return (
    <HelpOverlayFrame
      label={getItemDisplayName(item)}
      // The first lesson waits for the bag to be tried out.
      onBackdropTap={isLesson ? undefined : stepBackItemSheet}
      backdropColour="rgb(0 0 0 / 72%)"
      passTapsThrough
    >
      <div className={styles.sheet}>
        <div className={styles.item}>
          {hasAltImage(item) && !deletes && <PotionPictures item={item} />}
          {enemy && (
            <p className={styles.droppedBy}>
              {translateText("Dropped by:")}
              <b>{translateText(enemy.name)}</b>
            </p>
          )}
          <StackCard item={item} deletes={deletes} />
          <ItemTileView
            item={itemId}
            hideDescription={deletes}
            textColour={deletes ? tones.bad : undefined}
          />
          {item.kind === "unfinished" && canAct && <RepairCost cost={item.finishCost} />}
          {itemId === tidekeeper && canAct && <PearlSockets />}
          <SheetActions itemId={itemId} slotId={slotId} />
          {deletes && <DeleteAnswers name={getItemDisplayName(item)} />}
        </div>
        {!deletes && !isLesson && <Foot item={item} />}
      </div>
    </HelpOverlayFrame>
  );
}

/**
 * `deletes` is handed down and not read again, so that card and sheet can't be in different modes
 * within one render.
 */
interface StackCardProps {
  readonly item: ItemDefinition;
  readonly deletes: boolean;
}

/** Name, picture and number, in the light of the item's level. */
function StackCard({ item, deletes }: StackCardProps) {
  // The count of this item in the inventory, not of a single slot. It may be 0 while the sheet is
  // open, which is why the bookmark has a grey for counts below 1.
  const count = useGame(() => countItemInInventory(item.id));
  const picture = useGame(() => getItemImageFileWithAlt(item));
  const hasBookmark = useGame(() => isBookmarked(item.id));
  const titles = itemTitles(item);
  // The cast is needed because `CSSProperties` doesn't know custom properties such as `--glow`.
  // The variable is set on the card for its stylesheet, while `color` is inherited by the texts
  // that set none of their own.
  const look = {
    "--glow": itemLevelGlow(item.id),
    color: deletes ? tones.bad : countMagnitudeColour(count),
  } as CSSProperties;
  // The mark before the number tells the mode: "x" for what is held, "-" for what would go. The
  // count is the same in both modes, so a stack of 12 is marked with "x" at first and with "-"
  // once deletion is being confirmed.
  const number = markedNumber(deletes ? "-" : "x", formatNumberForLocale(count));
  // One hidden paragraph speaks name, number and rarity together. The visible titles and the
  // amount are `aria-hidden`, so a change to what is shown has to be made in the spoken line as
  // well.
  return (
    <div className={styles.card} style={look}>
      <p className="only-spoken">{`${getItemDisplayName(item)} ${number}\n${rarityText(item.id)}`}</p>
      {hasBookmark && (
        <span className={styles.bookmark} style={{ color: count < 1 ? "#999999" : itemLevelColour(item.id) }}>
          <Sign name="bookmarked" />
        </span>
      )}
      <div className={styles.titles} aria-hidden>
        {titles.above && <p className={styles.aside}>{titles.above}</p>}
        <p className={styles.name}>{titles.name}</p>
        {titles.below && <p className={styles.aside}>{titles.below}</p>}
      </div>
      <p className={styles.amount} aria-hidden>
        <Picture name={picture} className={styles.picture} />
        {number}
      </p>
    </div>
  );
}

/**
 * Cancel uses the same step back as a tap on the backdrop, and it works during the tutorial too,
 * when the backdrop doesn't answer. Delete calls `deleteStack`, whereas the bin in `Foot` calls
 * `deleteSelectedItems`; keep the two apart.
 */
function DeleteAnswers({ name }: { readonly name: string }) {
  return (
    <div className={styles.answers} {...nextStep(translateText("Delete: {}", name))}>
      <IconTextButton text={translateText("Cancel")} colour="#252525" onTap={stepBackItemSheet} />
      <IconTextButton text={translateText("Delete")} sign="delete" colour="#b3261e" onTap={deleteStack} />
    </div>
  );
}

/** What can be done with any stack, and for food, whether there is a need to eat. */
function Foot({ item }: { readonly item: ItemDefinition }) {
  const hasBookmark = useGame(() => isBookmarked(item.id));
  // Beginners get no bookmark button. An empty span takes its place, as it does for the health, so
  // the foot has three children in each case and the bin remains the last.
  const isBeginner = useGame(isBeginnerView);
  // Health matters just for food that can be acted on now. For anything that isn't edible, the
  // second question isn't asked.
  const canEat = useGame(() => isEdible(item) && canActOnSheetItem(item.id));
  return (
    <div className={styles.foot}>
      {isBeginner ? (
        <span />
      ) : (
        <LabeledIconButton
          sign={hasBookmark ? "bookmarked" : "notBookmarked"}
          label={translateText("Bookmark item")}
          does={hasBookmark ? "unmark" : "mark"}
          onTap={() => toggleBookmark([item.id])}
        />
      )}
      {canEat ? <CurrentHealth /> : <span />}
      <div className={styles.right}>
        <LabeledIconButton
          sign="delete"
          label={translateText("Delete item")}
          colour="#b3261e"
          pressedColour="#7a1712"
          scale={0.9}
          onTap={deleteSelectedItems}
        />
      </div>
    </div>
  );
}
