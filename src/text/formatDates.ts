import { formattingLocale } from "./translate";

/** `new Intl.DateTimeFormat` takes a slow phone longer than drawing a button: each is made once for a language. */
function dateFormat(options: Intl.DateTimeFormatOptions) {
  let format: Intl.DateTimeFormat | undefined;
  let formatLocale = "";
  return (millis: number) => {
    const locale = formattingLocale();
    if (!format || locale !== formatLocale) format = new Intl.DateTimeFormat(locale, options);
    formatLocale = locale;
    return format.format(millis);
  };
}

/** "05:41", with hours from 00 to 23. */
export const formatTimeOfDay = dateFormat({ hour: "2-digit", minute: "2-digit", hourCycle: "h23" });

const shortDateAndTime = dateFormat({ dateStyle: "short", timeStyle: "short" });
const shortMonth = dateFormat({ month: "short" });

/** "12:30am - Jan 05" in English, and the short form of every other language. */
export function formatDateAndTime(millis: number) {
  const time = new Date(millis);
  if (!formattingLocale().startsWith("en")) return shortDateAndTime(millis);
  const hour = time.getHours() % 12 || 12;
  const minute = String(time.getMinutes()).padStart(2, "0");
  const month = shortMonth(millis);
  const day = String(time.getDate()).padStart(2, "0");
  return `${hour}:${minute}${time.getHours() < 12 ? "am" : "pm"} - ${month} ${day}`;
}

/** "December 27" */
export const formatDayInWords = dateFormat({ month: "long", day: "numeric" });

/** "12/27", in the order that the language uses. */
export const formatMonthAndDay = dateFormat({ month: "numeric", day: "numeric" });
