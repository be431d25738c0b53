import { expect, test } from "vitest";
import { absences } from "../tools/bench/absences.js";
import { returnAfterDay } from "../tools/bench/slowPhone.js";
import { address, browser } from "./browser";

test("a slow phone shows how far it is with a long fight, and answers meanwhile", async () => {
  const { start } = absences["a fight with food, poison and tomes"] as { start: (game: unknown) => void };
  const { answers } = await returnAfterDay(browser, address, start);
  expect(answers).toBeGreaterThan(10);
});
