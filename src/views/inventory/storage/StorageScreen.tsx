/*
 * Puts the storage screen together: title, contents of the open bag, a hint, the plan of slots,
 * and a bar to close it or to switch previews. The open slot and the marked slot live in the
 * storage rules, and the parts read them separately; just the help and the tapped item are local
 * state here. Dragging is loaded lazily as an extra, so the screen can be used before it is there.
 */
import { lazy, Suspense, useRef, useState } from "react";
import { itemForId } from "../../../catalogue/itemLookup";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import type { ItemId } from "../../../content/items/types";
import { bagInSlot } from "../../../player/bags/bagContents";
import {
  canUnequipMarkedBag,
  closeStorage,
  getMarkedStorageSlot,
  getStorageSlot,
  unequipMarkedBag,
} from "../../../rules/inventory/storage";
import { showMessage } from "../../../state/notices";
import { getShowContentsInStorage, setShowContentsInStorage } from "../../../state/values";
import { translateText } from "../../../text/translate";
import { IconTextButton } from "../../../ui/buttons/IconTextButton";
import { LabeledIconButton } from "../../../ui/buttons/LabeledIconButton";
import { HelpCard } from "../../../ui/overlays/HelpCard";
import { HelpOverlayFrame } from "../../../ui/overlays/HelpOverlayFrame";
import { useGame } from "../../../ui/useGame";
import { StorageContents } from "./StorageContents";
import { StorageItemCard } from "./StorageItemCard";
import { StoragePlan } from "./StoragePlan";
import styles from "./StorageScreen.module.css";

/** When it doesn't arrive, things still move by taps. */
const StorageDragging = lazy(() => import("./StorageDragging").catch(() => ({ default: () => <></> })));

/**
 * These two read the game at the moment of the call, so they are called inside `useGame`; called
 * outside it, the component wouldn't follow later changes.
 */
const openBag = () => bagInSlot(getStorageSlot());
const markedBag = () => bagInSlot(getMarkedStorageSlot());

/** A plan of all bags and boxes, also of those at home, to look into them and to put things elsewhere. */
export function StorageScreen() {
  // Set on the panel that holds title, contents and plan, and given to the dragging part. The bar
  // lies outside that panel.
  const screen = useRef<HTMLDivElement>(null);
  const [helps, setHelps] = useState(false);
  // Compared with undefined when the layers are drawn, so that no item id is taken for "nothing
  // chosen" by being falsy.
  const [chosenItem, setChosenItem] = useState<ItemId>();
  return (
    <HelpOverlayFrame
      label={translateText("Storage")}
      onBackdropTap={closeStorage}
      extraLayers={
        <>
          {chosenItem !== undefined && (
            <StorageItemCard item={chosenItem} onClose={() => setChosenItem(undefined)} />
          )}
          {helps && <StorageHelp onClose={() => setHelps(false)} />}
        </>
      }
    >
      <div className={styles.panel} data-ground="wood" ref={screen}>
        <StorageTitle onHelp={() => setHelps(true)} />
        <StorageContents onTap={setChosenItem} />
        <StorageHint />
        <StoragePlan />
        <Suspense>
          <StorageDragging screen={screen} />
        </Suspense>
      </div>
      <StorageBar />
    </HelpOverlayFrame>
  );
}

function StorageTitle({ onHelp }: { readonly onHelp: () => void }) {
  // Stacks held against slots of the open bag, such as "5/20". There is no fallback to the marked
  // bag as there is for the name, so the usage is blank while just a bag is marked.
  const usage = useGame(() => {
    const bag = openBag();
    return bag && `${bag.stacks.size}/${bag.kind.slots}`;
  });
  // The open bag comes first, then the marked one. With neither, the title says that no bag is
  // selected.
  const kind = useGame(() => (openBag() ?? markedBag())?.kind);
  // The first key of the same bag that gave the name. For an empty bag or none it is undefined,
  // and the spoken title leaves out the "First Item" part.
  const first = itemForId(useGame(() => [...((openBag() ?? markedBag())?.stacks.keys() ?? [])][0]));
  const name = kind ? getItemDisplayName(kind) : translateText("No Bag Selected");
  return (
    <div className={styles.head}>
      <LabeledIconButton sign="help" label={translateText("Storage Help")} margins={[0, 0]} onTap={onHelp} />
      <h2 className={styles.title}>
        <span aria-hidden>{name}</span>
        <span className="only-spoken">
          {kind ? translateText("Selected Bag: {}", name) : name}
          {first && translateText("\nFirst Item: {}", getItemDisplayName(first))}
        </span>
      </h2>
      <span className={styles.usage}>
        {usage && <span className="only-spoken">{translateText("Selected bag usage: {}", usage)}</span>}
        <span aria-hidden>{usage}</span>
      </span>
    </div>
  );
}

/** What can be done next. */
function StorageHint() {
  const isMarking = useGame(() => getMarkedStorageSlot() !== undefined);
  // Asked for apart from the marking: a marked bag that can't be unequipped shows the swap hint
  // alone.
  const canUnequip = useGame(canUnequipMarkedBag);
  const showsContents = useGame(() => (openBag()?.stacks.size ?? 0) > 0);
  // Marking goes before the test for contents, so the swap hint shows even when the open bag has
  // stacks.
  if (isMarking) {
    return (
      <div className={styles.hint}>
        {canUnequip && (
          <IconTextButton text={translateText("Unequip")} textColour="var(--text)" onTap={unequipMarkedBag} />
        )}
        <p>{translateText("tap a space to swap")}</p>
      </div>
    );
  }
  // `StorageContents` renders its list under this same condition, so the general hint shows just
  // when the list doesn't.
  if (showsContents) return null;
  const hint = "• tap to select a bag\n• drag and drop to move items\n• long-tap to swap bags";
  return <p className={styles.hint}>{translateText(hint)}</p>;
}

function StorageBar() {
  const showsContents = useGame(getShowContentsInStorage);
  // `showsContents` is the value before the tap. So when it is true, the setting becomes false and
  // the message says "OFF".
  const toggle = () => {
    setShowContentsInStorage(!showsContents);
    showMessage(translateText("Show Contents: {}", translateText(showsContents ? "OFF" : "ON")));
  };
  return (
    <div className={styles.bar}>
      <LabeledIconButton
        sign="cross"
        signColour="var(--closing)"
        label={translateText("close")}
        onTap={closeStorage}
      />
      <LabeledIconButton
        sign={showsContents ? "shown" : "hidden"}
        label={translateText("Show Contents")}
        does={showsContents ? "hide" : "show"}
        onTap={toggle}
      />
    </div>
  );
}

/**
 * Kept untranslated, since a line is both the key for React and the text to translate, which
 * happens at each render. The lines must differ from one another.
 */
const helpLines = [
  "- Tap to select a bag",
  "- Drag and drop to move items",
  "- Long-tap to swap/rearrange bags",
];

/**
 * An overlay of its own above the storage screen: a tap on its backdrop calls `onClose`, which
 * clears `helps`, and the storage beneath stays open.
 */
function StorageHelp({ onClose }: { readonly onClose: () => void }) {
  const title = translateText("Storage Help");
  return (
    <HelpOverlayFrame label={title} onBackdropTap={onClose} passTapsThrough>
      <HelpCard>
        <h2 className={styles.helpTitle}>{title}</h2>
        {helpLines.map((line) => (
          <p key={line} className={styles.helpLine}>
            {translateText(line)}
          </p>
        ))}
      </HelpCard>
    </HelpOverlayFrame>
  );
}
