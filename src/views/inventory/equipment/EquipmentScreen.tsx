/*
 * Lays out the worn gear: skill badges first, then the slots with the potions and outfits buttons
 * among them, and the stat boxes and the food at the foot. Each tile looks after its own slot, so
 * the screen itself reads only whether the tutorial is under way.
 */
import {
  bodySlot,
  bootsSlot,
  glovesSlot,
  helmSlot,
  legsSlot,
  ringSlot,
  shieldSlot,
  weaponSlot,
} from "../../../content/inventory/ids";
import { isTutorialUnderWay } from "../../../player/knowledge/tutorialStep";
import { openScreenHelp } from "../../../rules/help/openScreenHelp";
import { translateText } from "../../../text/translate";
import { PageHeader } from "../../../ui/bars/PageHeader";
import { useGame } from "../../../ui/useGame";
import { PotionsButton } from "../potions/PotionsButton";
import styles from "./EquipmentScreen.module.css";
import { EquipmentSlotTile } from "./EquipmentSlotTile";
import { EquippedFoodTile } from "./EquippedFoodTile";
import { GearSkillBadges } from "./GearSkillBadges";
import { GearStatBoxes } from "./GearStatBoxes";
import { OutfitsButton } from "./OutfitsButton";

/** From head to foot, as the pieces are worn. */
const slotsAboveBoots = [helmSlot, weaponSlot, bodySlot, shieldSlot, glovesSlot, legsSlot, ringSlot];

/** What the player wears for fights, and what it is good for. */
export function EquipmentScreen() {
  // While the tutorial leads the player, the page header gets no help handler.
  const isLed = useGame(isTutorialUnderWay);
  // The boots are kept out of the list because they stand between the two buttons: after the seven
  // other slots come potions, boots and outfits, in this order.
  return (
    <div className={styles.screen}>
      <PageHeader
        title={translateText("Equipment")}
        onHelp={isLed ? undefined : () => openScreenHelp("equipment")}
      />
      <GearSkillBadges />
      <div className={styles.slots}>
        {slotsAboveBoots.map((slot) => (
          <EquipmentSlotTile key={slot} slot={slot} />
        ))}
        <div className={styles.side}>
          <PotionsButton />
        </div>
        <EquipmentSlotTile slot={bootsSlot} />
        <div className={styles.side}>
          <OutfitsButton />
        </div>
      </div>
      <div className={styles.foot}>
        <GearStatBoxes />
        <EquippedFoodTile />
      </div>
    </div>
  );
}
