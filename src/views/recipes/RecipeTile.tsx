/*
 * Draws one recipe as a tile and puts together the text that is spoken for it. `RecipeTile` first
 * asks whether the recipe is locked, and then shows either a lock with a level or the picture with
 * its figures. The drawn and the spoken figures both come from `factsOf`, so a new figure belongs
 * there and in both of its users. What depends on the game's state is read through `useGame`,
 * while the rest of an event goes through `useClock`, as it runs down by itself.
 */
import { getItemDisplayName } from "../../catalogue/itemNames";
import { communitySkill, healthSkill } from "../../content/progression/ids";
import type { SkillId } from "../../content/progression/types";
import { largeBagRecipe } from "../../content/recipes/crafting";
import type { RecipeDefinition } from "../../content/recipes/types";
import { maxCraftableCount } from "../../player/activity/craftableCount";
import { getItemImageFile } from "../../player/knowledge/itemPictures";
import { foodHealAmount } from "../../player/knowledge/itemValues";
import { recipeUnlockLevel } from "../../player/knowledge/recipeUnlockLevel";
import { resourceUnlockLevel } from "../../player/knowledge/requiredLevels";
import { menteeStarLevel } from "../../player/levels/menteeStars";
import { skillDisplayName, skillForId } from "../../player/levels/skills";
import { eventMillisLeft, isEventReady } from "../../rules/skills/canCraftRecipe";
import { menteeForRecipe } from "../../rules/skills/communityRecipes";
import { isRecipeLocked, skillOfRecipe, tileItem } from "../../rules/skills/page/recipeChooser";
import { menteeXpMultiplier } from "../../rules/town/mentoring/menteeXp";
import { showMessage } from "../../state/notices";
import { countMagnitudeColour, tones } from "../../text/colours";
import { formatDurationCompact, formatDurationWords } from "../../text/formatDurations";
import { formatAbbreviatedCount, formatOneDecimal, percentText } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { ChooserTile } from "../../ui/overlays/ChooserPanel";
import { GuideTarget } from "../../ui/overlays/GuideTarget";
import { MenteeStars } from "../../ui/pictures/MenteeStars";
import { Picture } from "../../ui/pictures/Picture";
import { Sign } from "../../ui/pictures/Sign";
import { useClock } from "../../ui/useClock";
import { useGame } from "../../ui/useGame";
import styles from "./RecipeTile.module.css";

interface RecipeTileProps {
  /** The skill on whose page the tile lies; the town's has recipes of all skills. */
  readonly skill: SkillId;
  readonly recipe: RecipeDefinition;
  readonly isChosen?: boolean;
  /**
   * Turns on how many can be made and how much one heals; without it neither is drawn or spoken.
   */
  readonly showsFoodInfo?: boolean;
  readonly onChoose: (recipe: RecipeDefinition) => void;
}

/** One recipe to choose: what it makes, or the level that it waits for. */
export function RecipeTile({ skill, recipe, isChosen, showsFoodInfo, onChoose }: RecipeTileProps) {
  const isLocked = useGame(() => isRecipeLocked(skill, recipe));
  const name = useGame(() => spokenName(skill, recipe));
  // A locked tile speaks its level and nothing more, as figures would hint at what the recipe
  // makes.
  const figures = useGame(() => (isLocked ? [] : spokenFigures(skill, recipe, showsFoodInfo)));
  const item = tileItem(recipe);
  const rest = useClock(() => spokenRest(item));
  // Not offered while locked, since it would give away the item's name.
  const tellName = () => item && showMessage(getItemDisplayName(item));
  // `filter` drops the parts that are empty or false, so the label has no blank lines. An open
  // food tile may read as its name, "can make 12" and "Heals for, 5", each on its own line.
  const tile = (
    <ChooserTile
      label={[name, ...figures, !isLocked && rest].filter(Boolean).join("\n")}
      does={`${name} ${isChosen}`}
      colour={skillForId(skill)?.colour ?? ""}
      selected={isChosen}
      onTap={() => onChoose(recipe)}
      onLongPress={isLocked ? undefined : tellName}
    >
      {isLocked ? (
        <LockedFace skill={skill} recipe={recipe} />
      ) : (
        <RecipeFace skill={skill} recipe={recipe} showsFoodInfo={showsFoodInfo} />
      )}
    </ChooserTile>
  );
  // Only this recipe, found by identity, is wrapped as the target of the guide's step; all others
  // are returned bare.
  return recipe === largeBagRecipe ? <GuideTarget step="select_bag">{tile}</GuideTarget> : tile;
}

/**
 * The lock is checked before the item is looked at, so the name of a locked one is never spoken.
 * Mentees also tell their skill, or the page's if they have none, and their stars out of 5.
 */
function spokenName(skill: SkillId, recipe: RecipeDefinition) {
  if (isRecipeLocked(skill, recipe)) {
    return `${translateText("requires level")} ${recipeUnlockLevel(recipe)}`;
  }
  const item = tileItem(recipe);
  if (!item) return "";
  const name = getItemDisplayName(item);
  if (item.kind !== "mentee") return name;
  const stars = formatOneDecimal(menteeStarLevel(item.id));
  return translateText(
    "mentor {} in {}\nStar level: {}",
    name,
    skillDisplayName(item.skill ?? skill),
    `${stars} / 5`,
  );
}

