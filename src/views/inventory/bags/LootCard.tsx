/*
 * Shows what a container gave, with a time of arrival for each find. The finds are split into
 * common and rare, arrivalTimes takes both groups, and useArrival gives the wait for each find and
 * a way to cut the show short.
 */
import { itemForId } from "../../../catalogue/itemLookup";
import { getItemImageFile } from "../../../player/knowledge/itemPictures";
import { isRareInContainer } from "../../../rules/inventory/dropTable";
import { type LootSummary, stepBackItemSheet } from "../../../rules/inventory/inventoryPage";
import { translateText } from "../../../text/translate";
import { arrivalTimes } from "../../../ui/celebration/arrivalTimes";
import { Gains, GainsHead, ItemGain } from "../../../ui/celebration/Gains";
import { useArrival } from "../../../ui/celebration/useArrival";
import { HelpOverlayFrame } from "../../../ui/overlays/HelpOverlayFrame";
import { Picture } from "../../../ui/pictures/Picture";
import styles from "./LootCard.module.css";

/** What came out of a chest, one after the other, the rarest last. A tap shows all at once, the next one closes it. */
export function LootCard({ container, finds }: LootSummary) {
  const chest = itemForId(container);
  const isRare = ([item]: LootSummary["finds"][number]) => isRareInContainer(container, item);
  // With A common, B rare and C common, the groups are [A, C] and [B]. Filtering keeps the same
  // find objects, so timeOf is later asked about the very ones passed in here.
  const { timeOf, end } = useArrival(
    arrivalTimes(
      finds.filter((find) => !isRare(find)),
      finds.filter(isRare),
    ),
  );
  // A truthy end() uses up the tap; only otherwise does it step back. The item is the key, so it
  // has to be unique among the finds.
  return (
    <HelpOverlayFrame
      label={translateText("Received")}
      backdropColour="#101010"
      onBackdropTap={() => end() || stepBackItemSheet()}
      passTapsThrough
    >
      <div className={styles.loot}>
        <GainsHead>{chest && <Picture name={getItemImageFile(chest)} className={styles.chest} />}</GainsHead>
        <Gains>
          {finds.map((find) => (
            <ItemGain
              key={find[0]}
              item={find[0]}
              count={find[1]}
              isFind={isRare(find)}
              arrivesAfter={timeOf(find)}
            />
          ))}
        </Gains>
      </div>
    </HelpOverlayFrame>
  );
}
