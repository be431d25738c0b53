/** @param {string | RegExp} name @returns {(page: import("playwright-core").Page) => Promise<void>} */
export const tap = (name) => (page) => page.getByRole("button", { name, exact: true }).click();
