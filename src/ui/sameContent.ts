/** Whether two values say the same, looking into lists, maps, sets and plain records. */
export function sameContent(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) return true;
  if (typeof one !== "object" || typeof other !== "object" || !one || !other) return false;
  if (Object.getPrototypeOf(one) !== Object.getPrototypeOf(other)) return false;
  if (Array.isArray(one) && Array.isArray(other)) {
    return one.length === other.length && one.every((item, index) => sameContent(item, other[index]));
  }
  if (one instanceof Map || one instanceof Set) {
    return sameContent([...one], [...(other as Iterable<unknown>)]);
  }
  const entries = Object.entries(one);
  return (
    entries.length === Object.keys(other).length &&
    entries.every(([key, value]) => sameContent(value, (other as Record<string, unknown>)[key]))
  );
}
