import { createHash } from "node:crypto";
import { readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { strictHeaders } from "./serveBuilt.js";

test("the content security policy in README.md lets the script in index.html run", () => {
  const [, script = ""] = /<script>(.*?)<\/script>/s.exec(readFileSync("index.html", "utf8")) ?? [];
  const hash = createHash("sha256").update(script).digest("base64");
  expect(strictHeaders()["Content-Security-Policy"]).toContain(`'sha256-${hash}'`);
});
