import { isWindowZoomed } from "../sizes";

/** Marks the part of a page up to whose top its short messages rise: `<div {...messagesRiseHere}>`. */
export const messagesRiseHere = { "data-messages": "all" };
/** Marks a board among whose squares the player chooses: what work brings meanwhile stays beside the page's title. */
export const messagesOfBoardRiseHere = { "data-messages": "own" };

/** How much of the frame's height lies above most cards; there messages appear where no spot is marked. */
const freePart = 0.08;

const ofMenu = "main [aria-modal]";

/**
 * What lies on top marks the last one. A message of the page itself stays there, whatever covers it: beside the
 * title while a menu is open in the page, for that covers the others.
 */
function markedSpot(ofPage: boolean) {
  const spots = [...document.querySelectorAll(ofPage ? 'main [data-messages="all"]' : "[data-messages]")];
  const isFirstFree = ofPage && document.querySelector(ofMenu);
  const spot = isFirstFree ? spots[0] : spots.findLast((one) => ofPage || !one.closest("[inert]"));
  return spot?.getBoundingClientRect();
}

const between = (least: number, wanted: number, most: number) => Math.max(least, Math.min(wanted, most));

/** Lets the message end at the top of its spot, or in the middle of a low one; a wide one needs the whole frame. */
export function placeMessage(message: HTMLElement, ofPage: boolean) {
  const frame = (message.offsetParent ?? document.body).getBoundingClientRect();
  const spot = markedSpot(ofPage) ?? new DOMRect(frame.x, frame.y, frame.width, freePart * frame.height);
  const { offsetWidth: width, offsetHeight: height } = message;
  const room = spot.height - height;
  const across = width > spot.width ? frame : spot;
  let left = Math.max(0, across.left + (across.width - width) / 2 - frame.left);
  let top = Math.max(0, spot.top + Math.min(0, room / 2) - frame.top);
  let below = Math.max(0, room);
  if (isWindowZoomed()) {
    // Only a part of the frame is in sight.
    left = between(-frame.left, left, window.innerWidth - frame.left - width);
    top = between(-frame.top, top, window.innerHeight - frame.top - height);
    below = between(0, below, window.innerHeight - frame.top - height - top);
  }
  // `transform` doesn't lay out the page again.
  message.style.transform = `translate(${Math.round(left)}px, ${Math.round(top)}px)`;
  message.style.setProperty("--room", `${below}px`);
}
