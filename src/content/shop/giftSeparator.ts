/** Part of every code that passes on a gift. Phones with another one would refuse each other's gifts. */
export const giftSeparator = "~*~";
