import { supportedLanguages } from "../../content/settings/languages";
import type { LanguageOption } from "../../content/settings/types";
import { device } from "../../device/device";
import { rest } from "../../device/rest";
import { showMessage } from "../../state/notices";
import { session } from "../../state/sessionValues";
import { getLocale, setLocale } from "../../state/values";
import { setLanguage, type Translations, translateText } from "../../text/translate";

const [englishLanguage] = supportedLanguages;

const [getCurrentLanguage, setCurrentLanguage] = session<LanguageOption>(englishLanguage);

/** The language of all texts on the screen. */
export const currentLanguage = getCurrentLanguage;

function parseLocale(locale: string) {
  try {
    return new Intl.Locale(locale.replaceAll("_", "-")).maximize();
  } catch {
    return undefined;
  }
}

function optionsIn(language = "") {
  return supportedLanguages.filter((option) => option.locale.startsWith(`${language}_`));
}

function findLanguage(locale: string) {
  // Mostly the language code is enough: `parseLocale` takes a slow phone long to find the script.
  const [option, ...others] = optionsIn(/^([a-z]+)([-_][A-Z]{2})?$/.exec(locale)?.[1]);
  if (option && others.length === 0) return option;
  const wanted = parseLocale(locale);
  // Chinese is written in two scripts, whatever the country.
  return optionsIn(wanted?.language).find(({ locale }) => parseLocale(locale)?.script === wanted?.script);
}

/** The language that somebody with this locale reads, in whatever country; English when there is none. */
export function languageForLocale(locale: string) {
  return findLanguage(locale) ?? englishLanguage;
}

/** The name of the file with the language's texts. */
function translationName({ locale }: LanguageOption) {
  return locale.replace("_", "-");
}

/** The language whose texts are on their way. */
const [getAwaitedLanguage, setAwaitedLanguage] = session<LanguageOption | undefined>(undefined);

export const awaitedLanguage = getAwaitedLanguage;

/** What the player has chosen last, whether it is there already or not. */
function latestWish() {
  return awaitedLanguage() ?? currentLanguage();
}

function showTexts(option: LanguageOption, texts: Translations) {
  setLanguage(option.locale, texts);
  setCurrentLanguage(option);
}

/** Shows all texts in the language; false, and all stays as it is, when they can't be had. */
async function showLanguage(option: LanguageOption) {
  const isEnglish = option === englishLanguage;
  // English can be read at once; the slips that are mended in it follow.
  if (isEnglish) showTexts(option, new Map());
  setAwaitedLanguage(isEnglish ? undefined : option);
  const reading = device.translationFiles.read(translationName(option)).then((texts) => {
    // Whoever taps on quickly gets the last one, whichever arrives last.
    if (latestWish() !== option) return true;
    setAwaitedLanguage(undefined);
    if (texts) showTexts(option, texts);
    return texts !== undefined;
  });
  return isEnglish || reading;
}

function firstKnown(locales: readonly string[]) {
  return locales.map(findLanguage).find((option) => option !== undefined) ?? englishLanguage;
}

/** What the game will most likely speak, while nobody knows yet what the player chose. */
function likelyLanguage() {
  const kept = device.translationFiles.keptName();
  return kept === undefined ? firstKnown(device.info.languages()) : languageForLocale(kept);
}

/** Ends when the texts that the player has asked for last are there, or can't be had. */
let choice: Promise<void> | undefined;

/** Begins to read the texts of that language. What is asked for afterwards takes its place. */
export function expectLanguage() {
  if (!choice) void device.translationFiles.read(translationName(likelyLanguage()));
}

/** For a window that has to tell why it can't open the game. */
export async function speakLikelyLanguage() {
  await showLanguage(likelyLanguage());
}

const pauseMillis = 4000;

/** The language that the game would speak if its texts had arrived at the start. */
let missed: LanguageOption | undefined;

/** Asks again for the texts of a language until they are there, or the player chooses one. */
async function waitForLanguage(option: LanguageOption) {
  missed = option;
  await rest(pauseMillis);
  if (missed === option && !(await showLanguage(option)) && missed === option) await waitForLanguage(option);
}

/** Before anything is shown: the language that the player chose, or else the one of the device. */
export async function restoreLanguage() {
  // A new player may choose while the game is still on its way.
  while (choice) await choice;
  missed = undefined;
  const stored = getLocale();
  const wanted = firstKnown(stored === undefined ? device.info.languages() : [stored]);
  if (await showLanguage(wanted)) return;
  await showLanguage(englishLanguage);
  void waitForLanguage(wanted);
}

/** Ends when the texts are there, or can't be had. */
export async function selectLanguage(option: LanguageOption) {
  const latest = changeLanguage(option);
  choice = latest;
  try {
    await latest;
  } finally {
    if (choice === latest) choice = undefined;
  }
}

async function changeLanguage(option: LanguageOption) {
  const isLeftToGame = missed !== undefined;
  missed = undefined;
  if (option === latestWish() && !isLeftToGame) return;
  const isShown = await showLanguage(option);
  if (option === currentLanguage()) setLocale(option.locale);
  else if (!isShown) showMessage(translateText("{} can't be loaded right now.", option.nativeName));
}
