import { formattingLocale } from "../text/translate";

/** "12:30am - Jan 05" */
export function formatSaveFileTime(millis: number) {
  const time = new Date(millis);
  const hour = time.getHours() % 12 || 12;
  const minute = String(time.getMinutes()).padStart(2, "0");
  const month = time.toLocaleDateString(formattingLocale(), { month: "short" });
  const day = String(time.getDate()).padStart(2, "0");
  return `${hour}:${minute}${time.getHours() < 12 ? "am" : "pm"} - ${month} ${day}`;
}
