import { readdirSync } from "node:fs";
import { expect, test } from "vitest";
import { supportedLanguages } from "../src/content/settings/languages";
import { faultsOfLanguage } from "./languages.js";

const sound = {
  "{} of {} gathered": "{2}のうち{1}を採集",
  "{}h": "{}時間",
  minutes: "{1|分|分}",
  "Osrel Wilds - Saved Game File": "Osrel Wilds - セーブデータ",
  "<i>Wow</i>\n\n+XXX% XP": "<i>すごい</i>\n\nXP +XXX%",
  "  OK  ": "  OK  ",
};

const planted: [text: string, translation: string, fault: string][] = [
  ["Start", "", "is missing"],
  ["{} of {} gathered", "{}を採集", "doesn't show all of its values"],
  ["{}h", "{}{}時間", "asks for more values than there are"],
  ["Stop", "{}停止", "shows a value that English doesn't"],
  ["<i>Wow</i>", "すごい", "needs </i> <i>"],
  ["Cut ➜ +3", "伐採 +3", "needs ➜"],
  ["+XXX% [armor]", "+% 防具", "needs XXX, needs [ ]"],
  ["  OK  ", "OK", "has other blanks or line breaks at its ends"],
  ["Gold Helm - Recipe", "金の兜のレシピ", 'needs " - " between its parts'],
  ["Come and see my house!", "ぜひ see my house too に", "has words in Latin letters: see, my, house, too"],
];

test("a fault of each kind is found in a language, and none in a sound one", () => {
  expect(faultsOfLanguage(Object.keys(sound), "ja-JP", sound)).toEqual([]);
  for (const [text, translation, fault] of planted) {
    expect(faultsOfLanguage([text], "ja-JP", { [text]: translation })).toEqual([
      `ja-JP: ${JSON.stringify(text)} ${fault}`,
    ]);
  }
  const forgotten = { "Come and see my house!": "Komm, and see my house!" };
  expect(faultsOfLanguage(Object.keys(forgotten), "de-DE", forgotten)).toEqual([
    'de-DE: "Come and see my house!" still says "and see my house"',
  ]);
  expect(faultsOfLanguage([], "de-DE", { Gone: "Weg" })).toEqual(['de-DE: "Gone" is no longer used']);
});

test("each language that the game offers has its file of texts", () => {
  const offered = supportedLanguages.map(({ locale }) => `${locale.replace("_", "-")}.json`);
  expect(readdirSync("public/translations")).toEqual(offered.sort());
});
