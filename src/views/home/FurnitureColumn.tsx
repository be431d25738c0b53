/*
 * Draws one skill's column of furniture: its icon with the summed bonus, then a button each for
 * the chair and the table. Skill and type together give a slot through furnitureSlot, and that
 * slot leads to the rest: the equipped piece, its bonus and the tap that goes to pressHomeSlot.
 * Nothing is stored here; the sum and the buttons read the same furnitureBonus through useGame.
 */
import { nameOfItem } from "../../catalogue/itemNames";
import { carpentrySkill } from "../../content/progression/ids";
import type { SkillId } from "../../content/progression/types";
import { slotForId, slotPlaceholderImage } from "../../player/gear/equipmentSlots";
import { pictureOfItem } from "../../player/knowledge/itemPictures";
import { skillDisplayName, skillForId } from "../../player/levels/skills";
import { type FurnitureType, furnitureBonus, furnitureSlot, pressHomeSlot } from "../../rules/home/homestead";
import { getEquippedItemId } from "../../state/values";
import { percentText } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { CountingNumber } from "../../ui/CountingNumber";
import { legibleColour } from "../../ui/legibleColour";
import { Picture } from "../../ui/pictures/Picture";
import { useGame } from "../../ui/useGame";
import styles from "./FurnitureColumn.module.css";

/** The chair and the table for the work of one skill, and what both add to its XP. */
export function FurnitureColumn({ skill }: { readonly skill: SkillId }) {
  // Starts from 0 and adds the bonus of both slots, so a chair of 5 and a table of 3 give 8.
  const sum = useGame(() =>
    (["chair", "table"] as const)
      .map((type) => furnitureBonus(furnitureSlot(skill, type)))
      .reduce((total, bonus) => total + bonus, 0),
  );
  // At a sum of 0 the number stays and data-none is set for the style sheet; otherwise undefined
  // leaves the attribute out.
  return (
    <div className={styles.column}>
      <span className={styles.skill}>
        <Picture
          name={skillForId(skill)?.iconFile ?? ""}
          label={translateText("Bonus {} XP from furniture: {}%", skillDisplayName(skill), sum)}
          className={styles.icon}
        />
        <b className={styles.sum} data-none={sum === 0 || undefined} aria-hidden>
          <CountingNumber value={sum} format={percentText} />
        </b>
      </span>
      <FurnitureTab skill={skill} type="chair" />
      <FurnitureTab skill={skill} type="table" />
    </div>
  );
}

/**
 * The place in change takes the skill's name; those in worn take the piece's name and then its
 * bonus. worn begins with a line break because it is appended to change.
 */
const texts: Readonly<Record<FurnitureType, { readonly change: string; readonly worn: string }>> = {
  chair: { change: "change equipped {} chair", worn: "\nCurrent chair: {}\nBonus XP: {}" },
  table: { change: "change equipped {} table", worn: "\nCurrent table: {}\nBonus XP: {}" },
};

function FurnitureTab({ skill, type }: { readonly skill: SkillId; readonly type: FurnitureType }) {
  const slot = furnitureSlot(skill, type);
  const piece = useGame(() => getEquippedItemId(slot));
  const bonus = useGame(() => furnitureBonus(slot));
  const place = slotForId(slot);
  // Used only while no piece is equipped; a slot without a known place gives an empty picture
  // name.
  const emptyPicture = place ? slotPlaceholderImage(place) : "";
  const change = translateText(texts[type].change, skillDisplayName(skill));
  // False while the slot is empty, and the label is then the change text alone.
  const worn = piece !== undefined && translateText(texts[type].worn, nameOfItem(piece), percentText(bonus));
  return (
    <LabeledIconButton
      label={worn ? change + worn : change}
      pressedColour={legibleColour(skillForId(carpentrySkill)?.colour ?? "")}
      width="calc(7.8 * var(--h))"
      height="calc(7.8 * var(--h))"
      margins={[0, 0]}
      onTap={() => pressHomeSlot(slot)}
    >
      <Picture name={piece === undefined ? emptyPicture : pictureOfItem(piece)} className={styles.piece} />
      {bonus > 0 && (
        <>
          <Picture name="xp_icon.png" className={styles.xp} />
          <span className={styles.bonus}>
            <CountingNumber value={bonus} format={percentText} />
          </span>
        </>
      )}
    </LabeledIconButton>
  );
}
