/*
 * Turns the short rows of the item tables into full item records and answers lookups by
 * identifier, as a list or by skill. The first question builds the catalogue; the list and the
 * grouping by skill are derived from it when first needed. All three are then kept, so callers
 * share the same records.
 */
import { catalogueOrder } from "../content/items/catalogueOrder";
import type { AnyItemRow, EffectRecord } from "../content/items/itemTable";
import { itemTables } from "../content/items/itemTables";
import type { ItemDefinition, ItemId, ItemKind, TimedEffect } from "../content/items/types";
import { allSkills, nonCombatSkills } from "../content/progression/skills";
import type { SkillId } from "../content/progression/types";
import { allMentees } from "../content/town/mentoring/mentees";
import { fullStats } from "./combatStats";

const usualEffectDuration = 5 * 60 * 1000;
const kindsWithEffect: readonly ItemKind[] = ["effectConsumable", "writ", "tome"];

/**
 * "Iron Sword" becomes iron_sword.png. Apostrophes go first, or they would turn into underscores
 * like other signs.
 */
function pictureNamedAfter(name: string) {
  return `${name
    .toLowerCase()
    .replaceAll("'", "")
    .replaceAll(/[^a-z0-9]+/g, "_")}.png`;
}

function skillsOf(skills: readonly SkillId[] | "all" | "nonCombat") {
  if (skills === "all") return allSkills.map(({ id }) => id);
  return skills === "nonCombat" ? nonCombatSkills.map(({ id }) => id) : skills;
}

/**
 * The record comes last, so whatever it gives replaces the defaults, even the boosts made from
 * `everySkillBoost`.
 */
function effectOf(item: ItemId, { fixedDuration, everySkillBoost, ...record }: EffectRecord): TimedEffect {
  return {
    duration: usualEffectDuration,
    sourceItemId: fixedDuration ? undefined : item,
    skillLevelBoosts: everySkillBoost ? allSkills.map(({ id }) => [id, everySkillBoost]) : [],
    skillMultipliers: [],
    value: 0,
    ...record,
  };
}

/** Adds to a row what its table and the usual cases say about it. */
function completeItem(shared: Partial<AnyItemRow> & { kind: ItemKind }, row: AnyItemRow) {
  // Later parts win: the row over its table, the table over the picture named after the item.
  const record = { imageFile: pictureNamedAfter(row.name), ...shared, ...row };
  return {
    ...record,
    ...(record.stats && { stats: fullStats(record.stats) }),
    ...(record.skills && { skills: skillsOf(record.skills) }),
    ...(kindsWithEffect.includes(record.kind) && {
      effect: effectOf(row.id, { ...shared.effect, ...row.effect }),
    }),
  } as ItemDefinition;
}

let itemsById: Map<number, ItemDefinition> | undefined;

/** Every item but pets and enchanted pieces, in the order in which lists and notices name them. */
function catalogue() {
  if (itemsById) return itemsById;
  const items = new Map<number, ItemDefinition>(allMentees.map((mentee) => [mentee.id, mentee]));
  for (const { shared, rows } of itemTables) {
    for (const row of rows) items.set(row.id, completeItem(shared, row));
  }
  // A Map keeps a key where it was first set, so listed identifiers come first, the rest follow in
  // table order, and repeats move nothing. Listed identifiers without an item are skipped.
  itemsById = new Map();
  for (const id of [...catalogueOrder, ...items.keys()]) {
    const item = items.get(id);
    if (item) itemsById.set(id, item);
  }
  return itemsById;
}

/** The item with exactly this identifier; `itemForId` finds enchanted ones too. */
export function catalogueItem(id: ItemId) {
  return catalogue().get(id);
}

let itemList: readonly ItemDefinition[] | undefined;

export function allItems(): readonly ItemDefinition[] {
  itemList ??= [...catalogue().values()];
  return itemList;
}

let itemsOfSkills: Map<number, ItemDefinition[]> | undefined;

/** What a skill gathers or makes, writs and mentees included. */
export function itemsBySkill(skill: SkillId): readonly ItemDefinition[] {
  // Filtering keeps the catalogue's order within each skill.
  itemsOfSkills ??= new Map(allSkills.map(({ id }) => [id, allItems().filter((item) => item.skill === id)]));
  return itemsOfSkills.get(skill) ?? [];
}
