import { itemForId } from "../../items/itemLookup";
import { getItemDisplayName } from "../../items/itemNames";
import { translateText } from "../../text/translate";
import { bagInSlot } from "../bagContents";

type Id = string | number;

interface Operation {
  readonly source: { readonly id: Id } | null;
  readonly target: { readonly id: Id } | null;
}

/** What a stack or a tab is called; tabs are "bag" and the number of their place. */
function nameOf(thing: { readonly id: Id } | null) {
  if (!thing) return "";
  const item =
    typeof thing.id === "number" ? itemForId(thing.id) : bagInSlot(Number(thing.id.split(" ")[1]))?.kind;
  return item ? getItemDisplayName(item) : "";
}

/** What a screen reader says while a stack is carried. */
export function dragAnnouncements() {
  return {
    screenReaderInstructions: {
      draggable: translateText(
        "Press space to lift it, the arrow keys to move it, and space again to put it down.",
      ),
    },
    announcements: {
      dragstart: ({ operation }: { operation: Operation }) =>
        translateText("{} lifted", nameOf(operation.source)),
      dragover: ({ operation: { source, target } }: { operation: Operation }) =>
        target && target.id !== source?.id ? nameOf(target) : undefined,
      dragend: ({ operation }: { operation: Operation }) =>
        translateText("{} put down", nameOf(operation.source)),
    },
  };
}
