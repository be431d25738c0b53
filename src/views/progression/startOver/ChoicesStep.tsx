/*
 * Sums up what goes along into the next run, in sections for specialized skills, legacies,
 * inherited stacks and pets. Each list is read from the game and, apart from the stacks, filtered
 * here down to what the player has. The panel isn't just for reading: a tap on a skill tile spends
 * a point, and a tap on a legacy opens its details.
 */
import type { ReactNode } from "react";
import { itemForId } from "../../../catalogue/itemLookup";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import type { ItemId } from "../../../content/items/types";
import { allLegacies } from "../../../content/progression/legacies";
import { allPets } from "../../../content/progression/pets";
import { nonCombatSkills } from "../../../content/progression/skills";
import { getItemImageFile } from "../../../player/knowledge/itemPictures";
import { perkLevel } from "../../../player/levels/perks";
import { isPetUnlocked } from "../../../player/levels/pets";
import { availableSkillPoints, spentSkillPoints } from "../../../rules/progression/skillPoints";
import { canInheritStacks, inheritedStacks } from "../../../rules/progression/startOver/startOverFlow";
import { openCard } from "../../../state/pages/pages";
import { getSkillLegacyPoints } from "../../../state/values";
import { formatAbbreviatedCount } from "../../../text/formatNumbers";
import { translateText } from "../../../text/translate";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import { PerkTile } from "../PerkTile";
import styles from "./ChoicesStep.module.css";
import { SkillPointTile } from "./SkillPointTile";
import { StepHeader } from "./StepHeader";

/** All that comes along into the next run. */
export function ChoicesStep() {
  // The argument true is the same as in SpecializeStep and SkillPointTile, so the panels count the
  // granted points alike; change it in all of them or in none.
  const points = useGame(() => ({ spent: spentSkillPoints(), granted: availableSkillPoints(true) }));
  // Only skills that already have a point appear, so a tap here can raise one of them further but
  // can't start on a new one.
  const skills = useGame(() => nonCombatSkills.filter(({ id }) => getSkillLegacyPoints(id) > 0));
  const legacies = useGame(() => allLegacies.filter(({ id }) => perkLevel(id) > 0));
  // Decides whether the section for inheritance exists at all. The other sections keep their title
  // even when nothing stands below it.
  const hasInheritance = useGame(canInheritStacks);
  // These are pairs of item and count. The item serves as the React key further down, so it may
  // occur just once in the list.
  const stacks = useGame(inheritedStacks);
  const pets = useGame(() => allPets.filter(({ id }) => isPetUnlocked(id)));
  return (
    <>
      <StepHeader
        title={translateText("Confirm Choices")}
        points={{ ...points, label: translateText("Skill Points Spent") }}
      />
      <div className={styles.choices}>
        <Choice title={translateText("Specialize:")}>
          {skills.map(({ id }) => (
            <SkillPointTile key={id} skill={id} />
          ))}
        </Choice>
        <Choice title={translateText("Legacy:")}>
          {legacies.map(({ id }) => (
            <PerkTile key={id} perk={id} onTap={() => openCard("PerkDetailPopup", id)} />
          ))}
        </Choice>
        {hasInheritance && (
          <Choice title={translateText("Inheritance:")}>
            {stacks.map(([item, count]) => (
              <KeptStack key={item} item={item} count={count} />
            ))}
          </Choice>
        )}
        <Choice title={translateText("Pets:")}>
          {pets.map((pet) => (
            <Picture
              key={pet.id}
              name={pet.imageFile}
              label={getItemDisplayName(pet)}
              className={styles.pet}
            />
          ))}
        </Choice>
      </div>
    </>
  );
}

function Choice({ title, children }: { readonly title: string; readonly children: ReactNode }) {
  return (
    <section>
      <h3 className={styles.title}>{title}</h3>
      <div className={styles.tiles}>{children}</div>
    </section>
  );
}

function KeptStack({ item: id, count }: { readonly item: ItemId; readonly count: number }) {
  const item = itemForId(id);
  // An id that the catalogue doesn't know leaves out the whole stack, so that no count stands
  // there without its picture and name.
  if (!item) return null;
  return (
    <span className={styles.stack}>
      <Picture name={getItemImageFile(item)} label={getItemDisplayName(item)} className={styles.picture} />
      {formatAbbreviatedCount(count)}
    </span>
  );
}
