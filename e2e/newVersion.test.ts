import type { Page, Request, Route } from "playwright-core";
import { expect, test } from "vitest";
import { phoneWindow } from "../tools/browser/phone.js";
import { address, browser } from "./browser";
import { openCarelessHost } from "./carelessHost";

async function openFirstTime() {
  const page = await (await browser.newContext(phoneWindow)).newPage();
  await page.goto(address);
  return page;
}

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true });

function changePage(change: (text: string) => string) {
  return async (route: Route) => {
    const response = await route.fetch();
    await route.fulfill({ response, body: change(await response.text()) });
  };
}

test.each(["browser", "service worker"])(
  "an old page that the %s has kept, whose script is gone, makes way for the new one",
  async (keeper) => {
    const isWorker = keeper === "service worker";
    const context = await browser.newContext({
      ...phoneWindow,
      serviceWorkers: isWorker ? "allow" : "block",
    });
    const page = await context.newPage();
    if (isWorker) {
      await page.goto(address);
      await page.evaluate(async () => {
        await navigator.serviceWorker.ready;
        const kept = await caches.match("index.html", { ignoreSearch: true });
        const text = (await kept?.text()) ?? "";
        for (const name of await caches.keys()) {
          const cache = await caches.open(name);
          const [key] = await cache.keys("index.html", { ignoreSearch: true });
          const headers = { "content-type": "text/html" };
          if (key) await cache.put(key, new Response(text.replace("/index-", "/old-"), { headers }));
        }
      });
    } else {
      const makeOld = changePage((text) => text.replace("/index-", "/old-"));
      await context.route(address, makeOld, { times: 1 });
    }
    const oldScript = page.waitForRequest(/\/old-/);
    await page.goto(address);
    await oldScript;
    await button(page, "Agree").waitFor();
    await context.close();
  },
);

test("a page whose script the server lacks for a while waits for it alone, and isn't loaded time and again", async () => {
  const context = await browser.newContext({ ...phoneWindow, serviceWorkers: "block" });
  // Some browsers' helpers put files of their own into each page, and others keep them back.
  const foreign =
    '<link rel="stylesheet" href="https://helper.example/"><script src="https://helper.example/"></script>';
  await context.route(
    address,
    changePage((text) => text.replace("</head>", `${foreign}</head>`)),
  );
  const page = await context.newPage();
  let loads = 0;
  page.on("domcontentloaded", () => {
    loads += 1;
  });
  const script = /\/index-[^/]*\.js$/;
  await context.route(script, (route) => route.fulfill({ status: 404 }));
  await page.goto(address);
  await page.getByText("waiting for a connection", { exact: true }).waitFor();
  await page.waitForResponse(script);
  expect(loads).toBe(1);
  await context.unroute(script);
  await button(page, "Agree").waitFor();
  await context.close();
});

test("a page that a host gives in place of a file isn't kept, and the game waits for the file", async () => {
  const context = await browser.newContext(phoneWindow);
  let missing = /\/style-[^/]*$/;
  await context.route(
    ({ pathname }) => missing.test(pathname),
    (route) => route.fulfill({ contentType: "text/html", body: "Please log in" }),
  );
  const isOfWorker = (request: Request) => Boolean(request.serviceWorker()) && missing.test(request.url());
  const workersAnswer = context.waitForEvent("response", (response) => isOfWorker(response.request()));
  const page = await context.newPage();
  await page.goto(address);
  await button(page, "Agree").tap();
  await page.getByText("waiting for a connection", { exact: true }).waitFor();
  missing = /\/screens-[^/]*$/;
  await workersAnswer;
  missing = /^$/;
  await page.reload();
  await page.evaluate(async () => void (await navigator.serviceWorker.ready));
  await page.reload();
  // Nobody has to agree again because the page was loaded anew.
  await button(page, "Start Game").waitFor();
  await context.close();
});

// The page itself needs neither.
test.each([/\/index\.html/, /\/dom-/])(
  "a wrong answer for %s, which the browser keeps, delays the worker only until the next start",
  async (missing) => {
    const host = await openCarelessHost();
    const page = await (await browser.newContext(phoneWindow)).newPage();
    host.missing = missing;
    const wrongAnswer = new Promise<void>((given) => {
      host.onWrongAnswer = given;
    });
    await page.goto(host.address);
    await wrongAnswer;
    host.missing = /^$/;
    await page.reload();
    await page.evaluate(async () => void (await navigator.serviceWorker.ready));
    host.close();
    await page.context().setOffline(true);
    await page.reload();
    await button(page, "Agree").waitFor();
    await page.context().close();
  },
);

