/*
 * Lays out the home page: a scene of the current house, tabs for the house and the bed, and a row
 * of furniture columns, with the equipment chooser added while a slot is open. Which slot that is
 * lives in the game, is read through getSlotWithOpenChooser and is cleared by closeChoosers, both
 * after equipping and on closing. The only state kept here is the scene that HouseScene showed
 * last, which it needs to bring in a new house over the old one.
 */
import { useRef, useState } from "react";
import { nameOfItem } from "../../catalogue/itemNames";
import { bedSlot, houseSlot } from "../../content/inventory/ids";
import {
  alchemySkill,
  carpentrySkill,
  cookingSkill,
  craftingSkill,
  smithingSkill,
} from "../../content/progression/ids";
import { isExpeditionsEchoOpen } from "../../player/activity/echoPreparation";
import { closeChoosers, getSlotWithOpenChooser } from "../../player/activity/openChooser";
import { slotForId, slotPlaceholderImage } from "../../player/gear/equipmentSlots";
import { pictureOfItem } from "../../player/knowledge/itemPictures";
import { skillForId } from "../../player/levels/skills";
import { dreamChestColour } from "../../rules/descriptions/dreamChestColour";
import { openScreenHelp } from "../../rules/help/openScreenHelp";
import { claimDreamChest, pressHomeSlot, shownHouse } from "../../rules/home/homestead";
import { outstandingBedRewardItem } from "../../rules/home/outstandingBedReward";
import { getEquippedItemId } from "../../state/values";
import { translateText } from "../../text/translate";
import { PageHeader } from "../../ui/bars/PageHeader";
import { CategoryTab } from "../../ui/buttons/CategoryTab";
import { EquipmentChooser } from "../../ui/overlays/EquipmentChooser";
import { LockableImage } from "../../ui/pictures/LockableImage";
import { Picture } from "../../ui/pictures/Picture";
import { useGame } from "../../ui/useGame";
import { BirdFlight } from "../skills/BirdFlight";
import { SpotBanner } from "../skills/SpotBanner";
import { FurnitureColumn } from "./FurnitureColumn";
import styles from "./HomesteadScreen.module.css";

const skillsWithFurniture = [craftingSkill, smithingSkill, cookingSkill, alchemySkill];
const birdsOverHouse = { black: 10, brown: 10, white: 1 };
/**
 * A function, so that the skill is looked up while rendering and not when the module loads.
 * Without the skill the colour is an empty string.
 */
const tabColour = () => skillForId(carpentrySkill)?.colour ?? "";

/** The player's home: the house, the bed, and the furniture that makes work pay more. */
export function HomesteadScreen() {
  // Undefined means that no chooser is open. The check below compares with undefined, so a slot
  // numbered 0 would count as open too.
  const slot = useGame(getSlotWithOpenChooser);
  // Sits on the furniture row, which is rendered whether or not a chooser is open, so the element
  // is there when the chooser needs it.
  const foot = useRef<HTMLDivElement>(null);
  return (
    <div className={styles.page}>
      <PageHeader title={translateText("Home")} colour="#400b62" onHelp={() => openScreenHelp("home")} />
      <div className={styles.rows}>
        <HouseScene />
        <div className={styles.rooms}>
          <House />
          <Bed />
        </div>
        <div className={styles.furniture} ref={foot}>
          {skillsWithFurniture.map((skill) => (
            <FurnitureColumn key={skill} skill={skill} />
          ))}
        </div>
      </div>
      {slot !== undefined && (
        <EquipmentChooser
          slot={slot}
          colour={tabColour()}
          above={foot}
          onEquipped={closeChoosers}
          onClose={closeChoosers}
        />
      )}
    </div>
  );
}

/** A new house rises where the old one stood. */
function HouseScene() {
  const { scene, word } = useGame(shownHouse);
  // The scene underneath. It starts equal to the current one, so opening the page animates
  // nothing, and it changes only when an animation has ended.
  const [before, setBefore] = useState(scene);
  // While the two scenes differ, the old picture stays and the new one is drawn after it in the
  // risen style. The end of the animation makes them equal and removes the second picture, so that
  // style has to have an animation, or both would stay. The key gives each further scene a fresh
  // span, which starts its animation anew.
  return (
    <SpotBanner name={translateText(word)} spokenBefore={translateText("Current house:")}>
      <Picture name={before} className={styles.scene} />
      {scene !== before && (
        <span
          key={scene}
          className={`${styles.scene} ${styles.risen}`}
          onAnimationEnd={() => setBefore(scene)}
        >
          <Picture name={scene} className={styles.scene} />
        </span>
      )}
      <BirdFlight colours={birdsOverHouse} />
    </SpotBanner>
  );
}

/**
 * Reads the game directly, so House and Bed call it inside useGame to follow changes. An equipped
 * item goes before the placeholder, and a slot without a known place gives an empty name.
 */
function pictureInSlot(slot: number) {
  const worn = getEquippedItemId(slot);
  const place = slotForId(slot);
  if (worn !== undefined) return pictureOfItem(worn);
  return place ? slotPlaceholderImage(place) : "";
}

function House() {
  const picture = useGame(() => pictureInSlot(houseSlot));
  const house = useGame(() => getEquippedItemId(houseSlot));
  const isClosed = useGame(isExpeditionsEchoOpen);
  return (
    <div className={styles.room}>
      <LockableImage locked={isClosed} ignoreTaps>
        <CategoryTab
          picture={picture}
          label={translateText("open house screen")}
          colour={tabColour()}
          onTap={() => pressHomeSlot(houseSlot)}
        />
      </LockableImage>
      <span className={styles.caption}>
        {house === undefined ? translateText("No House") : nameOfItem(house)}
      </span>
    </div>
  );
}

/** While a Dream Chest waits, it lies on the bed. */
function Bed() {
  const picture = useGame(() => pictureInSlot(bedSlot));
  const bed = useGame(() => getEquippedItemId(bedSlot));
  // A waiting chest changes the tab's picture, label, highlight and tap together: the tap then
  // claims the chest and doesn't go to pressHomeSlot. The caption below goes on naming the bed.
  const chest = useGame(outstandingBedRewardItem);
  const isClosed = useGame(isExpeditionsEchoOpen);
  return (
    <div className={styles.room}>
      <LockableImage locked={isClosed} ignoreTaps>
        <CategoryTab
          picture={chest === undefined ? picture : pictureOfItem(chest)}
          label={translateText(chest === undefined ? "change equipped bed" : "claim dream chest")}
          colour={tabColour()}
          highlight={chest === undefined ? undefined : dreamChestColour(chest)}
          onTap={chest === undefined ? () => pressHomeSlot(bedSlot) : claimDreamChest}
        />
      </LockableImage>
      <span className={styles.caption}>{bed === undefined ? translateText("No Bed") : nameOfItem(bed)}</span>
    </div>
  );
}
