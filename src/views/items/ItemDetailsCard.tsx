import type { CardSubjects } from "../../state/pages/cards";
import { closeCard } from "../../state/pages/pages";
import { ItemDetails } from "./ItemDetails";

/** The card that `openItemCard` opens. */
export function ItemDetailsCard({ subject }: { readonly subject: CardSubjects["ItemDetailsCard"] }) {
  return <ItemDetails {...subject} onClose={() => closeCard("ItemDetailsCard")} />;
}
