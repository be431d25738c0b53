import type { ComponentType } from "react";
import { OpenedItemCard } from "../items/views/ItemDetailsCard";
import { WoodcuttingScreen } from "../skills/views/WoodcuttingScreen";
import type { AppState } from "../state/types";
import { LetterOverlay } from "../town/views/LetterView";

/**
 * What the body of the game shows for each page. A page without a line tells that it is still to come.
 * A page takes no properties: it asks the rules for what it shows, and leaves by `selectPage` or `dismissAll`.
 */
export const pageScreens: { readonly [Page in AppState]?: ComponentType } = {
  woodcutting: WoodcuttingScreen,
};

/** Takes what it is about, and closes itself. */
type NamedView = ComponentType<{ readonly subject: never }>;

/**
 * All that is opened by its name over a page: cards (`openCard`, `announceCard`, `openScreen`, closed by
 * `closeCard`), overlay pages (`setOverlayPage`) and the card of one item (`setItemDetailOverlay`).
 */
export const namedViews: Readonly<Record<string, NamedView>> = {
  ItemDetailsCard: OpenedItemCard,
  LetterOverlay,
};
