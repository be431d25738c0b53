/** The chance that players are told for a blow, from how far the attack exceeds the defence. */
export function hitChancePercent(difference: number) {
  return Math.min(100, Math.max(0, 50 + 0.75 * difference));
}
