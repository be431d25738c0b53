/**
 * Taps one button after the other by their spoken names, the topmost where several have the same.
 * @param {...(string | RegExp)} names
 */
export function tap(...names) {
  return async (/** @type {import("playwright-core").Page} */ page) => {
    for (const name of names) await page.getByRole("button", { name, exact: true }).last().click();
  };
}
