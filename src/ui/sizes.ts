let isVeryTall: boolean | undefined;

/** The frame tells its own size. */
export function setUsableScreenSize(width: number, height: number) {
  isVeryTall = 0.45 * height > width;
}

/** Taller than 20:9, where some screens take a narrower layout. */
export function isVeryTallScreen() {
  // The first page is drawn before its frame has a size. On a screen that wide it never fills the whole width.
  if (isVeryTall === undefined) setUsableScreenSize(window.innerWidth, window.innerHeight);
  return isVeryTall === true;
}
