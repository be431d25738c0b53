import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { ironHelm, smallBag } from "../src/content/items/ids";
import { dressPlayer, openStorage, putBagsAtHome } from "../tools/scenes/equipment.js";
import { barriers } from "./barriers";
import { smallPhone } from "./browser";
import { closeAll, keptValues, reload, stackOf, tap } from "./player";
import { playPrepared } from "./preparedPlay";

const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name, exact: true });

test("gear is put on, an outfit with an enchanted piece is saved and worn again, and a reload finds it", async () => {
  const page = await playPrepared({ prepare: dressPlayer });
  await tap(page, "Equipment");
  await button(page, "weapon spot Iron Sword (F)").waitFor();

  // The first outfit has the plain sword; this one, the enchanted one.
  await button(page, /^Open Outfits Menu/).click({ button: "right" });
  await page.getByText("outfit saved: 1").first().waitFor();
  await button(page, /^weapon spot/).click();
  await tap(page, "Klynite Sword");
  await button(page, "weapon spot Klynite Sword").waitFor();
  await button(page, /^Total combat stats/).waitFor();

  await button(page, /^Open Outfits Menu/).click();
  await button(page, /^Outfit 1/).click();
  await button(page, "weapon spot Iron Sword (F)").waitFor();

  await button(page, /tap to change/).click();
  await button(page, /^Cooked Bluegill/).click();
  await button(page, "Cooked Bluegill equipped, tap to change").waitFor();

  const worn = async () => {
    const { EquipmentSpot1, EquippedFood, OutfitItems1 } = await keptValues(page);
    return {
      EquipmentSpot1,
      EquippedFood,
      hasIt: (OutfitItems1 as string[]).includes(String(EquipmentSpot1)),
    };
  };
  await expect.poll(worn).toMatchObject({ hasIt: true });
  await reload(page);
  await tap(page, "Equipment");
  await button(page, "weapon spot Iron Sword (F)").waitFor();
  await button(page, "Cooked Bluegill equipped, tap to change").waitFor();
  await page.context().close();
});

test("things move between the bags at home and those that are carried", async () => {
  const page = await playPrepared({ prepare: putBagsAtHome });
  await openStorage(page);
  const storage = page.getByRole("dialog", { name: "Storage" });
  const place = (slot: number) => storage.locator(`[data-bag="${slot}"]`);
  await storage.locator("#dragging-help[data-ready]").waitFor({ state: "attached" });
  await storage.getByText("14/25", { exact: true }).waitFor();

  await button(page, "Iron Helm").dragTo(place(1), { steps: 10 });
  await storage.getByText("13/25", { exact: true }).waitFor();
  // The bag with the helm goes to a free place at home. Something else lies under the finger when it lifts.
  await place(1).getByRole("button").click({ delay: 700 });
  await place(8).getByRole("button").click();
  const kept = async () => {
    const { Bag1, Bag8, BagContents8 } = await keptValues(page);
    return [Bag1, Bag8, BagContents8];
  };
  await expect.poll(kept).toEqual([undefined, smallBag, [`${ironHelm}\`\`1`]]);
  await page.context().close();
});

test("the equipment page and all that opens over it can be seen, heard and hit", async () => {
  const page = await playPrepared({ prepare: putBagsAtHome, viewport: smallPhone.viewport });
  await tap(page, "Equipment");
  expect(await barriers(page)).toEqual([]);
  const openings: readonly (RegExp | string)[][] = [
    [/^weapon spot/],
    [/^weapon spot/, "Stop showing stats"],
    [/tap to change/],
    [/^Open Outfits Menu/, "Show unused outfit slots"],
  ];
  for (const names of openings) {
    for (const name of names) await tap(page, name);
    expect([names, await barriers(page)]).toEqual([names, []]);
    await closeAll(page);
  }
  await tap(page, "Inventory");
  await tap(page, stackOf("Sunken Chest"));
  await tap(page, "Show possible drops");
  expect(await barriers(page)).toEqual([]);
  await closeAll(page);
  await openStorage(page);
  expect(await barriers(page)).toEqual([]);
  await tap(page, "Storage Help");
  expect(await barriers(page)).toEqual([]);
  await closeAll(page);
  await page.context().close();
});
