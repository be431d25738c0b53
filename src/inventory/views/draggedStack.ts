let isMoving = false;

/** A finger that rests chooses several stacks; one that moves carries its stack somewhere. */
export function isStackMoving() {
  return isMoving;
}

export function setStackMoving(moves: boolean) {
  isMoving = moves;
}
