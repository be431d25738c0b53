import { countItemInInventory } from "../../inventory/bags";
import { syrupSlot } from "../../inventory/data/ids";
import { onEquipmentSlotTap } from "../../inventory/onEquipmentSlotTap";
import { alchemySkill } from "../../progression/data/ids";
import { skillForId } from "../../progression/skills";
import { closeCard } from "../../shell/pages";
import { getEquippedItemId, getPotionSortIndex } from "../../state/values";
import { formatAbbreviatedCount } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { EquipmentChooser } from "../../ui/EquipmentChooser";
import { HelpOverlayFrame } from "../../ui/HelpOverlayFrame";
import { LabeledIconButton } from "../../ui/LabeledIconButton";
import { Picture } from "../../ui/Picture";
import type { SignName } from "../../ui/signs";
import { useGame } from "../../ui/useGame";
import { itemForId } from "../itemLookup";
import { getItemDisplayName } from "../itemNames";
import {
  cyclePotionSortOrder,
  getPotionFilter,
  getSyrupChooserOpen,
  setPotionFilter,
  setSyrupChooserOpen,
  shownPotions,
} from "../potionScreen";
import styles from "./PotionScreen.module.css";
import { PotionTile } from "./PotionTile";

const filters: readonly { readonly label: string; readonly sign: SignName }[] = [
  { label: "Show all potions", sign: "drink" },
  { label: "Show combat potions", sign: "combat" },
  { label: "Show skill potions", sign: "skills" },
];
const sortSigns: readonly SignName[] = ["inventory", "sortByLevel", "sortByTime"];

/** All potions that the player has or that work: to take, to take again by themselves, to read about. */
export function PotionScreen() {
  const potions = useGame(shownPotions);
  const choosesSyrup = useGame(getSyrupChooserOpen);
  const closeChooser = () => setSyrupChooserOpen(false);
  return (
    <HelpOverlayFrame
      label={translateText("Potion Screen")}
      backdropColour="rgb(0 0 0 / 67%)"
      onBackdropTap={() => closeCard("PotionScreen")}
      extraLayers={
        choosesSyrup && (
          <EquipmentChooser
            slot={syrupSlot}
            colour={skillForId(alchemySkill)?.colour ?? ""}
            onEquipped={closeChooser}
            onClose={closeChooser}
          />
        )
      }
    >
      {potions.length > 0 ? (
        <div className={styles.potions}>
          {potions.map((potion) => (
            <PotionTile key={potion} potion={potion} />
          ))}
        </div>
      ) : (
        <p>{translateText("no potions found")}</p>
      )}
      <PotionButtons />
    </HelpOverlayFrame>
  );
}

function PotionButtons() {
  const filter = useGame(getPotionFilter);
  const order = useGame(getPotionSortIndex);
  return (
    <div className={styles.buttons}>
      <SyrupButton />
      <div className={styles.filters}>
        {filters.map(({ label, sign }, index) => (
          <LabeledIconButton
            key={label}
            label={translateText(label)}
            sign={sign}
            selected={index === filter}
            margins={[0, 0]}
            onTap={() => setPotionFilter(index)}
          />
        ))}
      </div>
      <LabeledIconButton
        label={translateText("Change sort method")}
        sign={sortSigns[order]}
        margins={[0, 0]}
        onTap={cyclePotionSortOrder}
      />
    </div>
  );
}

/** The syrup that lengthens what is taken from now on. */
function SyrupButton() {
  const syrup = itemForId(useGame(() => getEquippedItemId(syrupSlot)));
  // The one in use is the last of them.
  const count = useGame(() => (syrup ? countItemInInventory(syrup.id) + 1 : 0));
  const name = syrup ? getItemDisplayName(syrup) : translateText("none");
  return (
    <LabeledIconButton
      label={translateText("Change selected syrup. Current syrup {}", name)}
      cornerLabel={syrup && formatAbbreviatedCount(count)}
      margins={[0, 0]}
      onTap={() =>
        onEquipmentSlotTap(syrupSlot, {
          noneHeld: "no syrup in inventory",
          choose: () => setSyrupChooserOpen(true),
        })
      }
    >
      <Picture name={syrup?.imageFile ?? "alpha_syrup.png"} className={styles.syrup} />
    </LabeledIconButton>
  );
}
