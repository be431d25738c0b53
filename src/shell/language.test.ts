/*
 * Checks which language the game speaks: first how a device's locale maps to a supported language,
 * then how opening the game and choosing by hand settle on one. The second test runs against
 * phones held in memory, with texts for Spanish and English only. It opens the game twice on the
 * same phone to see that a choice outlasts a restart.
 */
import { expect, test } from "vitest";
import { MemoryDeviceInfo } from "../device/deviceInfo";
import { memoryDevice } from "../device/memoryDevice";
import { openGame } from "../rooms";
import { takeNotices } from "../state/notices";
import { everythingWritten } from "../state/store";
import { getLocale } from "../state/values";
import { translateText } from "../text/translate";
import { supportedLanguages } from "./data/languages";
import { currentLanguage, languageForLocale, selectLanguage } from "./language";

test.each([
  ["es-MX", "Español"],
  ["fr_CA", "Français"],
  ["de", "Deutsch"],
  ["pt-PT", "Português"],
  ["zh-CN", "中文"],
  ["zh-SG", "中文"],
  ["zh_TW", "繁體中文"],
  ["zh-HK", "繁體中文"],
  ["zh-MO", "繁體中文"],
  ["zh-Hant", "繁體中文"],
  ["eo", "English"],
  ["no locale!", "English"],
])("whoever reads %s gets %s", (locale, name) => {
  expect(languageForLocale(locale).nativeName).toBe(name);
});

function phoneThatSpeaks(...languages: string[]) {
  const phone = { ...memoryDevice(), info: new MemoryDeviceInfo("id", "Phone", languages) };
  // French gets no texts here, so a supported language without texts can be tried too.
  phone.translationFiles.languages.set("es-ES", new Map([["Start", "Empezar"]]));
  phone.translationFiles.languages.set("en-US", new Map([["togethter", "together"]]));
  return phone;
}

test("the game speaks the device's language if it has texts, and keeps what the player chooses", async () => {
  // French is supported and comes first, so its missing texts lead to English; the Spanish behind
  // it isn't tried.
  await openGame(phoneThatSpeaks("fr-FR", "es-MX"));
  expect(currentLanguage().nativeName).toBe("English");
  expect([translateText("togethter"), translateText("Start")]).toEqual(["together", "Start"]);

  // Esperanto isn't supported at all, so here the second language counts.
  const phone = phoneThatSpeaks("eo", "es-MX");
  await openGame(phone);
  expect(currentLanguage().nativeName).toBe("Español");
  expect([translateText("Start"), translateText("Stop")]).toEqual(["Empezar", "Stop"]);

  const [english, , french] = supportedLanguages;
  // Empties the notices, so that the next look finds nothing but the answer to choosing French.
  takeNotices();
  if (french) await selectLanguage(french);
  expect(takeNotices()).toMatchObject([{ text: "Français has no texts yet." }]);
  expect(currentLanguage().nativeName).toBe("Español");
  await selectLanguage(english);
  expect([getLocale(), translateText("Start")]).toEqual(["en_US", "Start"]);
  // The second opening reads what was stored, so the writing has to be finished first.
  await everythingWritten();
  await openGame(phone);
  // The phone still asks for Spanish; English can only come from the stored choice.
  expect(currentLanguage()).toBe(english);
});
