import { goldBar } from "../../content/items/ids";
import { translateText } from "../../text/translate";
import { ItemNote } from "./ItemNote";

/** Why the forge makes no gold armour yet. */
export function GoldItemsNotice() {
  return (
    <ItemNote
      card="GoldItemsNotice"
      item={goldBar}
      texts={[
        translateText("The knowledge of how to turn soft gold into strong armor has been lost to time."),
        translateText("To make a gold item, you'll first need to discover the instructions."),
      ]}
    />
  );
}
