import { readFileSync } from "node:fs";
import { fingerprintOfFiles, makeChanged } from "../changed.js";
import { ownShapes, shapes } from "./vectorImages.js";

const iconSet = "node_modules/@iconify-json/game-icons";
const file = "vectors.svg";

const sources = fingerprintOfFiles(
  "art/signs/make.js",
  "art/signs/vectorImages.js",
  "art/shapes/outlines.js",
  `${iconSet}/package.json`,
);
await makeChanged("signs", { [file]: sources }, (_, keep) => {
  const { icons } = JSON.parse(readFileSync(`${iconSet}/icons.json`, "utf8"));
  const drawn = Object.entries(shapes).map(([name, shape]) => {
    const icon = icons[shape];
    if (!icon) throw new Error(`The icon set has no "${shape}".`);
    return [name, icon.body];
  });
  const images = [...drawn, ...Object.entries(ownShapes)].map(
    ([name, body]) => `<g id="${name}">${body}</g>`,
  );
  keep(file, `<svg xmlns="http://www.w3.org/2000/svg"><defs>\n${images.join("\n")}\n</defs></svg>\n`);
});
