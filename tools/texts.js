/**
 * Lists every text of the game: `npm run texts`, or `npm run texts -- es-ES` to begin or complete the file of a
 * language. A translator fills in what is empty; until then the game shows the English text.
 */
import { existsSync, readdirSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { parseAst } from "rolldown/parseAst";
import { loadGameModules } from "./modules.js";

const folder = "public/translations";
const withTexts = /^(?!device\/).*(?<!\.test|\.d)\.tsx?$/;

/** @typedef {{ type: string, [part: string]: any }} Node */

/** What holds no texts for players, or texts that the game puts together first. */
const skippedParts = new Set([
  "ImportDeclaration",
  "ExportAllDeclaration",
  "ThrowStatement",
  "NewExpression",
]);
const skippedNames = new Set(["questDialogues", "paragraphs", "credits", "supportedLanguages", "className"]);

/** @param {Node} node */
function isSkipped(node) {
  if (skippedParts.has(node.type) || node.type.startsWith("TS")) return node.type !== "TSAsExpression";
  const name = (node.id ?? node.key ?? node.name)?.name;
  if (skippedNames.has(name)) return true;
  return node.type === "CallExpression" && node.callee.object?.name === "console";
}

/** Sentences and names, but no files, colours, addresses, names of views or pieces of style. */
function readsAsText(/** @type {string} */ text) {
  if (/\b(calc|var|rgb)\(|^\w+(, \w+)+$/.test(text)) return false;
  return /\s/.test(text) ? /\p{L}/u.test(text) : /^\p{Lu}[\p{Ll}'-]+[.!?:]?$/u.test(text);
}

/** Which argument of the game's own functions is a text, by the function's name. */
const textArguments = new Map([["translateText", 0]]);
/** What records call their texts. */
const textProperties = new Set();

/** @param {Node} node @param {(node: Node) => void} visit */
function forEachPart(node, visit) {
  for (const part of Object.values(node).flat()) if (typeof part?.type === "string") visit(part);
}

/**
 * Learns what is handed on to `translateText`.
 * @param {Node} node
 * @param {Node} [around] the function that the node is part of
 */
function learnTextArguments(node, around) {
  if (node.type === "CallExpression" && node.callee.name === "translateText") {
    const text = node.arguments[0];
    const name = text.name ?? text.property?.name;
    const place = around?.params.findIndex((/** @type {Node} */ param) => name && param.name === name);
    if (place >= 0) textArguments.set(around?.id.name, place);
    else textProperties.add(name);
  }
  const next = node.type === "FunctionDeclaration" ? node : around;
  forEachPart(node, (part) => learnTextArguments(part, next));
}

/**
 * @param {Node} node
 * @param {(text: string) => void} found
 * @param {boolean} inRecords
 * @param {boolean} isText whether the node is surely one, as what `translateText` is given
 */
function walk(node, found, inRecords, isText = false) {
  if (isSkipped(node)) return;
  if (node.type === "Literal") {
    if (typeof node.value === "string" && (isText || readsAsText(node.value))) found(node.value);
  } else if (node.type === "ConditionalExpression") {
    walk(node.test, found, inRecords);
    walk(node.consequent, found, inRecords, isText);
    walk(node.alternate, found, inRecords, isText);
  } else if (node.type === "CallExpression") {
    const place = textArguments.get(node.callee.name);
    walk(node.callee, found, inRecords);
    for (const [index, part] of node.arguments.entries()) walk(part, found, inRecords, index === place);
  } else {
    const isChoice = node.type === "LogicalExpression" || node.type === "TSAsExpression";
    const isTextOfRecord = inRecords && node.type === "Property" && textProperties.has(node.key.name);
    forEachPart(node, (part) => walk(part, found, inRecords, isTextOfRecord || (isText && isChoice)));
  }
}

async function allTexts() {
  /** @type {Set<string>} */
  const texts = new Set();
  const files = readdirSync("src", { recursive: true, encoding: "utf8" }).filter((file) =>
    withTexts.test(file),
  );
  const programs = new Map(
    files.sort().map((file) => [file, parseAst(readFileSync(join("src", file), "utf8"), { lang: "tsx" })]),
  );
  for (const program of programs.values()) learnTextArguments(program);
  for (const [file, program] of programs) {
    walk(program, (text) => texts.add(text), /[\\/]data[\\/]/.test(file));
  }
  // These have several paragraphs, which only the game's rules join.
  const game = /** @type {any} */ (await loadGameModules());
  game.setLanguage("en_US", { get: (/** @type {string} */ text) => void texts.add(text) });
  for (const { id } of game.allQuests) game.questDialogueText(id);
  for (const { item } of game.letterTexts) game.letterText(item);
  return [...texts].filter((text) => /\p{L}/u.test(text));
}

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
const form = Object.fromEntries((await allTexts()).map((text) => [text, known[text] ?? ""]));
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
}
