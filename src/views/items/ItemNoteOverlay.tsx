import { materialName } from "../../catalogue/itemNames";
import { goldBar } from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import { legacyGoldRush } from "../../content/progression/ids";
import { getUpgradeCurrentValue } from "../../player/levels/perks";
import { translateText } from "../../text/translate";
import { ItemNote } from "./ItemNote";

/** Why a soft metal makes no weapons or tools; the subject is its bar. */
export function ItemNoteOverlay({ subject: id }: { readonly subject: ItemId }) {
  const makesWeapons = id === goldBar && getUpgradeCurrentValue(legacyGoldRush) > 0;
  const text = makesWeapons
    ? "{} is a soft metal and can't be used to make tools."
    : "{} is a soft metal and can't be used to make weapons or tools.";
  return <ItemNote card="ItemNoteOverlay" item={id} texts={[translateText(text, materialName(id))]} />;
}
