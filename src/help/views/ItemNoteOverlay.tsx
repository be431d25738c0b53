import { goldBar } from "../../items/data/ids";
import type { ItemId } from "../../items/types";
import { getUpgradeCurrentValue } from "../../player/levels/perks";
import { legacyGoldRush } from "../../progression/data/ids";
import { materialName } from "../../records/itemNames";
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
