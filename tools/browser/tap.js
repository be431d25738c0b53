import { patience } from "./phone.js";

const attempts = 25;

/**
 * Taps one button after the other by their spoken names, the topmost where several have the same.
 * @param {...(string | RegExp)} names
 */
export function tap(...names) {
  return async (/** @type {import("playwright-core").Page} */ page) => {
    for (const name of names) await tapTopmost(page.getByRole("button", { name, exact: true }).last());
  };
}

/**
 * What the tap before has opened may only now arrive, and lie over the button that was the topmost.
 * @param {import("playwright-core").Locator} button
 */
async function tapTopmost(button, attemptsLeft = attempts) {
  try {
    // A tap that is only late must not be made again: it could close what it has opened. Nor is one made on trial: the
    // game could see it before the tool holds it back.
    await button.hover({ timeout: patience / attempts });
  } catch (error) {
    if (attemptsLeft <= 1) throw error;
    return tapTopmost(button, attemptsLeft - 1);
  }
  await button.click();
}
