import { formattingLocale } from "./translate";

/** "05:41", with hours from 00 to 23. */
export function formatTimeOfDay(millis: number) {
  return new Date(millis).toLocaleTimeString(formattingLocale(), {
    hour: "2-digit",
    minute: "2-digit",
    hourCycle: "h23",
  });
}

/** "12:30am - Jan 05" in English, and the short form of every other language. */
export function formatDateAndTime(millis: number) {
  const time = new Date(millis);
  const locale = formattingLocale();
  if (!locale.startsWith("en")) {
    return time.toLocaleString(locale, { dateStyle: "short", timeStyle: "short" });
  }
  const hour = time.getHours() % 12 || 12;
  const minute = String(time.getMinutes()).padStart(2, "0");
  const month = time.toLocaleDateString(locale, { month: "short" });
  const day = String(time.getDate()).padStart(2, "0");
  return `${hour}:${minute}${time.getHours() < 12 ? "am" : "pm"} - ${month} ${day}`;
}

/** "December 27" */
export function formatDayInWords(millis: number) {
  return new Date(millis).toLocaleDateString(formattingLocale(), { month: "long", day: "numeric" });
}

/** "12/27", in the order that the language uses. */
export function formatMonthAndDay(millis: number) {
  return new Date(millis).toLocaleDateString(formattingLocale(), { month: "numeric", day: "numeric" });
}
