/*
 * Follows the game's language from the device's preferences through loading its texts to the
 * choice that is stored. Most tests open the game on an in-memory device, decide which translation
 * files exist or when they arrive, and then compare the shown text with the stored locale. The
 * last group plays the same seeded game in two languages and compares what was stored, so that no
 * translated text can leak into the saved state.
 */
import { expect, test, vi } from "vitest";
import { madeUpTranslations } from "../../../tools/texts/madeUpLanguage.js";
import { allItems } from "../../catalogue/items";
import { hemlockLogs, hugeBag } from "../../content/items/ids";
import type { ItemAmount } from "../../content/items/types";
import { allSkills } from "../../content/progression/skills";
import { supportedLanguages } from "../../content/settings/languages";
import { randomBelow, seededChance } from "../../device/chance";
import { MemoryDeviceInfo } from "../../device/deviceInfo";
import { memoryDevice } from "../../device/memoryDevice";
import type { StoredValue } from "../../device/storage";
import { activeSpot, allSpots, setActiveSpot } from "../../player/activity/activeSpot";
import { allInventoryStacks } from "../../player/bags/bags";
import { startPlaying, stopPlaying } from "../../state/gameLoop";
import { takeNotices } from "../../state/notices";
import { everythingWritten } from "../../state/store";
import { getLocale, setInventorySortIndex } from "../../state/values";
import { leaveStoryBehind, putBag, reachLevel } from "../../testing/testGame";
import { type Translations, translateText } from "../../text/translate";
import { openGame } from "../engine";
import { cycleBagSort } from "../inventory/bagOrder";
import { getSelectedStack, openItemSheet, selectViewedBag } from "../inventory/inventoryPage";
import { buildItemSheetActions, runItemSheetAction } from "../inventory/itemSheetActions";
import { awaitedLanguage, currentLanguage, languageForLocale, selectLanguage } from "./language";

// Hyphen and underscore are both accepted as separators. For Chinese the region or script decides
// between the two writings, and an unsupported or malformed locale falls back to English.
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

/**
 * Only Spanish and English have texts here, so a test that asks for French or German meets a
 * failed load until it adds the file itself.
 */
function phoneThatSpeaks(...languages: string[]) {
  const phone = { ...memoryDevice(), info: new MemoryDeviceInfo("id", "Phone", languages) };
  phone.translationFiles.languages.set("es-ES", new Map([["Start", "Empezar"]]));
  phone.translationFiles.languages.set("en-US", new Map([["togethter", "together"]]));
  return phone;
}

test("the game speaks the device's language if it has texts, and keeps what the player chooses", async () => {
  // French is supported but has no texts, and the game then shows English instead of moving on to
  // Spanish. Below, the unsupported "eo" is passed over and Spanish does get its turn.
  await openGame(phoneThatSpeaks("fr-FR", "es-MX"));
  expect(currentLanguage().nativeName).toBe("English");
  expect([translateText("togethter"), translateText("Start")]).toEqual(["together", "Start"]);

  const phone = phoneThatSpeaks("eo", "es-MX");
  await openGame(phone);
  expect(currentLanguage().nativeName).toBe("Español");
  expect([translateText("Start"), translateText("Stop")]).toEqual(["Empezar", "Stop"]);

  const [english, , french] = supportedLanguages;
  // Clears earlier notices, so that the exact comparison below sees only the one from the failed
  // choice.
  takeNotices();
  if (french) await selectLanguage(french);
  expect(takeNotices()).toMatchObject([{ text: "Français can't be loaded right now." }]);
  expect(currentLanguage().nativeName).toBe("Español");
  await selectLanguage(english);
  expect([getLocale(), translateText("Start")]).toEqual(["en_US", "Start"]);
  // The choice must have reached storage before the same phone is opened again, or the reopening
  // would not prove that it was kept.
  await everythingWritten();
  await openGame(phone);
  expect(currentLanguage()).toBe(english);
});

