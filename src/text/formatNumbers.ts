import { formattingLocale, translateText } from "./translate";

const formatters = new Map<string, Intl.NumberFormat>();

/** `new Intl.NumberFormat` takes far longer than formatting with it. */
function formatter(name: string, options: Intl.NumberFormatOptions) {
  const locale = formattingLocale();
  const key = `${locale} ${name}`;
  const known = formatters.get(key);
  if (known) return known;
  const made = new Intl.NumberFormat(locale, options);
  formatters.set(key, made);
  return made;
}

export function formatNumberForLocale(value: number) {
  return formatter("plain", { maximumFractionDigits: 3 }).format(value);
}

const magnitudes = [
  { from: 1e18, suffix: "E" },
  { from: 1e15, suffix: "P" },
  { from: 1e12, suffix: "T" },
  { from: 1e9, suffix: "G" },
  { from: 1e6, suffix: "M" },
  { from: 1e3, suffix: "k" },
];

/** 9,999 stays as it is; 10,000 is "10k". */
export function formatAbbreviatedCount(count: number) {
  const magnitude = count < 10_000 ? undefined : magnitudes.find(({ from }) => count >= from);
  if (!magnitude) return formatNumberForLocale(count);
  return formatNumberForLocale(Math.trunc(count / magnitude.from)) + magnitude.suffix;
}

/** The number as it is, without marks between its thousands, with at least and at most so many decimals. */
export function formatDecimals(value: number, least = 0, most = 20) {
  const options = { minimumFractionDigits: least, maximumFractionDigits: most, useGrouping: false };
  return formatter(`${least} ${most}`, options).format(value);
}

/** One decimal, dropped when it is a nought: "12.5", "12". */
export function formatOneDecimal(value: number) {
  return formatDecimals(value, 0, 1);
}

/** What comes or goes: "+3", "-3"; a loss of nothing (`-0`) is "-0". */
export function signedNumber(value: number, format = formatNumberForLocale) {
  return (1 / value < 0 ? "-" : "+") + format(Math.abs(value));
}

/** A number that is written already, after what it means: "x 3", "-3", "+3". */
export function markedNumber(mark: string, number: string) {
  return mark === "x" ? `x ${number}` : mark + number;
}

/** "999", "12.3k": shortened from 1,000 on, with at most one decimal. */
export function formatCompactNumber(value: number) {
  const magnitude = magnitudes.find(({ from }) => value >= from);
  return formatOneDecimal(value / (magnitude?.from ?? 1)) + (magnitude?.suffix ?? "");
}

/** The fraction in percent with at most two decimals, without the sign. */
export function fractionAsPercentText(fraction: number) {
  const hundredths = Math.sign(fraction) * Math.round(Math.abs(fraction) * 10_000);
  return formatDecimals(hundredths / 100);
}

/** "12%", "12 %" or "%12", as the language writes it. */
export function percentText(percent: number | string) {
  return translateText("{}%", percent);
}