test("the worker answers for the game, whatever a link adds to its address, and for no other page of the host", async () => {
  const page = await openFirstTime();
  await page.evaluate(async () => void (await navigator.serviceWorker.ready));
  const isKept = async (path: string) => (await page.goto(address + path))?.fromServiceWorker();
  expect([await isKept(""), await isKept("?from=friend"), await isKept("forum/")]).toEqual([
    true,
    true,
    false,
  ]);
  await page.context().close();
});

test.each(["first", "later"])("a new version takes over in a %s session", async (session) => {
  const page = await openFirstTime();
  await page.evaluate(async () => void (await navigator.serviceWorker.ready));
  if (session === "later") await page.reload();
  await page.evaluate(async () => {
    Object.assign(globalThis, { isOldPage: true });
    await navigator.serviceWorker.register("sw.js?next");
  });
  await button(page, "Update").tap();
  await expect.poll(() => page.evaluate(() => "isOldPage" in globalThis)).toBe(false);
  await button(page, "Agree").waitFor();
  await page.context().close();
});

test("a new version comes although the old worker, which can't make way yet, waits for a picture for ever", async () => {
  const page = await openFirstTime();
  const context = page.context();
  await page.evaluate(async () => void (await navigator.serviceWorker.ready));
  await page.reload();
  await page.evaluate(async () => void (await navigator.serviceWorker.register("sw.js?next")));
  await button(page, "Update").waitFor();
  const endless = "assets/endless.webp";
  await context.route(`**/${endless}`, () => {});
  const isOfWorker = (request: Request) =>
    Boolean(request.serviceWorker()) && request.url().endsWith(endless);
  const asked = context.waitForEvent("request", isOfWorker);
  await page.evaluate((picture) => {
    Object.assign(globalThis, { isOldPage: true });
    new Image().src = picture;
    const { postMessage } = ServiceWorker.prototype;
    ServiceWorker.prototype.postMessage = function (message) {
      if (message.type !== "MAKE_WAY") postMessage.call(this, message);
    };
  }, endless);
  await asked;
  await button(page, "Update").tap();
  const isNew = () =>
    page.evaluate(
      () => !("isOldPage" in globalThis || navigator.serviceWorker.controller?.scriptURL.endsWith("/sw.js")),
    );
  await expect.poll(isNew).toBe(true);
  await button(page, "Agree").waitFor();
  await context.close();
});

test("a game that is never closed looks for a new version on return, at most once an hour", async () => {
  const page = await openFirstTime();
  const began = Date.now();
  await page.evaluate(async () => {
    await navigator.serviceWorker.ready;
    const { update } = ServiceWorkerRegistration.prototype;
    const looks: unknown[] = [];
    Object.assign(globalThis, { looks });
    ServiceWorkerRegistration.prototype.update = async function () {
      looks.push(Date.now());
      if (!navigator.onLine) throw new TypeError("There is no connection.");
      await navigator.serviceWorker.register("sw.js?next");
      return update.call(this);
    };
  });
  const looksAfterReturn = async (minutes: number) => {
    await page.clock.setFixedTime(began + minutes * 60_000);
    return page.evaluate(() => {
      document.dispatchEvent(new Event("visibilitychange"));
      return (globalThis as unknown as { looks: unknown[] }).looks.length;
    });
  };
  expect(await looksAfterReturn(50)).toBe(0);
  await page.context().setOffline(true);
  expect(await looksAfterReturn(70)).toBe(1);
  await page.context().setOffline(false);
  expect(await looksAfterReturn(71)).toBe(2);
  await button(page, "Later").tap();
  expect(await looksAfterReturn(125)).toBe(2);
  expect(await button(page, "Update").count()).toBe(0);
  // Nobody is asked at each return because a look fails.
  await page.context().setOffline(true);
  expect(await looksAfterReturn(140)).toBe(3);
  expect(await button(page, "Update").count()).toBe(0);
  await page.context().setOffline(false);
  // The clock was wrong.
  expect(await looksAfterReturn(-70)).toBe(4);
  await button(page, "Update").waitFor();
  await page.context().close();
});
