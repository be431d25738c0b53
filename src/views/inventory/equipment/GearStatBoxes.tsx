/*
 * Sums up what the worn gear adds in a fight, in up to three tappable boxes: combat stats,
 * critical hit chance and the totals for each region. The totals are read as plain arrays whose
 * positions carry the meaning, and they are matched by index with the skills and regions that
 * supply the icons. StatBox draws them all, leaves out zeros and opens the card that explains the
 * numbers.
 */
import { attackSkill, defenceSkill, healthSkill, strengthSkill } from "../../../content/progression/ids";
import { allRegions } from "../../../content/progression/regions";
import { gearRegionTotals } from "../../../player/fight/effectiveEnemyStats";
import { totalAttackBonus, totalDefenceBonus, totalStrengthBonus } from "../../../player/gear/gearSums";
import { equipmentHealthBonus } from "../../../player/gear/playerHealth";
import { skillForId } from "../../../player/levels/skills";
import { critChanceGearBonus } from "../../../rules/combat/critChance";
import type { PlainCardName } from "../../../state/pages/cards";
import { openCard } from "../../../state/pages/pages";
import { percentText } from "../../../text/formatNumbers";
import { translateText } from "../../../text/translate";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import styles from "./GearStatBoxes.module.css";

/**
 * The order must match combatTotals, since the icon of each total is looked up here by its index.
 * Swapping two entries would put a number beside the wrong skill.
 */
const statSkills = [attackSkill, strengthSkill, defenceSkill, healthSkill];

/**
 * Attack, strength, defence, health: the same order fills the placeholders of the label, so it is
 * bound to that text as well as to statSkills.
 */
function combatTotals() {
  return [totalAttackBonus(), totalStrengthBonus(), totalDefenceBonus(), equipmentHealthBonus()];
}

function regionTotals() {
  // Turns named totals into a list. The position picks the icon from allRegions and the
  // placeholder in the label, so the three orders belong together.
  const { desert, ocean, mountain, forest } = gearRegionTotals();
  return [desert, ocean, mountain, forest];
}

/** What the worn gear adds in a fight. */
export function GearStatBoxes() {
  const totals = useGame(combatTotals);
  const critChance = useGame(critChanceGearBonus);
  // Turns the fraction into whole percent for display: 0.124 becomes 12.4 and is rounded to 12.
  // Whether the box appears depends on the unrounded chance.
  const critText = percentText(Math.round(critChance * 100));
  const regions = useGame(regionTotals);
  // Stands below the hooks because they must run in the same order on every render. If all four
  // combat totals are 0, the whole block is left out, the other two boxes included.
  if (totals.every((total) => total === 0)) return null;
  return (
    <div className={styles.boxes}>
      <StatBox
        label={translateText(
          "Total combat stats from equipment:\nAttack: {}, Strength: {}, Defence: {}, Health: {}",
          ...totals,
        )}
        help="CombatStatsOverlay"
        stats={totals.map((value, index) => ({
          value,
          icon: skillForId(statSkills[index])?.iconFile ?? "",
        }))}
      />
      <div className={styles.row}>
        {critChance > 0 && (
          <StatBox
            label={translateText("Critical hit chance: {}", critText)}
            help="CriticalStrikesCard"
            stats={[{ value: critChance, text: critText, icon: "critical_strike_icon.png" }]}
          />
        )}
        {regions.some((total) => total !== 0) && (
          <StatBox
            label={translateText(
              "Total combat type stats from equipment:\nDesert: {}, Ocean: {}, Mountain: {}, Forest: {}",
              ...regions,
            )}
            help="RegionComparisonOverlay"
            isSmall
            stats={regions.map((value, index) => ({ value, icon: allRegions[index]?.iconImage ?? "" }))}
          />
        )}
      </div>
    </div>
  );
}

interface StatBoxProps {
  readonly label: string;
  /** The card that explains these numbers. */
  readonly help: PlainCardName;
  /**
   * The value decides whether a stat is shown and whether it is marked as bad; the text, if given,
   * is what is printed in its place.
   */
  readonly stats: readonly { readonly value: number; readonly icon: string; readonly text?: string }[];
  readonly isSmall?: boolean;
}

/**
 * Zeros are dropped before drawing, while the label still names them all. Values of 5, 0, -2 and 0
 * give two entries, 5 and -2, the second in the style for bad stats. The text falls back to the
 * value when it is left out.
 */
function StatBox({ label, help, stats, isSmall }: StatBoxProps) {
  return (
    <button
      type="button"
      className={isSmall ? `${styles.box} ${styles.small}` : styles.box}
      aria-label={label}
      onClick={() => openCard(help)}
    >
      {stats
        .filter(({ value }) => value !== 0)
        .map(({ value, icon, text = value }) => (
          <span key={icon} className={value < 0 ? `${styles.stat} ${styles.bad}` : styles.stat}>
            <Picture name={icon} className={styles.icon} />
            {text}
          </span>
        ))}
    </button>
  );
}
