import { expect, inject, test } from "vitest";
import { absences } from "../tools/absences.js";
import { returnAfterDay } from "../tools/benchPhone.js";
import { launchBrowser } from "../tools/phone.js";

test("a slow phone shows how far it is with a long fight, and answers meanwhile", async () => {
  const browser = await launchBrowser();
  const { start } = absences["a fight with food, poison and tomes"] as { start: (game: unknown) => void };
  const { answers } = await returnAfterDay(browser, inject("address"), start);
  expect(answers).toBeGreaterThan(10);
  await browser.close();
});
