import { expect, test } from "vitest";
import type { Game } from "../tools/browser/preparedGame.js";
import { barriers } from "./barriers";
import { smallPhone } from "./browser";
import { goToSkill, stopClock, tap } from "./player";
import { playPrepared, preparedAt } from "./preparedPlay";

const hour = 60 * 60 * 1000;

const play = (prepare: (game: Game) => void, phone = {}) => playPrepared({ prepare, ...phone });

test("logs and ore come to those who tap, and faster to those who take an axe", async () => {
  const page = await play((game) => {
    game.reachLevel(3, game.woodcuttingSkill);
    game.addItemStackToInventory([game.copperAxe, 1]);
  });
  await goToSkill(page, "Woodcutting");
  await tap(page, "Start woodcutting");
  await page.clock.runFor(8500);
  await page.getByRole("button", { name: "Hemlock Logs. 2 in inventory." }).waitFor();

  // The only axe is put on without a question.
  const rate = page.getByRole("button", { name: /^3 xp/ });
  expect(await rate.innerText()).toBe("3 xp / 4 seconds");
  await tap(page, "Change equipped axe.");
  await expect.poll(() => rate.innerText()).toBe("3 xp / 3.8 seconds");
  await page.getByRole("button", { name: "Current axe: Copper Axe Bonus speed: 5%" }).waitFor();

  // One thing at a time: the mine takes the player away from the woods.
  await goToSkill(page, "Mining");
  await tap(page, "Start mining");
  await page.clock.runFor(6500);
  await page.getByRole("button", { name: "Copper Ore. 1 in inventory." }).waitFor();
  await goToSkill(page, "Woodcutting");
  await page.getByRole("button", { name: "Start woodcutting" }).waitFor();
  await page.context().close();
});

test("a gain that is still told when the player turns the page goes along to the title there", async () => {
  const page = await play(() => {});
  await goToSkill(page, "Woodcutting");
  await stopClock(page);
  await tap(page, "Start woodcutting");
  await page.clock.runFor(4200);
  const gain = page.locator("p[aria-hidden]", { hasText: "+1" });
  await gain.waitFor();
  await tap(page, "Inventory");
  await page.clock.runFor(50);
  const { y = 0, height = 0 } = (await page.getByRole("heading", { name: "Inventory" }).boundingBox()) ?? {};
  await expect.poll(async () => (await gain.boundingBox())?.y).toBeLessThan(y + height);
  await page.context().close();
});

test("the button for spots goes on, opens a menu once asked to, and shows what is still locked", async () => {
  const page = await play((game) => game.reachLevel(20, game.woodcuttingSkill));
  await goToSkill(page, "Woodcutting");
  const spot = page.getByRole("main").locator("figcaption");
  const switcher = page.getByRole("button", { name: "Switch woodcutting spots" });
  await tap(page, "Start woodcutting");
  for (const name of ["Hemlock", "Red Fir", "Level 30"]) {
    expect(await spot.innerText()).toBe(name);
    await switcher.click();
  }
  expect(await spot.innerText()).toBe("Hemlock");
  await switcher.click();
  await switcher.click();
  await tap(page, "Start woodcutting");
  await page.getByText("Requires level 30").first().waitFor();
  // The work goes on, and its bar leads back to it.
  await tap(page, "Now at work: Hemlock. Tap to go back to it.");
  expect(await spot.innerText()).toBe("Hemlock");
  await page.getByRole("button", { name: "Stop woodcutting" }).waitFor();
  await switcher.click();
  await switcher.click({ button: "right" });
  await page.getByRole("radio", { name: "open a menu" }).check();
  await page.keyboard.press("Escape");
  await switcher.click();
  await tap(page, "Hemlock");
  expect(await spot.innerText()).toBe("Hemlock");
  await page.context().close();
});

test("the help about the button leads to its setting, and a picture to what it hides", async () => {
  const page = await play((game) => {
    game.setHasSeenSwitcherButtonHelp(false);
    game.setHasSeenExpeditionsEndFoundOverlay(false);
    game.reachLevel(50, game.woodcuttingSkill);
    game.setViewedQuestIds([game.questTheLostExpedition]);
    game.selectSpot(game.fishingPage, game.fishingPage.spots[5]);
  });
  await goToSkill(page, "Woodcutting");
  await page.getByRole("dialog", { name: /^Long-tap the/ }).waitFor();
  await tap(page, "OK");
  await page.getByRole("radio", { name: "go to the next spot" }).waitFor();
  await page.keyboard.press("Escape");

  await page.getByRole("heading", { name: "Woodcutting" }).click({ force: true });
  await page.getByRole("dialog", { name: "Woodcutting" }).getByText("Gather wood").waitFor();
  await page.keyboard.press("Escape");

  await goToSkill(page, "Fishing");
  await page.getByRole("main").getByText("Level 75").waitFor();
  await page.getByRole("figure").click();
  await page.getByRole("dialog", { name: "Expedition's End" }).waitFor();
  await page.context().close();
});

