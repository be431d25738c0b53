// biome-ignore-all format: the chips of an item are one line of a table.
import {
  alchemistsMask, ancientCombatPotion, basicWeaponPoison, bottledFire, ceremonialSword, echosEmbrace, enchantBodyCriticalHitI,
  enchantBodyDamageI, enchantBootsEnemyTimeI, enchantBootsEnemyTimeII, enchantGlovesAlchemyDrops, enchantGlovesCookedFood,
  enchantHelmCriticalHitI, enchantHelmSpiceLover, enchantLegsCriticalHitI, enchantWeaponProspectorsPerception, fishingTrophy,
  frostyFocusPotion, gloamDuster, groundingSalve, headhunterPotion, jeweledPickaxe, luckyHat, lunarElixir, masteryPotion,
  miniMasteryPotion, potionOfProvenance, prospectorsPotion, ringOfRiches, roseTintedGlasses, snowStaff, steadyStaff, tidekeeper,
  tomeOfDarkness, vanguardsValorItem, vanguardsValorPotion, weaponPoison,
} from "./ids";
import type { ChipRow } from "./infoTable";

/**
 * Label shared by the two critical strike rows of specialChipRows, so that enchantments and the
 * Lucky Hat read the same. They are separate rows because their amounts differ in origin: the
 * enchantments use "enchantmentPercent", while the hat has the fixed number 5. With 5 in place of
 * {}, the hat's chip reads "5%" and its spoken text "+5% Critical Strike Chance". The spoken texts
 * write the words out again instead of using this constant, so a new wording must be made there as
 * well.
 */
const criticalStrike = "Critical Strike Chance";

/** What one item or enchantment does that no other does. These stand before the numbers that all gear has. */
export const specialChipRows: readonly ChipRow[] = [
  { is: [vanguardsValorItem], amount: ["effectMinutes", vanguardsValorPotion], chips: [{ value: "{}m", image: "stopwatch.png", tone: "neutral" }], spoken: "Duration: {} minutes" },
  { matches: [alchemistsMask], chips: [{ value: "100%", image: "potion_icon.png" }] },
  { matches: [roseTintedGlasses], chips: [{ value: "100%", image: "rose_tint_icon.png" }], spoken: "Tints the screen with a rose color" },
  { matches: [gloamDuster], chips: [{ value: "2x", image: "gloam_icon.png" }] },
  { matches: [echosEmbrace], chips: [{ value: "100%", image: "echo_icon.png" }] },
  { matches: [ringOfRiches], chips: [{ value: "+1", image: "gem_icon.png" }] },
  { matches: [enchantBootsEnemyTimeI, enchantBootsEnemyTimeII], amount: "enchantmentPercent", chips: [{ value: "{}%", image: "time_between_enemies_icon.png" }] },
  { matches: [enchantBodyDamageI], amount: "enchantmentWhole", chips: [{ value: "{}", image: "damage_down_icon.png" }] },
  { matches: [enchantGlovesCookedFood], chips: [{ value: "1", image: "cooked_food_icon.png" }] },
  { matches: [enchantHelmSpiceLover], chips: [{ value: "1", image: "spicy_icon.png" }] },
  { matches: [enchantGlovesAlchemyDrops], chips: [{ value: "2x", image: "alchemy_drops.png" }] },
  { matches: [enchantLegsCriticalHitI, enchantBodyCriticalHitI, enchantHelmCriticalHitI], amount: "enchantmentPercent", chips: [{ value: "{}%", image: "critical_strike_icon.png", label: criticalStrike }], spoken: "+{}% Critical Strike Chance" },
  { matches: [luckyHat], amount: 5, chips: [{ value: "{}%", image: "critical_strike_icon.png", label: criticalStrike }], spoken: "+{}% Critical Strike Chance" },
  { matches: [enchantWeaponProspectorsPerception, ceremonialSword], amount: "rareDropPercent", chips: [{ value: "{}%", image: "prospectors_icon.png", label: "Rarest enemy drops more likely" }], spoken: "Rarest enemy drops more likely" },
  { matches: [steadyStaff], amount: 10, chips: [{ value: "{}", image: "minimum_damage.png" }], spoken: "Minimum damage: {}" },
  { matches: [snowStaff], amount: 20, chips: [{ value: "{}", image: "minimum_damage.png" }], spoken: "Minimum damage: {}" },
];

/** What a potion or tome does besides raising levels. */
export const consumableChipRows: readonly ChipRow[] = [
  { is: [masteryPotion, miniMasteryPotion], amount: "masteryPercent", chips: [{ value: "{}%", image: "xp_icon.png" }], spoken: "{}% more XP for all skills" },
  { is: [headhunterPotion], chips: [{ value: "10x", image: "headhunter_icon.png" }] },
  { is: [potionOfProvenance], chips: [{ value: "2x", image: "provenance_icon.png" }] },
  { is: [prospectorsPotion], chips: [{ value: "2x", image: "prospectors_icon.png" }] },
  { is: [bottledFire], chips: [{ image: "smithing_icon.png" }, { value: "25%", image: "quicker_icon.png", isJoined: true }], spoken: "25% faster Smithing" },
  { is: [groundingSalve], chips: [{ image: "crafting_icon.png" }, { value: "25%", image: "quicker_icon.png", isJoined: true }], spoken: "25% faster Crafting" },
  { is: [basicWeaponPoison], chips: [{ value: "+1", image: "poison_icon.png" }], spoken: "+1 Poison Damage" },
  { is: [weaponPoison], chips: [{ value: "+3", image: "poison_icon.png" }], spoken: "+3 Poison Damage" },
  { is: [tomeOfDarkness], chips: [{ value: "100", image: "darkness_icon.png", tone: "neutral" }] },
  { is: [frostyFocusPotion], chips: [{ value: "+10", image: "minimum_damage.png" }] },
];

/** These follow the duration of an effect and the numbers that many items have. */
export const laterChipRows: readonly ChipRow[] = [
  { is: [fishingTrophy], chips: [{ image: "fishing_icon.png" }, { value: "10%", image: "quicker_icon.png", isJoined: true }], spoken: "10% faster fishing" },
  { kind: "syrup", amount: "syrupSeconds", chips: [{ value: "+{}s", image: "stopwatch.png" }], spoken: "+{} seconds to potion duration" },
  { is: [lunarElixir], amount: "nightPercent", chips: [{ value: "{}%", image: "xp_icon.png" }] },
  { is: [ancientCombatPotion], chips: [{ value: "20%", image: "quicker_icon.png" }, { value: "20%", image: "damage_icon.png" }, { value: "50%", image: "time_between_enemies_icon.png" }] },
  { kind: "writ", amount: 60, chips: [{ value: "{}m", image: "cooldown_icon.png", tone: "neutral" }] },
  { is: [tidekeeper], amount: "pearlPercent", chips: [{ value: "{}%", image: "quicker_icon.png" }] },
  { is: [tidekeeper], amount: 6, chips: [{ value: "{}h", image: "cooldown_icon.png", tone: "neutral" }] },
  { matches: [jeweledPickaxe], chips: [{ value: "+100%", image: "gem_icon.png" }] },
];
