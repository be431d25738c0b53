import { formattingLocale } from "./translate";

/** "05:41", with hours from 00 to 23. */
export function formatTimeOfDay(millis: number) {
  return new Date(millis).toLocaleTimeString(formattingLocale(), {
    hour: "2-digit",
    minute: "2-digit",
    hourCycle: "h23",
  });
}

/** "12/27", in the order that the language uses. */
export function formatMonthAndDay(millis: number) {
  return new Date(millis).toLocaleDateString(formattingLocale(), { month: "numeric", day: "numeric" });
}
