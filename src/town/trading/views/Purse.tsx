import { ancientCoin, rareShell } from "../../../items/data/ids";
import type { ItemId } from "../../../items/types";
import { countItemInInventory } from "../../../player/bags/bags";
import { itemForId } from "../../../records/itemLookup";
import { getItemDisplayName } from "../../../records/itemNames";
import { formatAbbreviatedCount } from "../../../text/formatNumbers";
import { translateText } from "../../../text/translate";
import { CountingNumber } from "../../../ui/CountingNumber";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import { tradePartnerShadowBroker } from "../../data/ids";
import { currentTradingPartner } from "../tradeOffers";
import styles from "./Purse.module.css";

/** What the player can pay with here. */
export function Purse() {
  const takesCoins = useGame(() => currentTradingPartner().id === tradePartnerShadowBroker);
  return (
    <div className={styles.purse}>
      <Currency item={rareShell} />
      {takesCoins && <Currency item={ancientCoin} />}
    </div>
  );
}

function Currency({ item: id }: { readonly item: ItemId }) {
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
