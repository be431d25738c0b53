import { setHowManyLeftToMakeX } from "../../state/values";

/**
 * Starts the station for so many actions. The start itself lifts every limit, so the number comes after it; it
 * counts for nothing else that runs, should the start be refused.
 */
export function chooseMakeAmount(amount: number, start: () => boolean) {
  if (start()) setHowManyLeftToMakeX(amount);
}

export const makeAmountRows: readonly (readonly number[])[] = [
  [1, 2, 5],
  [10, 25, 50],
  [100, 250, 500],
  [1000, 2500, 5000],
];
