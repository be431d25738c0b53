let isVeryTall = false;

/** The frame tells its own size. */
export function setUsableScreenSize(width: number, height: number) {
  isVeryTall = 0.45 * height > width;
}

/** Taller than 20:9, where some screens take a narrower layout. */
export function isVeryTallScreen() {
  return isVeryTall;
}
