/*
 * Shows the sockets of the Tidekeeper as buttons, either empty with a plus or filled with a pearl
 * and its percentage. What is in them is read from the rules module, and a tap goes back there
 * with the socket's index, whether it is filled or not. So the order of `pearlSockets` has to
 * match what `tapPearlSocket` expects.
 */
import { itemForId } from "../../../catalogue/itemLookup";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import { blackPearl, tidekeeper } from "../../../content/items/ids";
import type { ItemId } from "../../../content/items/types";
import { pearlSockets, tapPearlSocket } from "../../../rules/inventory/tidekeeperPearls";
import { translateText } from "../../../text/translate";
import { LabeledIconButton } from "../../../ui/buttons/LabeledIconButton";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import styles from "./PearlSockets.module.css";

const socketWidth = "calc(11 * var(--h))";

/** The three places for pearls in the Tidekeeper. */
export function PearlSockets() {
  // An empty socket is kept as null in this list and turned back to undefined for `PearlSocket`.
  // The index can serve as key because a socket is known by its place, not by its pearl.
  const pearls = useGame(() => pearlSockets.map(({ get }) => get() ?? null));
  return (
    <div className={styles.sockets}>
      {pearls.map((pearl, index) => (
        <PearlSocket key={index} pearl={pearl ?? undefined} onTap={() => tapPearlSocket(index)} />
      ))}
    </div>
  );
}

interface PearlSocketProps {
  readonly pearl: ItemId | undefined;
  readonly onTap: () => void;
}

function PearlSocket({ pearl, onTap }: PearlSocketProps) {
  const item = itemForId(pearl);
  const keeper = itemForId(tidekeeper);
  // An unknown pearl is treated like an empty socket. `keeper` is needed just for the label of a
  // filled one, but has to be checked for the types.
  if (!item || !keeper) {
    return (
      <LabeledIconButton
        label={translateText("add pearl")}
        sign="plus"
        width={socketWidth}
        margins={[0, 0]}
        onTap={onTap}
      />
    );
  }
  // The percentage is written out here and not taken from the item: 25% for `blackPearl`, 5% for
  // any other pearl. If the rules change, these texts must change with them.
  return (
    <LabeledIconButton
      label={translateText("Remove {} from {}", getItemDisplayName(item), getItemDisplayName(keeper))}
      width={socketWidth}
      margins={[0, 0]}
      onTap={onTap}
    >
      <span className={styles.filled}>
        <Picture name={item.imageFile} className={styles.pearl} />
        {pearl === blackPearl ? "25%" : "5%"}
      </span>
    </LabeledIconButton>
  );
}
