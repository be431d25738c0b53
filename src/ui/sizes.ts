let isVeryTall: boolean | undefined;

/** The frame tells its own size. */
export function setUsableScreenSize(width: number, height: number) {
  isVeryTall = isTall(width, height);
}

/** Taller than 20:9, where some screens take a narrower layout. */
export function isVeryTallScreen() {
  // The first page is drawn before its frame has a size. On a phone, the frame fills the window.
  isVeryTall ??= isTall(window.innerWidth, window.innerHeight);
  return isVeryTall;
}

const isTall = (width: number, height: number) => 0.45 * height > width;
