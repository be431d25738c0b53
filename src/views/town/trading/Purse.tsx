/*
 * Draws how much the player holds of the currencies the current partner takes. Purse decides which
 * currencies appear, and each Currency then looks up its own item and count. It puts the amount
 * out twice, as a sentence for screen readers and as a picture with a counting number that
 * aria-hidden keeps from them.
 */
import { itemForId } from "../../../catalogue/itemLookup";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import { ancientCoin, rareShell } from "../../../content/items/ids";
import type { ItemId } from "../../../content/items/types";
import { tradePartnerShadowBroker } from "../../../content/town/ids";
import { countItemInInventory } from "../../../player/bags/bags";
import { currentTradingPartner } from "../../../rules/town/trading/tradeOffers";
import { formatAbbreviatedCount } from "../../../text/formatNumbers";
import { translateText } from "../../../text/translate";
import { CountingNumber } from "../../../ui/CountingNumber";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import styles from "./Purse.module.css";

/** What the player can pay with here. */
export function Purse() {
  // Rare shells are shown with whichever partner is there; ancient coins join them only with the
  // shadow broker.
  const takesCoins = useGame(() => currentTradingPartner().id === tradePartnerShadowBroker);
  return (
    <div className={styles.purse}>
      <Currency item={rareShell} />
      {takesCoins && <Currency item={ancientCoin} />}
    </div>
  );
}

function Currency({ item: id }: { readonly item: ItemId }) {
  // Read before the early return below, since React needs the same hooks in the same order on
  // every draw.
  const count = useGame(() => countItemInInventory(id));
  const item = itemForId(id);
  if (!item) return null;
  return (
    <p className={styles.currency}>
      <span className="only-spoken">
        {translateText("You have {} {}", formatAbbreviatedCount(count), getItemDisplayName(item))}
      </span>
      <Picture name={item.imageFile} className={styles.picture} />
      <span aria-hidden>
        x <CountingNumber value={count} format={formatAbbreviatedCount} />
      </span>
    </p>
  );
}