/** What the tile's face shows in its corners. */
function spokenFigures(skill: SkillId, recipe: RecipeDefinition, showsFoodInfo = false) {
  // Outside food and the community page each of the figures below would be left out anyway, so the
  // facts need not be gathered.
  if (!showsFoodInfo && skill !== communitySkill) return [];
  const { most, isReady, healing, menteeShare } = factsOf(skill, recipe, showsFoodInfo);
  return [
    showsFoodInfo && isReady && most > 0 && translateText("can make {}", formatAbbreviatedCount(most)),
    healing > 0 && translateText("Heals for, {}", healing),
    menteeShare !== undefined && translateText("XP multiplier: {}%", menteeShare),
  ].filter(Boolean);
}

/** How long the town still rests from an event. */
function spokenRest(item: ReturnType<typeof tileItem>) {
  // Empty for everything but an event that is still resting, and so dropped from the label.
  // Testing `kind` first also narrows the type for the two calls that take an event.
  if (item?.kind !== "communityEvent" || isEventReady(item)) return "";
  return formatDurationWords(eventMillisLeft(item));
}

type FaceProps = Pick<RecipeTileProps, "skill" | "recipe" | "showsFoodInfo">;

/** Where another skill's level counts than the page's own, its sign stands with it. */
function LockedFace({ skill, recipe }: FaceProps) {
  // On the community page the level may belong to another skill, and the number alone would then
  // be taken for the page's own level.
  const own = skillOfRecipe(skill, recipe);
  return (
    <span className={styles.locked}>
      <Sign name="lock" size="calc(3.4 * var(--h))" />
      <span className={styles.level}>
        {own !== skill && <Sign name={skillForId(own)?.sign ?? "lock"} size="calc(1.8 * var(--h))" />}
        {recipeUnlockLevel(recipe)}
      </span>
    </span>
  );
}

function RecipeFace({ skill, recipe, showsFoodInfo = false }: FaceProps) {
  const item = tileItem(recipe);
  const isMentee = item?.kind === "mentee";
  // Stands before the early return because React needs the same hooks in the same order at each
  // drawing.
  const { most, isReady, healing, menteeShare } = useGame(() => factsOf(skill, recipe, showsFoodInfo));
  const count = formatAbbreviatedCount(most);
  if (!item) return null;
  // Faint when none can be made or the event still rests. Mentees are exempt and show at full
  // strength whatever the count.
  return (
    <span className={isMentee || (most > 0 && isReady) ? styles.face : styles.faintFace}>
      <Picture name={getItemImageFile(item)} className={isMentee ? styles.mentee : styles.picture} />
      {showsFoodInfo && most > 0 && (
        <span className={styles.count} style={{ color: countMagnitudeColour(most) }}>
          {count}
        </span>
      )}
      {healing > 0 && (
        <>
          <Picture name={skillForId(healthSkill)?.iconFile ?? ""} className={styles.health} />
          <span className={styles.heals}>+{healing}</span>
        </>
      )}
      {menteeShare !== undefined && <MenteeShare percent={menteeShare} />}
      {!isReady && item.kind === "communityEvent" && <EventRest millisLeft={() => eventMillisLeft(item)} />}
      {isMentee && (
        <span className={styles.stars}>
          <MenteeStars mentee={item.id} colour={skillForId(item.skill)?.colour ?? "#444444"} />
        </span>
      )}
    </span>
  );
}

/**
 * The two ways of saying "nothing" differ: healing is 0 where it does not apply, but `menteeShare`
 * is undefined, so that a share of 0 percent is still shown. A recipe without an item counts as
 * ready, since no event holds it back.
 */
function factsOf(skill: SkillId, recipe: RecipeDefinition, showsFoodInfo: boolean) {
  const item = tileItem(recipe);
  return {
    most: maxCraftableCount(recipe),
    isReady: !item || isEventReady(item),
    healing: item && showsFoodInfo ? foodHealAmount(item.id) : 0,
    menteeShare: skill === communitySkill ? menteeShareOf(recipe) : undefined,
  };
}

/** What the mentee who learns by the recipe makes of its XP, in whole percent. */
function menteeShareOf(recipe: RecipeDefinition) {
  const mentee = menteeForRecipe(recipe);
  const [product] = recipe.outputs;
  // Without a mentee or a product there is no share to tell, and the tile leaves the figure out.
  if (!mentee || !product) return undefined;
  // The tiny addition makes up for floating point before rounding down: 100 * 0.29 comes out as
  // 28.999999999999996, which would be floored to 28 but now gives 29. A real fraction such as
  // 28.6 still becomes 28.
  return Math.floor(100 * menteeXpMultiplier(mentee.id, resourceUnlockLevel(product[0])) + 1e-6);
}

/**
 * Both bounds belong to the lower tone: 76 is good, 75 and 41 are fair, 40 is bad.
 */
function shareColour(percent: number) {
  if (percent > 75) return tones.good;
  return percent > 40 ? tones.fair : tones.bad;
}

function MenteeShare({ percent }: { readonly percent: number }) {
  return (
    <span className={styles.count} style={{ color: shareColour(percent) }}>
      {percentText(percent)}
    </span>
  );
}

/**
 * Takes a function and not a number, so that the time left is asked anew at each reading of the
 * clock; a number would stand still until the tile is drawn again.
 */
function EventRest({ millisLeft }: { readonly millisLeft: () => number }) {
  const rest = useClock(() => formatDurationCompact(millisLeft()));
  return <span className={styles.rest}>{rest}</span>;
}
