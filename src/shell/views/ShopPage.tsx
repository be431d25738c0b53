/*
 * Draws the shop: a picture that follows the shop's grade, and below it the one offer, a free
 * potion. The state lives in freePotion; the views read it through useGame and hand taps back to
 * it. A tap on the potion opens its item card, a tap on the button claims it, and a long press
 * switches to the other kind of reward.
 */
import { openScreenHelp } from "../../help/openScreenHelp";
import { itemForId } from "../../items/itemLookup";
import { getItemDisplayName } from "../../items/itemNames";
import { getItemImageFile } from "../../items/itemPictures";
import { openItemCard } from "../../items/openItemCard";
import type { ItemBase } from "../../items/types";
import { woodcuttingSkill } from "../../progression/data/ids";
import { skillForId } from "../../progression/skills";
import { getRewardAsMiniMasteryPotions } from "../../state/values";
import { translateText } from "../../text/translate";
import { HighlightFrame } from "../../ui/HighlightFrame";
import { IconTextButton } from "../../ui/IconTextButton";
import { LockableImage } from "../../ui/LockableImage";
import { PageHeader } from "../../ui/PageHeader";
import { Picture } from "../../ui/Picture";
import { useGame } from "../../ui/useGame";
import { useLongPress } from "../../ui/useLongPress";
import { WithLongPressButton } from "../../ui/WithLongPressButton";
import {
  claimFreePotion,
  freePotionCountdownText,
  freePotionReward,
  freePotionWaitMillis,
  shopGrade,
  shopGradeWord,
  toggleFreePotionReward,
} from "../freePotion";
import styles from "./ShopPage.module.css";

/** Where a free potion waits every 20 hours. */
export function ShopPage() {
  // The grade is part of the picture's name: grade 2 would ask for shop2.
  const grade = useGame(shopGrade);
  return (
    <div className={styles.page}>
      <PageHeader title={translateText("Shop")} colour="#9c6840" onHelp={() => openScreenHelp("shop")} />
      <Picture
        name={`shop${grade}`}
        label={translateText("{} shop", shopGradeWord())}
        className={styles.picture}
      />
      <HighlightFrame width={90} borderWidth={1}>
        <FreeOffer />
      </HighlightFrame>
    </div>
  );
}

/** The seconds that the button shows; drawn anew only when they change. */
function waitText() {
  // Returns text instead of milliseconds, which differ at nearly any moment, while the text stays
  // equal between two steps of the countdown. Undefined means that the potion can be claimed now.
  const millis = freePotionWaitMillis();
  return millis > 0 ? freePotionCountdownText(millis) : undefined;
}

function FreeOffer() {
  const [potion, count] = useGame(freePotionReward);
  const isMini = useGame(getRewardAsMiniMasteryPotions);
  // One value steers two things, so they can't disagree: a text locks the picture and stands on
  // the button, undefined unlocks it and lets the button say that the potion is free.
  const wait = useGame(waitText);
  // The press is caught on the offer itself, and the same switch is handed to the frame around it
  // with a label.
  const longPress = useLongPress(toggleFreePotionReward);
  // The cast relies on the reward being an item that the catalogue knows; the name and the picture
  // are read from it without a check.
  const item = itemForId(potion) as ItemBase;
  const name = getItemDisplayName(item);
  return (
    <WithLongPressButton
      label={name}
      longPressLabel={translateText("switch potion")}
      onLongPress={toggleFreePotionReward}
    >
      <LockableImage locked={wait !== undefined}>
        <div className={styles.offer} {...longPress}>
          <button type="button" className={styles.potion} onClick={() => openItemCard(potion)}>
            <Picture name={getItemImageFile(item)} label={name} className={styles.potionPicture} />
            {`x ${count}`}
          </button>
          <div className={styles.words}>
            <b>{name}</b>
            <span>{translateText(isMini ? "+100% XP gain for 10 minutes" : "+100% XP gain for 1 hour")}</span>
          </div>
          <IconTextButton
            text={wait ?? translateText(" Free ")}
            colour={skillForId(woodcuttingSkill)?.colour}
            fontSize={17}
            onTap={claimFreePotion}
          />
        </div>
      </LockableImage>
    </WithLongPressButton>
  );
}
