import { spawn } from "node:child_process";
import { once } from "node:events";
import { existsSync } from "node:fs";
import { installPackages } from "./prepare.js";

installPackages();
const { build, preview } = await import("vite");
const { assetFolder } = await import("../art/changed.js");
const { recipes } = await import("../art/pictures/recipes.js");

/** In percent. */
function drawnPictures() {
  const drawn = [...recipes.keys()].filter((name) => existsSync(`${assetFolder}/${name}.webp`));
  return Math.floor((drawn.length / recipes.size) * 100);
}

/** Each build does this by itself, but silently. */
async function makeArt() {
  let told = drawnPictures();
  const making = spawn(process.execPath, ["art/make.js"], { stdio: "inherit" });
  const telling = setInterval(() => {
    const drawn = drawnPictures();
    if (drawn < told + 10) return;
    told = drawn;
    console.log(`${drawn} % of the pictures are drawn.`);
  }, 1000);
  await once(making, "close");
  clearInterval(telling);
}

if (drawnPictures() < 100) {
  console.log(
    "Building the game … The first time takes some minutes: all pictures, sounds and tunes are made.",
  );
  await makeArt();
} else console.log("Building the game …");
await build({ logLevel: "warn" });
const server = await preview({ preview: { host: true, port: 4321 }, logLevel: "warn" });
const { local = [], network = [] } = server.resolvedUrls ?? {};
console.log(`\nOsrel Wilds is ready. Open ${local[0] ?? "http://localhost:4321"} in a browser.`);
if (network[0]) console.log(`On a phone in the same network: ${network[0]}`);
console.log("Press Ctrl+C to end it.");
