let isSpent = false;

/**
 * A finger that rests on a stack chooses several, one that moves on carries the stack away. Whichever comes
 * first takes the press, and the other one leaves it alone until the next.
 */
export function isPressSpent() {
  return isSpent;
}

export function setPressSpent(spent: boolean) {
  isSpent = spent;
}
