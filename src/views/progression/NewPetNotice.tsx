import type { ItemId } from "../../content/items/types";
import { petForId } from "../../player/levels/pets";
import { markPetSeen, petThePets } from "../../rules/progression/petting";
import { closeCard } from "../../state/pages/pages";
import { translateText } from "../../text/translate";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { HelpOverlay } from "../../ui/overlays/HelpOverlay";
import styles from "./NewPetNotice.module.css";
import { PetPortrait } from "./PetPortrait";

/** Introduces a pet that has just joined the player. It comes back until it has been answered. */
export function NewPetNotice({ subject: id }: { readonly subject: ItemId }) {
  const pet = petForId(id);
  if (!pet) return null;
  return (
    <HelpOverlay
      label={translateText("New Pet")}
      // Nothing else closes it, or the next new pet would wait for another page.
      onOk={() => markPetSeen(id)}
      onBackdropTap={() => closeCard("NewPetNotice")}
    >
      <div className={styles.content}>
        <h2 className={styles.title}>{translateText("New Pet")}</h2>
        <PetPortrait pet={pet} className={styles.portrait} />
        <p className={styles.name}>{translateText(pet.name)}</p>
        <p className={styles.bonus}>{translateText(pet.bonusText)}</p>
        <LabeledIconButton
          label={translateText("Pet the pets")}
          sign="pet"
          signColour="#ffb0c0"
          margins={[0, 0]}
          onTap={petThePets}
        />
      </div>
    </HelpOverlay>
  );
}
