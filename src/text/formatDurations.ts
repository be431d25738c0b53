/*
 * Turns a span of milliseconds into text in three lengths: compact, short and in words. Each
 * formatter has the span split once, shows its two largest fitting units and drops the rest
 * without rounding up. Unit texts go through the translations at every call, so a change of
 * language shows at once.
 */
import { dayMillis, hourMillis, minuteMillis } from "../device/clock";
import { formattingLocale, translateText } from "./translate";

const secondMillis = 1000;

/**
 * Plain fields are totals over the whole span, the padded ones what is left beside the next larger
 * unit. 90,061,000 ms gives 1501 minutes, 25 hours and 1 day, with "01" for seconds, minutes and
 * hours left over.
 */
function split(millis: number) {
  const seconds = Math.trunc(millis / secondMillis);
  const minutes = Math.trunc(millis / minuteMillis);
  const hours = Math.trunc(millis / hourMillis);
  const days = Math.trunc(millis / dayMillis);
  return {
    seconds,
    minutes,
    hours,
    days,
    secondsOfMinute: twoDigits(seconds - minutes * 60),
    minutesOfHour: twoDigits(minutes - hours * 60),
    hoursOfDay: twoDigits(hours - days * 24),
  };
}

function twoDigits(count: number) {
  return String(count).padStart(2, "0");
}

const minutesText = (count: number | string) => translateText("{}m", count);
const secondsText = (count: number | string) => translateText("{}s", count);
const hoursText = (count: number | string) => translateText("{}h", count);
const daysText = (count: number | string) => translateText("{}d", count);

/** "1m 15s", "2h 05m", "1d 06h": days from 24 hours on. */
export function formatDurationCompact(millis: number, { showSeconds = true } = {}) {
  const time = split(millis);
  // The total of minutes, so below 60 means less than an hour.
  if (time.minutes < 60) {
    const minutes = minutesText(time.minutes);
    return showSeconds ? `${minutes} ${secondsText(time.secondsOfMinute)}` : minutes;
  }
  if (time.hours < 24) return `${hoursText(time.hours)} ${minutesText(time.minutesOfHour)}`;
  return `${daysText(time.days)} ${hoursText(time.hoursOfDay)}`;
}

/** Like the compact form, but told in hours up to 48h 59m. */
export function formatDurationShort(millis: number) {
  const time = split(millis);
  if (time.hours < 1) return `${minutesText(time.minutes)} ${secondsText(time.secondsOfMinute)}`;
  // 25 hours stay "25h 00m" here, while 49 hours become "2d 01h".
  if (time.hours < 49) return `${hoursText(time.hours)} ${minutesText(time.minutesOfHour)}`;
  return `${daysText(time.days)} ${hoursText(time.hoursOfDay)}`;
}

/** The number with its word, which other languages fit to the number; some write no blank between them. */
function counted(count: number | string, word: string) {
  const blank = /^(ja|ko|zh)/.test(formattingLocale()) ? "" : " ";
  // The count goes along although the English words have no gap for it: a translation like
  // "{1|минута|минуты|минут}" picks its form by it, and reads "05" as 5.
  return `${count}${blank}${translateText(word, count)}`;
}

/** "1 minute 05 seconds", for screen readers and reports. */
export function formatDurationWords(millis: number, { showSeconds = true } = {}) {
  const time = split(millis);
  if (time.minutes < 60) {
    const minutes = counted(time.minutes, time.minutes === 1 ? "minute" : "minutes");
    if (!showSeconds) return minutes;
    return `${minutes} ${counted(time.secondsOfMinute, time.seconds === 1 ? "second" : "seconds")}`;
  }
  if (time.hours < 24) {
    return `${counted(time.hours, time.hours === 1 ? "hour" : "hours")} ${counted(time.minutesOfHour, "minutes")}`;
  }
  return `${counted(time.days, time.days === 1 ? "day" : "days")} ${counted(time.hoursOfDay, "hours")}`;
}
