import { goldBar } from "../../items/data/ids";
import { getUpgradeCurrentValue } from "../../player/levels/perks";
import { legacyGoldRush } from "../../progression/data/ids";
import { nameOfItem } from "../../records/itemNames";
import { translateText } from "../../text/translate";
import { ItemNote } from "./ItemNote";

/** Why a soft metal makes no weapons or tools; the subject is its bar. */
export function ItemNoteOverlay({ subject: id }: { readonly subject: number }) {
  const makesWeapons = id === goldBar && getUpgradeCurrentValue(legacyGoldRush) > 0;
  const metal = nameOfItem(id).split(" ")[0];
  const text = translateText(
    "{} is a soft metal and can't be used to {}",
    metal ?? "",
    translateText(makesWeapons ? "make tools." : "make weapons or tools."),
  );
  return <ItemNote card="ItemNoteOverlay" item={id} texts={[text]} />;
}
