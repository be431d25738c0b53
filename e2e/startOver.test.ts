import { expect, test } from "vitest";
import { bagSlots } from "../src/content/inventory/bagSlots";
import { allEquipmentSlots } from "../src/content/inventory/equipmentSlots";
import { goldBar, hugeBag, redFirChair, redFirDugout, tidekeeper } from "../src/content/items/ids";
import { allLegacies } from "../src/content/progression/legacies";
import { keptValues, openSettings, tap } from "./player";
import { playPrepared } from "./preparedPlay";

test("the next run begins by taps, with all legacies and three stacks, and only once", async () => {
  const page = await playPrepared({
    prepare: (game) => {
      game.reachLevel(99, ...game.allSkills.map(({ id }: { id: number }) => id));
      game.setNumTimesRestartedGame(11);
      game.setFirstTidekeeperPearlId(7);
      game.putBag(0, hugeBag, [
        [goldBar, 50],
        [redFirChair, 6],
        [tidekeeper, 1],
      ]);
    },
  });
  await openSettings(page, "Play Again?");
  await tap(page, "Confirm");
  await tap(page, "Confirm");
  for (const { title } of allLegacies) {
    await tap(page, new RegExp(`^${title}`));
    await tap(page, "Learn Teaching");
    await page.keyboard.press("Escape");
    await page.getByRole("dialog", { name: title, exact: true }).waitFor({ state: "detached" });
  }
  await tap(page, "Confirm");
  for (const name of [/^Select Gold Bar/, /^Select Red Fir Chair/, /^Select Tidekeeper/])
    await tap(page, name);
  await tap(page, "Confirm");
  await tap(page, "Confirm");
  await page.getByText("Start over?", { exact: true }).waitFor();
  await page.getByRole("button", { name: "Confirm", exact: true }).dblclick();
  await page.getByRole("dialog").waitFor({ state: "detached" });
  await page.getByRole("heading", { name: "Journal" }).waitFor();

  const kept = await keptValues(page);
  expect(kept.numTimesRestartedGame).toBe(12);
  expect(kept.firstTidekeeperPearlId).toBe(7);
  const worn = allEquipmentSlots
    .map(({ id }) => kept[`EquipmentSpot${id}`])
    .filter((item) => item !== undefined);
  expect(worn).toHaveLength(38);
  expect(worn.filter((item) => item === redFirDugout)).toHaveLength(28);
  expect(bagSlots.filter(({ id }) => kept[`Bag${id}`] !== undefined)).toHaveLength(14);
  const firstBag = kept.BagContents0 as readonly string[];
  expect(firstBag).toHaveLength(10);
  expect(firstBag).toEqual(expect.arrayContaining([`${redFirChair}\`\`6`, `${tidekeeper}\`\`1`]));
  await page.context().close();
});