test("texts that don't arrive at the start follow, unless the player has chosen a language meanwhile", async () => {
  for (const isEnglishChosen of [false, true]) {
    const phone = phoneThatSpeaks("de-DE");
    const reading = vi.spyOn(phone.translationFiles, "read");
    await openGame(phone);
    // Each poll moves the device's clock on by five seconds, which lets the next retry fall due,
    // until more than `count` reads were made.
    const waitForTries = (count: number) =>
      vi.waitFor(() => {
        phone.time.advance(5000);
        expect(reading.mock.calls.length).toBeGreaterThan(count);
      });
    await waitForTries(4);
    expect(currentLanguage().nativeName).toBe("English");
    // Choosing the language already on screen still counts as a choice: it stores en_US and ends
    // the retries for German.
    if (isEnglishChosen) await selectLanguage(currentLanguage());
    phone.translationFiles.languages.set("de-DE", new Map([["Start", "Los"]]));
    const tries = reading.mock.calls.length;
    if (!isEnglishChosen) await waitForTries(tries);
    // Gives pending promises several turns to settle before the clock moves again, so a surplus
    // retry would show up in the count below.
    for (let turn = 0; turn < 5; turn += 1) await everythingWritten();
    phone.time.advance(5000);
    // With five reads so far, the count stays at five after a choice and otherwise ends at six,
    // since the successful read is the last. A language taken from the device leaves the stored
    // locale undefined.
    expect(reading).toHaveBeenCalledTimes(isEnglishChosen ? tries : tries + 1);
    expect([translateText("Start"), getLocale()]).toEqual(
      isEnglishChosen ? ["Start", "en_US"] : ["Los", undefined],
    );
  }
});

test("of two languages on their way the one that was tapped last is shown, and the game knows which it awaits", async () => {
  const phone = phoneThatSpeaks("en-GB");
  await openGame(phone);
  // Holds the resolver of each requested file, so that the test decides the order of arrival.
  const arrivals = new Map<string, (texts: Translations | undefined) => void>();
  phone.translationFiles.read = (name) => new Promise((arrive) => arrivals.set(name, arrive));
  const [, spanish, french] = supportedLanguages;
  if (!spanish || !french) throw new Error("They are gone.");
  const choices = [selectLanguage(spanish), selectLanguage(french)];
  expect([currentLanguage().nativeName, awaitedLanguage()]).toEqual(["English", french]);
  // French was tapped last but arrives first; the Spanish texts that follow must not replace it.
  arrivals.get("fr-FR")?.(new Map([["Start", "Commencer"]]));
  arrivals.get("es-ES")?.(new Map([["Start", "Empezar"]]));
  await Promise.all(choices);
  expect([translateText("Start"), awaitedLanguage(), getLocale()]).toEqual(["Commencer", undefined, "fr_FR"]);
});

test("a language that is chosen while the game opens is the one it speaks and keeps", async () => {
  const phone = phoneThatSpeaks("es-MX");
  await openGame(phone);
  // Fetched before `read` is replaced, so the reopening gets its Spanish at once while French is
  // held back.
  const spanish = await phone.translationFiles.read("es-ES");
  // The promise below runs its callback immediately, so this empty function is already replaced by
  // the real resolver when it is called.
  let arrive = (_texts: Translations) => {};
  const late = new Promise<Translations>((arrived) => {
    arrive = arrived;
  });
  phone.translationFiles.read = async (name) => (name === "fr-FR" ? late : spanish);
  const choice = selectLanguage(languageForLocale("fr_FR"));
  const opening = openGame(phone);
  // Lets the opening get as far as it can without the French texts, so that they arrive after its
  // own Spanish.
  for (let turn = 0; turn < 20; turn += 1) await everythingWritten();
  arrive(new Map([["Start", "Commencer"]]));
  await Promise.all([choice, opening]);
  expect([translateText("Start"), getLocale()]).toEqual(["Commencer", "fr_FR"]);
});

