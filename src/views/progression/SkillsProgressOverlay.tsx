/*
 * Puts together the total and combat levels, the potions now at work and a row for each unlocked
 * skill. The overlay settles which potions and skills to list and passes on only their ids; each
 * entry then looks up its own figures. The time left on potions is read through useClock, the
 * levels through useGame. Opening the overlay also marks it as seen.
 */
import { useEffect } from "react";
import { itemForId } from "../../catalogue/itemLookup";
import { nameOfItem } from "../../catalogue/itemNames";
import type { ItemId } from "../../content/items/types";
import { allSkills } from "../../content/progression/skills";
import { skillsInOrderOfProgress } from "../../content/progression/skillsInOrderOfProgress";
import type { SkillId } from "../../content/progression/types";
import { activePotions } from "../../player/effects/runningEffects";
import { getItemImageFileWithAlt } from "../../player/knowledge/itemPictures";
import { effectiveSkillLevel } from "../../player/levels/effectiveSkillLevel";
import { highestLevel, learnedSkillLevel, totalLevel } from "../../player/levels/levels";
import { isSkillUnlocked, skillDisplayName, skillForId } from "../../player/levels/skills";
import { effectRemainingMillis } from "../../rules/descriptions/effectRemainingMillis";
import { levelProgress } from "../../rules/progression/skillLevelFigures";
import { showMessage } from "../../state/notices";
import { openItemCard } from "../../state/pages/openItemCard";
import { closeCard, openCard } from "../../state/pages/pages";
import { setHasSeenStatsScreen } from "../../state/values";
import { translateText } from "../../text/translate";
import { useLongPress } from "../../ui/buttons/useLongPress";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { Picture } from "../../ui/pictures/Picture";
import { useClock } from "../../ui/useClock";
import { useGame } from "../../ui/useGame";
import { CombatLevelPanel } from "./CombatLevelPanel";
import { LevelProgressGauge } from "./LevelProgressGauge";
import styles from "./SkillsProgressOverlay.module.css";

/** The levels of all skills at a glance, and what runs at the moment. */
export function SkillsProgressOverlay() {
  // The empty dependency list ties this to the opening of the overlay, not to each redraw.
  useEffect(() => setHasSeenStatsScreen(true), []);
  // The Set drops repeats, since the id serves as the key in the list: a, b, a becomes a, b.
  const potions = useGame(() => [...new Set(activePotions())]);
  // Filtering keeps the order of skillsInOrderOfProgress.
  const skills = useGame(() => skillsInOrderOfProgress.filter(isSkillUnlocked));
  return (
    <HelpOverlayFrame
      label={translateText("Skills Progress Screen")}
      onBackdropTap={() => closeCard("SkillsProgressOverlay")}
      passTapsThrough
    >
      <div className={styles.ground}>
        <div className={styles.figures}>
          <TotalLevels />
          <CombatLevelPanel onTap={() => openCard("CombatLevelOverlay")} />
        </div>
        {potions.length > 0 && (
          <ul className={styles.potions}>
            {potions.map((potion) => (
              <RunningPotion key={potion} potion={potion} />
            ))}
          </ul>
        )}
        <ul className={styles.skills}>
          {skills.map((skill) => (
            <SkillRow key={skill} skill={skill} />
          ))}
        </ul>
      </div>
    </HelpOverlayFrame>
  );
}

/** A skill that isn't open yet counts with its first level only once it is. */
function shownTotalLevel() {
  // Takes one level off for each locked skill: a total of 120 with 3 skills locked is shown as
  // 117.
  return totalLevel() - allSkills.filter(({ id }) => !isSkillUnlocked(id)).length;
}

function TotalLevels() {
  const total = useGame(shownTotalLevel);
  return (
    <div className={styles.total}>
      <Picture name="skills_pixel_icon.png" className={styles.totalPicture} />
      <span>{translateText("Total Levels")}</span>
      <b>{total}</b>
    </div>
  );
}

function remainingText(potion: ItemId) {
  // Rounds up from at least 1 ms, so a potion that is running out shows 1 second and never 0 or
  // less: 400 ms gives 1, and 59,001 ms gives 60.
  const seconds = Math.ceil(Math.max(1, effectRemainingMillis(potion)) / 1000);
  // Minutes are rounded down: 59 seconds read "59s", while 60 and 119 both read "1m".
  return seconds >= 60 ? translateText("{}m", Math.floor(seconds / 60)) : translateText("{}s", seconds);
}

function RunningPotion({ potion: id }: { readonly potion: ItemId }) {
  const remaining = useClock(() => remainingText(id));
  const potion = itemForId(id);
  // An id without a catalogue entry leaves the picture name empty; the button, its label and the
  // time are drawn all the same.
  const image = potion ? getItemImageFileWithAlt(potion) : "";
  const name = nameOfItem(id);
  const longPress = useLongPress(() => showMessage(name, { image }));
  // The long press handlers are spread after onClick, so an onClick among them would take the
  // place of the one given here.
  return (
    <li>
      <button type="button" className={styles.potion} onClick={() => openItemCard(id)} {...longPress}>
        <Picture name={image} label={name} className={styles.potionPicture} />
        {remaining}
      </button>
    </li>
  );
}

function SkillRow({ skill }: { readonly skill: SkillId }) {
  // level is the effective one, which can lie above or below learned; the row shows both, as in
  // "52 / 50".
  const { level, learned, progress } = useGame(() => ({
    level: effectiveSkillLevel(skill),
    learned: learnedSkillLevel(skill),
    progress: levelProgress(skill),
  }));
  // Goes by the learned level, so a skill that is merely raised to the highest level isn't marked.
  const isHighest = learned === highestLevel;
  // Gives 1 for 52 / 50 and -1 for 47 / 50. Equal levels give 0, and the attribute is left out.
  const change = Math.sign(level - learned);
  // Screen readers get the name and both levels as one text, which is why the separate numbers are
  // hidden from them. The gauge takes the learned level, so an effective level of 99 alone doesn't
  // turn it gold.
  return (
    <li className={styles.skill} data-highest={isHighest || undefined}>
      <Picture name={skillForId(skill)?.iconFile ?? ""} className={styles.picture} />
      <span className="only-spoken">{`${skillDisplayName(skill)}: ${level} / ${learned}`}</span>
      <span className={styles.level} data-change={change || undefined} aria-hidden>
        {level}
      </span>
      <span aria-hidden>/</span>
      <span className={styles.level} aria-hidden>
        {learned}
      </span>
      <LevelProgressGauge progress={progress} level={learned} className={styles.gauge} />
    </li>
  );
}
