import { defineConfig } from "vitest/config";

export default defineConfig({
  test: {
    projects: [
      {
        test: {
          name: "rules",
          include: ["src/**/*.test.ts", "art/**/*.test.ts", "tools/**/*.test.ts"],
          environment: "node",
          // Only a test that hangs shall fail by the clock, on a busy machine too.
          testTimeout: 240_000,
        },
      },
      {
        test: {
          name: "browser",
          include: ["e2e/*.test.ts"],
          environment: "node",
          globalSetup: "e2e/serve.ts",
          testTimeout: 120_000,
          hookTimeout: 120_000,
          // A busy machine may disturb a real browser once; `./test` names each test that needed a second try.
          retry: 1,
        },
      },
      {
        test: {
          name: "webkit",
          include: ["e2e/webkit/*.test.ts"],
          environment: "node",
          globalSetup: "e2e/serve.ts",
          // What doesn't come is told long before, with what the page says instead.
          testTimeout: 600_000,
          hookTimeout: 120_000,
        },
      },
    ],
  },
});
