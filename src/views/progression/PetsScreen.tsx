/*
 * Lists the pets, offers to pet them, and has a switch that asks listedPets for the unfound ones
 * too. For each pet in the list isPetUnlocked picks the entry, either Friend with its portrait or
 * UnfoundPet with skill icons behind a lock. Petting doesn't pass through this screen: the button
 * calls petThePets, and each PetPortrait asks the game for itself whether it should move.
 */
import { useState } from "react";
import { fishingSkill, gatheringSkill, miningSkill, woodcuttingSkill } from "../../content/progression/ids";
import type { Pet, SkillId } from "../../content/progression/types";
import { isPetUnlocked } from "../../player/levels/pets";
import { skillDisplayName, skillForId } from "../../player/levels/skills";
import { listedPets, petThePets } from "../../rules/progression/petting";
import { closeCard } from "../../state/pages/pages";
import { translateText } from "../../text/translate";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { LockableImage } from "../../ui/pictures/LockableImage";
import { Picture } from "../../ui/pictures/Picture";
import { Sign } from "../../ui/pictures/Sign";
import { useGame } from "../../ui/useGame";
import { PetPortrait } from "./PetPortrait";
import styles from "./PetsScreen.module.css";

/** The pets that have joined the player, and if wanted those that are still out there. */
export function PetsScreen() {
  // Held by the component alone, so the switch is off again whenever the screen is mounted anew.
  const [showsUnfound, setShowsUnfound] = useState(false);
  // The closure carries the switch's present value into listedPets, so the list follows both the
  // game and the switch.
  const pets = useGame(() => listedPets(showsUnfound));
  const title = translateText("Pets");
  return (
    <HelpOverlayFrame label={title} onBackdropTap={() => closeCard("PetsScreen")} passTapsThrough>
      <div className={styles.panel}>
        <h2 className={styles.title}>{title}</h2>
        {/* biome-ignore lint/a11y/noNoninteractiveTabindex: whoever has no pointer scrolls with the arrow keys. */}
        <ul className={styles.pets} tabIndex={0}>
          {pets.map((pet) => (
            <li key={pet.id}>{isPetUnlocked(pet.id) ? <Friend pet={pet} /> : <UnfoundPet pet={pet} />}</li>
          ))}
        </ul>
        <div className={styles.buttons}>
          <LabeledIconButton
            label={translateText("Pet the pets")}
            sign="pet"
            signColour="#ffb0c0"
            margins={[0, 0]}
            onTap={petThePets}
          />
          <button
            type="button"
            role="switch"
            aria-checked={showsUnfound}
            className={styles.unfound}
            onClick={() => setShowsUnfound(!showsUnfound)}
          >
            <Sign name={showsUnfound ? "checked" : "unchecked"} size="calc(3.5 * var(--h))" />
            {translateText("Show unfound pets")}
          </button>
        </div>
      </div>
    </HelpOverlayFrame>
  );
}

/**
 * Name, species and bonus text are translated only here, on display.
 */
function Friend({ pet }: { readonly pet: Pet }) {
  return (
    <div className={styles.pet}>
      <PetPortrait pet={pet} className={styles.portrait} />
      <p className={styles.text}>
        <b>{translateText(pet.name)}</b>{" "}
        <span className={styles.species}>({translateText(pet.species)})</span>
        <br />
        {translateText(pet.bonusText)}
      </p>
    </div>
  );
}

/** Where pets without a skill of their own can be met. */
const outdoorSkills: readonly SkillId[] = [woodcuttingSkill, miningSkill, fishingSkill, gatheringSkill];

/**
 * Gives away neither name nor portrait, only the skills in which the pet can be found.
 */
function UnfoundPet({ pet }: { readonly pet: Pet }) {
  // A pet with a skill makes a list of one, a pet without one gets the four outdoor skills, and
  // the code below draws both in the same way.
  const skills = pet.skill === undefined ? outdoorSkills : [pet.skill];
  // Two or more skills add the "several" class, and a skill without an entry gets the question box
  // as its icon. map also hands skillDisplayName the index as a second argument, so a second
  // parameter added to that function would take effect here.
  return (
    <div className={styles.pet}>
      <LockableImage locked>
        <span className={skills.length > 1 ? `${styles.skills} ${styles.several}` : styles.skills}>
          {skills.map((skill) => (
            <Picture key={skill} name={skillForId(skill)?.iconFile ?? "question_box.png"} />
          ))}
        </span>
      </LockableImage>
      <p className={styles.text}>
        {translateText("Locked pet. Found in {}", skills.map(skillDisplayName).join(", "))}
      </p>
    </div>
  );
}
