/**
 * Lists every text of the game: `npm run texts`, or `npm run texts -- es-ES` to begin or complete the file of a
 * language, and to hear what its translations have lost. A translator fills in what is empty; until then the game
 * shows the English text.
 */
import { existsSync, readFileSync, writeFileSync } from "node:fs";
import { listTexts } from "./listTexts.js";
import { translationFaults } from "./translationFaults.js";

const folder = "public/translations";

/** @param {string} name @returns {Record<string, string>} */
function readTranslations(name) {
  const file = `${folder}/${name}.json`;
  return existsSync(file) ? JSON.parse(readFileSync(file, "utf8")) : {};
}

/** @param {string} name @param {unknown} content */
function write(name, content) {
  writeFileSync(`${folder}/${name}.json`, `${JSON.stringify(content, undefined, 2)}\n`);
}

const [language] = process.argv.slice(2);
const known = language ? readTranslations(language) : {};
const form = Object.fromEntries(listTexts().map((text) => [text, known[text] ?? ""]));
if (!language) console.log(JSON.stringify(form, undefined, 2));
else {
  write(language, form);
  write(
    "languages",
    [...new Set([...JSON.parse(readFileSync(`${folder}/languages.json`, "utf8")), language])].sort(),
  );
  const missing = Object.values(form).filter((text) => text === "").length;
  console.log(
    `${folder}/${language}.json: ${missing} of ${Object.keys(form).length} texts are still to be translated.`,
  );
  for (const [text, translation] of Object.entries(form)) {
    const faults = translation === "" ? [] : translationFaults(text, translation);
    if (faults.length > 0) console.log(`${JSON.stringify(translation)} ${faults.join(", ")}.`);
  }
}
