const isoTime =
  /^([+-]?\d{4,6})-?(\d\d)-?(\d\d)(?:[ T](\d\d)(?::?(\d\d)(?::?(\d\d)(?:[.,](\d+))?)?)? ?(Z|[+-]\d\d(?::?\d\d)?)?)?$/i;

function zoneMinutes(zone: string) {
  if (/^z$/i.test(zone)) return 0;
  const minutes = Number(zone.slice(1, 3)) * 60 + Number(zone.slice(3).replace(":", "") || 0);
  return zone.startsWith("-") ? -minutes : minutes;
}

/** The moment that an ISO 8601 text names. Without a zone it is a time of the place where the device is. */
export function parseStationTime(text: string): number | undefined {
  const parts = isoTime.exec(text);
  if (!parts) return undefined;
  const [year = 0, month = 1, day = 1, hour = 0, minute = 0, second = 0] = parts
    .slice(1, 7)
    .map((part) => Number(part ?? 0));
  const milliseconds = Math.trunc(Number(`0.${parts[7] ?? 0}`) * 1000);
  const zone = parts[8];
  const millis = zone
    ? Date.UTC(year, month - 1, day, hour, minute, second, milliseconds) - zoneMinutes(zone) * 60_000
    : new Date(year, month - 1, day, hour, minute, second, milliseconds).getTime();
  return Number.isNaN(millis) ? undefined : millis;
}
