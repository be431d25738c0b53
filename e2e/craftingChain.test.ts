import { expect, test } from "vitest";
import { goToSkill, tap } from "./player";
import { playPrepared } from "./preparedPlay";

test("from the first log to an axe that cuts faster, all by taps", async () => {
  const page = await playPrepared({
    prepare: (game) => {
      game.reachLevel(4, game.smithingSkill);
      game.reachLevel(3, game.woodcuttingSkill);
      // The lesson's last gift is the handle.
      game.completeTutorial();
    },
  });
  // The clock goes on while the browser works, so that there may be more than was waited for.
  const held = (spoken: RegExp) => page.getByRole("button", { name: spoken }).waitFor();
  const rate = page.getByRole("button", { name: /^\d+ xp/ });

  await goToSkill(page, "Woodcutting");
  await tap(page, "Start woodcutting");
  await page.clock.runFor(24_500);
  await held(/^Hemlock Logs\. ([6-9]|\d\d) in inventory\.$/);
  expect(await rate.innerText()).toBe("3 xp / 4 seconds");

  await goToSkill(page, "Mining");
  await tap(page, "Start mining");
  await page.clock.runFor(12_500);
  await held(/^Copper Ore\. [2-9] in inventory\.$/);

  // The start button lights the fire, which takes one log after the other.
  await goToSkill(page, "Smithing");
  await tap(page, "Start smithing");
  await page.locator("figure img[src*=smithing_spot_fire]").first().waitFor();
  await page.clock.runFor(6500);
  await held(/^Product\. Copper Bar\. You have: [2-9]$/);

  await tap(page, "Choose smithing recipe");
  await tap(page, "Copper Axe Head");
  await tap(page, "Start smithing");
  await page.clock.runFor(6500);
  await held(/^Product\. Copper Axe Head\. You have: [1-9]$/);

  await goToSkill(page, "Crafting");
  await held(/^Product\. Copper Axe\. You have: 0$/);
  await tap(page, "Start crafting");
  await page.clock.runFor(4500);
  await held(/^Product\. Copper Axe\. You have: 1$/);
  // Without more to work with, the work is over.
  await page.getByRole("button", { name: "Start crafting" }).waitFor();

  await goToSkill(page, "Woodcutting");
  await tap(page, "Change equipped axe.");
  await expect.poll(() => rate.innerText()).toBe("3 xp / 3.8 seconds");
  await page.context().close();
});

test("the first lesson leads by lit buttons to a bag, and only they react", async () => {
  const page = await playPrepared({
    prepare: (game) => {
      game.setTutorialStep("cycle_to_containers");
      game.grantBagMaterials();
    },
  });
  await goToSkill(page, "Crafting");
  const isAsked = (step: string) => page.locator(`[data-guide="${step}"] button`).first();
  await page.locator('[inert] [aria-label="Start crafting"]').waitFor();
  await isAsked("cycle_to_containers").click();
  await isAsked("open_item_menu").click();
  // Whoever closes the menu can open it again.
  await page.keyboard.press("Escape");
  await isAsked("open_item_menu").click();
  await isAsked("select_bag").click();
  const isLit = () => page.locator('[data-guide="craft_bag"][data-asked]').isVisible();
  // Another tap stops the work: while it runs, nothing asks for one.
  for (const lit of [false, true, false]) {
    await isAsked("craft_bag").click();
    await expect.poll(isLit).toBe(lit);
  }
  await page.clock.runFor(60_000);
  await page.getByRole("button", { name: "Product. Large Bag. You have: 1", exact: true }).waitFor();
  await page.context().close();
});
