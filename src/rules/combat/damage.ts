/** What turns a blow of the player into more. */
export interface DamageModifiers {
  readonly isSlayerTarget?: boolean;
  readonly isRegionWeaponTarget?: boolean;
  readonly ancientCombatPotionRuns?: boolean;
  readonly soulboundSalveRuns?: boolean;
  /** The Offensive Candle burns oil against an enemy of the forest. */
  readonly candleBurnsForest?: boolean;
  /** The share that the log burnt by the Arborbiter adds. */
  readonly logBonus?: number;
}

/** The damage after gear and potions, and what the blow heals. Each step is rounded down in turn. */
export function applyDamageModifiers(rolled: number, modifiers: DamageModifiers) {
  let damage = rolled;
  if (modifiers.isSlayerTarget) damage = Math.trunc(damage * 1.5);
  if (modifiers.isRegionWeaponTarget) damage = Math.trunc(damage * 1.1);
  if (modifiers.ancientCombatPotionRuns) damage = Math.trunc(damage * 1.2);
  const healing = modifiers.soulboundSalveRuns && damage >= 10 ? Math.ceil(damage * 0.1) : 0;
  if (modifiers.candleBurnsForest) damage *= 2;
  if (modifiers.logBonus) damage = Math.trunc(damage * (1 + modifiers.logBonus));
  return { damage, healing };
}

/** What an enemy's blow returns to it. */
export function reflectedDamage(
  damage: number,
  {
    mirroredMaskWorn = false,
    reflectingPotionRuns = false,
    alchemistsMaskWorn = false,
  }: { mirroredMaskWorn?: boolean; reflectingPotionRuns?: boolean; alchemistsMaskWorn?: boolean },
) {
  const byMask = mirroredMaskWorn ? Math.round(damage * 0.25) : 0;
  const byPotion = reflectingPotionRuns ? Math.round(damage * 0.1 * (alchemistsMaskWorn ? 2 : 1)) : 0;
  return byMask + byPotion;
}

/** The poison in one blow, once Bad Apple has let it through. */
export function poisonDamage({
  weaponPoisonRuns = false,
  basicWeaponPoisonRuns = false,
  alchemistsMaskWorn = false,
  toxicPersonality = 0,
}: {
  weaponPoisonRuns?: boolean;
  basicWeaponPoisonRuns?: boolean;
  alchemistsMaskWorn?: boolean;
  toxicPersonality?: number;
}) {
  if (!weaponPoisonRuns && !basicWeaponPoisonRuns) return 0;
  const more = alchemistsMaskWorn ? 1 : 0;
  const strong = weaponPoisonRuns ? 3 + more : 0;
  const basic = basicWeaponPoisonRuns ? 1 + more : 0;
  return strong + basic + Math.trunc(toxicPersonality);
}

/**
 * The XP that damage earns, before what multiplies a skill's gains. `levelsAbove` is how far the enemy's
 * combat level lies above that of a player who has completed Fearless Fighter, else 0.
 */
export function combatXp(damage: number, levelsAbove = 0) {
  const factor = 1 + Math.min(Math.max(0.01 * levelsAbove, 0), 0.1);
  return { health: Math.ceil(damage * factor), style: Math.ceil(damage * factor * 3) };
}
