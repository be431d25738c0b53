import { installPackages } from "./prepare.js";

installPackages();
const { build, preview } = await import("vite");
console.log("Building the game …");
await build({ logLevel: "warn" });
const server = await preview({ preview: { host: true, port: 4321 }, logLevel: "warn" });
const { local = [], network = [] } = server.resolvedUrls ?? {};
console.log(`\nOsrel Wilds is ready. Open ${local[0] ?? "http://localhost:4321"} in a browser.`);
if (network[0]) console.log(`On a phone in the same network: ${network[0]}`);
console.log("Press Ctrl+C to end it.");
