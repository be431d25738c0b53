import { putValue, readValue, removeValue } from "./store";
import { parseWholeNumber } from "./valueFields";
import { allValueEntries, entryOfKey } from "./valueTable";

const choiceSeparator = "``";

/** The values marked `givenBackByEcho(…)`, each as its key and number. */
export function choicesAsTexts(): readonly string[] {
  return allValueEntries()
    .filter(({ isGivenBack }) => isGivenBack)
    .map(({ key }) => key + choiceSeparator + (readValue(key) ?? ""));
}

/** Puts the values back that `choicesAsTexts` has named; others stay. */
export function putChoices(texts: readonly string[]) {
  for (const [key = "", digits] of texts.map((text) => text.split(choiceSeparator))) {
    const entry = entryOfKey(key);
    if (!entry?.isGivenBack) continue;
    const value = parseWholeNumber(digits);
    if (value === undefined) removeValue(key);
    else putValue(key, value);
  }
}
