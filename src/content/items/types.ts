import type { EnemyId, ItemId, SkillId } from "../types";

export type { ItemId };

/** An item's identifier and how many of it. */
export type ItemAmount = readonly [itemId: ItemId, count: number];

/** The eight numbers of a fight: a fighter's own, or what a worn piece adds to them. */
export interface CombatStats {
  readonly attack: number;
  readonly strength: number;
  readonly defence: number;
  readonly health: number;
  /** Protection in a region; of an enemy, how much of it the player needs there. */
  readonly desert: number;
  readonly ocean: number;
  readonly mountain: number;
  readonly forest: number;
}

/** Stats as records write them: `{ attack: 5, ocean: 1 }`. What is left out is 0; `fullStats` adds it. */
export type StatsRecord = Partial<CombatStats>;

/** The kinds of equipment slots. */
export type EquipmentType =
  | "weapon"
  | "helm"
  | "body"
  | "legs"
  | "gloves"
  | "boots"
  | "shield"
  | "ring"
  | "tome"
  | "axe"
  | "pickaxe"
  | "spear"
  | "adze"
  | "basket"
  | "chair"
  | "table"
  | "bed"
  | "house"
  | "dugout"
  | "gun"
  | "spice"
  | "syrup";

/** What every item has, mentees and pets included. Nothing in a record changes while the game runs. */
export interface ItemBase {
  readonly id: ItemId;
  /** The English name, and the key of its translations. */
  readonly name: string;
  readonly imageFile: string;
  readonly worth: number;
  /** The level that its skill needs to gather or make it. */
  readonly level: number;
  readonly skill?: SkillId;
  readonly xpPerAction?: number;
  readonly secondsPerAction?: number;
}

/** Levels that an effect adds to a skill. */
export type SkillLevelBoost = readonly [skill: SkillId, amount: number];
/** The share of a skill's action time that an effect takes away. */
export type SkillMultiplier = readonly [skill: SkillId, value: number];

/** What a consumable does for a while. When it started is a value of the store. */
export interface TimedEffect {
  /** In milliseconds, before what lengthens it. */
  readonly duration: number;
  /** The consumable itself; absent when nothing can lengthen the effect. */
  readonly sourceItemId?: ItemId;
  readonly skillLevelBoosts: readonly SkillLevelBoost[];
  readonly skillMultipliers: readonly SkillMultiplier[];
  /** A fraction whose meaning the consumable decides. */
  readonly value: number;
}

/** Where a consumable is taken again by itself once its effect has ended. */
export type UsableRule =
  | "never"
  | "anyActivity"
  | "nonCombatActivity"
  | "combat"
  | "reflectedRealm"
  | "woodcuttingSpot"
  | "miningSpot"
  | "miningSpotOrCombat"
  | "fishingSpot"
  | "gatheringSpot"
  | "fishingOrGatheringSpot"
  | "craftCorner"
  | "forestForge"
  | "cooksCamp"
  | "alchemyAnnex"
  | "buildingBlock"
  | "enchantEnclave"
  | "petSearch";

export interface PlainItem extends ItemBase {
  readonly kind: "plain";
}

export interface LogItem extends ItemBase {
  readonly kind: "log";
  /** How long it keeps a smithing or cooking fire going. */
  readonly burnSeconds: number;
}

export interface FoodItem extends ItemBase {
  readonly kind: "food";
  readonly healAmount: number;
}

/** Turns into XP of one of its skills. */
export interface KnowledgeItem extends ItemBase {
  readonly kind: "knowledge";
  readonly skills: readonly SkillId[];
  readonly xpPerUse: number;
}

export interface EnchantmentDefinition extends ItemBase {
  readonly kind: "enchantment";
  /** Stands in brackets behind the name of an enchanted piece. */
  readonly code: string;
  readonly iconImage: string;
  readonly stats?: CombatStats;
  /** Whether its stats are added to those of the piece; else those that aren't 0 replace them. */
  readonly addsStats?: boolean;
  /** A number for the rule that knows this enchantment. */
  readonly value?: number;
  readonly appliesTo: EquipmentType;
}

/** Potions, teas, elixirs, salves and other things that work for a while. */
export interface EffectConsumableItem extends ItemBase {
  readonly kind: "effectConsumable";
  readonly effect: TimedEffect;
  readonly usableNow: UsableRule;
}

/** Serves one skill, under which it is also listed. */
export interface WritItem extends ItemBase {
  readonly kind: "writ";
  readonly skill: SkillId;
  readonly effect: TimedEffect;
  readonly usableNow: UsableRule;
}

export interface TomeItem extends ItemBase {
  readonly kind: "tome";
  readonly effect: TimedEffect;
  readonly usableNow: UsableRule;
  readonly equipmentType: "tome";
  readonly colour: string;
}

/** A page that teaches a recipe. */
export interface RecipeItem extends ItemBase {
  readonly kind: "recipePage";
  /** The item that the recipe makes. */
  readonly product: ItemId;
}

/** Becomes another item once the player has the levels and what else it takes. */
export interface UnfinishedItem extends ItemBase {
  readonly kind: "unfinished";
  readonly finishCost: readonly ItemAmount[];
  readonly requiredSkillLevels?: readonly (readonly [skill: SkillId, level: number])[];
  readonly result: ItemId;
}

export interface CombatTokenItem extends ItemBase {
  readonly kind: "combatToken";
  readonly conjuredEnemies: readonly EnemyId[];
}

