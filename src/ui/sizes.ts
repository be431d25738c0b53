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

/**
 * Whether the browser's zoom has left so little of the window that the page scrolls: the same windows as in
 * `GameFrame.module.css`.
 */
export const isWindowZoomed = () =>
  window.matchMedia("(max-width: 279.9px), (pointer: fine) and (max-height: 499.9px)").matches;

/** Scrolls a zoomed window to what has opened; all others show the whole page. */
export function bringIntoSight(opened: Element) {
  if (!isWindowZoomed()) return;
  const { width, height } = opened.getBoundingClientRect();
  opened.scrollIntoView({
    block: height > window.innerHeight ? "start" : "center",
    inline: width > window.innerWidth ? "start" : "center",
  });
}

const isTall = (width: number, height: number) => 0.45 * height > width;
