import type { SkillId } from "../progression/types";
import type { ItemId, ItemKind, StatsRecord, TimedEffect } from "./types";

/** An effect as its record writes it. Most last five minutes and do one thing. */
export interface EffectRecord extends Partial<Omit<TimedEffect, "sourceItemId">> {
  /** No syrup, outfit or teaching lengthens it. */
  readonly fixedDuration?: boolean;
  /** The levels that it adds to each of all skills. */
  readonly everySkillBoost?: number;
}

interface RecordFields {
  readonly stats: StatsRecord;
  readonly effect: EffectRecord;
  readonly skills: readonly SkillId[] | "all" | "nonCombat";
}

type AsWritten<Item> = {
  [Field in keyof Item]: Field extends keyof RecordFields ? RecordFields[Field] : Item[Field];
};

/** What a row may leave out: the usual effect, a picture named after the item, and what the head says. */
type Given<Item, Shared> = Extract<keyof Item, "kind" | "imageFile" | "effect" | Shared>;

type ItemRow<Item, Shared> = Omit<AsWritten<Item>, Given<Item, Shared>> & Partial<Omit<Pick<AsWritten<Item>, Given<Item, Shared>>, "kind">>;

/** Records of one kind. What most of them have in common stands once, at the head. */
export interface ItemTable<Item extends { readonly kind: ItemKind }, Shared extends keyof Item = "kind"> {
  readonly shared: Pick<AsWritten<Item>, "kind" | Shared>;
  readonly rows: readonly ItemRow<Item, Shared>[];
}

/** A row of any table. */
export interface AnyItemRow extends Partial<RecordFields> {
  readonly id: ItemId;
  readonly name: string;
}
