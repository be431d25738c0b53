/*
 * Checks durations, numbers, dates, names and translated texts together, since all of them follow
 * the one language that setLanguage stores. Tests start in American English without translations
 * and switch the language midway where they need another.
 */
import { afterEach, expect, test } from "vitest";
import { formatDateAndTime, formatDayInWords } from "./formatDates";
import { formatDurationCompact, formatDurationShort, formatDurationWords } from "./formatDurations";
import {
  formatAbbreviatedCount,
  formatDecimals,
  formatOneDecimal,
  fractionAsPercentText,
} from "./formatNumbers";
import { nameContains, nameOrder, withinSentence } from "./names";
import { joinTexts, setLanguage, translateText } from "./translate";

const second = 1000;
const minute = 60 * second;
const hour = 60 * minute;
const day = 24 * hour;

// The language is shared module state. Without this reset, a test that ends in German or Hindi
// would change what the next one reads.
afterEach(() => setLanguage("en_US", new Map()));

// The rows sit on the edges where a form changes its units: one second below an hour, the full
// hour, and 24 to 49 hours, where the compact form already counts days and the short one still
// counts hours.
test.each([
  [0, "0m 00s", "0m 00s", "0 minutes 00 seconds"],
  [second, "0m 01s", "0m 01s", "0 minutes 01 second"],
  [75 * second, "1m 15s", "1m 15s", "1 minute 15 seconds"],
  [hour - second, "59m 59s", "59m 59s", "59 minutes 59 seconds"],
  [hour, "1h 00m", "1h 00m", "1 hour 00 minutes"],
  [day - minute, "23h 59m", "23h 59m", "23 hours 59 minutes"],
  [day + hour, "1d 01h", "25h 00m", "1 day 01 hours"],
  [49 * hour, "2d 01h", "2d 01h", "2 days 01 hours"],
])("%d ms", (millis, compact, short, words) => {
  expect([formatDurationCompact(millis), formatDurationShort(millis), formatDurationWords(millis)]).toEqual([
    compact,
    short,
    words,
  ]);
});

test("numbers", () => {
  // Shortened counts are cut, not rounded: 999,999 stays "999k" and 1,999,999 is "1M".
  expect([0, 9999, 10_000, 999_999, 1_999_999, 5e9].map(formatAbbreviatedCount)).toEqual([
    "0",
    "9,999",
    "10k",
    "999k",
    "1M",
    "5G",
  ]);
  expect([12, 12.46, 0.04, 0.96].map(formatOneDecimal)).toEqual(["12", "12.5", "0", "1"]);
  // 0.12345 is 1234.5 hundredths of a percent, rounded to 1235 and so "12.35"; 0.999999 rounds up
  // to a full 100.
  expect([0, 0.05, 0.12345, 0.999999, 1].map(fractionAsPercentText)).toEqual([
    "0",
    "5",
    "12.35",
    "100",
    "100",
  ]);
});

test("each language has signs and forms of its own", () => {
  // Built from local parts, as the formatter reads local hours, so the result holds in any time
  // zone.
  const moment = new Date(2026, 0, 5, 0, 30).getTime();
  const figures = () => [fractionAsPercentText(0.1234), formatDecimals(3, 1), formatDateAndTime(moment)];
  expect(figures()).toEqual(["12.34", "3.0", "12:30am - Jan 05"]);
  // Half a day later it is 12:30 again: hour 12 leaves 0 after division by 12, which is told as
  // 12, now with "pm".
  expect(formatDateAndTime(moment + day / 2)).toBe("12:30pm - Jan 05");
  setLanguage("de_DE", new Map());
  expect(figures()).toEqual(["12,34", "3,0", "05.01.26, 00:30"]);
  expect(formatDayInWords(moment)).toBe("5. Januar");
});

test("names are written, found and sorted by the rules of their language", () => {
  expect([withinSentence("Mining"), nameContains("L’Épée", "l'epee")]).toEqual(["mining", true]);
  // A plain sort would put "Épée" last, because É has a higher character code than Z.
  expect(["Zinc", "Épée", "Feder"].sort(nameOrder())).toEqual(["Épée", "Feder", "Zinc"]);
  setLanguage("de_DE", new Map());
  expect(withinSentence("Bergbau")).toBe("Bergbau");
  setLanguage("tr_TR", new Map());
  expect([withinSentence("Işık"), nameContains("DİKEN", "dik"), nameContains("Işık", "IŞI")]).toEqual([
    "ışık",
    true,
    true,
  ]);
  setLanguage("hi_IN", new Map());
  // Only marks from the Latin, Greek and Cyrillic range are dropped. The Hindi vowel sign stays,
  // and tells the two words apart.
  expect([nameContains("कील", "कील"), nameContains("कील", "कल")]).toEqual([true, false]);
});

test("texts are looked up by their English form and filled in order", () => {
  const tide = { low: "Low¦tide", level: "Low" };
  expect([translateText(tide.low), translateText(tide.level)]).toEqual(["Low", "Low"]);
  setLanguage(
    "de_DE",
    new Map([
      ["{}h", "{} Std."],
      ["Low¦tide", "Ebbe"],
    ]),
  );
  expect([translateText(tide.low), translateText(tide.level)]).toEqual(["Ebbe", "Low"]);
  expect(translateText("{}h", 5)).toBe("5 Std.");
  // Values are put in by a function and not scanned again, so "{}" and "$&" come out as they are.
  expect(translateText("{} of {}", "{}", "$&")).toBe("{} of $&");
  expect(joinTexts(["1", "2", "3"])).toBe("1, 2, and 3");
  expect([formatAbbreviatedCount(1234), formatOneDecimal(4)]).toEqual(["1.234", "4"]);
});

test.each([
  ["ru_RU", "{1|минута|минуты|минут}", "минута минуты минут минута минуты минуты"],
  ["pl_PL", "{1|minuta|minuty|minut}", "minuta minuty minut minut minuty minuty"],
  ["cs_CZ", "{1|minuta|minuty|minut}", "minuta minuty minut minut minut minuty"],
  ["ro_RO", "{1|minut|minute|de minute}", "minut minute minute de minute de minute minute"],
  ["de_DE", "{1|Minute|Minuten}", "Minute Minuten Minuten Minuten Minuten Minuten"],
  ["ja_JP", "分", "分 分 分 分 分 分"],
])("in %s the word fits its count", (locale, translation, expected) => {
  setLanguage(locale, new Map([["minutes", translation]]));
  // The text "1.234" is read by the decimal sign of the language: where that is a comma, it counts
  // as 1234. 2.1 takes the second of three words, whatever its plural category.
  const words = [1, 2, 5, 21, "1.234", 2.1].map((count) => translateText("minutes", count));
  expect(words.join(" ")).toBe(expected);
});

test("a translation may turn the order of its values and tell their number", () => {
  const texts = [
    ["{} of {}", "{2}中の{1}"],
    ["minutes", "{1|минута|минуты|минут}"],
    ["second", "{1|секунда|секунды|секунд}"],
    ["seconds", "{1|секунда|секунды|секунд}"],
  ] as const;
  setLanguage("ru_RU", new Map(texts));
  expect(translateText("{} of {}", "{1}", 7)).toBe("7中の{1}");
  // 22 falls under "few" in Russian and gives "минуты"; "01" is read as 1 and gives "секунда".
  expect(formatDurationWords(22 * minute + second)).toBe("22 минуты 01 секунда");
});
