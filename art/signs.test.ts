import { readdirSync, readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { ownShapes, shapes } from "./signs/vectorImages.js";

test("every one-colour image that records and screens name is drawn", () => {
  const sources = readdirSync("src", { recursive: true, encoding: "utf8" }).filter((file) =>
    /\.tsx?$/.test(file),
  );
  const named = sources.flatMap((file) => {
    const text = readFileSync(`src/${file}`, "utf8");
    return [...text.matchAll(/(?:iconKey: |<VectorImage name=)"([^".]+)|"([\w-]+)\.svg"/g)].map(
      (one) => one[1] ?? one[2],
    );
  });
  expect(named.length).toBeGreaterThan(50);
  expect(named.filter((name) => !(`${name}` in { ...shapes, ...ownShapes }))).toEqual([]);
});
