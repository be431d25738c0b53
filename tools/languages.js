/**
 * Names every text that a language lacks, has for nothing or has wrong. A part of `./test`;
 * `node tools/languages.js de-DE` looks at one language.
 */
import { readdirSync, readFileSync } from "node:fs";
import { listTexts } from "./texts/listTexts.js";
import { translationFaults } from "./texts/translationFaults.js";

const folder = "public/translations";
const english = "en-US";

/**
 * @param {readonly string[]} texts all of the game's @param {string} language such as "de-DE"
 * @param {Record<string, string>} translations
 */
export function faultsOfLanguage(texts, language, translations) {
  const used = new Set(texts);
  const known = Object.entries(translations);
  // English holds nothing but texts with a slip that is mended.
  const missing = language === english ? [] : texts.filter((text) => !translations[text]);
  return [
    ...missing.map((text) => [text, "is missing"]),
    ...known.filter(([text]) => !used.has(text)).map(([text]) => [text, "is no longer used"]),
    ...known
      .filter(([text, translation]) => used.has(text) && translation)
      .map(([text, translation]) => [text, translationFaults(text, translation, language).join(", ")]),
  ]
    .filter(([, fault]) => fault)
    .map(([text, fault]) => `${language}: ${JSON.stringify(text)} ${fault}`);
}

if (process.argv[1]?.endsWith("languages.js")) {
  const [wanted] = process.argv.slice(2);
  const languages = readdirSync(folder)
    .map((name) => name.replace(".json", ""))
    .filter((name) => !wanted || name === wanted);
  const texts = listTexts();
  const faults = languages.flatMap((language) =>
    faultsOfLanguage(texts, language, JSON.parse(readFileSync(`${folder}/${language}.json`, "utf8"))),
  );
  for (const fault of faults) console.log(fault);
  console.log(`${languages.length} languages, ${texts.length} texts, ${faults.length} faults`);
  if (faults.length > 0) console.log('"Texts" in CONTRIBUTING.md says how to mend them.');
  process.exit(faults.length > 0 ? 1 : 0);
}
