/** The app store's own question for a review. Whether it really shows is up to the store. */
export interface StoreReview {
  isAvailable(): Promise<boolean>;
  ask(): Promise<void>;
}

export class MemoryStoreReview implements StoreReview {
  available = true;
  timesAsked = 0;

  isAvailable = async () => this.available;
  ask = async () => {
    this.timesAsked += 1;
  };
}
