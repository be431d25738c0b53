import { afterAll, expect, inject, test } from "vitest";
import { launchWebKit } from "../../tools/browser/webkit.js";
import { openCarelessHost } from "../carelessHost";

const address = inject("address");
/** To the browser, another name is another site. */
const otherSite = `${address.replace("127.0.0.1", "localhost")}privacy.html`;

const phone = await launchWebKit();
afterAll(() => phone.close());

test('whoever looks at another site and comes back, by address or by "Back", goes on with the game', async () => {
  await phone.open(address);
  await phone.waitForButton("Agree");
  // The first start has written nothing yet that it could wait for.
  await phone.open(otherSite);
  await phone.goBack();
  for (const name of ["Agree", "Start Game", "Skip tutorial", "Confirm"]) await phone.tap(name);
  await phone.waitForButton("Skills Menu");
  await phone.lastTapKept();
  await phone.open(otherSite);
  await phone.open(address);
  await phone.waitForButton("Skills Menu");
  // Now they leave again before the new page has come.
  await phone.run(`
    addEventListener("pageshow", () => history.forward(), { once: true });
    const keepText = () => sessionStorage.setItem("shown", document.body.innerText);
    new MutationObserver(keepText).observe(document.body, { childList: true, subtree: true });
    keepText();
  `);
  await phone.open(otherSite);
  await phone.goBack();
  await expect.poll(() => phone.run("return location.href"), { timeout: 60_000 }).toBe(otherSite);
  await phone.goBack();
  await phone.waitForButton("Skills Menu");
  expect(await phone.run('return sessionStorage.getItem("shown")')).not.toContain("another window");
});

test("a new player for whom a page comes in place of the game waits for the game, and agrees only once", async () => {
  const host = await openCarelessHost();
  host.missing = /\/game-/;
  await phone.open(host.address);
  await phone.tap("Agree");
  const textShown = () => phone.run("return document.body.innerText");
  await expect.poll(textShown, { timeout: 60_000 }).toContain("waiting for a connection");
  host.missing = /^$/;
  await phone.waitForButton("Start Game");
  host.close();
});
