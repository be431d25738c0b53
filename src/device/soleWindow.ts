/** Lets one window at a time play the game. */
export interface SoleWindow {
  /** True when no other window plays; this one then holds the game until it closes. */
  claim(lost: () => void): Promise<boolean>;
  /** Takes the game from the other window, whose `lost` is called. */
  takeOver(lost: () => void): Promise<void>;
}

export const onlyWindow: SoleWindow = {
  claim: async () => true,
  takeOver: async () => {},
};
