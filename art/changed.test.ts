/*
 * Takes makeChanged through four calls in a temporary working folder, one ended early, one
 * resumed, one with changes and one with nothing to do, then checks what was asked for and what is
 * left on disk.
 */
import { mkdtempSync, readdirSync, readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, expect, test } from "vitest";
import { assetFolder, makeChanged } from "./changed.js";

const home = process.cwd();
const folder = mkdtempSync(join(tmpdir(), "art-"));
// Asset and stamp paths are relative, so they follow the working folder and the test writes
// nothing into the project.
process.chdir(folder);
afterAll(() => {
  process.chdir(home);
  rmSync(folder, { recursive: true });
});

test("what was ended early goes on with the rest, and later only what has changed is made", async () => {
  const asked: string[][] = [];
  const make = (wanted: Record<string, string>, endsAfter = Number.POSITIVE_INFINITY) =>
    makeChanged("sketches", wanted, (files, keep) => {
      asked.push(files);
      for (const file of files.slice(0, endsAfter)) keep(file, `${file} ${wanted[file]}`);
      if (files.length > endsAfter) throw new Error("ended");
    });
  await expect(make({ oak: "1", elm: "1", ash: "1" }, 1)).rejects.toThrow("ended");
  await make({ oak: "1", elm: "1", ash: "1" });
  await make({ oak: "1", elm: "2" });
  await make({ oak: "1", elm: "2" });
  // Four calls leave three entries, as the last finds nothing changed and returns before it asks.
  expect(asked).toEqual([["oak", "elm", "ash"], ["elm", "ash"], ["elm"]]);
  expect(readdirSync(assetFolder).sort()).toEqual(["elm", "oak"]);
  expect(readFileSync(join(assetFolder, "elm"), "utf8")).toBe("elm 2");
});