/** A possible find and its chance in percent, as the player is told. */
export type LootEntry = readonly [itemId: ItemId, count: number, chance: number];

export interface LootContainerItem extends ItemBase {
  readonly kind: "lootContainer";
  readonly loot: readonly LootEntry[];
}

export interface BagItem extends ItemBase {
  readonly kind: "bag";
  /** How many stacks it holds. */
  readonly slots: number;
}

/** What a box lets in. */
export type BoxFilter = "anything" | "rings" | "helms" | "equipment" | "potions" | "food";

export interface InventoryBoxItem extends ItemBase {
  readonly kind: "box";
  readonly slots: number;
  readonly acceptsItem: BoxFilter;
  readonly description: string;
}

/** A picture that hides something, which a Clarifying Potion brings to light. */
export interface UsableArtItem extends ItemBase {
  readonly kind: "art";
  readonly useResult: ItemAmount | "woodlandArtReward";
}

/** One tier of a town project. */
export interface TownBuilding extends ItemBase {
  readonly kind: "townBuilding";
  readonly infrastructure: number;
  /** The project's level at which this tier stands. */
  readonly infrastructureLevel: number;
  /** What the two numbers mean depends on the project. */
  readonly primaryValue: number;
  readonly secondaryValue: number;
}

export interface CommunityEventDefinition extends ItemBase {
  readonly kind: "communityEvent";
  /** How big a thing it is, in a word. */
  readonly size: string;
  readonly cooldownMillis: number;
  readonly iconImage: string;
  readonly afterglowItem: ItemId;
}

/** Mentees are items too, since recipes name them; the town knows the rest about them. */
export interface MenteeItem extends ItemBase {
  readonly kind: "mentee";
}

/** What every item for an equipment slot has, tomes aside. */
interface Equippable extends ItemBase {
  readonly equipmentType: EquipmentType;
}

/** Worn for an effect of its own. */
export interface EquippableItem extends Equippable {
  readonly kind: "equippable";
}

export interface CombatGearItem extends Equippable {
  readonly kind: "combatGear";
  readonly stats: CombatStats;
  /** The time between two blows; weapons alone have it. */
  readonly speedSeconds?: number;
}

interface SkillGear extends Equippable {
  /** Empty when the piece serves the skill of its slot alone. */
  readonly skills: readonly SkillId[];
  /** The share of action time that it saves. */
  readonly bonus: number;
  /** The share of XP that it adds. */
  readonly secondBonus: number;
}

export interface SkillGearItem extends SkillGear {
  readonly kind: "skillGear";
}

/** A fruit: food, and a spice to cook with. */
export interface EdibleSpiceItem extends SkillGear {
  readonly kind: "edibleSpice";
  readonly healAmount: number;
}

/** Skill gear and combat gear in one. */
export interface StatsSkillGearItem extends SkillGear {
  readonly kind: "statsSkillGear";
  readonly stats: CombatStats;
  readonly speedSeconds?: number;
  /** Names the rule that gives the bonus in place of `bonus`. */
  readonly bonusOverride?: "bestLantern";
}

/** Lengthens the potions that are taken while it lies in its slot. */
export interface SyrupItem extends Equippable {
  readonly kind: "syrup";
  readonly extraSeconds: number;
}

export interface GunStats {
  readonly maxDamage: number;
  readonly reloadMillis: number;
  /** The fraction of shots that hit. */
  readonly accuracy: number;
}

export interface GunItem extends Equippable {
  readonly kind: "gun";
  readonly gunStats: GunStats;
}

export interface HouseItem extends Equippable {
  readonly kind: "house";
  /** How many more bags find room. */
  readonly storageSpots: number;
}

export interface DugoutItem extends Equippable {
  readonly kind: "dugout";
  /** How many trading partners one trip offers. */
  readonly partnerCount: number;
  /** From one trip to the next, in milliseconds. */
  readonly tripCooldown: number;
}

export interface BedItem extends Equippable {
  readonly kind: "bed";
  /** The player has to be away for longer than this, in milliseconds. */
  readonly sleepDuration: number;
  /** 1 to 3; what is stored while the reward waits. */
  readonly rewardLevel: number;
  readonly rewardContainer: ItemId;
}

export type ItemDefinition =
  | PlainItem
  | LogItem
  | FoodItem
  | KnowledgeItem
  | EnchantmentDefinition
  | EffectConsumableItem
  | WritItem
  | TomeItem
  | RecipeItem
  | UnfinishedItem
  | CombatTokenItem
  | LootContainerItem
  | BagItem
  | InventoryBoxItem
  | UsableArtItem
  | TownBuilding
  | CommunityEventDefinition
  | MenteeItem
  | EquippableItem
  | CombatGearItem
  | SkillGearItem
  | EdibleSpiceItem
  | StatsSkillGearItem
  | SyrupItem
  | GunItem
  | HouseItem
  | DugoutItem
  | BedItem;

export type ItemKind = ItemDefinition["kind"];

/** What a number between 0 and 1 means: the first entry that it is below. */
export type Bands = readonly (readonly [below: number, itemId: ItemId, count: number])[];

/** What a container holds by luck alone. */
export interface ContainerFinds {
  /** The rarest finds, for which each container has one number. */
  readonly luck?: Bands;
  /** One find of each. */
  readonly draws?: readonly Bands[];
  /** One stack of each, all with the same chance. */
  readonly choices?: readonly (readonly ItemAmount[])[];
  /** Each of these comes or doesn't. */
  readonly oneInHundred?: readonly ItemId[];
}