/** Everything that can stand on the gathering pages, as far as one player can have it all. */
function haveEverything(game: Game) {
  game.reachLevel(86, game.woodcuttingSkill, game.miningSkill, game.fishingSkill, game.gatheringSkill);
  for (const mentee of [game.menteeCatarina, game.menteePilar, game.menteeWilliam]) {
    game.setMenteeXp(mentee, game.xpForFractionalLevel(50));
  }
  game.setPerkLevel(game.legacySawmill, 1);
  game.completeBuilding(game.oakLibrary);
  for (const axe of [game.copperAxe, game.ironAxe]) game.addItemStackToInventory([axe, 1]);
  game.applyPotionDose(game.potionOfChoice, preparedAt);
  game.setStoredTides(
    [-9, -3, 3, 9, 15, 21].map((hours, index) =>
      game.encodeTidePrediction({
        kind: index % 2 ? "high" : "low",
        millis: preparedAt + hours * hour,
        height: index,
      }),
    ),
  );
  game.setSelectedWoodcuttingSpotIndex(3);
  game.setSelectedFishingSpotIndex(4);
  game.setSelectedGatheringSpotIndex(4);
  game.toggleSkillAction(game.gatheringPage.spots[4]);
}

test("on every gathering page everybody can see, hear and hit what is there", async () => {
  const page = await play(haveEverything, { viewport: smallPhone.viewport });
  const expectNoBarriers = async () => expect(await barriers(page)).toEqual([]);
  const close = () => page.keyboard.press("Escape");

  await goToSkill(page, "Woodcutting");
  await page.getByRole("button", { name: /Maple Sap bucket/ }).waitFor();
  await page.getByRole("button", { name: /^Sawmill/ }).waitFor();
  await expectNoBarriers();
  await tap(page, "Change equipped axe.");
  await page.getByRole("button", { name: /Equip Iron Axe/ }).waitFor();
  await expectNoBarriers();
  await close();

  await goToSkill(page, "Mining");
  await expectNoBarriers();
  await goToSkill(page, "Fishing");
  await tap(page, /hidden behind a waterfall/);
  await expectNoBarriers();

  await goToSkill(page, "Gathering");
  await page.getByRole("switch", { name: /Collect grunions/ }).waitFor();
  await page.getByRole("radio", { name: "Select Oyster with Potion of Choice" }).check();
  await expectNoBarriers();
  await tap(page, "show tide data");
  await expectNoBarriers();
  await page.context().close();
});

test("birds, water and bars move by themselves, without any work for the page", async () => {
  const page = await play(haveEverything);
  await goToSkill(page, "Fishing");
  await page.waitForTimeout(1000);
  const session = await page.context().newCDPSession(page);
  await session.send("Performance.enable");
  const stylesWorkedOut = async () => {
    const { metrics } = await session.send("Performance.getMetrics");
    return metrics.find(({ name }) => name === "RecalcStyleCount")?.value ?? 0;
  };
  const inThreeSeconds = async () => {
    const before = await stylesWorkedOut();
    await page.waitForTimeout(3000);
    return (await stylesWorkedOut()) - before;
  };
  // A page that moves things itself does so sixty times a second. After a start the game draws other pages ahead.
  await expect.poll(inThreeSeconds).toBeLessThan(60);
  await page.context().close();
});

test("the report of a time away tells all, can be read in seconds, and closes", async () => {
  const page = await play((game) => game.toggleSkillAction(game.woodcuttingPage.spots[0]), {
    awayMillis: 5 * hour,
  });
  const report = page.getByRole("dialog", { name: "Time Offline" });
  await report.getByRole("button", { name: /Hemlock Logs x/ }).waitFor();
  expect(await barriers(page)).toEqual([]);
  await tap(page, "Time Offline 5h 00m");
  await tap(page, /^Time Offline 180\d\d seconds$/);
  await tap(page, "OK");
  await report.waitFor({ state: "detached" });
  await page.getByRole("button", { name: "Stop woodcutting" }).waitFor();
  await page.context().close();
});
