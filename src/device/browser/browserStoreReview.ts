import type { StoreReview } from "../storeReview";

declare global {
  interface Window {
    /** A phone app that shows the game in a page of its own can lend it the store's question. */
    readonly phoneStoreReview?: StoreReview;
  }
}

/** A page belongs to no store. */
const noStore: StoreReview = { isAvailable: async () => false, ask: async () => {} };

export const browserStoreReview = window.phoneStoreReview ?? noStore;
