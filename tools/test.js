import { spawn } from "node:child_process";
import { mkdirSync, readFileSync, rmSync } from "node:fs";
import { availableParallelism } from "node:os";
import { ensureBrowser, ensureWebKit, installPackages } from "./prepare.js";

const report = ".cache/tests";

/**
 * Tests mostly wait for what a page draws, so that a browser needs less than one processor. Many more at once would take
 * them from one another, and taps would come too late.
 */
const browsersAtOnce = Math.max(4, Math.floor(0.75 * availableParallelism()));

/** Each step with what it proves. Those of one group run side by side. */
const groups = [
  [
    { name: "Types fit", command: "tsc --noEmit --pretty" },
    { name: "Lint: style, no import circles", command: "biome check --error-on-warnings ." },
    { name: "Each room imports only from below", command: "node tools/lint/floors.js" },
    { name: "All languages have all texts", command: "node tools/languages.js" },
    { name: "The game's rules", command: vitest("rules") },
    { name: "The game builds", command: "vite build --logLevel warn" },
  ],
  [{ name: "The built game in a browser", command: `${vitest("browser")} --maxWorkers=${browsersAtOnce}` }],
];

/** @param {string} project */
function vitest(project) {
  const output = `--reporter=default --reporter=json --outputFile=${report}/${project}.json`;
  return `vitest run --project ${project} ${output}`;
}

/** @param {{ name: string, command: string }} step */
function run({ name, command }) {
  return new Promise((done) => {
    let output = "";
    const started = Date.now();
    const child = spawn(command.startsWith("node ") ? command : `npx --no-install ${command}`, {
      shell: true,
      env: { ...process.env, CHROMIUM: browser },
    });
    for (const stream of [child.stdout, child.stderr]) {
      stream.on("data", (text) => {
        output += text;
      });
    }
    child.on("close", (code) => {
      const seconds = ((Date.now() - started) / 1000).toFixed(1);
      console.log(`${code === 0 ? "✓" : "✗"} ${name} (${seconds} s)`);
      if (code !== 0) console.log(output);
      done(code === 0);
    });
  });
}

/** Counts the tests, and names those that passed only at the second try. @param {string} project */
function counts(project) {
  try {
    const results = JSON.parse(readFileSync(`${report}/${project}.json`, "utf8"));
    for (const { assertionResults } of results.testResults) {
      for (const { status, fullName, failureMessages } of assertionResults) {
        if (status === "passed" && failureMessages.length > 0) {
          console.log(`Passed at the second try only: ${fullName}\n${failureMessages[0]}`);
        }
      }
    }
    return [results.numPassedTests, results.numFailedTests];
  } catch {
    return [0, 0];
  }
}

installPackages();
const browser = ensureBrowser();
const hasWebKit = ensureWebKit();
// Beside Chromium's tests it would take the processors from their taps.
if (hasWebKit) groups.push([{ name: "The built game in WebKit, as on iPhones", command: vitest("webkit") }]);
rmSync(report, { recursive: true, force: true });
mkdirSync(report, { recursive: true });

let passed = true;
for (const group of groups) {
  passed = (await Promise.all(group.map(run))).every(Boolean) && passed;
  if (!passed) break;
}
const totals = ["rules", "browser", "webkit"].map(counts);
const sum = (/** @type {number} */ place) => totals.reduce((all, each) => all + each[place], 0);
if (!hasWebKit) {
  console.log(
    "The built game was not tried in WebKit, as on iPhones: that needs Debian's packages webkit2gtk-driver and xvfb, which could not be installed here.",
  );
}
console.log(`\n${sum(0)} passed, ${sum(1)} failed`);
process.exit(passed ? 0 : 1);
