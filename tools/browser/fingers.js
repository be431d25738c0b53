/** @typedef {import("playwright-core").Page} Page */
/** @typedef {import("playwright-core").CDPSession} Phone */

const restMillis = 30;

/**
 * A finger comes down at a spot and lifts again.
 * @param {Phone} phone
 * @param {{ x: number, y: number }} spot
 * @param {number} at when it comes down, in milliseconds since 1970: however late the page learns of it
 */
export async function touchSpot(phone, { x, y }, at, millis = restMillis) {
  const touchPoints = [{ x, y }];
  await phone.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints, timestamp: at / 1000 });
  const liftedAt = (at + millis) / 1000;
  await phone.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [], timestamp: liftedAt });
}

/**
 * The same finger taps the same spot twice.
 * @param {Phone} phone
 * @param {{ x: number, y: number }} spot
 * @param {number} gapMillis from one tap to the next
 * @param {() => Promise<unknown>} [between]
 */
export async function tapTwice(phone, spot, gapMillis, between) {
  const at = Date.now();
  await touchSpot(phone, spot, at);
  await between?.();
  await touchSpot(phone, spot, at + gapMillis);
}
