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

/** What a browser tells of its window, in pixels of the page; the zoom makes these larger. */
interface WindowSizes {
  readonly innerWidth: number;
  readonly innerHeight: number;
  readonly outerWidth: number;
  readonly outerHeight: number;
  readonly screen: { readonly height: number };
}

/** So much of a window's height its tabs and bars may take. */
const barsHeight = 100;
/** The edges of a window are a few percent of it, and the first step that helps anybody is 125 %. */
const leastZoom = 1.15;
/** No desk has so low a screen. */
const leastScreenHeight = 600;

/** Whether the browser's zoom, and not the player, has made the page of this window small. */
export function isPageZoomed({ innerWidth, innerHeight, outerWidth, outerHeight, screen }: WindowSizes) {
  // What is docked beside the page makes it only narrower, what is docked below it only lower.
  const zoom = Math.min(outerWidth / innerWidth, (outerHeight - barsHeight) / innerHeight);
  // Firefox counts window and screen in pixels of the page, too.
  return zoom > leastZoom || screen.height < leastScreenHeight;
}

/** Whether the browser's zoom has left so little of the window that the page scrolls. */
export function isWindowZoomed() {
  // No phone is so narrow. A desk's window can be as low without any zoom: then it shows the whole page.
  if (window.matchMedia("(width < 280px)").matches) return true;
  return window.matchMedia("(pointer: fine) and (height < 500px)").matches && isPageZoomed(window);
}

/** Tells the style sheets whether the window is zoomed, now and whenever that changes. */
export function watchZoom() {
  const tell = () => document.documentElement.toggleAttribute("data-zoomed", isWindowZoomed());
  tell();
  window.addEventListener("resize", tell);
  return () => window.removeEventListener("resize", tell);
}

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
