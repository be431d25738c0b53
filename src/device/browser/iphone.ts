/** Only iPhones and iPads know this property: whether the game was opened from the home screen. */
const { standalone } = navigator as { standalone?: boolean };

export const isIPhone = standalone !== undefined;
export const isOnHomeScreenOfIPhone = standalone === true;
