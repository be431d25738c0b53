import { getUpgradeCurrentValue, isPerkComplete, perkForId, perkLevel } from "../player/levels/perks";
import { isSkillUnlocked } from "../player/levels/skills";
import { nameOfItem } from "../records/itemNames";
import { formatOneDecimal, fractionAsPercentText } from "../text/formatNumbers";
import { translateText } from "../text/translate";
import {
  carpentrySkill,
  echoPerkArmoredAdvantage,
  echoPerkBasicBundle,
  teachingGiantSlayer,
} from "./data/ids";
import type { Perk } from "./types";

/** What the perk does at its current level, in the player's language. */
export function perkDescriptionText(id: number) {
  const perk = perkForId(id);
  if (!perk) return "";
  if (id === teachingGiantSlayer && isPerkComplete(id)) {
    return `${translateText("Gain max hit on enemies with combat levels ≥\n")}120 ➜ +3\n  80 ➜ +2\n  40 ➜ +1`;
  }
  const itemNames = perk.namedItems?.map(nameOfItem) ?? [];
  const text = translateText(perk.description, ...itemNames)
    .replaceAll("XXX", valueText(perk))
    .replaceAll("[armor]", armourText(perkLevel(echoPerkArmoredAdvantage)))
    .replaceAll("[allornone]", translateText(isPerkComplete(echoPerkBasicBundle) ? "all" : "none"));
  if (isSkillUnlocked(carpentrySkill)) return text;
  return text.replaceAll(translateText("carpentry"), translateText("[new skill]"));
}

function valueText(perk: Perk) {
  const value = getUpgradeCurrentValue(perk.id);
  return perk.valueIsPercent ? fractionAsPercentText(value) : formatOneDecimal(value);
}

function armourText(level: number) {
  if (level === 0) return translateText("no");
  return translateText(level === 1 ? "full iron" : "full basalt");
}

/** A second line below the description, where the perk has one. */
export function perkNoteText(id: number) {
  const note = perkForId(id)?.extraNote;
  return note && translateText(note);
}
