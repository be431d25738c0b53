import { flag } from "../shapes/icons.js";

const countries = {
  brazil: "br",
  china: "cn",
  czech: "cz",
  france: "fr",
  germany: "de",
  india: "in",
  italy: "it",
  japan: "jp",
  korea: "kr",
  netherlands: "nl",
  poland: "pl",
  romania: "ro",
  russia: "ru",
  spain: "es",
  sweden: "se",
  taiwan: "tw",
  thailand: "th",
  turkey: "tr",
  ukraine: "ua",
  "united-kingdom": "gb",
  vietnam: "vn",
};

/** @type {import("./gear.js").Pictures} */
export const flags = Object.fromEntries(
  Object.entries(countries).map(([name, code]) => [`flag-${name}`, () => flag(code)]),
);
