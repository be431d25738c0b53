import { defineConfig } from "vitest/config";
import { BaseSequencer, type TestSpecification } from "vitest/node";

/** What takes longest. Begun last, it would go on alone long after all others. */
const longest = /\/(soundAndPictures|firstStart|doubleTaps|saves|engine|hostileSaves|everyWrite)\.test/;

/** Vitest itself knows how long a file takes only where it has run before, and goes by its size until then. */
class LongestFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]) {
    const sorted = await super.sort(files);
    const rank = ({ moduleId }: TestSpecification) => Number(!longest.test(moduleId));
    return sorted.sort((one, other) => rank(one) - rank(other));
  }
}

export default defineConfig({
  test: {
    sequence: { sequencer: LongestFirst },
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
