import { getUpgradeCurrentValue, perkForId, perkLevel } from "../player/levels/perks";
import { isSkillUnlocked } from "../player/levels/skills";
import { nameOfItem } from "../records/itemNames";
import { formatOneDecimal, fractionAsPercentText } from "../text/formatNumbers";
import { translateText } from "../text/translate";
import { carpentrySkill } from "./data/ids";
import type { Perk } from "./types";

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
