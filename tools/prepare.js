import { execFileSync, spawnSync } from "node:child_process";
import { createHash } from "node:crypto";
import { accessSync, constants, existsSync, readFileSync, writeFileSync } from "node:fs";
import { delimiter, join } from "node:path";

const installedStamp = "node_modules/.installed";

/** Installs the packages when package-lock.json has changed since the last time. */
export function installPackages() {
  const wanted = createHash("sha256").update(readFileSync("package-lock.json")).digest("hex");
  const installed = existsSync(installedStamp) ? readFileSync(installedStamp, "utf8") : "";
  if (installed === wanted) return;
  console.log("Installing the packages …");
  execFileSync("npm", ["ci", "--no-audit", "--no-fund"], { stdio: "inherit" });
  writeFileSync(installedStamp, wanted);
}

/** Whole browsers: the shell without windows has neither notifications nor a camera. */
const browserNames = [
  "chromium",
  "chromium-browser",
  "google-chrome",
  "google-chrome-stable",
  "microsoft-edge",
];
const browserPlaces = [
  "/Applications/Chromium.app/Contents/MacOS/Chromium",
  "/Applications/Google Chrome.app/Contents/MacOS/Google Chrome",
];

/** The path of a Chromium browser: the setting CHROMIUM, or the first that is found. */
export function findBrowser() {
  const onPath = (process.env.PATH ?? "")
    .split(delimiter)
    .flatMap((folder) => browserNames.map((name) => join(folder, name)));
  return [process.env.CHROMIUM, ...onPath, ...browserPlaces].find(isProgram);
}

/** @param {string | undefined} path */
function isProgram(path) {
  if (!path) return false;
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

const browserInstallers = [
  { manager: "apt-get", commands: ["apt-get update", "apt-get install -y chromium"] },
  { manager: "dnf", commands: ["dnf install -y chromium"] },
  { manager: "pacman", commands: ["pacman -S --noconfirm chromium"] },
  { manager: "apk", commands: ["apk add chromium"] },
  { manager: "brew", commands: ["brew install --cask chromium"], asUser: true },
];

/** The browser's path; installs one where the system's package manager can. */
export function ensureBrowser() {
  const found = findBrowser();
  if (found) return found;
  const installer = browserInstallers.find(({ manager }) => succeeds(`command -v ${manager}`));
  const isRoot = process.getuid?.() === 0;
  const prefix = installer?.asUser || isRoot ? "" : "sudo -n ";
  if (installer && (prefix === "" || succeeds("sudo -n true"))) {
    console.log("Installing Chromium for the tests in a browser …");
    for (const command of installer.commands) {
      spawnSync(prefix + command, { shell: true, stdio: ["ignore", "ignore", "inherit"] });
    }
  }
  const installed = findBrowser();
  if (installed) return installed;
  throw new Error(
    "The tests need the browser Chromium. Please install it with your system's package manager " +
      "(for example: sudo apt-get install chromium), or set CHROMIUM to a browser's path.",
  );
}

/** @param {string} command */
function succeeds(command) {
  return spawnSync(command, { shell: true, stdio: "ignore" }).status === 0;
}
