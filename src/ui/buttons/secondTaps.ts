/** So long after a tap, nobody has seen yet what it has changed. */
const unseenMillis = 400;
/** So far from a tap, in pixels, the same finger comes down again. */
const reach = 30;
const around = [-reach, 0, reach];

const buttons = "button, a, input, label, select, textarea";
/** The attributes that tell when the same button does something else now. */
const tellers = [
  "aria-label",
  "aria-checked",
  "aria-pressed",
  "aria-expanded",
  "aria-selected",
  "aria-current",
];

interface Spot {
  readonly clientX: number;
  readonly clientY: number;
}

interface Target {
  readonly element: Element;
  readonly doing: string;
  readonly area: DOMRect;
}

interface Tap extends Spot {
  /** What may answer again at this spot. */
  readonly targets: readonly Target[];
  readonly liftedAt: number;
}

/** Tells what a button does now, where its spoken name says something else each time or the same of two things. */
export function does(action: string | undefined) {
  return { "data-does": action };
}

/** Marks a button whose work nobody wants twice by a double tap, such as one that spends something for good. */
export const oneTapAtATime = { "data-one-tap": true };

/**
 * One tap does one thing. The second tap of a double tap was meant for what was there before: for a moment after a
 * tap, the spot under the finger answers only if the same button lies there and still does the same. Whatever has
 * come in its place, from a page to another word on the button, takes no tap; a tap elsewhere counts. Keys and screen
 * readers press nothing and are never held back.
 */
export function watchSecondTaps() {
  let taps: readonly Tap[] = [];
  let press: Omit<Tap, "liftedAt"> | undefined;
  let isRefused = false;

  const refuses = (before: readonly Tap[], event: MouseEvent) =>
    before.some((tap) => isNear(tap, event) && !answersAgain(tap, event));

  const watch = (event: MouseEvent) => {
    if (event.type === "pointerdown") {
      // A busy phone sends events late, but `timeStamp` tells when the finger came down.
      taps = taps.filter(({ liftedAt }) => event.timeStamp - liftedAt < unseenMillis);
      isRefused = refuses(taps, event);
      press = isRefused ? undefined : pressAt(event);
    }
    if (event.type === "pointerup" && press) {
      if (isNear(press, event)) taps = [...taps, { ...press, liftedAt: event.timeStamp }];
      press = undefined;
    }
    // Keys and screen readers click with a `detail` of 0.
    if (event.type === "click" && event.detail === 0) return;
    // A busy phone may send both clicks after both presses: only now has the first tap changed what lies there.
    const lifted = event.type === "click" ? taps.findIndex((tap) => tap.liftedAt === event.timeStamp) : -1;
    if (lifted < 0 ? !isRefused : !refuses(taps.slice(0, lifted), event)) return;
    event.preventDefault();
    event.stopImmediatePropagation();
    // The refused press ends with its click: a menu that a key asks for next has nothing to do with it.
    if (event.type === "click" && lifted < 0) isRefused = false;
  };
  const types = ["pointerdown", "pointerup", "click", "contextmenu"] as const;
  for (const type of types) window.addEventListener(type, watch, { capture: true });
  return () => {
    for (const type of types) window.removeEventListener(type, watch, { capture: true });
  };
}

function isNear(one: Spot, other: Spot) {
  return Math.abs(one.clientX - other.clientX) <= reach && Math.abs(one.clientY - other.clientY) <= reach;
}

/** What takes a tap on an element: a button, or else the card or page that it lies on. */
function targetOf(element: Element) {
  return element.closest(buttons) ?? element.closest("[aria-modal], main") ?? document.body;
}

function doingOf(target: Element) {
  const told = target.getAttribute("data-does");
  if (told !== null) return told;
  const text = target.matches(buttons) && !target.hasAttribute("aria-label") ? target.textContent : "";
  return [text, ...tellers.map((name) => target.getAttribute(name))].join("\n");
}

function pressAt({ clientX, clientY, target }: MouseEvent) {
  const pressed = target instanceof Element ? targetOf(target) : document.body;
  const found = new Set([pressed]);
  for (const x of around) {
    for (const y of around) {
      const button = document.elementFromPoint(clientX + x, clientY + y)?.closest(buttons);
      if (button) found.add(button);
    }
  }
  if (pressed.hasAttribute("data-one-tap")) found.delete(pressed);
  const targets = [...found].map((element) => ({
    element,
    doing: doingOf(element),
    area: element.getBoundingClientRect(),
  }));
  return { clientX, clientY, targets };
}

/** Whether what lies there now lay there before the tap, and still does the same. */
function answersAgain({ targets }: Tap, { clientX, clientY, target }: MouseEvent) {
  const pressed = target instanceof Element ? targetOf(target) : document.body;
  return targets.some(
    ({ element, doing, area }) =>
      element === pressed &&
      doing === doingOf(pressed) &&
      clientX >= area.left &&
      clientX <= area.right &&
      clientY >= area.top &&
      clientY <= area.bottom,
  );
}