test.each(["Hemlock", "Schierling"])("early games kept a running activity as %s", async (name) => {
  const phone = memoryDevice();
  phone.translationFiles.languages.set("de-DE", new Map([["Hemlock", "Schierling"]]));
  phone.storage.values.set("locale", "de_DE").set("ActiveSpot", name);
  await openGame(phone);
  expect(activeSpot()?.name).toBe("Hemlock");
});

/** Every text that the game asks for, in the made-up language. */
const madeUpTexts = {
  // Only `get` exists despite the cast; any other Map member would be undefined at run time.
  get: (text: string) => madeUpTranslations([text])[text],
} as ReadonlyMap<string, string>;

/** What is stored after a play of so many taps, each on something else; sorted by names at last. */
async function storedAfterPlay(seed: number, locale: string) {
  // Every tap is drawn from this one sequence, so two runs with the same seed act alike. A
  // difference in state can shift the later draws and thus grow until the comparison catches it.
  const chance = seededChance(seed);
  const oneOf = <Member>(members: readonly Member[]) => members[randomBelow(members.length, chance)];
  const phone = memoryDevice({ at: Date.parse("2026-03-02T10:00:00"), seed });
  phone.storage.values.set("locale", locale).set("showedLanguageSelectionOnStartup", true);
  phone.translationFiles.languages.set("de-DE", madeUpTexts);
  await openGame(phone);
  startPlaying();
  leaveStoryBehind();
  reachLevel(60, ...allSkills.map(({ id }) => id));
  const items = allItems().filter(() => chance() < 0.15);
  for (const slot of [0, 1, 2, 3]) {
    // `splice` takes the items out of the list, so no two bags are given the same one; amounts run
    // from 1 to 50.
    const stacks = items.splice(0, 25).map(({ id }): ItemAmount => [id, 1 + randomBelow(50, chance)]);
    putBag(slot, hugeBag, stacks);
  }
  for (let taps = 0; taps < 300; taps += 1) {
    // Once no stack is left the logs stand in, and the missing stack below then skips the action.
    const [itemId = hemlockLogs] = oneOf(allInventoryStacks()) ?? [];
    openItemSheet(itemId);
    const stack = getSelectedStack();
    const action = stack && oneOf(buildItemSheetActions(itemId, stack.slotId));
    if (action) runItemSheetAction(stack, action.id, chance() < 0.3);
    if (chance() < 0.1) setActiveSpot(oneOf(allSpots()));
    phone.time.advance(randomBelow(60_000, chance));
  }
  for (const slot of [0, 1, 2, 3]) {
    selectViewedBag(slot);
    // Set anew for each bag, so that every cycle starts from the same sort order.
    setInventorySortIndex(2);
    cycleBagSort();
  }
  stopPlaying();
  await everythingWritten();
  return phone.storage.values;
}

test.each([1, 2, 3])("game %i stores the same in another language", async (seed) => {
  // The runs follow one another because both play in the same module state.
  const [english, other] = [await storedAfterPlay(seed, "en_US"), await storedAfterPlay(seed, "de_DE")];
  // Proves that the second run really kept German; the locale is then left out as the one
  // permitted difference.
  expect([english.get("locale"), other.get("locale")]).toEqual(["en_US", "de_DE"]);
  // Sorting the entries makes the order in which keys were first stored irrelevant, and the bags
  // are copied before sorting so the stored arrays stay as they were.
  const comparable = (values: ReadonlyMap<string, StoredValue>) =>
    [...values]
      .filter(([key]) => key !== "locale")
      // Bags lie in the order of their names.
      .map(([key, value]) => [key, /^BagContents/.test(key) ? [...(value as string[])].sort() : value])
      .sort();
  expect(comparable(other)).toEqual(comparable(english));
});
