import { nameOfItem } from "../../catalogue/itemNames";
import { carpentrySkill, echoPerkArmoredAdvantage, echoPerkBasicBundle } from "../../content/progression/ids";
import type { Perk } from "../../content/progression/types";
import { getUpgradeCurrentValue, perkForId, perkLevel, perkNextLevelValue } from "../../player/levels/perks";
import { isSkillUnlocked } from "../../player/levels/skills";
import { formatOneDecimal, fractionAsPercentText, percentText } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";

/** What the perk does at its current level, in the player's language. */
export function perkDescriptionText(id: number) {
  const perk = perkForId(id);
  if (!perk) return "";
  const secret = isSkillUnlocked(carpentrySkill) ? undefined : perk.secretiveDescription;
  const text = secret ?? perk.descriptionByLevel?.[perkLevel(id) - 1] ?? perk.description;
  const itemNames = perk.namedItems?.map(nameOfItem) ?? [];
  return translateText(text, ...itemNames).replaceAll("XXX", valueText(perk));
}

function valueText(perk: Perk) {
  const value = getUpgradeCurrentValue(perk.id);
  return perk.valueIsPercent ? fractionAsPercentText(value) : formatOneDecimal(value);
}

/** A second line below the description, where the perk has one. */
export function perkNoteText(id: number) {
  const note = perkForId(id)?.extraNote;
  return note && translateText(note);
}

/** What the perk gives now and with one more level, where words say it better than a number. */
const bonusWords: ReadonlyMap<number, readonly string[]> = new Map([
  [echoPerkArmoredAdvantage, ["no", "iron", "basalt"]],
  [echoPerkBasicBundle, ["none¦items", "all"]],
]);

/** The bonus at the perk's level and at the next one; the second is empty at the last level. */
export function perkBonusTexts(id: number): readonly [current: string, next: string] {
  const words = bonusWords.get(id);
  const level = perkLevel(id);
  if (words) return [translateText(words[level] ?? ""), translateText(words[level + 1] ?? "")];
  const perk = perkForId(id);
  const next = perkNextLevelValue(id);
  if (!perk) return ["", ""];
  return [bonusText(perk, getUpgradeCurrentValue(id)), next === undefined ? "" : bonusText(perk, next)];
}

function bonusText({ valueIsPercent }: Perk, value: number) {
  return valueIsPercent ? percentText(fractionAsPercentText(value)) : formatOneDecimal(value);
}
