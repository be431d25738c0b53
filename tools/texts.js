/**
 * Lists every text of the game: `npm run texts`. `npm run texts -- es-ES` adds what is new to the file of a language
 * and strikes what is gone, `npm run texts -- all` does so for all of them. What is empty then is to be translated;
 * until then the game shows the English text, and `./test` fails.
 */
import { existsSync, readdirSync, readFileSync, writeFileSync } from "node:fs";
import { faultsOfLanguage } from "./languages.js";
import { listTexts } from "./texts/listTexts.js";

const folder = "public/translations";
const texts = listTexts();

/** @param {string} language */
function complete(language) {
  const file = `${folder}/${language}.json`;
  const known = existsSync(file) ? JSON.parse(readFileSync(file, "utf8")) : {};
  const kept = Object.entries(known).filter(([text]) => texts.includes(text));
  const added = texts.filter((text) => !(text in known)).map((text) => [text, ""]);
  const form = Object.fromEntries([...kept, ...added]);
  writeFileSync(file, `${JSON.stringify(form, undefined, 2)}\n`);
  for (const fault of faultsOfLanguage(texts, language, form)) console.log(fault);
}

const [wanted] = process.argv.slice(2);
const languages = readdirSync(folder).map((name) => name.replace(".json", ""));
if (!wanted) console.log(JSON.stringify(Object.fromEntries(texts.map((text) => [text, ""])), undefined, 2));
// The file of English holds nothing but texts with a slip that is mended.
else for (const one of wanted === "all" ? languages : [wanted]) if (one !== "en-US") complete(one);
