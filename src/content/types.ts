declare const kind: unique symbol;

/** A number that names a record of one kind, and passes as no other kind. `ids.ts` gives each its name. */
export type Id<Kind extends string> = number & { readonly [kind]: Kind };

/** Pets and mentees are items too. */
export type ItemId = Id<"item">;
export type EnemyId = Id<"enemy">;
export type SkillId = Id<"skill">;
