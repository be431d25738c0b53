let isSpent = false;

/** Whether the present press has done something already, or has lifted a stack and decides later. */
export function isPressSpent() {
  return isSpent;
}

export function setPressSpent(spent: boolean) {
  isSpent = spent;
}
