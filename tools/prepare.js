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

/** How each system installs programs, and what it calls the browser and the letters of all languages. */
const installers = [
  {
    manager: "apt-get",
    update: "apt-get update",
    add: "apt-get install -y",
    browser: "chromium",
    letters: "fonts-noto-core fonts-noto-cjk",
    webkit: "webkit2gtk-driver xvfb",
  },
  {
    manager: "dnf",
    add: "dnf install -y",
    browser: "chromium",
    letters: "google-noto-sans-cjk-fonts google-noto-sans-devanagari-fonts google-noto-sans-thai-fonts",
  },
  {
    manager: "pacman",
    add: "pacman -S --noconfirm",
    browser: "chromium",
    letters: "noto-fonts noto-fonts-cjk",
  },
  {
    manager: "apk",
    add: "apk add",
    browser: "chromium",
    letters: "font-noto-cjk font-noto-devanagari font-noto-thai",
  },
  { manager: "brew", add: "brew install --cask", browser: "chromium", asUser: true },
];

/** Installs one of them where the system's package manager can. @param {"browser" | "letters" | "webkit"} wanted */
function install(wanted) {
  const installer = installers.find(({ manager }) => succeeds(`command -v ${manager}`));
  const packages = installer?.[wanted];
  const isRoot = process.getuid?.() === 0;
  const prefix = installer?.asUser || isRoot ? "" : "sudo -n ";
  if (!packages || (prefix !== "" && !succeeds("sudo -n true"))) return;
  console.log(`Installing ${packages} …`);
  for (const command of [installer.update, `${installer.add} ${packages}`]) {
    if (command) spawnSync(prefix + command, { shell: true, stdio: ["ignore", "ignore", "inherit"] });
  }
}

/** The browser's path; installs one where that is possible. */
export function ensureBrowser() {
  const found = findBrowser();
  if (found) return found;
  install("browser");
  const installed = findBrowser();
  if (installed) return installed;
  throw new Error(
    "The tests need the browser Chromium. Please install it with your system's package manager " +
      "(for example: sudo apt-get install chromium), or set CHROMIUM to a browser's path.",
  );
}

/** Whether WebKit can be driven here, on a screen that nobody sees; installs it where that is possible. */
export function ensureWebKit() {
  const isThere = () => succeeds("command -v WebKitWebDriver") && succeeds("command -v Xvfb");
  if (!isThere()) install("webkit");
  return isThere();
}

/** Players' phones have the letters of their language; here they are installed. @param {string} language such as "ja-JP" */
export function ensureLetters(language) {
  if (hasLetters(language)) return;
  install("letters");
  if (!hasLetters(language))
    console.warn(`This machine has no letters for ${language}: boxes take their place.`);
}

/** Systems that can't tell have them all. @param {string} language */
function hasLetters(language) {
  const [tongue = "", land = ""] = language.toLowerCase().split("-");
  const { error, stdout } = spawnSync("fc-list", [`:lang=${tongue === "zh" ? `zh-${land}` : tongue}`]);
  return error !== undefined || stdout.length > 0;
}

/** @param {string} command */
function succeeds(command) {
  return spawnSync(command, { shell: true, stdio: "ignore" }).status === 0;
}
